/*
 * Paints whole backdrops for a box of w by h: a temple at night, a casino hall, a card table, the
 * sea floor, landscapes and a sunburst. Most exports take a look and return a Draw, while vignette
 * paints at once. A Draw stacks its layers from back to front, so moving a call changes what hides
 * what. The helpers paint on the shared context, and some leave their colours and line settings
 * behind for the next step. Scattered details come from chance with a seed, read in a fixed order,
 * so a new random() call shifts the ones after it.
 */
import type { Ctx, Draw } from '../frames.ts';
import type { Color } from './color.ts';
import { clear, colorOf, dark, light, mix } from './color.ts';
import type { Stops } from './paint.ts';
import { chance, circle, linear, oval, Path2D, polygon, radial } from './paint.ts';

/**
 * This module paints with its own wash, lightAt, bokeh, beams and stars, so a change to those in
 * scenery.ts does not show in these scenes.
 */
function wash(ctx: Ctx, w: number, h: number, stops: Stops): void {
  ctx.fillStyle = linear(ctx, 0, 0, 0, h, stops);
  ctx.fillRect(0, 0, w, h);
}

/**
 * Paints a soft oval glow by stretching a circle sideways. The colour fades to nothing at the rim,
 * so no edge shows. With a strength of 0.5 it is down to 0.19 at 0.45 of the way out.
 */
function lightAt(ctx: Ctx, x: number, y: number, rx: number, ry: number, color: string, strength: number): void {
  ctx.save();
  ctx.translate(x, y);
  ctx.scale(rx / ry, 1);
  ctx.fillStyle = radial(ctx, 0, 0, 0, ry, [
    clear(color, strength),
    [0.45, clear(color, strength * 0.38)],
    clear(color, 0),
  ]);
  ctx.fill(circle(0, 0, ry));
  ctx.restore();
}

/** Out-of-focus lights in the air. */
function bokeh(
  ctx: Ctx,
  w: number,
  h: number,
  colors: string[],
  count: number,
  seed: number,
  top = 0,
  bottom = 1,
): void {
  const random = chance(seed);
  for (let i = 0; i < count; i++) {
    const r = h * (0.006 + random() ** 3 * 0.045);
    // top and bottom are shares of h and bound the centres only, so a light may reach a little
    // beyond them.
    const [x, y] = [random() * w, h * (top + random() * (bottom - top))];
    const color = colors[Math.floor(random() * colors.length)]!;
    const strength = 0.1 + random() * 0.3;
    // The opacity is highest at 0.8 of the radius, above that of the centre, which gives the pale
    // ring of an unfocused lens.
    ctx.fillStyle = radial(ctx, x, y, 0, r, [
      clear(color, strength * 0.6),
      [0.8, clear(color, strength)],
      clear(color, 0),
    ]);
    ctx.fill(circle(x, y, r));
  }
}

function beams(
  ctx: Ctx,
  x: number,
  y: number,
  length: number,
  color: string,
  strength: number,
  count: number,
  spread: number,
): void {
  for (let i = 0; i < count; i++) {
    // The fan is centred on straight down. Nine beams spaced by 0.17 reach 0.68 radians, about 39
    // degrees, to either side.
    const angle = Math.PI / 2 + (i - (count - 1) / 2) * spread;
    const wide = spread * 0.32;
    ctx.fillStyle = radial(ctx, x, y, 0, length, [
      clear(color, strength),
      [0.6, clear(color, strength * 0.3)],
      clear(color, 0),
    ]);
    ctx.beginPath();
    ctx.moveTo(x, y);
    ctx.arc(x, y, length, angle - wide, angle + wide);
    ctx.fill();
  }
}

/**
 * Uses its own generator, so calling it or leaving it out does not disturb the random numbers of
 * the scene around it.
 */
function stars(ctx: Ctx, w: number, h: number, count: number, seed: number): void {
  const random = chance(seed);
  for (let i = 0; i < count; i++) {
    const [x, y, r] = [random() * w, random() ** 1.4 * h, 0.5 + random() * 1.3];
    ctx.fillStyle = clear('#ffffff', 0.25 + random() * 0.7);
    ctx.fill(circle(x, y, r));
  }
}

