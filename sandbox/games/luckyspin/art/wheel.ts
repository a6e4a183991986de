import { frame, numbered } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import { dark, light } from '../../../art/kit/color.ts';
import { lifted, placed, square } from '../../../art/kit/combine.ts';
import { glow, pointer } from '../../../art/kit/effects.ts';
import { clipped, GOLD, linear, lined, radial } from '../../../art/kit/paint.ts';
import { relief } from '../../../art/kit/relief.ts';
import { circle, Path2D } from '../../../art/kit/shapes.ts';

/** The app stands the rim lights at a radius of the slot's width plus their own. */
const SLOT = { width: 223, height: 290 };
const LIGHT_SIZE = 72;
const RIM = { inner: 280, outer: 310, picture: 624 };
const SLOT_COLORS = ['#1f6fe0', '#e32636', '#12a594', '#a23cf0', '#d01f7c', '#ff7a00', '#2fa83c', '#5a3ce0'];

/** An eighth of the wheel, with its point at the bottom. */
function wedge(color: string, edge = '#ffe9a8'): Draw {
  return (ctx, w, h) => {
    const shape = new Path2D();
    shape.moveTo(w / 2, h);
    shape.arc(w / 2, h, h, (-5 * Math.PI) / 8, (-3 * Math.PI) / 8);
    shape.closePath();
    ctx.fillStyle = radial(ctx, w / 2, h, 60, h, [
      dark(color, 0.55),
      [0.45, color],
      [0.8, light(color, 0.25)],
      dark(color, 0.3),
    ]);
    ctx.fill(shape);
    clipped(ctx, shape, () => lined(ctx, shape, edge, 6));
  };
}

const ring =
  (inner: number, outer: number, paint: readonly string[] | typeof GOLD): Draw =>
  (ctx, w, h) =>
    lined(ctx, circle(w / 2, h / 2, (inner + outer) / 2), linear(ctx, 0, 0, w * 0.6, h, paint), outer - inner);

const border: Frame = frame(
  RIM.picture,
  RIM.picture,
  ring(RIM.inner - 6, RIM.inner, ['rgba(0,0,0,0.35)', 'rgba(0,0,0,0.35)']),
  relief({ round: 8, metal: 0.8, shine: 0.7 }, ring(RIM.inner, RIM.outer, GOLD)),
  ring(RIM.inner + 8, RIM.outer - 8, ['#b0142a', '#5a0a14']),
);

const lamp =
  (brightness: number): Draw =>
  (ctx, w, h) => {
    glow('yellow', brightness)(ctx, w, h);
    ctx.fillStyle = radial(
      ctx,
      w / 2,
      h / 2,
      1,
      12,
      [light('#ffb020', brightness), light('#c86a00', brightness * 0.7)],
      w / 2 - 3,
      h / 2 - 3,
    );
    ctx.fill(circle(w / 2, h / 2, 11));
  };

const hub = (press: Press): Frame => frame(260, 260, square(lifted(roundButton(undefined, 'red', press), 14, 6), 0.78));

const slot = (name: string, color: string): Frames =>
  numbered(name, 1, SLOT.width, SLOT.height, () => wedge(color, '#ffffff'));

export const wheelFrames: Frames = {
  SprinBoder: border,
  ...numbered('ItemsSpin', SLOT_COLORS.length, SLOT.width, SLOT.height, (_, index) => wedge(SLOT_COLORS[index]!)),
  ...slot('ItemsHover', '#8fd8ff'),
  ...slot('ItemsChoice', '#ffd23a'),
  ...slot('ItemsChoiceHover', '#ffe88a'),
  ...numbered('LightingSpin', 4, LIGHT_SIZE, LIGHT_SIZE, (_, index) => lamp([1, 0.6, 0.25, 0.6][index]!)),
  ButtonQuay: hub('up'),
  ButtonQuayHover: hub('hover'),
  ButtonQuayDisable: hub('down'),
  ConTroQuay: frame(68, 84, placed(4, 6, 60, 72, lifted(pointer('red'), 4, 3))),
};
