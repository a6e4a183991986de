import { frame, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import { inset, layers, nothing, placed } from '../../../art/kit/combine.ts';
import { halo, sparkle } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { filled, gleam, linear, radial } from '../../../art/kit/paint.ts';
import { well } from '../../../art/kit/panels.ts';
import { circle, Path2D, rect, rounded } from '../../../art/kit/shapes.ts';
import { buttonFrames, threeLooks } from '../../../art/kit/slotBar.ts';
import { hudFrames } from '../../../art/kit/slotHud.ts';
import { text } from '../../../art/kit/text.ts';
import type { SkeletonTable } from '../../../art/skeletons/Skeleton.ts';
import { chocolate } from './scene.ts';
import { cane, ICING, jelly } from './sweets.ts';

const hud = hudFrames('#c42a7c');
const fromHud = (...names: string[]): Frames => Object.fromEntries(names.map((name) => [name, hud[name]!]));

const dome: Draw = (ctx, w, h) => {
  const shape = new Path2D(`M8 ${h + 8}V44Q8 8 50 8H${w - 50}Q${w - 8} 8 ${w - 8} 44V${h + 8}`);
  // Darkest in the middle, where the word stands.
  filled(ctx, shape, radial(ctx, w / 2, h * 0.72, 6, w * 0.62, ['#0c7a2a', [0.45, '#22a83a'], '#a4f25a']));
  gleam(ctx, w / 2, 24, 66, 11, 0, 0.75);
  cane(ctx, shape, 10);
};

const arrow = (name: GlyphName): Draw => layers(jelly('#22b8d3', 14), inset(11, glyph(name)));
const round = (icon: GlyphName, color: `#${string}`): Draw => roundButton(icon, color, 'up', ICING);
const share = (name: string, icon: GlyphName | Draw, color: `#${string}`): Frames =>
  buttonFrames(threeLooks(name), 70, 70, (press) => roundButton(icon, color, press, ICING));

export const buttonAtlasFrames: Frames = {
  BtnSpin: frame(224, 124, dome),
  // The caption stands below the plate, in the picture's free bottom rows.
  BgPink: frame(142, 46, placed(0, 0, 142, 36, jelly('#d92c86', 12, 1.5))),
  BgResult: frame(200, 96, placed(0, 0, 200, 96, jelly('#d92c86', 18)), placed(10, 7, 180, 52, well('night', 0.6, 12))),
  BtnUpBet: frame(50, 48, arrow('plus')),
  BtnDownBet: frame(50, 48, arrow('minus')),
  BtnChat: frame(54, 54, round('chat', '#2fb344')),
  BtnNotify: frame(48, 48, round('trophy', '#ff8a1f')),
  bgListBet: frame(155, 120, (ctx, w, h) => {
    filled(ctx, rect(0, 0, w, h), linear(ctx, 0, 0, w, 0, ['#a3186a', '#c42a7c', '#a3186a']));
    ctx.strokeStyle = '#fff0f8';
    ctx.lineWidth = 4;
    ctx.strokeRect(0, 0, w, h);
  }),
  BgInfo: frame(100, 100, well('#3d1470', 1, 12)),
  // At the end of its stack its left edge lies on the level bar.
  BtnGift: frame(66, 52, placed(14, 0, 52, 52, roundButton('gift', 'pink'))),
  ...share('BtnSocialFace', text('f', { fill: ['#ffffff'], weight: 900, size: 42 }), '#2d5fd0'),
  ...share('BtnSocialMessage', 'send', '#1a9be8'),
  btnExitTutorial: frame(240, 72, jelly('#2cb01e', 32, 4)),
  BtnNextTutorialUp: frame(60, 60, round('arrowRight', '#2fb344')),
  BtnBackTutorialUp: frame(60, 60, round('arrowLeft', '#2fb344')),
};

const emptySeat = layers(
  (ctx, w, h) => {
    filled(ctx, circle(w / 2, h / 2, 36), '#5a2a9e');
    cane(ctx, circle(w / 2, h / 2, 36.5), 4.5);
  },
  inset(22, glyph('user')),
);

/**
 * The app writes into the picture's middle and lays its top on the buttons above the player. So the picture is high,
 * and its upper half stays free.
 */
const bubble: Draw = (ctx, w, h) => {
  ctx.fillStyle = '#ffffffe6';
  ctx.fill(rounded(18, h / 2 - 36, w - 18, 72, 10));
  ctx.fill(new Path2D(`M34 ${h / 2 + 36}L24 ${h / 2 + 46}L52 ${h / 2 + 36}Z`));
};

export const topFrames: Frames = {
  ...fromHud('bgInfo', 'bgBtn', 'CoinWin', 'btnHome', 'btnMail', 'btnMinigame', 'BtnGuide', 'btnEvent', 'btnFanPage'),
  ...fromHud('bgProcessLevel', 'processLevel', 'startLevel', 'UserOnline'),
  btnBuy: frame(152, 54, jelly('#2cb01e', 18)),
  BgTop: tile(120, 62, chocolate, (ctx, w, h) =>
    filled(ctx, rect(0, h - 5, w, 5), linear(ctx, 0, h - 5, 0, h, ['#ffd3ea', '#ff6fb0'])),
  ),
  BgUserNone: frame(80, 80, emptySeat),
  BgNameCoin: frame(
    96,
    50,
    placed(12, 18, 72, 32, jelly('#5a1fa8', 10, 1.5)),
    placed(0, 0, 96, 24, jelly('#8f3ad6', 11, 1.5)),
  ),
  ChatboxTop: frame(2, 2, nothing),
  ChatboxCenter: frame(122, 140, bubble),
  ChatboxBot: frame(2, 2, nothing),
};

/** From the skeleton's origin to the middle of the spin button's face. */
const face = { x: 97, y: -122 };
const twinkle = (at: number) => ({ 0: 0, [at]: 0, [at + 0.05]: 1, [at + 0.1]: 0, 0.3: 0 });
const hidden = { fade: { 0: 0 } } as const;

/** The app plays both animations at a tenth of their speed. */
export const skeletons: SkeletonTable = {
  AtlasCandyBtnSpinBones: {
    bones: {
      ring: { picture: frame(200, 130, halo('yellow', 0.2)), ...face },
      left: { picture: frame(44, 44, sparkle()), x: face.x - 78, y: face.y - 34 },
      right: { picture: frame(36, 36, sparkle()), x: face.x + 84, y: face.y - 12 },
    },
    animations: {
      idle: { ring: hidden, left: { scale: twinkle(0.01) }, right: { scale: twinkle(0.16) } },
      hold: {
        left: hidden,
        right: hidden,
        ring: {
          scale: { 0: 0.3, 0.05: 1.3 },
          fade: { 0: 1, 0.05: 0.2 },
        },
      },
    },
  },
};