/** A temple tower like a lotus bud, in steps, on its foot (x, y). */
function tower(ctx: Ctx, x: number, y: number, width: number, height: number): void {
  // Fills with whatever colour is set on the context, so the caller has to choose it first.
  ctx.beginPath();
  ctx.moveTo(x - width / 2, y);
  const steps = 7;
  // Climbs the left side. The wall is straight up to 0.28 of the height. Above it each tier
  // narrows to 0.9 of its width, then the line jumps to the width of the next tier, which makes
  // the steps. The cosine closes the outline slowly at first and quickly near the top.
  for (let i = 0; i < steps; i++) {
    const share = i / steps;
    const half = (width / 2) * Math.cos((share * Math.PI) / 2) ** 0.75;
    ctx.lineTo(x - half, y - height * (0.28 + share * 0.66));
    ctx.lineTo(x - half * 0.9, y - height * (0.28 + (share + 0.8 / steps) * 0.66));
  }
  ctx.lineTo(x, y - height);
  // Comes down the right side through the mirrored points in reverse, the narrow end of a tier
  // first. In any other order the outline would cross itself.
  for (let i = steps - 1; i >= 0; i--) {
    const share = i / steps;
    const half = (width / 2) * Math.cos((share * Math.PI) / 2) ** 0.75;
    ctx.lineTo(x + half * 0.9, y - height * (0.28 + (share + 0.8 / steps) * 0.66));
    ctx.lineTo(x + half, y - height * (0.28 + share * 0.66));
  }
  ctx.lineTo(x + width / 2, y);
  ctx.fill();
}

/**
 * Draws five towers and a stepped base in one colour, so their overlaps merge into one silhouette.
 * The window colour is still set when it returns.
 */
function temple(ctx: Ctx, x: number, y: number, size: number, fill: string, window: string): void {
  ctx.fillStyle = fill;
  for (const [dx, width, height] of [
    [-0.78, 0.2, 0.5],
    [0.78, 0.2, 0.5],
    [-0.4, 0.25, 0.72],
    [0.4, 0.25, 0.72],
    [0, 0.32, 1],
  ] as const)
    tower(ctx, x + dx * size, y, width * size, height * size);
  ctx.fillRect(x - size * 1.15, y - size * 0.2, size * 2.3, size * 0.2);
  ctx.fillRect(x - size * 1.3, y - size * 0.1, size * 2.6, size * 0.1);
  ctx.fillStyle = window;
  // Eighteen small windows, 0.12 of size apart. The place in the middle is skipped for the door,
  // and the outermost at 1.08 still fit on the base, which reaches 1.15.
  for (let i = -9; i <= 9; i++) {
    if (i === 0) continue;
    const wx = x + i * size * 0.12;
    ctx.beginPath();
    ctx.roundRect(wx - size * 0.016, y - size * 0.165, size * 0.032, size * 0.06, [size * 0.016, size * 0.016, 0, 0]);
    ctx.fill();
  }
  ctx.beginPath();
  ctx.roundRect(x - size * 0.045, y - size * 0.24, size * 0.09, size * 0.16, [size * 0.045, size * 0.045, 0, 0]);
  ctx.fill();
}

/**
 * Paints in the fill colour that is already set, copied to the stroke for the trunk. A positive
 * lean bends the tree to the right.
 */
function palm(ctx: Ctx, x: number, y: number, size: number, lean: number): void {
  ctx.strokeStyle = ctx.fillStyle;
  ctx.lineWidth = size * 0.035;
  ctx.lineCap = 'round';
  ctx.beginPath();
  ctx.moveTo(x, y);
  const [tx, ty] = [x + lean * size * 0.25, y - size * 0.78];
  ctx.quadraticCurveTo(x + lean * size * 0.02, y - size * 0.4, tx, ty);
  ctx.stroke();
  for (let i = 0; i < 9; i++) {
    // Nine fronds from -1.08 to 0.08 of PI. The fifth points straight up and the outer ones dip
    // just below level.
    const angle = -Math.PI * 1.08 + (i / 8) * Math.PI * 1.16;
    const [ex, ey] = [tx + Math.cos(angle) * size * 0.34, ty + Math.sin(angle) * size * 0.2 + size * 0.1];
    const [mx, my] = [tx + Math.cos(angle) * size * 0.2, ty + Math.sin(angle) * size * 0.26 - size * 0.05];
    ctx.beginPath();
    ctx.moveTo(tx, ty);
    // Goes out and back through two control points 0.07 of size apart, so the frond is thin and
    // pointed at both ends. Its tip is lowered to make it hang.
    ctx.quadraticCurveTo(mx, my, ex, ey);
    ctx.quadraticCurveTo(mx, my + size * 0.07, tx, ty);
    ctx.fill();
  }
}

/**
 * Each field may be left out, and templeNight fills in its own value. glow tints only the light
 * behind the foot of the temple. Keep horizon at 0.92 or below, because the water sets a colour
 * stop 0.08 further down and a canvas gradient takes no offset above 1.
 */
export interface TempleLook {
  sky?: Stops;
  glow?: Color;
  /** Where the waterline runs, from 0 (top) to 1. */
  horizon?: number;
  /** Where the temple stands, from 0 (left) to 1. */
  at?: number;
}

