/*
 * Draws the buttons of the control bar and the boxes for its values. The button makers take their
 * settings first and return a function of the press state, which `buttonFrames` uses to draw a
 * whole set under the given picture names. One panel look serves nearly all the boxes, so a change
 * to it alters them together.
 */
import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import type { Color } from '../../../art/kit/color.ts';
import { disabled, layers, placed } from '../../../art/kit/combine.ts';
import { panel } from '../../../art/kit/panels.ts';
import { reaching } from '../../../art/kit/reaching.ts';
import { buttonFrames, spinFace } from '../../../art/kit/slotBar.ts';

/**
 * The colour and sign are fixed here, and the press state is left open for `buttonFrames` to
 * supply.
 */
const icon = (name: 'plus' | 'minus', color: Color) => (press: Press) =>
  button({ color, icon: name, press, round: 0.25 });

const wide = (color: Color) => (press: Press) => button({ color, press, round: 0.5 });

/** A box for a value and the caption below it. */
const box = panel({ color: 'night', radius: 12, rimWidth: 2, shadow: 1 });

/** The ball, and below it a plate for the word. */
const spinButton = (press: Press): Draw =>
  layers(
    placed(25, 22, 140, 140, spinFace('pink', press)),
    placed(4, 118, 182, 64, panel({ color: '#5a0a44', radius: 24, rimWidth: 4, shadow: 2 })),
  );

/**
 * The sets differ in their third look: bet-all and auto-spin have a pressed picture, the others
 * one for the switched-off state. Bet-all needs both, so its disabled picture is made separately
 * by passing the raised button through `disabled`, at the same 126 by 44 pixels.
 */
export const barFrames: Frames = {
  ...buttonFrames({ up: 'BtnSpinNormal', hover: 'BtnSpinHover', off: 'BtnSpinDisable' }, 190, 196, spinButton),
  ...buttonFrames({ up: 'BtnBetAll', hover: 'BtnBetAllHover', down: 'BtnBetAllDown' }, 126, 44, wide('purple')),
  BtnBetAllDisable: frame(126, 44, disabled(wide('purple')('up'))),
  ...buttonFrames(
    { up: 'BtnAutoSpinOn', hover: 'BtnAutoSpinOnOver', down: 'BtnAutoSpinOnDown' },
    126,
    44,
    wide('green'),
  ),
  ...buttonFrames({ up: 'BtnPlusUp', hover: 'BtnPlusOver', off: 'BtnPlusDisable' }, 62, 49, icon('plus', 'green')),
  ...buttonFrames({ up: 'BtnMinusUp', hover: 'BtnMinusOver', off: 'BtnMinusDisable' }, 62, 49, icon('minus', 'red')),
  ...buttonFrames(
    { up: 'BtnTangDongCuocNormal', hover: 'BtnTangDongCuocHover', off: 'BtnTangDongCuocDisable' },
    66,
    50,
    icon('plus', 'green'),
  ),
  ...buttonFrames(
    { up: 'BtnGiamDongCuocNormal', hover: 'BtnGiamDongCuocHover', off: 'BtnGiamDongCuocDisable' },
    66,
    50,
    icon('minus', 'red'),
  ),
  BtnChung: frame(132, 47, box),
  BtnMucCuoc: frame(165, 57, box),
  BgMucDatCuoc: frame(165, 46, box),
  BgBet: frame(163, 42, panel({ color: 'red', radius: 12, rimWidth: 3 })),
  // Their captions stand low, and both are equally wide.
  BgCoinWin: reaching({ down: 1 }, 170, 52, box),
  BgBalace: reaching({ up: -2, down: 3, sides: 4 }, 162, 48, box),
  BgKetQua: frame(168, 101, box),
};
