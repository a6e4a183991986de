import type { Boss, Showing } from '../Boss.ts';

/** Swims and throws, swims and throws; `cue` is the moment of the throw. */
export function playInTurns(boss: Boss, cue: Showing['cue']): void {
  const { swim } = boss.record;
  const attack = swim.replace('Swim', 'Attack');
  const swimOn = (): void => boss.show(boss.frames(swim), { onEnd: () => throwNow() });
  const throwNow = (): void => boss.show(boss.frames(attack), { cue, onEnd: swimOn });
  swimOn();
}
