import { frame, held, large, listed } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { bar, seven } from '../../../art/kit/classics.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import { faded, layers, lifted, nothing, placed, stretched, turned, within } from '../../../art/kit/combine.ts';
import { glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { cherries } from '../../../art/kit/fruits.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { chest } from '../../../art/kit/treasure.ts';
import { galleon, helm, skull } from './pirate.ts';

/** Three on one reel, which are drawn smaller, still have room. */
const [WIDTH, HEIGHT] = [214, 150];
/** Of an effect, which is as large as its symbol looks on the curved reel. */
const [WIDE, HIGH] = [256, 200];
const BLINKING = [4, 5, 6, 7, 8];
const ROLLING = [3, ...BLINKING, 9];

const middle = (draw: Draw, scale = 0.94): Draw =>
  within((1 - scale) / 2, (1 - scale) / 2, scale, scale, lifted(draw, 4, 2));
const titled = (draw: Draw, banner: Draw): Draw =>
  layers(within(0.1, 0, 0.8, 0.88, lifted(draw, 4, 2)), within(0.06, 0.64, 0.88, 0.36, banner));

export const figures: Record<number, Draw> = {
  1: titled(galleon, ribbon('blue', 'WILD')),
  2: titled(helm(GOLD), ribbon('green', 'FREE')),
  3: middle(cherries),
  4: middle(seven('red')),
  5: middle(seven('blue')),
  6: middle(bar(3, 'purple')),
  7: middle(bar(2, 'teal')),
  8: middle(bar(1, 'night')),
  9: titled(chest(), ribbon('purple', 'BONUS')),
  100: titled(layers(within(0, 0.3, 1, 0.6, coinPile(4)), within(0, 0, 1, 0.9, skull)), ribbon('red', 'JACKPOT')),
};

/** Smeared along the reel. */
const blurred = (figure: Draw): Draw =>
  layers(...[-16, 16, -8, 8, 0].map((y) => faded(0.34, placed(0, 16 + y, WIDTH, HEIGHT, figure))));

/** The symbol swells in front of turning rays. */
const celebrating = (figure: Draw, strength: number): Draw =>
  layers(
    strength > 0 ? turned(strength * 0.4, rays('orange', 14, strength)) : nothing,
    stretched(1 + 0.1 * strength, 1 + 0.1 * strength, figure),
    strength > 0 ? within(0.6, 0.08, 0.3, 0.35, stretched(strength, strength, sparkle())) : nothing,
  );

const enlarged = (figure: Draw): Draw => placed(8, 16, WIDTH * 1.12, HEIGHT * 1.12, figure);

const bigShip: Draw = layers(
  glow('sky', 0.9),
  placed(0, 4, 330, 380, stretched(1, 1.14, galleon)),
  placed(20, 345, 290, 90, ribbon('blue', 'WILD')),
);

function framesOf(id: number, figure: Draw): Frames {
  const run = BLINKING.includes(id)
    ? { [`item${id}Run0001`]: frame(WIDE, HIGH, enlarged(figure)) }
    : thereAndBack(2, WIDE, HIGH, (strength) => celebrating(enlarged(figure), strength))(`item${id}Run`);
  return {
    [`item${id}Static`]: frame(WIDTH, HEIGHT, figure),
    [`itemWin${id}`]: frame(
      50,
      38,
      stretched(1, 1, (ctx) => {
        ctx.scale(50 / WIDTH, 38 / HEIGHT);
        figure(ctx, WIDTH, HEIGHT);
      }),
    ),
    ...(ROLLING.includes(id) && { [`item${id}Blur`]: frame(WIDTH, HEIGHT + 32, blurred(figure)) }),
    ...slowed(run),
  };
}

/** Shows each picture four times: the game plays effects fast, and repeated pictures take no room. */
function slowed(frames: Frames): Frames {
  const entries = Object.entries(frames);
  if (entries.length === 1) return frames;
  const name = entries[0]![0].slice(0, -4);
  return listed(name, held(Object.values(frames), 4));
}

export const symbolFrames: Frames = large(
  1,
  Object.assign(
    {
      // It is centred on the bottom row, so the ship stands in its upper part.
      item1StaticBig: frame(330, 760, placed(0, 8, 330, 440, bigShip)),
      ...slowed(
        thereAndBack(2, 380, 490, (strength) => celebrating(placed(25, 25, 330, 440, bigShip), strength))(
          'item1BigRun',
        ),
      ),
    },
    ...Object.entries(figures).map(([id, figure]) => framesOf(Number(id), figure)),
  ),
);
for (const name of ['item0Static', 'item0Blur', 'itemWin0']) symbolFrames[name] = frame(4, 4, nothing);
