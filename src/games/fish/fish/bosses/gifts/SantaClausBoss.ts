import { NumberUtils } from '../../../../../core/utilities/NumberUtils.ts';
import type { Boss } from '../Boss.ts';
import type { BossRecord } from '../BossRecord.ts';
import { swimThrough } from '../steps.ts';
import { Festivity } from './Festivity.ts';
import { playInTurns } from './playInTurns.ts';
import { toss, unseenFish } from './toss.ts';
import { embers } from './trails.ts';
import { points, spiral } from './ways.ts';

/** Never so high that his head can't be seen. */
const ROUND = points([20, 200], [412, 135], [1148, 192], [1153, 377], [98, 472], [838, 645], [1470, 501]);

/** Drives once round the sea and throws gift boxes. */
export const SantaClausBoss: BossRecord = {
  atlas: 'AtlasBoss57',
  swim: 'fish57Swim',
  die: 'fish57Die',
  speed: 0.5,
  heading: 'along',
  isBossMap: true,
  play(boss) {
    const festivity = new Festivity(boss, { way: spiral(), seconds: 10, trail: embers });
    return {
      route() {
        festivity.begin();
        playInTurns(boss, { frame: 23, action: () => throwBox(boss) });
        return [swimThrough(ROUND, 50)];
      },
      onHit: () => festivity.onHit(),
      end: () => festivity.end(),
    };
  },
};

function throwBox(boss: Boss): void {
  const fish = unseenFish(boss).at(-1);
  if (!fish) return;
  const { width, height, scale } = boss.movie;
  const side = scale.y < 0 ? 1 : -1;
  const from = {
    x: boss.stageX + side * (width / 4 + NumberUtils.randRange(10, 20)),
    y: boss.stageY + height / 4 + side * NumberUtils.randRange(10, 20),
  };
  toss(boss, fish, {
    frames: boss.frames('fish35Swim', 'AtlasBossMini'),
    lastFrames: boss.frames('fish35Die', 'AtlasBossMini'),
    arc: [from, from, from],
    sizes: [0.1, 0.3, 0.5],
    seconds: 0.5,
  });
}
