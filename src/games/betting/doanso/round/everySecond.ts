import { gsap } from 'gsap';

/** Calls `step` once a second, so many times. After a pause of the app it catches up. */
export function everySecond(times: number, step: () => void): gsap.core.Tween {
  const time = { passed: 0, steps: 0 };
  const onUpdate = (): void => {
    for (; time.steps < Math.floor(time.passed); time.steps++) step();
  };
  return gsap.to(time, { passed: times, duration: times, ease: 'none', onUpdate });
}
