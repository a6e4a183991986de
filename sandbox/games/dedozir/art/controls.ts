import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import type { Color } from '../../../art/kit/color.ts';
import { disabled, layers, placed } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import {
  arrowFrames,
  lockableFrames,
  networkMark,
  popupButtonFrames,
  roundFace,
  topButtonFrames,
} from '../../../art/kit/lineB.ts';
import { filled } from '../../../art/kit/paint.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { buttonFrames, pressFrames } from '../../../art/kit/slotBar.ts';

export const LACQUER = '#16324f';
const ROUND = 50;
const SPIN = [200, 155] as const;

const topFace = (icon: GlyphName) => roundFace(icon, '#1f5f9a');
/** The top of the frame stays free for the line's win, which is written above the button. */
const autoFace = (color: Color) => (press: Press) => placed(0, 9, 144, 31, button({ color, press, round: 0.4 }));
const box = panel({ color: '#081426', radius: 10, rimWidth: 2, shadow: 0 });

/** The plaque lies below the reels, and its word at y 120. */
const plaque = (color: Color): Draw =>
  layers(
    panel({ color, radius: 26, rimWidth: 7, lattice: true, shadow: 3 }),
    placed(36, 13, 124, 10, well('yellow', 0.5, 5)),
  );
const spinFace = (color: Color): Draw => placed(2, 70, 196, 85, plaque(color));

export const buttonAtlas: Frames = {
  ...topButtonFrames(ROUND, topFace),
  ...lockableFrames('BtnShareFB', ROUND, ROUND, roundFace(networkMark, 'blue')),
  ...lockableFrames('BtnShareMS', ROUND, ROUND, roundFace('send', 'sky')),
  ...popupButtonFrames('BtnPlay', 250, 72, 'red'),

  // The feet of the captions reach down to here.
  bgMyBet: frame(146, 42, placed(0, 9, 146, 26, box)),
  // The header lies over the upper half.
  bgMyCoin: frame(170, 42, placed(0, 19, 170, 23, box)),
  ...arrowFrames(28, 24, 'orange'),
  ...lockableFrames('BtnChooseLine', 29, 31, (press) => button({ color: 'red', press, round: 0.3 })),

  bgAutoScroll: frame(160, 54, placed(4, 16, 152, 37, well('black', 0.5, 18))),
  ...pressFrames('BtnAutoScroll', 144, 46, autoFace('purple')),
  ...buttonFrames(
    { up: 'BtnAutoScroll_Selected', hover: 'BtnAutoScroll_Selected_Hover', down: 'BtnAutoScroll_Selected_Down' },
    144,
    46,
    autoFace('green'),
  ),

  BtnSpin0_Hover: frame(...SPIN, placed(-20, 40, 240, 150, glow('white', 1))),
  BtnSpin0_Up: frame(...SPIN, spinFace('#c8162a')),
  BtnSpin1_Up: frame(...SPIN, spinFace('#ff6a1f')),
  BtnSpin_Disable: frame(...SPIN, disabled(spinFace('#c8162a'))),
  // These reach higher, since their count is larger than the word.
  BtnFreeEnable: frame(...SPIN, placed(15, 52, 170, 103, plaque('teal'))),
  BtnFreeDisable: frame(170, 119, placed(0, 16, 170, 103, disabled(plaque('teal')))),
};

/** Twice as large as it is shown. */
export const thumbFrame = frame(10, 40, (ctx, w, h) => filled(ctx, rounded(0, 0, w, h, w / 2), '#ffd766'));

export const notifyFrames: Frames = {
  BGNotify: frame(
    215,
    300,
    placed(14, 0, 186, 300, panel({ color: '#0c1c30', radius: 14, rimWidth: 3, opacity: 0.88, shadow: 1 })),
  ),
  thumb: thumbFrame,
  BtnNotifyUp: frame(36, 36, roundButton('arrowRight', 'orange')),
};
