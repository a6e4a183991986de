import { frame, large } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import { inset, layers, placed, reused } from '../../../art/kit/combine.ts';
import { hero } from '../../../art/kit/people/heroes.ts';
import { rank, reelSymbols } from '../../../art/kit/reelSymbols.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { fish } from '../../../art/kit/species.ts';
import { ingot, lantern, moneyBag, redEnvelope } from '../../../art/kit/treasure.ts';
import { peach } from './peachTree.ts';

const in100 = (draw: Draw): Draw => placed(24, 24, 88, 88, draw);

const drawn = reelSymbols({
  size: 164,
  live: {
    1: {
      figure: placed(27, 16, 82, 82, reused(hero('wealth'))),
      color: 'red',
      front: placed(10, 83, 116, 34, ribbon('purple', 'WILD')),
    },
    2: {
      figure: placed(30, 12, 76, 90, reused(lantern())),
      color: 'green',
      front: placed(10, 83, 116, 34, ribbon('blue', 'FREE')),
    },
    3: {
      figure: placed(30, 14, 76, 76, peach),
      color: 'purple',
      front: placed(10, 83, 116, 34, ribbon('red', 'BONUS')),
    },
    4: { figure: in100(reused(ingot)), color: '#8a1a2a' },
    5: { figure: placed(16, 34, 104, 68, fish('koi', 0.1)), color: 'teal' },
    6: { figure: placed(34, 26, 68, 84, reused(redEnvelope())), color: 'orange' },
    7: { figure: in100(reused(moneyBag('#c8372a', '¥'))), color: 'blue' },
    8: { figure: layers(placed(20, 34, 96, 68, reused(coinPile(7)))), color: 'pink' },
  },
  still: {
    9: rank('A', 'red'),
    10: rank('K', 'blue'),
    11: rank('Q', 'green'),
    12: rank('J', 'purple'),
    13: rank('10', 'orange'),
  },
});

/** A symbol at rest, for pictures that show it. */
export const symbol = (id: number): Draw => reused(drawn[`item${id}Run0`]!.draw);

/** The rules place their texts by the edges of the first three symbols. The height of the third places the rows. */
const MARGINS: Record<string, [x: number, y: number]> = { item1Run: [20, 0], item2Run: [20, 0], item3Run: [28, 58] };

/** Each picture is shown for two frames, and so packed once for both. */
function animation(name: string): [string, Frame][] {
  const [x, y] = MARGINS[name] ?? [0, 0];
  const frames = Object.entries(drawn).filter(([key]) => key.startsWith(name));
  const pictures = frames.map(([, { w, h, draw }]) => frame(w + 2 * x, h + 2 * y, placed(x, y, w, h, draw)));
  return frames.map(([key], index) => [key, pictures[index - (index % 2)]!]);
}

const animations = Object.keys(drawn)
  .filter((key) => key.endsWith('Run0'))
  .flatMap((key) => animation(key.slice(0, -1)));

/** The list `itemWin` is indexed by the symbol's number, so it begins with a picture that is never shown. */
const icons = Array.from({ length: 13 }, (_, id) => [`itemWin${id}`, frame(20, 20, inset(-4, symbol(id || 1)))]);

export const symbolFrames: Frames = large(1, Object.fromEntries([...animations, ...icons]) as Frames);
