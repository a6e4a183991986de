import { frame, listed, pictures } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import { layers, turned } from '../../../art/kit/combine.ts';
import { die, dieFace } from '../../../art/kit/dice.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { GOLD, SILVER } from '../../../art/kit/paint.ts';
import { panel, plate } from '../../../art/kit/panels.ts';
import { around, topLeftQuarter } from '../../minigames/art/parts.ts';

const THROW = 144;
/** The dice circle the plate several times, so few pictures serve for many frames. */
const TUMBLE = { pictures: 14, frames: 70 };

const felt = panel({ color: '#0d7a4c', radius: 70, rim: GOLD, rimWidth: 3, shadow: 1 });

/** The top, left and right side of a die, as they can really be seen together. */
const VIEWS = [
  [1, 2, 3],
  [4, 5, 6],
  [2, 6, 3],
  [5, 1, 3],
  [6, 4, 5],
] as const;

function tumbling(phase: number, index: number): Draw {
  const dice = [0, 1, 2].map((which) => {
    const angle = (phase + which / 3) * 2 * Math.PI;
    const [top, left, right] = VIEWS[(Math.floor(index / 2) + which * 2) % VIEWS.length]!;
    return around(Math.cos(angle) * 32, Math.sin(angle) * 30, 56, 60, turned(angle * 2, die(top, left, right)));
  });
  return layers(felt, ...dice);
}

/** The first frame is the empty plate, which stays under the result. */
function throwFrames(): Frames {
  const tumble = pictures(TUMBLE.pictures, THROW, THROW, tumbling);
  const all = [
    frame(THROW, THROW, felt),
    ...Array.from({ length: TUMBLE.frames }, (_, i) => tumble[i % tumble.length]!),
  ];
  return listed('effectDice', all);
}

export const atlases: AtlasTable = {
  AtlasTaiXiuMini: {
    iconUser: frame(24, 24, glyph('user')),
    btnPlus: frame(46, 46, roundButton('plus', 'green')),
    bgBetCoin: frame(140, 40, plate()),
    bgLock: topLeftQuarter(176, 176, panel({ color: 'night', radius: 86, rim: SILVER, rimWidth: 7, shadow: 1 })),
  },
  AtlasTaiXiuMiniEffectDice: {
    ...throwFrames(),
    ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((value) => [`diceResult${value}`, frame(52, 52, dieFace(value))])),
  },
};