/** A temple over the water under a large moon: the family's own place. */
export function templeNight(look: TempleLook = {}): Draw {
  return (ctx, w, h) => {
    const glow = colorOf(look.glow ?? '#ff9a4a');
    // The sky, the temple and the mirror image all hang on this line. At h = 1000 it is 720 by
    // default, and the moon, centred at 403 with radius 270, ends above it at 673.
    const line = h * (look.horizon ?? 0.72);
    const x = w * (look.at ?? 0.5);
    wash(
      ctx,
      w,
      h,
      look.sky ?? ['#0a0730', '#1e1062', [0.42, '#4a1c94'], [0.58, '#a2338f'], [0.7, '#f0795f'], '#30105a'],
    );
    stars(ctx, w, line * 0.7, 150, 11);
    const moon = h * 0.27;
    lightAt(ctx, x, line * 0.56, moon * 2.9, moon * 2.3, '#ffe2a8', 0.55);
    ctx.fillStyle = radial(
      ctx,
      x,
      line * 0.56,
      0,
      moon,
      ['#fffdf0', [0.6, '#ffeec2'], '#ffc987'],
      x - moon * 0.2,
      line * 0.5,
    );
    ctx.fill(circle(x, line * 0.56, moon));
    // The spots are placed in units of the moon's radius. The farthest reaches about 0.7 of it, so
    // none sticks out over the rim.
    ctx.fillStyle = 'rgba(240,170,110,0.25)';
    for (const [dx, dy, r] of [
      [-0.4, -0.3, 0.16],
      [0.3, -0.45, 0.11],
      [0.45, 0.1, 0.2],
      [-0.1, 0.15, 0.1],
      [-0.5, 0.3, 0.12],
    ] as const)
      ctx.fill(circle(x + dx * moon, line * 0.56 + dy * moon, r * moon));
    // Shared by the clouds here and the glints on the water below, so another cloud also moves the
    // glints.
    const random = chance(23);
    for (let i = 0; i < 16; i++) {
      const [cx, cy, cw] = [random() * w, line * (0.3 + random() * 0.55), w * (0.08 + random() * 0.16)];
      ctx.fillStyle = linear(ctx, 0, cy - cw * 0.06, 0, cy + cw * 0.06, [
        clear('#ffd3c0', 0.24),
        clear('#8b3aa0', 0.04),
      ]);
      ctx.fill(oval(cx, cy, cw, cw * 0.07));
    }
    // Hills far away, the temple, then trees.
    ctx.fillStyle = 'rgba(74,26,110,0.75)';
    ctx.beginPath();
    ctx.moveTo(0, line);
    // Two waves of different length keep the ridge from looking regular. Their lowest sum still
    // leaves it 0.005 of h above the waterline.
    for (let i = 0; i <= 40; i++)
      ctx.lineTo((i / 40) * w, line - h * (0.07 + 0.035 * Math.sin(i * 0.7) + 0.03 * Math.sin(i * 0.31 + 2)));
    ctx.lineTo(w, line);
    ctx.fill();
    lightAt(ctx, x, line, w * 0.5, h * 0.2, glow, 0.6);
    temple(ctx, x, line, h * 0.45, '#230b4a', '#ffc861');
    // Has to follow temple, which leaves the window colour behind: palm takes the colour it finds.
    ctx.fillStyle = '#170636';
    for (const [px, size, lean] of [
      [0.04, 0.42, 1],
      [0.12, 0.3, -0.6],
      [0.19, 0.22, 0.8],
      [0.96, 0.44, -1],
      [0.88, 0.3, 0.7],
      [0.81, 0.21, -0.7],
    ] as const)
      palm(ctx, w * px, line + 3, h * size, lean);
    // A strip of bank that hides the feet of the trees. The water covers its lower part, so about
    // 0.012 of h remains in view.
    ctx.fillRect(0, line - h * 0.012, w, h * 0.02);
    // The water mirrors all of it.
    ctx.save();
    // The clip keeps the water, the reflection and the glints below the line, although the wash is
    // painted over the full box.
    ctx.beginPath();
    ctx.rect(0, line, w, h - line);
    ctx.clip();
    // The stops are shares of the whole box and not of the water, hence line / h for the surface.
    wash(ctx, w, h, ['#2a0d55', [line / h, '#7c2c82'], [line / h + 0.08, '#43196f'], '#0d0630']);
    lightAt(ctx, x, line, w * 0.32, (h - line) * 1.1, '#ffd08a', 0.75);
    ctx.save();
    ctx.globalAlpha = 0.45;
    // Together with the flip this maps y to 2 * line - y. The waterline stays where it is, and a
    // tower top at line - 100 appears at line + 100.
    ctx.translate(0, line * 2);
    ctx.scale(1, -1);
    temple(ctx, x, line, h * 0.45, '#230b4a', '#ffc861');
    ctx.restore();
    for (let i = 0; i < 120; i++) {
      const depth = random();
      // The power crowds the glints towards the horizon. The same depth widens the near ones, from
      // 0.01 to 0.05 of w, for perspective.
      const y = line + depth ** 1.5 * (h - line);
      // The sum of two draws mostly falls near 1, so near is mostly small and the glints gather
      // under the moon. Their opacity drops from 0.4 in the middle to 0.064 at the far sides.
      const near = Math.abs(random() + random() - 1);
      ctx.fillStyle = clear(random() > 0.4 ? '#ffdca0' : '#d98bff', (0.5 - near * 0.42) * 0.8);
      ctx.fill(oval(x + (random() > 0.5 ? 1 : -1) * near * w * 0.55, y, w * (0.01 + depth * 0.04), 0.8 + depth * 1.8));
    }
    ctx.restore();
    bokeh(ctx, w, h, ['#ffd66b', '#ff8ad4', '#b58bff'], 60, 5, 0.35, 1);
  };
}

