/*
 * Builds the controls of a user interface as Draw functions: the look is chosen when one is built,
 * the measures follow from the width and height when it is called. Layers go from back to front,
 * first a metal plate with its shadow, then a darker bed, the coloured surface and last the icon,
 * label or mark. A press changes the colour through one shared function and also shifts or dims
 * the upper layers, while the metal stays where it is.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { layers, nothing, within } from './combine.ts';
import { glyph } from './glyphs.ts';
import type { GlyphName } from './glyphs.ts';
import { clipped, filled, GOLD, linear, moved, radial, shadowed } from './paint.ts';
import type { Stops } from './paint.ts';
import { circle, oval, rounded } from './shapes.ts';
import { text } from './text.ts';

export type Press = 'up' | 'hover' | 'down' | 'off';

export interface ButtonLook {
  color?: Color;
  press?: Press;
  /** Corner radius as a share of the height; 0.5 is a pill. */
  round?: number;
  /**
   * Left out, the rim is gold. With `false` the edge width becomes 0 and the outer plate takes a
   * dark shade of the button's own colour.
   */
  rim?: Stops | false;
  label?: string;
  icon?: GlyphName;
}

/**
 * Hover and down shift the given colour, but "off" drops it for a fixed grey, so disabled buttons
 * of different colours look alike.
 */
function tone(color: Color, press: Press): string {
  const base = colorOf(color);
  if (press === 'hover') return light(base, 0.18);
  if (press === 'down') return dark(base, 0.22);
  return press === 'off' ? '#767b8f' : base;
}

function face(
  ctx: Ctx,
  x: number,
  y: number,
  w: number,
  h: number,
  radius: number,
  color: string,
  down: boolean,
): void {
  const shape = rounded(x, y, w, h, radius);
  ctx.fillStyle = linear(ctx, 0, y, 0, y + h, [
    light(color, 0.42),
    [0.35, light(color, 0.08)],
    [0.75, dark(color, 0.16)],
    light(color, 0.06),
  ]);
  ctx.fill(shape);
  // The glow rises from the lower edge and is filled as a plain rectangle, so without the clip it
  // would spill over the rounded corners.
  clipped(ctx, shape, () => {
    ctx.fillStyle = radial(ctx, x + w / 2, y + h, 0, w * 0.5, [clear(light(color, 0.7), 0.55), clear(color, 0)]);
    ctx.fillRect(x, y + h * 0.4, w, h * 0.6);
    const top = rounded(x + radius * 0.25, y + h * 0.07, w - radius * 0.5, h * 0.38, radius * 0.8);
    filled(ctx, top, linear(ctx, 0, y, 0, y + h * 0.46, [clear('#ffffff', down ? 0.25 : 0.6), clear('#ffffff', 0.08)]));
  });
  ctx.strokeStyle = linear(ctx, 0, y, 0, y + h, [
    clear('#ffffff', 0.75),
    clear('#ffffff', 0.05),
    clear('#ffffff', 0.3),
  ]);
  ctx.lineWidth = 1.4;
  ctx.stroke(rounded(x + 1, y + 1, w - 2, h - 2, radius - 1));
}

/** A glossy button on a raised edge, with an icon, a label, both or none. */
export function button(look: ButtonLook = {}): Draw {
  const press = look.press ?? 'up';
  // Chooses the boxes, as shares of the button, by what there is to show. With both, the icon
  // keeps to the left and the label gets the wider rest; an empty label counts as none.
  const content = (): Draw => {
    const label = look.label ? text(look.label) : nothing;
    if (!look.icon) return within(0.08, 0.16, 0.84, 0.6, label);
    const icon = glyph(look.icon);
    if (!look.label) return within(0.1, 0.14, 0.8, 0.66, icon);
    return layers(within(0.06, 0.18, 0.2, 0.56, icon), within(0.27, 0.16, 0.66, 0.6, label));
  };
  return (ctx, w, h) => {
    const color = tone(look.color ?? 'green', press);
    const metal = look.rim ?? GOLD;
    // Small buttons keep a visible rim: a height of 60 gives 2.7, while 20 would give 0.9 and is
    // raised to 1.5.
    const edge = metal ? Math.max(1.5, h * 0.045) : 0;
    const lip = h * 0.07;
    const down = press === 'down';
    const [x, y, bw, bh] = [2, 2, w - 4, h - 4 - h * 0.05];
    const radius = bh * (look.round ?? 0.32);
    shadowed(ctx, 'rgba(0,0,0,0.6)', h * 0.07, h * 0.03, () =>
      filled(ctx, rounded(x, y, bw, bh, radius), metal ? linear(ctx, 0, y, 0, y + bh, metal) : dark(color, 0.55)),
    );
    const [ix, iy, iw, ih] = [x + edge, y + edge, bw - 2 * edge, bh - 2 * edge];
    // Taking the edge off the radius keeps the rim equally thick round the corners. The floor of 0
    // covers radii smaller than the edge.
    const inner = Math.max(0, radius - edge);
    filled(ctx, rounded(ix, iy, iw, ih, inner), dark(color, 0.55));
    // The face is shorter than its bed by `lip`, which shows as the raised edge below it. At
    // height 100 the lip is 7; pressing sinks the face by 4.9 and leaves 2.1 of it.
    const sunk = down ? lip * 0.7 : 0;
    face(ctx, ix + 0.5, iy + sunk, iw - 1, ih - lip, inner, color, down);
    moved(ctx, [0, sunk], () => {
      // Multiplied, not set, so that a fade chosen by the caller still counts.
      if (press === 'off') ctx.globalAlpha *= 0.65;
      content()(ctx, w, h);
    });
  };
}

