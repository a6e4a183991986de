import type { Draw, Frames } from '../../../art/frames.ts';
import { beast } from '../../../art/kit/beasts.ts';
import type { BeastName } from '../../../art/kit/beasts.ts';
import { placed, reused } from '../../../art/kit/combine.ts';
import { dragonFace } from '../../../art/kit/dragonFace.ts';
import { hero } from '../../../art/kit/people/heroes.ts';
import { phoenix } from '../../../art/kit/phoenix.ts';
import { rank, reelSymbols } from '../../../art/kit/reelSymbols.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';

const figureOf = (name: BeastName): Draw => reused(beast(name));

const kitFrames = reelSymbols({
  size: 136,
  live: {
    1: {
      figure: placed(18, 12, 100, 100, dragonFace('red')),
      color: 'purple',
      front: placed(8, 86, 120, 40, ribbon('red', 'WILD')),
    },
    2: {
      figure: placed(26, 14, 84, 84, reused(hero('wealth'))),
      color: 'red',
      front: placed(8, 86, 120, 40, ribbon('purple', 'FREE')),
    },
    // Within its tile, since a whole board of them is shown close together.
    3: { figure: placed(25, 24, 86, 86, dragonFace('gold')), color: 'red' },
    4: { figure: placed(12, 12, 112, 108, phoenix), color: '#6a1a8a' },
    5: { figure: placed(16, 15, 104, 104, figureOf('tiger')), color: 'green' },
    6: { figure: placed(16, 15, 104, 104, figureOf('lion')), color: 'blue' },
    7: { figure: placed(16, 16, 104, 104, figureOf('elephant')), color: 'teal' },
    8: { figure: placed(16, 15, 104, 104, figureOf('panda')), color: 'pink' },
  },
  still: { 9: rank('A', 'red'), 10: rank('K', 'blue'), 11: rank('Q', 'green'), 12: rank('J', 'purple') },
});

/**
 * Animations are numbered from 0001, and this game's roll shows no blurred pictures.
 * The list `itemWin` is indexed by the symbol's number, so its first picture is never shown.
 */
export const symbolFrames: Frames = Object.fromEntries(
  Object.entries({ ...kitFrames, itemWin0: kitFrames['itemWin1']! })
    .filter(([name]) => !name.includes('Blur'))
    .map(([name, picture]) => [
      name.replace(/Run(\d+)$/, (_, index: string) => `Run${String(Number(index) + 1).padStart(4, '0')}`),
      picture,
    ]),
);