/** The hall of a casino: spotlights, drapes and a polished floor. */
export function casinoHall(color: Color = 'violet', accent: Color = 'yellow'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const gold = colorOf(accent);
    // The wash below has a stop at the same 0.74, so the two should be changed together.
    const floor = h * 0.74;
    wash(ctx, w, h, [
      dark(tone, 0.82),
      [0.35, dark(tone, 0.5)],
      [0.68, tone],
      [0.74, dark(tone, 0.35)],
      dark(tone, 0.85),
    ]);
    lightAt(ctx, w / 2, h * 0.42, w * 0.48, h * 0.55, light(tone, 0.45), 0.75);
    // The source is 0.25 of h above the box and the beams are 1.25 long, so the middle one ends
    // exactly at the bottom edge. The floor is painted over their lower part.
    beams(ctx, w * 0.5, -h * 0.25, h * 1.25, light(gold, 0.5), 0.22, 9, 0.17);
    // Pillars of light on the back wall.
    for (let i = 0; i < 9; i++) {
      const x = (w * (i + 0.5)) / 9;
      ctx.fillStyle = linear(ctx, x - w * 0.04, 0, x + w * 0.04, 0, [
        clear('#000000', 0),
        clear('#000000', 0.16),
        clear('#ffffff', 0.05),
        clear('#000000', 0),
      ]);
      ctx.fillRect(x - w * 0.04, 0, w * 0.08, floor);
    }
    // Stops at 0.72, just short of the floor, so the lights are centred on the back wall.
    bokeh(ctx, w, h, [light(gold, 0.3), light(tone, 0.6), '#ff9ad6'], 110, 9, 0, 0.72);
    ctx.fillStyle = linear(ctx, 0, floor, 0, h, [light(tone, 0.15), dark(tone, 0.45), dark(tone, 0.85)]);
    ctx.fillRect(0, floor, w, h - floor);
    ctx.strokeStyle = clear('#ffffff', 0.07);
    ctx.lineWidth = 1.5;
    for (let i = -14; i <= 14; i++) {
      ctx.beginPath();
      ctx.moveTo(w / 2 + i * w * 0.045, floor);
      ctx.lineTo(w / 2 + i * w * 0.16, h);
      ctx.stroke();
    }
    for (let i = 0; i < 6; i++) {
      // The power packs the cross lines near the back wall, at about 0, 0.05, 0.15, 0.31, 0.5 and
      // 0.73 of the floor.
      const y = floor + (h - floor) * (i / 6) ** 1.7;
      ctx.beginPath();
      ctx.moveTo(0, y);
      ctx.lineTo(w, y);
      ctx.stroke();
    }
    lightAt(ctx, w / 2, floor + (h - floor) * 0.25, w * 0.42, (h - floor) * 0.7, light(gold, 0.5), 0.5);
    ctx.fillStyle = linear(ctx, 0, floor - 3, 0, floor + 3, [
      clear(light(gold, 0.5), 0),
      clear(light(gold, 0.5), 0.8),
      clear(light(gold, 0.5), 0),
    ]);
    ctx.fillRect(0, floor - 3, w, 6);
    // The drapes are red whatever colour the hall has. They come after the floor to cover its
    // sides, and before the vignette so that they darken too.
    curtains('red')(ctx, w, h);
    vignette(ctx, w, h, 0.55);
  };
}

