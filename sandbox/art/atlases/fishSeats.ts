import type { AtlasTable, Color, Draw, Stops } from '../kit.ts';
import {
  circle,
  clear,
  colorOf,
  dark,
  frame,
  gleam,
  GOLD,
  halo,
  innerShadow,
  light,
  linear,
  Path2D,
  plate,
  radial,
  rays,
  rim,
  rounded,
  roundButton,
  series,
  shadowed,
  SILVER,
} from '../kit.ts';

/** The round base that a gun turns on, with the sea's wall below it. */
const base =
  (color: Color, metal: Stops): Draw =>
  (ctx, w, h) => {
    const tone = colorOf(color);
    const [x, y, r] = [w / 2, h * 0.62, w * 0.42];
    shadowed(ctx, 'rgba(0,0,0,0.65)', 8, 2, () => {
      ctx.fillStyle = linear(ctx, 0, y - r, 0, y + r, metal);
      ctx.fill(circle(x, y, r));
    });
    ctx.fillStyle = radial(ctx, x, y, 0, r * 0.84, [light(tone, 0.35), [0.6, tone], dark(tone, 0.6)], x, y - r * 0.3);
    ctx.fill(circle(x, y, r * 0.84));
    ctx.strokeStyle = clear('#000000', 0.45);
    ctx.lineWidth = 3;
    ctx.stroke(circle(x, y, r * 0.6));
    for (let i = 0; i < 8; i++) {
      const angle = (i * Math.PI) / 4 + 0.2;
      const [bx, by] = [x + Math.cos(angle) * r * 0.72, y + Math.sin(angle) * r * 0.72];
      ctx.fillStyle = radial(ctx, bx, by, 0, 4.5, ['#ffffff', '#ffe08a', '#8a5a10']);
      ctx.fill(circle(bx, by, 4));
    }
  };

/** The plate with the price of a shot: two wings and a window between them. */
const frontPlate =
  (color: Color, metal: Stops): Draw =>
  (ctx, w, h) => {
    const tone = colorOf(color);
    const shape = new Path2D(
      `M8 ${h}L${w * 0.08} ${h * 0.34}Q${w * 0.1} ${h * 0.2} ${w * 0.2} ${h * 0.2}H${w * 0.33}Q${w * 0.5} ${-h * 0.12} ${w * 0.67} ${h * 0.2}H${w * 0.8}Q${w * 0.9} ${h * 0.2} ${w * 0.92} ${h * 0.34}L${w - 8} ${h}z`,
    );
    shadowed(ctx, 'rgba(0,0,0,0.6)', 6, -1, () => {
      ctx.fillStyle = linear(ctx, 0, 0, 0, h, [light(tone, 0.35), tone, dark(tone, 0.5)]);
      ctx.fill(shape);
    });
    ctx.strokeStyle = linear(ctx, 0, 0, 0, h, metal);
    ctx.lineWidth = 4;
    ctx.stroke(shape);
    const [x, y, width, height] = [w * 0.3, h * 0.36, w * 0.4, h * 0.58];
    const glass = rounded(x, y, width, height, 9);
    ctx.fillStyle = linear(ctx, 0, y, 0, h, ['#05102b', '#13306a']);
    ctx.fill(glass);
    innerShadow(ctx, glass, 'rgba(0,0,0,0.8)', 6, 2);
    rim(ctx, x, y, width, height, 9, 2.5, metal);
    gleam(ctx, w * 0.19, h * 0.42, w * 0.05, 3, 0, 0.6);
    gleam(ctx, w * 0.81, h * 0.42, w * 0.05, 3, 0, 0.6);
  };

const arrow =
  (phase: number): Draw =>
  (ctx, w, h) => {
    const glow = 0.5 + 0.5 * Math.sin(phase * Math.PI * 2);
    const shape = new Path2D(
      `M${w * 0.34} 3H${w * 0.66}V${h * 0.48}H${w - 4}L${w / 2} ${h - 4}L4 ${h * 0.48}H${w * 0.34}z`,
    );
    shadowed(ctx, `rgba(255,220,80,${0.4 + glow * 0.6})`, 5 + glow * 6, 0, () => {
      ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['#fff6b0', '#ffc02e', '#f07a12']);
      ctx.fill(shape);
    });
    ctx.lineJoin = 'round';
    ctx.strokeStyle = '#6a2a04';
    ctx.lineWidth = 3;
    ctx.stroke(shape);
  };

const sign =
  (text: '+' | '-'): Draw =>
  (ctx, w, h) => {
    ctx.fillStyle = '#ffffff';
    ctx.fill(rounded(w * 0.14, h * 0.41, w * 0.72, h * 0.18, 3));
    if (text === '+') ctx.fill(rounded(w * 0.41, h * 0.14, w * 0.18, h * 0.72, 3));
  };

/** The players' places around the sea. */
export const fishSeats: AtlasTable = {
  AtlasBaseStation: {
    MyBaseStationBottomUp: frame(120, 110, base('purple', GOLD)),
    OtherBaseStationBottomUp: frame(120, 110, base('blue', SILVER)),
    MyBaseStationTopUp: frame(194, 54, frontPlate('purple', GOLD)),
    OtherBaseStationTopUp: frame(194, 54, frontPlate('blue', SILVER)),
    BackgroundUserInfo: frame(186, 62, plate('night', GOLD)),
    BtnMinus_UP: frame(46, 46, roundButton(sign('-'), 'orange')),
    BtnPlus_UP: frame(46, 46, roundButton(sign('+'), 'green')),
    HaloDark: frame(90, 90, rays('orange', 12, 0.5)),
    HaloLight: frame(90, 90, halo('yellow')),
    ...series('MyBaseArrow', 8, 52, 62, arrow),
  },
};
