import { gsap } from 'gsap';
import type { Container } from 'pixi.js';

/** The light behind a win popup's plate: it shrinks into place, pulses twice and keeps turning. */
export function playRing(ring: Container): void {
  gsap.killTweensOf(ring);
  ring.visible = true;
  ring.rotation = 0;
  const shown = { alpha: 1, scaleX: 1, scaleY: 1, duration: 0.4, ease: 'back.in(2)' };
  gsap.fromTo(ring, { alpha: 0, scaleX: 3, scaleY: 3 }, shown);
  gsap.to(ring, { scaleX: 1.05, scaleY: 1.05, delay: 0.4, duration: 0.4, ease: 'back.out(3)', yoyo: true, repeat: 3 });
  gsap.to(ring, { rotation: -2 * Math.PI, delay: 0.4, duration: 8, ease: 'none', repeat: -1 });
}

export function endRing(ring: Container): void {
  gsap.killTweensOf(ring);
  const onComplete = (): void => void (ring.visible = false);
  gsap.to(ring, { alpha: 0, scaleX: 3, scaleY: 3, duration: 0.4, ease: 'back.out(3)', onComplete });
}