/** Heavy drapes on both sides with a valance at the top. */
export function curtains(color: Color = 'red', width = 0.13): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    for (const side of [1, -1]) {
      ctx.save();
      if (side < 0) {
        ctx.translate(w, 0);
        ctx.scale(-1, 1);
      }
      const folds = 6;
      // The widest fold goes first and each narrower one covers all but its outer strip. For w =
      // 1200 and width = 0.13 the edges run from about 161 down to 31.
      for (let i = folds - 1; i >= 0; i--) {
        const top = (w * width * (i + 1.2)) / folds;
        const tied = top * 0.5;
        const shape = new Path2D(
          `M0 0H${top}Q${top * 0.98} ${h * 0.42} ${tied} ${h * 0.62}Q${top * 0.95} ${h * 0.76} ${top * 0.85} ${h}H0z`,
        );
        // The shading spans one fold's width up to its own edge, the part that stays in view.
        ctx.fillStyle = linear(ctx, top - (w * width) / folds, 0, top, 0, [
          dark(tone, 0.68),
          [0.45, dark(tone, 0.12)],
          [0.65, light(tone, 0.12)],
          dark(tone, 0.45),
        ]);
        ctx.fill(shape);
      }
      // The gold band lies where the folds are gathered. It reaches 0.66 of the drape's width,
      // past the widest fold, which is drawn in to about 0.52 there.
      ctx.fillStyle = linear(ctx, 0, h * 0.6, 0, h * 0.645, ['#fff3b0', '#f0a51c', '#8f4d05']);
      ctx.fill(
        new Path2D(
          `M0 ${h * 0.6}Q${w * width * 0.4} ${h * 0.63} ${w * width * 0.66} ${h * 0.6}L${w * width * 0.66} ${h * 0.635}Q${w * width * 0.4} ${h * 0.665} 0 ${h * 0.635}z`,
        ),
      );
      ctx.restore();
    }
    // The valance is painted after the drapes to hide their upper ends. Each swag is aimed at 0.15
    // of h but hangs to about 0.09, halfway between its ends and the control point.
    const count = 7;
    for (let i = 0; i < count; i++) {
      const [x, bw] = [(w * i) / count, w / count];
      const shape = new Path2D(`M${x} 0H${x + bw}V${h * 0.035}Q${x + bw / 2} ${h * 0.15} ${x} ${h * 0.035}z`);
      ctx.fillStyle = radial(ctx, x + bw / 2, 0, 0, bw * 0.62, [light(tone, 0.18), tone, dark(tone, 0.6)]);
      ctx.fill(shape);
      ctx.strokeStyle = linear(ctx, x, 0, x + bw, 0, ['#8f4d05', '#ffe27a', '#8f4d05']);
      ctx.lineWidth = Math.max(1.5, h * 0.006);
      // Strokes the lower curve alone, as the full shape would also get gold along its top and
      // sides.
      ctx.stroke(new Path2D(`M${x} ${h * 0.035}Q${x + bw / 2} ${h * 0.15} ${x + bw} ${h * 0.035}`));
    }
  };
}

/**
 * Darkens what is already there, so scenes call it last. In a box of 800 by 600 the shade starts
 * 252 from the centre and would be full at 560. The corners, at 500, get about 0.8 of strength.
 */
export function vignette(ctx: Ctx, w: number, h: number, strength = 0.5): void {
  ctx.fillStyle = radial(ctx, w / 2, h / 2, Math.min(w, h) * 0.42, Math.hypot(w, h) * 0.56, [
    clear('#05010f', 0),
    clear('#05010f', strength),
  ]);
  ctx.fillRect(0, 0, w, h);
}

/** The cloth of a table with a woven ornament and a lit middle. */
export function felt(color: Color = '#0d6b3c', ornament = true): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    ctx.fillStyle = radial(ctx, w / 2, h * 0.45, 0, Math.max(w, h) * 0.65, [
      light(tone, 0.28),
      [0.45, tone],
      dark(tone, 0.6),
    ]);
    ctx.fillRect(0, 0, w, h);
    const random = chance(31);
    // The number of specks grows with the area, so the weave looks equally dense at any size: 1300
    // by 600 gives 3000.
    for (let i = 0; i < (w * h) / 260; i++) {
      ctx.fillStyle = random() > 0.5 ? 'rgba(255,255,255,0.035)' : 'rgba(0,0,0,0.05)';
      ctx.fillRect(random() * w, random() * h, 1.5, 1.5);
    }
    if (!ornament) return;
    const [x, y, r] = [w / 2, h * 0.48, Math.min(w, h) * 0.3];
    // Sets fill and stroke to the same faint gold, for the petals and for the two rings.
    ctx.strokeStyle = ctx.fillStyle = clear('#ffe9a8', 0.1);
    ctx.lineWidth = r * 0.02;
    for (let i = 0; i < 16; i++) {
      ctx.save();
      ctx.translate(x, y);
      // Sixteen petals, one every 22.5 degrees. They run from 0.45 to 1 of r, between the rings at
      // 0.4 and 1.06.
      ctx.rotate((i * Math.PI) / 8);
      ctx.fill(
        new Path2D(`M0 ${-r * 0.45}Q${r * 0.16} ${-r * 0.75} 0 ${-r}Q${-r * 0.16} ${-r * 0.75} 0 ${-r * 0.45}z`),
      );
      ctx.restore();
    }
    ctx.stroke(circle(x, y, r * 1.06));
    ctx.stroke(circle(x, y, r * 0.4));
  };
}

