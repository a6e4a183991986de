import { SANTA_CLAUS } from '../../../../../rules/fish/fishTypes.ts';
import { NumberUtils } from '../../../../../core/utilities/NumberUtils.ts';
import type { Boss } from '../Boss.ts';
import { swimThrough } from '../steps.ts';
import { MapBoss } from './MapBoss.ts';
import { changeAction } from './changeAction.ts';
import { toss, unseenFish } from './toss.ts';
import { embers } from './trails.ts';
import { points, spiral } from './ways.ts';

const ROUND = points([20, 200], [412, 54], [1148, 192], [1153, 377], [98, 472], [838, 645], [1470, 501]);

/** Drives once round the sea and throws gift boxes. */
export const SantaClausBoss = MapBoss(SANTA_CLAUS, {
  heading: 'along',
  herald: () => ({ way: spiral(), seconds: 10, trail: embers }),
  route(boss) {
    changeAction(boss, { frame: 23, action: () => throwGift(boss) });
    return [swimThrough(ROUND, 50)];
  },
});

function throwGift(boss: Boss): void {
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
