import { optionalFrames, swimFramesOf } from '../../fishFrames.ts';
import type { Boss, Showing } from '../Boss.ts';

/** Swims and throws, swims and throws; `cue` is the moment of the throw. Without attack frames it only swims. */
export function changeAction(boss: Boss, cue: Showing['cue']): void {
  const attack = optionalFrames(boss.record.atlas, `fish${boss.type}Attack`);
  if (!attack) return;
  const swimOn = (): void => boss.show(swimFramesOf(boss.type), { onEnd: () => throwNow() });
  const throwNow = (): void => boss.show(attack, { cue, onEnd: swimOn });
  swimOn();
}