/**
 * Missing colours and a missing seed are filled in by seaFloor, and a seed of 0 is kept. Only
 * ground: false leaves out the sand, and the weeds and corals go with it.
 */
export interface SeaLook {
  water?: Color;
  coral?: Color;
  seed?: number;
  /** Without the ground, for open water. */
  ground?: boolean;
}

/**
 * Draws one segment and then two shorter ones from its tip until depth is 0. A depth of 3 gives 1
 * + 2 + 4 + 8 = 15 segments. Colour and line cap must be set beforehand.
 */
function coralBranch(
  ctx: Ctx,
  x: number,
  y: number,
  length: number,
  angle: number,
  depth: number,
  random: () => number,
): void {
  const [ex, ey] = [x + Math.cos(angle) * length, y + Math.sin(angle) * length];
  ctx.lineWidth = Math.max(1.5, length * 0.24);
  ctx.beginPath();
  ctx.moveTo(x, y);
  ctx.lineTo(ex, ey);
  ctx.stroke();
  if (!depth) return;
  for (const side of [-1, 1])
    coralBranch(
      ctx,
      ex,
      ey,
      length * (0.62 + random() * 0.2),
      angle + side * (0.25 + random() * 0.35),
      depth - 1,
      random,
    );
}

function weed(ctx: Ctx, x: number, y: number, height: number, color: string, random: () => number): void {
  for (let i = 0; i < 5; i++) {
    const tall = height * (0.55 + random() * 0.45);
    const sway = (random() - 0.5) * height * 0.35;
    const foot = x + (i - 2) * height * 0.07;
    ctx.fillStyle = linear(ctx, 0, y, 0, y - tall, [dark(color, 0.6), light(color, 0.15)]);
    // Rises along one side to the tip and returns along the other, 0.06 of height apart at the
    // foot. Both sides bend with the same sway, so the blade keeps its form.
    ctx.fill(
      new Path2D(
        `M${foot} ${y}C${foot - sway} ${y - tall * 0.35} ${foot + sway * 1.4} ${y - tall * 0.7} ${foot + sway} ${y - tall}C${foot + sway * 1.7 + height * 0.06} ${y - tall * 0.7} ${foot - sway * 0.4 + height * 0.07} ${y - tall * 0.35} ${foot + height * 0.06} ${y}z`,
      ),
    );
  }
}

