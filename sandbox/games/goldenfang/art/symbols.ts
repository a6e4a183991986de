import type { Draw, Frames, LiveSymbol } from '../../../art/kit.ts';
import {
  beast,
  clipped,
  coin,
  coinPile,
  filtered,
  frame,
  glow,
  GOLD,
  halo,
  ingot,
  lantern,
  layers,
  linear,
  phoenix,
  placed,
  polygon,
  rank,
  rays,
  redEnvelope,
  reelSymbols,
  restingSymbol,
  reused,
  ribbon,
  shadowed,
  sparkle,
} from '../../../art/kit.ts';

const size = 176;

/** A red square on its tip with a golden coin: what people hang on their doors for luck. */
const luckPaper: Draw = reused((ctx, w, h) => {
  const tips = (inset: number) =>
    polygon([
      [w / 2, inset],
      [w - inset, h / 2],
      [w / 2, h - inset],
      [inset, h / 2],
    ]);
  shadowed(ctx, 'rgba(0,0,0,0.6)', 6, 3, () => {
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, GOLD);
    ctx.fill(tips(4));
  });
  ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['#ff6a4a', '#d8142a', '#8a0a1a']);
  ctx.fill(tips(12));
  placed(w * 0.3, h * 0.3, w * 0.4, h * 0.4, coin())(ctx, w, h);
});

const great = (figure: Draw, color: LiveSymbol['color']): LiveSymbol => ({ figure, ...(color && { color }) });
const middle = (draw: Draw, inset = 26): Draw => placed(inset, inset, 136 - 2 * inset, 136 - 2 * inset, reused(draw));

const tiger = great(middle(beast('whiteTiger'), 22), 'sky');
const lion = great(middle(beast('lion'), 20), 'purple');

/** A third of the figure as it flashes up. */
const glint = (symbol: LiveSymbol, part: number): Draw =>
  filtered('brightness(1.7) saturate(1.3)', (ctx, w, h) => {
    const stripe = polygon([
      [0, (h * part) / 3],
      [w, (h * part) / 3],
      [w, (h * (part + 1)) / 3],
      [0, (h * (part + 1)) / 3],
    ]);
    clipped(ctx, stripe, () => symbol.figure(ctx, w, h));
  });

/** The layers of a symbol that shines. */
function shining(id: number, symbol: LiveSymbol): Frames {
  const at = (draw: Draw) =>
    frame(size, size, (ctx) => {
      ctx.scale(size / 136, size / 136);
      draw(ctx, 136, 136);
    });
  return {
    [`item${id}Light`]: at(layers(glow('yellow', 1), rays('yellow', 18, 0.9))),
    [`item${id}Discus`]: at(halo('yellow', 0.1)),
    [`item${id}Full`]: at(restingSymbol(symbol)),
    [`item${id}Tail`]: at(glint(symbol, 2)),
    [`item${id}Body`]: at(glint(symbol, 1)),
    [`item${id}Head`]: at(layers(glint(symbol, 0), placed(84, 18, 30, 30, sparkle()))),
  };
}

export const symbolFrames: Frames = {
  ...reelSymbols({
    size,
    live: {
      1: {
        figure: placed(16, 14, 104, 104, reused(beast('redDragon'))),
        color: 'yellow',
        front: placed(8, 92, 120, 38, ribbon('red', 'WILD')),
      },
      2: { figure: placed(14, 8, 108, 108, luckPaper), front: placed(8, 92, 120, 38, ribbon('green', 'LUCK')) },
      17: great(placed(18, 20, 100, 96, phoenix), '#6a1a8a'),
      18: great(middle(beast('monkey'), 24), 'green'),
    },
    still: {
      6: rank('9', 'teal'),
      7: rank('10', 'orange'),
      8: rank('J', 'purple'),
      9: rank('Q', 'green'),
      10: rank('K', 'blue'),
      11: rank('A', 'red'),
      13: restingSymbol(great(placed(22, 34, 92, 66, reused(coinPile(3))), 'blue')),
      14: restingSymbol(great(middle(ingot), '#8a1a2a')),
      15: restingSymbol(great(placed(36, 26, 64, 82, reused(redEnvelope())), 'orange')),
      16: restingSymbol(great(placed(34, 18, 68, 96, reused(lantern())), 'teal')),
      19: restingSymbol(tiger),
      20: restingSymbol(lion),
    },
  }),
  ...shining(19, tiger),
  ...shining(20, lion),
  item1LightSt0: frame(220, 220, glow('yellow', 1), rays('orange', 20, 1)),
};
