import type { Color, Draw, Frames, Press } from '../../kit.ts';
import {
  button,
  circle,
  colorOf,
  dark,
  disabled,
  frame,
  gleam,
  glyph,
  GOLD,
  layers,
  light,
  linear,
  panel,
  placed,
  radial,
  shadowed,
  well,
} from '../../kit.ts';

/** A golden ring with a glowing ball, and arrows that run in a circle. */
const spin =
  (color: Color, press: Press): Draw =>
  (ctx, w, h) => {
    const base = press === 'hover' ? light(colorOf(color), 0.2) : colorOf(color);
    const [x, y, r] = [w / 2, h / 2, w / 2 - 6];
    shadowed(ctx, 'rgba(0,0,0,0.7)', 8, 4, () => {
      ctx.fillStyle = linear(ctx, 0, 0, 0, h, GOLD);
      ctx.fill(circle(x, y, r));
    });
    ctx.strokeStyle = 'rgba(70,20,0,0.8)';
    ctx.lineWidth = 1.5;
    ctx.stroke(circle(x, y, r));
    ctx.fillStyle = 'rgba(60,10,0,0.85)';
    ctx.fill(circle(x, y, r * 0.87));
    ctx.fillStyle = radial(ctx, x, y + r * 0.3, 0, r * 0.95, [light(base, 0.5), base, dark(base, 0.55)]);
    ctx.fill(circle(x, y, r * 0.83));
    placed(
      w * 0.29,
      h * 0.16,
      w * 0.42,
      h * 0.42,
      glyph('refresh', ['#ffffff', '#ffe9a0'], 'rgba(60,10,30,0.6)'),
    )(ctx, w, h);
    gleam(ctx, x, y - r * 0.55, r * 0.5, r * 0.2, 0, 0.5);
    for (let lamp = 0; lamp < 16; lamp++) {
      const angle = (lamp / 16) * 2 * Math.PI;
      ctx.fillStyle = lamp % 2 ? '#fffbe0' : '#ff5a6a';
      ctx.fill(circle(x + Math.cos(angle) * r * 0.935, y + Math.sin(angle) * r * 0.935, r * 0.035));
    }
  };

const box = (w: number, h: number, color: Color = 'night'): Frames[string] =>
  frame(
    w,
    h,
    panel({ color, radius: 12, rimWidth: 3, shadow: 1 }),
    placed(6, 5, w - 12, h * 0.52, well('black', 0.5, 8)),
  );

/** The four looks of a small button, under the names that the bar asks for. */
const looks = (
  names: [up: string, hover: string, off: string],
  w: number,
  h: number,
  face: (press: Press) => Draw,
): Frames => ({
  [names[0]]: frame(w, h, face('up')),
  [names[1]]: frame(w, h, face('hover')),
  [names[2]]: frame(w, h, disabled(face('up'))),
});

const icon = (name: 'plus' | 'minus' | 'arrowLeft' | 'arrowRight', color: Color) => (press: Press) =>
  button({ color, icon: name, press, round: 0.25 });

const wide = (color: Color, press: Press = 'up'): Frames[string] =>
  frame(126, 44, button({ color, press, round: 0.5 }));

export const barFrames: Frames = {
  BtnSpinNormal: frame(150, 150, spin('pink', 'up')),
  BtnSpinHover: frame(150, 150, spin('pink', 'hover')),
  BtnSpinDisable: frame(150, 150, disabled(spin('pink', 'up'))),
  BtnBetAll: wide('purple'),
  BtnBetAllHover: wide('purple', 'hover'),
  BtnBetAllDown: wide('purple', 'down'),
  BtnBetAllDisable: frame(126, 44, disabled(button({ color: 'purple', round: 0.5 }))),
  BtnAutoSpinOn: wide('green'),
  BtnAutoSpinOnOver: wide('green', 'hover'),
  BtnAutoSpinOnDown: wide('green', 'down'),
  ...looks(['BtnPlusUp', 'BtnPlusOver', 'BtnPlusDisable'], 62, 46, icon('plus', 'green')),
  ...looks(['BtnMinusUp', 'BtnMinusOver', 'BtnMinusDisable'], 62, 46, icon('minus', 'red')),
  ...looks(['BtnTangDongCuocNormal', 'BtnTangDongCuocHover', 'BtnTangDongCuocDisable'], 66, 42, icon('plus', 'green')),
  ...looks(['BtnGiamDongCuocNormal', 'BtnGiamDongCuocHover', 'BtnGiamDongCuocDisable'], 66, 42, icon('minus', 'red')),
  BtnChung: box(132, 50),
  BtnMucCuoc: box(165, 50),
  BgBet: frame(163, 42, panel({ color: 'red', radius: 12, rimWidth: 3 })),
  BgCoinWin: box(170, 48),
  BgBalace: box(170, 48),
  BgKetQua: frame(
    168,
    98,
    panel({ color: 'night', radius: 14, rimWidth: 3 }),
    layers(placed(8, 8, 152, 62, well('black', 0.5, 10))),
  ),
};