/** Under the sea: light from above, rocks, corals, weeds and sand. */
export function seaFloor(look: SeaLook = {}): Draw {
  return (ctx, w, h) => {
    const water = colorOf(look.water ?? '#0a6fc2');
    const coral = colorOf(look.coral ?? '#ff5a7a');
    // One generator runs through beams, rocks, plants and bubbles. Without the ground fewer
    // numbers are drawn, so the bubbles land elsewhere for the same seed.
    const random = chance(look.seed ?? 1);
    wash(ctx, w, h, [light(water, 0.45), [0.25, water], [0.7, dark(water, 0.5)], dark(water, 0.72)]);
    lightAt(ctx, w * 0.5, -h * 0.1, w * 0.6, h * 0.8, '#e6fdff', 0.75);
    beams(ctx, w * (0.35 + random() * 0.3), -h * 0.35, h * 1.5, '#e8feff', 0.2, 11, 0.12);
    // Rocks in three distances, each darker and sharper than the last.
    for (let layer = 0; layer < 3; layer++) {
      const near = layer / 2;
      const base = h * (0.74 + near * 0.12);
      ctx.fillStyle = linear(ctx, 0, h * 0.35, 0, h, [
        mix(water, '#0a2b4f', 0.25 + near * 0.45),
        mix(dark(water, 0.55), '#04122a', near * 0.7),
      ]);
      ctx.beginPath();
      ctx.moveTo(0, h);
      const steps = 26;
      for (let i = 0; i <= steps; i++) {
        const share = i / steps;
        // 0 in the middle and 1 at both edges, so the rocks rise at the sides and leave the view
        // open. The higher power of near layers keeps them closer to the edges: halfway out, 0.33
        // for the farthest and 0.08 for the nearest.
        const side = Math.abs(share - 0.5) * 2;
        const peak =
          side ** (1.6 + layer) * h * (0.34 - near * 0.08) +
          Math.sin(i * (1.3 + layer) + layer * 4) * h * 0.024 +
          random() * h * 0.025;
        ctx.lineTo(share * w, base - peak);
      }
      ctx.lineTo(w, h);
      ctx.fill();
    }
    if (look.ground !== false) {
      const sand = h * 0.88;
      // T mirrors the previous control point, so the hump on the left runs smoothly into a hollow
      // on the right.
      const shape = new Path2D(
        `M0 ${sand - h * 0.03}Q${w * 0.25} ${sand - h * 0.06} ${w * 0.5} ${sand}T${w} ${sand - h * 0.02}V${h}H0z`,
      );
      ctx.fillStyle = linear(ctx, 0, sand - h * 0.05, 0, h, [
        mix('#ffe3a6', water, 0.35),
        mix('#c99450', water, 0.5),
        mix('#6b4a2a', dark(water, 0.5), 0.6),
      ]);
      ctx.fill(shape);
      for (let i = 0; i < 30; i++) {
        ctx.fillStyle = clear('#ffffff', 0.1);
        ctx.fill(oval(random() * w, sand + random() * h * 0.1, w * (0.01 + random() * 0.035), 1.4));
      }
      // Nothing grows between 0.3 and 0.7 of w, and the plants get larger towards the sides.
      for (const [x, size] of [
        [0.07, 1],
        [0.17, 0.6],
        [0.3, 0.4],
        [0.7, 0.42],
        [0.83, 0.65],
        [0.94, 1.05],
      ] as const) {
        weed(ctx, w * (x + 0.04), h * 0.955, h * 0.27 * size, random() > 0.5 ? '#1fa86b' : '#7ac943', random);
        ctx.lineCap = 'round';
        const foot = h * (0.94 + random() * 0.04);
        const tone = random() > 0.55 ? coral : mix(coral, '#ffb03a', 0.7);
        // The shading spans 0.2 of h times size. Even the longest branches, 0.062 and three
        // further parts at 0.82 each, rise less than 0.19.
        ctx.strokeStyle = linear(ctx, 0, foot - h * 0.2 * size, 0, foot, [light(tone, 0.4), dark(tone, 0.4)]);
        for (const lean of [-0.4, 0, 0.4])
          coralBranch(ctx, w * x, foot, h * 0.062 * size, -Math.PI / 2 + lean, 3, random);
        ctx.fillStyle = radial(
          ctx,
          w * (x - 0.03),
          foot,
          0,
          h * 0.05 * size,
          [light(tone, 0.5), dark(tone, 0.25)],
          w * (x - 0.035),
          foot - h * 0.02,
        );
        ctx.fill(oval(w * (x - 0.03), foot, h * 0.055 * size, h * 0.04 * size));
      }
    }
    for (let i = 0; i < 46; i++) {
      const [x, y, r] = [random() * w, random() * h, 1.5 + random() ** 3 * h * 0.014];
      ctx.fillStyle = clear('#ffffff', 0.14);
      ctx.fill(circle(x, y, r));
      ctx.strokeStyle = clear('#ffffff', 0.4);
      ctx.lineWidth = 0.9;
      ctx.stroke(circle(x, y, r));
    }
    // Light that dances on the ground.
    ctx.globalCompositeOperation = 'overlay';
    lightAt(ctx, w / 2, h * 0.8, w * 0.4, h * 0.25, '#ffffff', 0.4);
    ctx.globalCompositeOperation = 'source-over';
    vignette(ctx, w, h, 0.4);
  };
}

/**
 * The sky colours run from the top down to the horizon. A new entry also extends LandName, but
 * land picks stars and sharp peaks by name, so it gets smooth hills and no stars unless it is
 * added there.
 */
export const LANDS = {
  jungle: { sky: ['#0d5c4a', '#3fb77a', '#d9f28a'], hills: '#0f5b33', ground: '#3b7a24', sun: '#fff6b0' },
  desert: { sky: ['#3a1b6b', '#e8643c', '#ffd27a'], hills: '#a8502a', ground: '#d99a4e', sun: '#fff1c0' },
  candy: { sky: ['#7a5cff', '#ff8ad4', '#ffe3f3'], hills: '#ff9ad0', ground: '#7ee0c2', sun: '#ffffff' },
  snow: { sky: ['#14245e', '#4a8fd6', '#dff4ff'], hills: '#8fb8e6', ground: '#eef8ff', sun: '#ffffff' },
  volcano: { sky: ['#1a0410', '#7a1212', '#ff7a2a'], hills: '#2b0a14', ground: '#3b1012', sun: '#ffd27a' },
  dusk: { sky: ['#0b0a3a', '#5a2a9e', '#ff9a7a'], hills: '#2a145e', ground: '#1c0d44', sun: '#ffe2a8' },
  meadow: { sky: ['#2a8fe6', '#8fd4ff', '#f2fbff'], hills: '#4fb04a', ground: '#7ccf3f', sun: '#fffbe0' },
} as const;
export type LandName = keyof typeof LANDS;

