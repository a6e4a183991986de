import { large, pictures } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { burst } from '../../../art/kit/burst.ts';
import { faded, filtered, layers, placed } from '../../../art/kit/combine.ts';
import { fish, SPECIES } from '../../../art/kit/species.ts';
import type { SpeciesName } from '../../../art/kit/species.ts';
import { SKELETON_FISH } from '../config/room.ts';
import { held } from './bossFrames.ts';
import { reach } from './kit/reach.ts';
import { stoned } from './kit/stoned.ts';
import { iceBlock } from './kit/water.ts';

interface Kind {
  species: SpeciesName;
  /** Frames that the game shows in a second. */
  rate: number;
  /** Seconds for one beat of the tail. */
  beat: number;
}

const kind = (species: SpeciesName, rate: number, beat: number): Kind => ({ species, rate, beat });

/** The types of the game: rising in value from 0 to 21, then the special ones. */
const KINDS: readonly Kind[] = [
  kind('minnow', 18, 0.45),
  kind('neon', 18, 0.45),
  kind('clown', 21, 0.5),
  kind('tang', 24, 0.5),
  kind('gramma', 60, 0.55),
  kind('butterfly', 36, 0.6),
  kind('angel', 15, 0.7),
  kind('goldfish', 24, 0.7),
  kind('lion', 18, 0.7),
  kind('puffer', 24, 0.7),
  kind('parrot', 18, 0.7),
  kind('turtle', 18, 1),
  kind('jelly', 18, 0.9),
  kind('octopus', 18, 0.9),
  kind('lantern', 15, 0.8),
  kind('ray', 15, 1),
  kind('sail', 12, 0.8),
  kind('eel', 12, 0.9),
  kind('narwhal', 15, 0.9),
  kind('shark', 8, 1.2),
  kind('whale', 12, 1.2),
  kind('king', 12, 1),
  kind('crab', 15, 0.8),
  kind('mine', 24, 0.9),
  kind('goldTurtle', 21, 0.9),
  kind('toad', 8, 1.2),
  kind('lobster', 15, 0.8),
  kind('starfish', 15, 0.9),
  kind('dolphin', 15, 0.8),
  kind('koi', 15, 0.8),
  kind('clam', 15, 1.1),
  kind('goldShark', 15, 0.8),
];

const MINE = 23;
const MOST_PICTURES = 8;

/** The mine floats in the middle of all that it will take with it. */
const [REACH_WIDTH, REACH_HEIGHT] = [486, 497];
/** The list of the catch shows it with its reach in 70 pixels: smaller, it would be a dot there. */
const MINE_SIZE = 1.8;
const mineInReach = (phase: number): Draw => {
  const [w, h] = [SPECIES.mine.w * MINE_SIZE, SPECIES.mine.h * MINE_SIZE];
  return layers(reach(phase), placed((REACH_WIDTH - w) / 2, (REACH_HEIGHT - h) / 2, w, h, fish('mine', phase)));
};

/** A caught mine goes off. */
const mineDeath = held(
  `fish${MINE}Die`,
  16,
  pictures(8, 300, 300, (phase) => burst(phase, 'fire', 4)),
);

function swim({ species, rate, beat }: Kind, type: number): Frames {
  if (type === SKELETON_FISH) return {};
  const names = Math.max(8, Math.round(rate * beat));
  const { w, h } = SPECIES[species];
  const shown =
    type === MINE
      ? pictures(2, REACH_WIDTH, REACH_HEIGHT, mineInReach)
      : pictures(Math.min(names, MOST_PICTURES), w, h, (phase) => fish(species, phase));
  return held(`fish${type}Swim`, names, shown);
}

export const sizeOfFish = (type: number): { width: number; height: number } => {
  const { w, h } = SPECIES[KINDS[type]!.species];
  return { width: w, height: h };
};

/** These have frames of ice and of stone; the others get the app's ice block and its grey. */
const WITH_STATES = [2, 5, 7, 9];

const inIce = (body: Draw): Draw => layers(filtered('saturate(0.45) brightness(1.2)', body), faded(0.85, iceBlock));

function stateFrames(state: string, turn: (body: Draw) => Draw): Frames {
  const lists = WITH_STATES.map((type) => {
    const { width, height } = sizeOfFish(type);
    return held(
      `fish${type}${state}`,
      1,
      pictures(1, width, height, () => turn(fish(KINDS[type]!.species))),
    );
  });
  return Object.assign({}, ...lists) as Frames;
}

/** All that swims in the rooms of the fish game. */
export const fishShoal: AtlasTable = {
  AtlasFish: large(1, Object.assign({}, ...KINDS.map(swim), mineDeath) as Frames),
  AtlasFishFrozen: stateFrames('Frozen', inIce),
  AtlasFishStone: stateFrames('Stone', stoned),
};
