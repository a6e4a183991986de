/*
 * Builds the table of small boss pictures, keyed as Boss, type number and Icon. Painters that draw
 * around (0, 0) are listed in PORTRAITS and shrunk by portrait; the kraken, turtle and dragon get
 * their own drawing.
 */
import type { Ctx, Draw, Frames } from '../../../../art/frames.ts';
import { frame } from '../../../../art/frames.ts';
import { centaur } from './centaur.ts';
import { cerberus } from './cerberus.ts';
import { dancer } from './dancer.ts';
import { dragonHead } from '../../../../art/kit/dragon.ts';
import { giftFriend } from './gifts.ts';
import { luckGod } from '../../../../art/kit/luckGod.ts';
import { medusa } from './medusa.ts';
import { mermaid } from './mermaid.ts';
import { poseidon } from './poseidon.ts';
import { santa } from './santa.ts';
import { fish } from '../../../../art/kit/species.ts';

type Portrait = readonly [paint: (ctx: Ctx) => void, scale: number, x?: number, y?: number];

const [WIDTH, HEIGHT] = [220, 150];

/**
 * The scale has to fit the figure into 220 by 150: a centaur about 440 high at 0.34 comes to 150.
 */
const PORTRAITS: Record<number, Portrait> = {
  33: [(ctx) => dancer(ctx, { phase: 0.2, swing: 1 }), 0.4, 0, 4],
  57: [(ctx) => santa(ctx, { phase: 0.2 }), 0.44],
  58: [(ctx) => giftFriend(ctx, { phase: 0.2 }), 0.48],
  59: [(ctx) => luckGod(ctx, { phase: 0.2 }), 0.38, 0, 4],
  101: [(ctx) => medusa(ctx, { phase: 0.2 }), 0.41, 4, 4],
  102: [(ctx) => centaur(ctx, { phase: 0.2 }), 0.34],
  103: [(ctx) => poseidon(ctx, { phase: 0.2 }), 0.32],
  104: [(ctx) => mermaid(ctx, { phase: 0.2 }), 0.42],
  105: [(ctx) => cerberus(ctx, { phase: 0.2 }), 0.38],
};

const portrait =
  ([paint, scale, x = 0, y = 0]: Portrait): Draw =>
  (ctx) => {
    // Moving before scaling keeps x and y in icon pixels: offsets of 4 and 4 put the origin at
    // (114, 79).
    ctx.translate(WIDTH / 2 + x, HEIGHT / 2 + y);
    ctx.scale(scale, scale);
    paint(ctx);
  };

const icon = (draw: Draw): Frames[string] => frame(WIDTH, HEIGHT, draw);
const kraken = icon(fish('kraken', 0.2));
/**
 * Types 33 and 52 share this frame. It is listed after the spread of PORTRAITS, so it replaces the
 * entry made there for 33.
 */
const heavenly = icon(portrait(PORTRAITS[33]!));
const dragon = icon((ctx, w, h) => {
  ctx.translate(w * 0.07, 0);
  dragonHead(ctx, h * 1.25, h);
});

/** Every boss on a small picture, by the number of its type. */
export const bossIcons: Frames = {
  ...Object.fromEntries(Object.entries(PORTRAITS).map(([type, look]) => [`Boss${type}Icon`, icon(portrait(look))])),
  Boss33Icon: heavenly,
  Boss52Icon: heavenly,
  Boss32Icon: kraken,
  Boss51Icon: kraken,
  Boss34Icon: icon(fish('dragonTurtle', 0.2)),
  Boss53Icon: dragon,
  Boss54Icon: dragon,
};
