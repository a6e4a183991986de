import type { Draw, Frames, LiveSymbol } from '../../../art/kit.ts';
import {
  BRONZE,
  faded,
  GOLD,
  large,
  layers,
  rank,
  lifted,
  linear,
  listed,
  numbered,
  onGrid,
  Path2D,
  placed,
  sword,
  turned,
  within,
} from '../../../art/kit.ts';
import { burst } from '../../../art/kit/burst.ts';
import { coinFrames, phucSymbol, symbolSet, wildSymbol } from '../../../art/kit/lineB.ts';
import { bust, HEROES } from './heroes.ts';

/** At this height the three rows lie in the middle of the reels' window. */
const SIZE = 192;
const HIGHEST_SYMBOL = 14;

/** Outlined shapes on a grid of 100 by 100, each with its own gradient. */
const shapes = (...parts: [path: string, stops: Parameters<typeof linear>[5]][]): Draw =>
  lifted(
    onGrid((ctx) => {
      ctx.lineJoin = 'round';
      ctx.lineWidth = 1.5;
      ctx.strokeStyle = '#2a1004';
      for (const [path, stops] of parts) {
        ctx.fillStyle = linear(ctx, 0, 5, 0, 95, stops);
        ctx.fill(new Path2D(path));
        ctx.stroke(new Path2D(path));
      }
    }),
    3,
    2,
  );

const SAIL = ['#fff6d8', '#ff9a4a', '#c8162a'];
const PLUME = ['#ff7a5a', '#c8162a', '#7a0a1a'];

const warship = shapes(
  ['M48 6H52V70H48Z', BRONZE],
  ['M52 10Q84 22 86 60L52 62Q58 36 52 10Z', SAIL],
  ['M47 20Q22 30 18 60L47 62Q42 40 47 20Z', SAIL],
  ['M54 26L74 28M55 38L82 39M55 50L85 50M44 36L27 39M44 49L21 50', SAIL],
  ['M3 58Q14 70 28 68H74Q88 70 97 56Q94 84 74 88H26Q8 84 3 58Z', ['#e0a060', '#c9773a', '#5a2a0c']],
  ['M10 73Q50 80 91 72L89 77Q50 84 13 78Z', GOLD],
);

const helmet = shapes(
  ['M50 24Q40 4 62 3Q84 4 92 30Q76 12 56 24Z', PLUME],
  ['M16 60L8 92L34 86L36 60ZM84 60L92 92L66 86L64 60Z', PLUME],
  ['M16 62Q16 24 50 22Q84 24 84 62Z', GOLD],
  ['M46 18H54L55 74L50 80L45 74Z', GOLD],
  ['M12 56Q50 46 88 56V66Q50 56 12 66Z', BRONZE],
  ['M50 44L57 54L50 64L43 54Z', ['#8ae0ff', '#1f6fe0']],
);

const heroSymbol = (hero: number): LiveSymbol => ({
  figure: placed(22, 18, 92, 92, bust(hero)),
  color: HEROES[hero]!.color,
});
const thing = (figure: Draw, color: LiveSymbol['color']): LiveSymbol => ({
  figure: placed(30, 30, 76, 76, figure),
  color,
});
const card = (...args: Parameters<typeof rank>): LiveSymbol => ({ figure: rank(...args) });

export const symbols = symbolSet({
  size: SIZE,
  live: {
    1: wildSymbol('gold', 'purple'),
    2: phucSymbol,
    3: heroSymbol(3),
    4: heroSymbol(4),
    5: heroSymbol(5),
    6: thing(warship, '#1a7a9a'),
    7: thing(helmet, '#5a2a7a'),
    8: thing(layers(turned(0.7, sword()), turned(-0.7, sword())), '#8a5a1a'),
    9: card('A', 'red'),
    10: card('K', 'blue'),
    11: card('Q', 'green'),
    12: card('J', 'purple'),
    13: card('10', 'orange'),
    14: card('9', 'teal'),
  },
  still: {},
});

const ids = Array.from({ length: HIGHEST_SYMBOL }, (_, index) => index + 1);

export const symbolFrames: Frames = large(1, {
  ...symbols.movies,
  ...Object.fromEntries(ids.map((id) => [`item${id}Spinning0001`, symbols.blurred(id)])),
  ...numbered('effectWild', 14, SIZE, SIZE, (phase) =>
    layers(faded(Math.min(1, phase * 1.5), symbols.still(1)), within(0.05, 0.05, 0.9, 0.9, burst(phase))),
  ),
});

/** The list of icons is indexed by the symbol itself, so its first place holds a stand-in. */
export const itemFrames: Frames = {
  ...listed(
    'itemWin',
    [1, ...ids].map((id) => symbols.icon(id, 22)),
  ),
  ...coinFrames('ParticleBigWin'),
};
