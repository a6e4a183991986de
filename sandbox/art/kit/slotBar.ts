import { frame } from '../frames.ts';
import type { Draw, Frames } from '../frames.ts';
import { roundButton } from './buttons.ts';
import type { Press } from './buttons.ts';
import { colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { disabled, placed } from './combine.ts';
import { glyph } from './glyphs.ts';
import type { GlyphName } from './glyphs.ts';
import { filled, gleam, GOLD, linear, lined, radial, shadowed } from './paint.ts';
import { circle } from './shapes.ts';

/** A golden ring of lamps with a glowing ball, and arrows that run in a circle. */
export const spinFace =
  (color: Color, press: Press = 'up'): Draw =>
  (ctx, w, h) => {
    const base = press === 'hover' ? light(colorOf(color), 0.2) : colorOf(color);
    const [x, y, r] = [w / 2, h / 2, w / 2 - 6];
    shadowed(ctx, 'rgba(0,0,0,0.7)', 8, 4, () => filled(ctx, circle(x, y, r), linear(ctx, 0, 0, 0, h, GOLD)));
    lined(ctx, circle(x, y, r), 'rgba(70,20,0,0.8)', 1.5);
    filled(ctx, circle(x, y, r * 0.87), 'rgba(60,10,0,0.85)');
    ctx.fillStyle = radial(ctx, x, y + r * 0.3, 0, r * 0.95, [light(base, 0.5), base, dark(base, 0.55)]);
    ctx.fill(circle(x, y, r * 0.83));
    const arrows = glyph('refresh', ['#ffffff', '#ffe9a0'], 'rgba(60,10,30,0.6)');
    placed(w * 0.29, h * 0.16, w * 0.42, h * 0.42, arrows)(ctx, w, h);
    gleam(ctx, x, y - r * 0.55, r * 0.5, r * 0.2, 0, 0.5);
    for (let lamp = 0; lamp < 16; lamp++) {
      const angle = (lamp / 16) * 2 * Math.PI;
      ctx.fillStyle = lamp % 2 ? '#fffbe0' : '#ff5a6a';
      ctx.fill(circle(x + Math.cos(angle) * r * 0.935, y + Math.sin(angle) * r * 0.935, r * 0.035));
    }
  };

/** The usual names of a button's frames: "nameUp", "nameHover" and "nameDown". `up` replaces the first ending. */
export const threeLooks = (name: string, up = 'Up') => ({ up: name + up, hover: `${name}Hover`, down: `${name}Down` });

interface Looks {
  up: string;
  hover?: string;
  down?: string;
  off?: string;
}

/** A button's frames under the names that a slot asks for; one that is left out isn't needed. */
export function buttonFrames(names: Looks, w: number, h: number, face: (press: Press) => Draw): Frames {
  const { up, hover, down, off } = names;
  return {
    [up]: frame(w, h, face('up')),
    ...(hover && { [hover]: frame(w, h, face('hover')) }),
    ...(down && { [down]: frame(w, h, face('down')) }),
    ...(off && { [off]: frame(w, h, disabled(face('up'))) }),
  };
}

export const roundFrames = (names: Looks, size: number, icon: GlyphName | Draw, color: Color): Frames =>
  buttonFrames(names, size, size, (press) => roundButton(icon, color, press));

/** A button's frames under the names "name_Up", "name_Hover" and "name_Down". */
export const pressFrames = (name: string, w: number, h: number, face: (press: Press) => Draw): Frames =>
  buttonFrames({ up: `${name}_Up`, hover: `${name}_Hover`, down: `${name}_Down` }, w, h, face);
