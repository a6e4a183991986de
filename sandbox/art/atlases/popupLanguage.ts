/*
 * Draws the language popup's title, radio buttons, chosen row and confirm button, and merges in
 * the flag frames made at 72 by 50.
 */
import { flags } from '../flags.ts';
import { frame } from '../frames.ts';
import type { AtlasTable, Draw } from '../frames.ts';
import { button, radioButton } from '../kit/buttons.ts';
import { clear } from '../kit/color.ts';
import { linear } from '../kit/paint.ts';
import { ribbon } from '../kit/ribbons.ts';
import { rounded } from '../kit/shapes.ts';

/** The light behind the chosen language. */
const chosenRow: Draw = (ctx, w, h) => {
  // Both gradients run sideways and stay partly transparent, strongest in the middle, so what lies
  // beneath the row remains visible.
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, [
    clear('#ffb52e', 0.15),
    [0.5, clear('#ffb52e', 0.6)],
    clear('#ffb52e', 0.2),
  ]);
  ctx.fill(rounded(1, 1, w - 2, h - 2, 14));
  ctx.strokeStyle = linear(ctx, 0, 0, w, 0, [clear('#fff0b5', 0.3), clear('#fff0b5', 0.95), clear('#fff0b5', 0.3)]);
  ctx.lineWidth = 2;
  ctx.stroke(rounded(1.5, 1.5, w - 3, h - 3, 14));
};

/** The choice of the language. */
export const popupLanguage: AtlasTable = {
  AtlasPopupLanguage: {
    Bgtitle: frame(360, 74, ribbon('red')),
    radioButtonNormal: frame(40, 40, radioButton(false)),
    radioButtonActive: frame(40, 40, radioButton(true)),
    itemActive: frame(392, 56, chosenRow),
    BtnAgreeNomal: frame(176, 56, button({ color: 'yellow', round: 0.5 })),
    ...flags(72, 50),
  },
};
