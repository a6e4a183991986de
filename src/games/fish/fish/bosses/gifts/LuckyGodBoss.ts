/*
 * Sets up a map boss with music, a herald light and a cloud behind his movie. route adds the
 * cloud, hands the throw to changeAction, and returns the crossing there and back. A throw takes
 * its fish from unseenFish and sends one gold bar for each chosen fish through toss.
 */
import { LUCKY_GOD } from '../../../../../rules/fish/fishTypes.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { EntityFish } from '../../EntityFish.ts';
import type { Boss } from '../Boss.ts';
import { act, appear, swimTo } from '../steps.ts';
import { MapBoss } from './MapBoss.ts';
import { changeAction } from './changeAction.ts';
import { toss, unseenFish } from './toss.ts';
import { coins } from './trails.ts';
import { hops } from './ways.ts';

/** Crosses the sea on his cloud, there and back, and throws gold bars. */
export const LuckyGodBoss = MapBoss(LUCKY_GOD, {
  music: { play: (sounds) => sounds.playThanTai(), stop: (sounds) => sounds.stopThanTai() },
  herald: () => ({ way: hops(), seconds: 5, trail: coins }),
  route(boss) {
    const cloud = addCloud(boss);
    // On the way back the cloud belongs on his other side: an x of -90 becomes 90, and the picture
    // flips with it. A second turn would undo the first.
    const turnCloud = act(() => {
      cloud.position.x *= -1;
      cloud.scale.x *= -1;
    });
    changeAction(boss, { frame: 12, action: () => throwGift(boss) });
    return [appear(-200, 332), swimTo(1480, 339, 40), turnCloud, swimTo(-200, 332, 40)];
  },
});

function addCloud(boss: Boss): MovieClip {
  const look = { anchor: 0.5, scale: { x: -1, y: 1 }, animationSpeed: 1.5, autoPlay: true };
  const cloud = boss.addChildAt(new MovieClip(boss.frames('cloudy'), look), 0);
  cloud.position.set(-cloud.width / 4 - 40, boss.movie.height / 2 - cloud.height / 4 + 20);
  return cloud;
}

/** As many as the type of the first fish says. */
function throwGift(boss: Boss): void {
  // The count is at least 1 but never more than there are fish: a first type of 3 with two fish
  // gives two bars, and an empty list gives none.
  const fish = unseenFish(boss);
  for (const one of fish.slice(0, Math.max(fish[0]?.type ?? 0, 1))) addGoldBar(boss, one);
}

/** Each kind of fish lands at a height of its own. */
function addGoldBar(boss: Boss, fish: EntityFish): void {
  const side = Math.sign(boss.movie.scale.x);
  const from = { x: boss.stageX - 200, y: boss.stageY + boss.movie.height / 8 };
  // Even types land below the start and odd ones above it: type 4 gives 200, type 3 gives -150.
  const down = 50 * fish.type * (fish.type % 2 ? -1 : 1);
  const bars = boss.frames('goldBar');
  toss(boss, fish, {
    frames: bars,
    lastFrames: bars,
    arc: [from, { x: from.x + 200 * side, y: from.y - 500 }, { x: from.x + 400 * side, y: from.y + down }],
    sizes: [0.1, 0.5, 1],
    seconds: 1.2,
  });
}
