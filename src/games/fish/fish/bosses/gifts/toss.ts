import { gsap } from 'gsap';
import type { Texture } from 'pixi.js';
import type { PathPoint } from '../../../../../rules/fish/paths.ts';
import type { EntityFish } from '../../EntityFish.ts';
import type { Boss } from '../Boss.ts';

interface Toss {
  frames: Texture[];
  lastFrames: Texture[];
  /** From the boss over a high point to where it lands. */
  arc: readonly [PathPoint, PathPoint, PathPoint];
  /** How large it is at each of them. */
  sizes: readonly [number, number, number];
  seconds: number;
}

const FISH_TYPE_GIFT = [0, 1, 2, 3, 4, 5];
const SLOW = 0.3;

/** Small fish that nobody sees at the moment, the oldest first. */
export const unseenFish = ({ room }: Boss): EntityFish[] =>
  room.gameBoard.listFish
    .filter((fish) => FISH_TYPE_GIFT.includes(fish.type) && !fish.isGift && !fish.isRedFish && !fish.hasInView)
    .toSorted((a, b) => a.id - b.id);

/** A fish in disguise flies out of the boss and slowly swims on from there. */
export function toss(boss: Boss, fish: EntityFish, { frames, lastFrames, arc, sizes, seconds }: Toss): void {
  const { movie } = fish;
  fish.isGift = true;
  fish.states.clear();
  fish.stopSwimming();
  fish.showOwnDeath = () => onGifDie(fish, lastFrames);
  boss.room.layerFish.addChild(fish);
  movie.textures = frames;
  movie.scale.set(1);
  fish.rotation = 0;
  const flight = gsap.to(fish, {
    rotation: 2 * Math.PI,
    duration: seconds,
    ease: 'none',
    onUpdate: () => place(flight.progress()),
    onComplete: () => {
      fish.rotation = 0;
      fish.turnsAlong = false;
      fish.run([arc[2], ...fish.pathArray.slice(1)]);
      fish.runTween?.timeScale(SLOW);
    },
  });
  const place = (share: number): void => {
    const [from, over, to] = arc;
    fish.position.set(bent(from.x, over.x, to.x, share), bent(from.y, over.y, to.y, share));
    fish.scale.set(bent(...sizes, share));
  };
  place(0);
  fish.hasInView = true;
}

const bent = (from: number, over: number, to: number, share: number): number =>
  (1 - share) ** 2 * from + 2 * share * (1 - share) * over + share ** 2 * to;

function onGifDie(fish: EntityFish, frames: Texture[]): void {
  fish.room.soundController.playHopQuaNo();
  fish.movie.animationSpeed = 1 / 4;
  fish.playOnce(frames, () => fish.dispose());
}