/** A round button: metal ring, glossy ball, icon. */
export function roundButton(
  icon: GlyphName | Draw | undefined,
  color: Color = 'violet',
  press: Press = 'up',
  metal: Stops = GOLD,
): Draw {
  return (ctx, w, h) => {
    const base = tone(color, press);
    // The 3 pixels left around the ring, and the centre moved up by 1, give the shadow room below.
    const r = Math.min(w, h) / 2 - 3;
    const [x, y] = [w / 2, h / 2 - 1];
    shadowed(ctx, 'rgba(0,0,0,0.6)', r * 0.14, r * 0.06, () =>
      filled(ctx, circle(x, y, r), linear(ctx, 0, y - r, 0, y + r, metal)),
    );
    const inner = r * 0.86;
    filled(ctx, circle(x, y, inner + 1), dark(base, 0.65));
    ctx.fillStyle = radial(
      ctx,
      x,
      y,
      0,
      inner,
      [light(base, 0.35), [0.55, base], dark(base, 0.45)],
      x,
      y + inner * 0.35,
    );
    ctx.fill(circle(x, y, inner));
    clipped(ctx, circle(x, y, inner * 0.95), () => {
      ctx.fillStyle = linear(ctx, 0, y - inner, 0, y, [
        clear('#ffffff', press === 'down' ? 0.2 : 0.6),
        clear('#ffffff', 0.03),
      ]);
      ctx.fill(oval(x, y - inner * 0.52, inner * 0.78, inner * 0.45));
    });
    if (!icon) return;
    const draw = typeof icon === 'string' ? glyph(icon) : icon;
    // Half the diagonal of this square is about 0.88 of the inner radius, so even the corners of
    // an icon stay on the ball.
    const size = inner * 1.24;
    // Only the icon moves when pressed; the ball shows the press by its darker tone and weaker
    // highlight.
    moved(ctx, [x - size / 2, y - size / 2 + (press === 'down' ? 1.5 : 0)], () => draw(ctx, size, size));
  };
}

export const closeButton = (press: Press = 'up'): Draw => roundButton('cross', 'red', press);

export function checkBox(on: boolean): Draw {
  return (ctx, w, h) => {
    const size = Math.min(w, h) - 4;
    const [x, y] = [(w - size) / 2, (h - size) / 2];
    filled(ctx, rounded(x, y, size, size, size * 0.24), linear(ctx, 0, y, 0, y + size, GOLD));
    const edge = size * 0.09;
    ctx.fillStyle = linear(ctx, 0, y, 0, y + size, ['#1d0f45', '#3b2380']);
    ctx.fill(rounded(x + edge, y + edge, size - 2 * edge, size - 2 * edge, size * 0.17));
    if (!on) return;
    // The tick's square runs from 0.08 to 0.94 across and from 0.06 to 0.92 down, so it reaches
    // over the dark field onto the gold frame.
    moved(ctx, [x + size * 0.08, y + size * 0.06], () =>
      glyph('check', ['#d9ff8a', '#3fc526'])(ctx, size * 0.86, size * 0.86),
    );
  };
}

export function radioButton(on: boolean): Draw {
  return (ctx, w, h) => {
    const r = Math.min(w, h) / 2 - 2;
    const [x, y] = [w / 2, h / 2];
    filled(ctx, circle(x, y, r), linear(ctx, 0, y - r, 0, y + r, GOLD));
    filled(ctx, circle(x, y, r * 0.8), linear(ctx, 0, y - r, 0, y + r, ['#1d0f45', '#3b2380']));
    if (!on) return;
    // The gradient is a little larger than the dot, 0.55 against 0.52 of the radius, and the dot
    // leaves a dark ring inside the well of 0.8.
    ctx.fillStyle = radial(ctx, x, y, 0, r * 0.55, ['#f4ffd0', '#7ddc2c', '#2f9a14'], x - r * 0.15, y - r * 0.2);
    ctx.fill(circle(x, y, r * 0.52));
  };
}