function cloud(ctx: Ctx, x: number, y: number, size: number, color: string, random: () => number): void {
  const shape = new Path2D();
  for (let k = 0; k < 7; k++) {
    // The sine makes the middle puffs the largest: 0.6 of size at both ends, 1.1 to 1.6 in the
    // middle.
    const r = size * (0.6 + Math.sin((k / 6) * Math.PI) * (0.5 + random() * 0.5));
    shape.addPath(oval(x + (k - 3) * size * 0.95, y - r * 0.4, r * 1.15, r));
  }
  ctx.fillStyle = linear(ctx, 0, y - size * 1.8, 0, y + size, [clear(color, 0.75), clear(color, 0.06)]);
  // The puffs are filled as one path, so the translucent colour does not build up where they
  // overlap.
  ctx.fill(shape);
}

/** Hills under a sky, for the backgrounds of slots. */
export function land(name: LandName, seed = 3): Draw {
  return (ctx, w, h) => {
    const { sky, hills, ground, sun } = LANDS[name];
    const random = chance(seed);
    // The last sky colour is given twice, which holds it level from 0.7 down behind the hills.
    wash(ctx, w, h, [sky[0], [0.4, sky[1]], [0.7, sky[2]], sky[2]]);
    if (name === 'dusk' || name === 'volcano' || name === 'snow') stars(ctx, w, h * 0.45, 90, seed);
    lightAt(ctx, w / 2, h * 0.55, w * 0.45, h * 0.5, sun, 0.85);
    // 24 beams spaced by PI / 12 make a full circle around the light.
    beams(ctx, w / 2, h * 0.56, h * 1.1, sun, 0.12, 24, Math.PI / 12);
    for (let i = 0; i < 7; i++) {
      const [x, y, size] = [
        (w * (i + 0.15 + random() * 0.7)) / 7,
        h * (0.05 + random() * 0.36),
        h * (0.018 + random() * 0.032),
      ];
      cloud(ctx, x, y, size, mix(sky[2], '#ffffff', 0.5), random);
    }
    // From far to near the layers start lower, rise less and take less of the sky's colour, which
    // reads as haze in the distance.
    for (let layer = 0; layer < 4; layer++) {
      const share = layer / 3;
      const color = mix(mix(hills, sky[2], 0.55 - share * 0.5), '#000000', share * 0.12);
      const base = h * (0.62 + share * 0.13);
      ctx.fillStyle = linear(ctx, 0, base - h * 0.18, 0, base + h * 0.12, [light(color, 0.16), dark(color, 0.28)]);
      ctx.beginPath();
      ctx.moveTo(0, h);
      const offset = random() * 9;
      for (let i = 0; i <= 60; i++) {
        const x = i / 60;
        // Both forms stay within 0 and 1. The first is a zigzag for sharp peaks: a remainder of 0
        // gives 1, 0.25 gives 0.5 and 0.5 gives 0.
        const wave =
          name === 'volcano' || name === 'snow'
            ? Math.abs(((x * (3 + layer) + offset) % 1) - 0.5) * 2
            : 0.5 + 0.5 * Math.sin(x * (7 + layer * 3) + offset);
        ctx.lineTo(x * w, base - h * wave * (0.17 - share * 0.09));
      }
      ctx.lineTo(w, h);
      ctx.fill();
    }
    ctx.fillStyle = linear(ctx, 0, h * 0.8, 0, h, [light(ground, 0.25), dark(ground, 0.45)]);
    ctx.fill(new Path2D(`M0 ${h * 0.84}Q${w / 2} ${h * 0.77} ${w} ${h * 0.84}V${h}H0z`));
    vignette(ctx, w, h, 0.42);
  };
}

/** A floor of coloured triangles that meet in the middle, for bright party scenes. */
export function sunburst(color: Color = 'red', other: Color = 'orange', count = 24): Draw {
  return (ctx, w, h) => {
    // The full diagonal is twice the distance to a corner, so the outer edges of the triangles lie
    // well outside the box at the usual count.
    const r = Math.hypot(w, h);
    for (let i = 0; i < count; i++) {
      // The extra 0.01 lets each triangle run under the next one, so no thin gap shows between
      // them. An even count keeps the two colours alternating where the circle closes.
      const [a, b] = [(i / count) * Math.PI * 2, ((i + 1) / count) * Math.PI * 2 + 0.01];
      ctx.fillStyle = radial(
        ctx,
        w / 2,
        h / 2,
        0,
        r * 0.6,
        i % 2
          ? [light(colorOf(color), 0.25), dark(colorOf(color), 0.4)]
          : [light(colorOf(other), 0.3), dark(colorOf(other), 0.3)],
      );
      ctx.fill(
        polygon([
          [w / 2, h / 2],
          [w / 2 + Math.cos(a) * r, h / 2 + Math.sin(a) * r],
          [w / 2 + Math.cos(b) * r, h / 2 + Math.sin(b) * r],
        ]),
      );
    }
    lightAt(ctx, w / 2, h / 2, w * 0.35, h * 0.45, '#ffffff', 0.6);
    vignette(ctx, w, h, 0.4);
  };
}
