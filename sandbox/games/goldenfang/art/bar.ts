import type { Color, Draw, Frames, Press } from '../../../art/kit.ts';
import {
  button,
  buttonFrames,
  disabled,
  frame,
  gleam,
  GOLD,
  layers,
  linear,
  panel,
  placed,
  rounded,
  spinFace,
  well,
} from '../../../art/kit.ts';

/** A plate for a bet, with a window for its number. */
const betPlate =
  (color: Color) =>
  (press: Press): Draw =>
    layers(
      panel({ color: press === 'hover' ? 'orange' : color, radius: 14, rimWidth: 4 }),
      placed(10, 10, 50, 56, well('black', 0.45, 10)),
      (ctx, w) => {
        ctx.fillStyle = linear(ctx, 0, 0, w, 0, GOLD);
        ctx.fill(rounded(66, 12, 2.5, 50, 1));
        gleam(ctx, w * 0.6, 12, w * 0.3, 5, 0, 0.4);
      },
    );

const arrow = (name: 'arrowLeft' | 'arrowRight') => (press: Press) =>
  button({ color: 'red', icon: name, press, round: 0.3 });
const looks = (name: string, w: number, h: number, face: (press: Press) => Draw): Frames =>
  buttonFrames({ up: `${name}_Up`, hover: `${name}_Hover`, off: `${name}_Disable` }, w, h, face);
const auto = (color: Color) => (press: Press) => button({ color, press, round: 0.5 });

export const barFrames: Frames = {
  ...buttonFrames({ up: 'BGBtnBetUp', hover: 'BGBtnBetHover' }, 172, 76, betPlate('red')),
  BGBtnBetSelect: frame(172, 76, betPlate('green')('up')),
  BGBtnBetDisable: frame(172, 76, disabled(betPlate('red')('up'))),
  ...looks('BtnCuocLeft', 38, 46, arrow('arrowLeft')),
  ...looks('BtnCuocRight', 38, 46, arrow('arrowRight')),
  ...looks('BtnAutoScroll', 134, 46, auto('purple')),
  BtnAutoScroll_Selected: frame(134, 46, auto('green')('up')),
  ...looks('BtnScroll', 168, 168, (press) => spinFace('red', press)),
  bgCuoc: frame(100, 46, panel({ color: 'night', radius: 10, rimWidth: 3 })),
  bgMyCoin: frame(280, 54, panel({ color: '#4a0a14', radius: 18, rimWidth: 4 })),
};
