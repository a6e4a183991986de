import type { Ctx, Draw } from '../frames.ts';
import { coin } from './coins.ts';
import { clear, colorOf, dark, light, mix } from './color.ts';
import type { Color } from './color.ts';
import { layers, lifted, onGrid, reused } from './combine.ts';
import { glow, lamps } from './effects.ts';
import { gem } from './gems.ts';
import { glyphShape } from './glyphs.ts';
import { chance } from './noise.ts';
import { clipped, filled, gleam, GOLD, linear, lined, moved, radial, shadowed, SILVER } from './paint.ts';
import type { Stops } from './paint.ts';
import { embossed } from './relief.ts';
import { circle, oval, Path2D, polygon, rect, rounded } from './shapes.ts';
import { text } from './text.ts';

const put = (ctx: Ctx, x: number, y: number, size: number, draw: Draw, angle = 0, flat = 1): void => {
  moved(ctx, [x, y, angle, 1, flat], () => {
    ctx.translate(-size / 2, -size / 2);
    draw(ctx, size, size);
  });
};

function metalPart(ctx: Ctx, shape: Path2D, top: number, bottom: number, metal: Stops = GOLD, line = 1.2): void {
  filled(ctx, shape, linear(ctx, 0, top, 0, bottom, metal));
  lined(ctx, shape, 'rgba(70,28,0,0.85)', line);
}

function wood(ctx: Ctx, shape: Path2D, color: string, top: number, bottom: number): void {
  filled(ctx, shape, linear(ctx, 0, top, 0, bottom, [light(color, 0.25), color, dark(color, 0.45)]));
  clipped(ctx, shape, () => {
    ctx.strokeStyle = dark(color, 0.55);
    ctx.lineWidth = 1;
    for (let y = top; y < bottom; y += 8) ctx.stroke(new Path2D(`M0 ${y}Q50 ${y + 1.5} 100 ${y}`));
  });
  lined(ctx, shape, dark(color, 0.75), 1.6);
}

/** A treasure chest, closed or running over with gold and jewels. */
export function chest(open = true, color: Color = '#a8531f'): Draw {
  const tone = colorOf(color);
  return embossed({ round: 8, carve: 3 }, (ctx) => {
    if (open) {
      wood(ctx, new Path2D('M12 44L16 14Q50 -2 84 14L88 44z'), dark(tone, 0.25), 6, 44);
      metalPart(ctx, new Path2D('M12 44L16 14Q50 -2 84 14L88 44H82L79 19Q50 6 21 19L18 44z'), 4, 46);
      put(ctx, 50, 42, 92, glow('yellow', 0.9), 0, 0.6);
      const random = chance(12);
      const gold = reused(coin(0));
      for (let i = 0; i < 26; i++) {
        const across = random() * 2 - 1;
        const x = 50 + across * 34;
        const y = 49 - (1 - across * across) * 15 * random();
        put(ctx, x, y, 15, gold, random() * 2 - 1, 0.6 + random() * 0.4);
      }
      put(ctx, 31, 34, 15, gem('red', 'octagon'), -0.3);
      put(ctx, 66, 32, 16, gem('sky', 'diamond'), 0.3);
      put(ctx, 49, 26, 14, gem('green', 'emerald'), 0.1);
      put(ctx, 50, 43, 17, coin(0), 0.2);
    } else {
      wood(ctx, new Path2D('M10 50V32Q12 14 50 14Q88 14 90 32V50z'), tone, 14, 52);
      for (const x of [10, 26, 66, 82]) metalPart(ctx, rounded(x, 18 + Math.abs(x - 46) * 0.1, 8, 34, 2), 14, 52);
    }
    const box = new Path2D('M8 48H92L89 90Q50 97 11 90z');
    shadowed(ctx, 'rgba(0,0,0,0.5)', 6, 3, () => wood(ctx, box, tone, 46, 94));
    for (const x of [9, 25.5, 66.5, 83]) metalPart(ctx, new Path2D(`M${x} 47h8l${x < 50 ? 1 : -1} 44h-7z`), 46, 92);
    metalPart(ctx, new Path2D('M6 45Q50 50 94 45V53Q50 58 6 53z'), 45, 58);
    metalPart(ctx, rounded(41, 47, 18, 23, 4), 46, 70);
    ctx.fillStyle = '#3a1402';
    ctx.fill(circle(50, 57, 3));
    ctx.fill(new Path2D('M48.500 57H51.500L53 65H47z'));
  });
}

/** A sack of money. */
export function moneyBag(color: Color = '#b5762f', sign = '$'): Draw {
  const tone = colorOf(color);
  return embossed({ round: 16, carve: 2 }, (ctx) => {
    const shape = new Path2D('M36 30C10 44 4 70 12 84Q18 94 50 94Q82 94 88 84C96 70 90 44 64 30z');
    shadowed(ctx, 'rgba(0,0,0,0.5)', 6, 3, () =>
      filled(ctx, shape, radial(ctx, 50, 62, 0, 48, [light(tone, 0.5), [0.5, tone], dark(tone, 0.5)], 36, 46)),
    );
    ctx.strokeStyle = dark(tone, 0.7);
    ctx.lineWidth = 2;
    ctx.stroke(shape);
    const neck = new Path2D('M36 30Q24 14 30 8Q38 12 42 7Q50 12 58 7Q62 12 70 8Q76 14 64 30z');
    filled(ctx, neck, linear(ctx, 24, 0, 76, 0, [dark(tone, 0.3), light(tone, 0.3), dark(tone, 0.35)]));
    ctx.stroke(neck);
    metalPart(ctx, rounded(33, 26, 34, 8, 4), 26, 34);
    put(ctx, 50, 64, 42, glow('yellow', 0.35));
    moved(ctx, [28, 42], () =>
      text(sign, {
        size: 42,
        weight: 900,
        fill: ['#fffbd0', '#ffd23f', '#e08a0a'],
        stroke: '#5a2800',
        strokeWidth: 0.12,
      })(ctx, 44, 44),
    );
  });
}

/** One side of a bow: an end that hangs down and a loop, pleated towards the knot, into which one looks. */
function bowSide(ctx: Ctx, band: string): void {
  // Warm, since dark yellow looks green.
  const fold = dark(mix(band, '#e0480a', 0.45), 0.25);
  const end = new Path2D('M0 -2C10 0 18 6 27 19L18 18L14 24C10 12 5 6 0 3z');
  filled(ctx, end, linear(ctx, 0, 0, 20, 22, [fold, light(band, 0.2), band]));
  lined(ctx, end, fold, 1);
  const loop = new Path2D('M0 1C4 -14 16 -29 30 -27C43 -24 42 -6 30 -1C20 3 8 4 0 1z');
  filled(ctx, loop, radial(ctx, 22, -14, 0, 26, [light(band, 0.5), band, mix(band, fold, 0.5)]));
  lined(ctx, loop, fold, 1.2);
  const inside = new Path2D('M15 -8C19 -17 26 -22 31 -20C37 -17 34 -9 28 -7C23 -5 18 -6 15 -8z');
  filled(ctx, inside, linear(ctx, 15, -20, 34, -6, [dark(fold, 0.3), fold]));
  for (const pleat of ['M4 -4Q9 -15 18 -21', 'M5 -2Q10 -7 14 -8', 'M5 0Q14 0 23 -2']) lined(ctx, pleat, fold, 1.1);
}

/** A present, seen a little from above. */
export function giftBox(color: Color = 'red', ribbon: Color = 'yellow'): Draw {
  const [tone, band] = [colorOf(color), colorOf(ribbon)];
  const box = embossed({ round: 6, carve: 3 }, (ctx) => {
    shadowed(ctx, 'rgba(0,0,0,0.5)', 6, 3, () =>
      filled(ctx, rounded(13, 44, 74, 50, 4), linear(ctx, 12, 0, 88, 0, [light(tone, 0.2), tone, dark(tone, 0.4)])),
    );
    filled(ctx, rect(42, 44, 16, 50), linear(ctx, 42, 0, 58, 0, [light(band, 0.35), band, dark(band, 0.25)]));
    filled(ctx, rect(13, 46, 74, 9), linear(ctx, 0, 46, 0, 55, ['rgba(0,0,0,0.5)', 'rgba(0,0,0,0)']));
  });
  const lid = embossed({ round: 4, carve: 3 }, (ctx) => {
    filled(ctx, rounded(7, 33, 86, 16, 3), linear(ctx, 7, 0, 93, 0, [light(tone, 0.25), tone, dark(tone, 0.35)]));
    filled(ctx, rect(41, 33, 18, 16), linear(ctx, 41, 0, 59, 0, [light(band, 0.4), band, dark(band, 0.2)]));
    const top = 'M16 25H84Q86 25 87 26L93 35H7L13 26Q14 25 16 25z';
    filled(ctx, top, linear(ctx, 10, 25, 90, 35, [light(tone, 0.6), light(tone, 0.35), light(tone, 0.1)]));
    filled(ctx, polygon([43, 25], [57, 25], [59, 35], [41, 35]), light(band, 0.5));
  });
  const bow = embossed({ round: 5, carve: 4 }, (ctx) => {
    for (const side of [-1, 1]) moved(ctx, [50, 29, 0, side, 1], () => bowSide(ctx, band));
  });
  const knot = embossed({ round: 5, carve: 3 }, (ctx) => {
    filled(ctx, rounded(43, 22, 14, 13, 5), linear(ctx, 43, 22, 57, 35, [light(band, 0.5), band, dark(band, 0.2)]));
    for (const x of [47.5, 52.5]) lined(ctx, `M${x} 24Q${x + (x - 50) * 0.4} 28 ${x} 33`, dark(band, 0.35), 1);
  });
  return layers(box, lid, lifted(bow, 2, 1), knot);
}

/** A boat-shaped ingot, for luck at the new year. */
export const ingot: Draw = embossed({ round: 10, metal: 0.4 }, (ctx) => {
  const hull = new Path2D('M4 42Q14 36 24 44H76Q86 36 96 42Q92 78 72 82H28Q8 78 4 42z');
  shadowed(ctx, 'rgba(0,0,0,0.5)', 6, 3, () =>
    filled(ctx, hull, linear(ctx, 0, 38, 0, 84, ['#fff3b0', '#ffd23f', '#e8940c', '#9a5206'])),
  );
  ctx.strokeStyle = '#6b3402';
  ctx.lineWidth = 2;
  ctx.stroke(hull);
  ctx.fillStyle = radial(ctx, 50, 42, 0, 30, ['#fffbe0', '#ffd95c', '#d98408'], 42, 30);
  ctx.fill(new Path2D('M22 44Q30 20 50 20Q70 20 78 44Q50 56 22 44z'));
  ctx.stroke(new Path2D('M22 44Q30 20 50 20Q70 20 78 44Q50 56 22 44z'));
  gleam(ctx, 40, 30, 10, 5, -0.3);
  gleam(ctx, 26, 62, 12, 4, 0.5, 0.6);
});

export function goldBar(): Draw {
  return onGrid((ctx) => {
    ctx.fillStyle = linear(ctx, 0, 30, 0, 50, ['#fffbe0', '#ffe07a', '#ffc93a']);
    ctx.fill(polygon([26, 34], [82, 30], [94, 44], [22, 50]));
    ctx.fillStyle = linear(ctx, 10, 50, 80, 80, ['#ffd95c', '#f2a81c', '#b96a08']);
    ctx.fill(polygon([22, 50], [94, 44], [98, 68], [14, 78]));
    filled(ctx, polygon([22, 50], [26, 34], [6, 60], [14, 78]), '#a85c06');
    lined(ctx, polygon([26, 34], [82, 30], [94, 44], [98, 68], [14, 78], [6, 60]), '#5a2800', 1.8);
    gleam(ctx, 46, 38, 16, 3, -0.07);
  });
}

/** A paper lantern with a star, or with a word. */
export function lantern(color: Color = 'red', sign = ''): Draw {
  const tone = colorOf(color);
  return embossed({ round: 18, carve: 2 }, (ctx) => {
    lined(ctx, 'M50 0V12', '#8f4d05', 2);
    put(ctx, 50, 46, 100, glow(color, 0.5));
    const shape = oval(50, 46, 40, 32);
    ctx.fillStyle = radial(ctx, 50, 48, 0, 42, ['#ffe9a8', [0.25, light(tone, 0.3)], [0.65, tone], dark(tone, 0.5)]);
    ctx.fill(shape);
    clipped(ctx, shape, () => {
      ctx.strokeStyle = clear('#ffd95c', 0.5);
      ctx.lineWidth = 1.4;
      for (const rx of [10, 24, 35]) ctx.stroke(oval(50, 46, rx, 32));
    });
    metalPart(ctx, rounded(32, 10, 36, 8, 3), 10, 18);
    metalPart(ctx, rounded(32, 74, 36, 8, 3), 74, 82);
    ctx.strokeStyle = '#ffc93a';
    ctx.lineWidth = 2;
    for (let i = -3; i <= 3; i++) ctx.stroke(new Path2D(`M${50 + i * 2.6} 82Q${50 + i * 3} 92 ${50 + i * 2.4} 99`));
    if (!sign) {
      put(ctx, 50, 46, 32, glyphShape('star', GOLD));
    } else {
      moved(ctx, [26, 30], () => text(sign, { size: 30, weight: 900, fill: GOLD, stroke: '#5a0d02' })(ctx, 48, 32));
    }
  });
}

export function redEnvelope(): Draw {
  return embossed({ round: 8, carve: 1 }, (ctx) => {
    shadowed(ctx, 'rgba(0,0,0,0.5)', 6, 3, () =>
      filled(ctx, rounded(18, 4, 64, 92, 6), linear(ctx, 0, 4, 0, 96, ['#ff5a4a', '#e01f2a', '#a50c1e'])),
    );
    filled(ctx, 'M18 10Q18 4 24 4H76Q82 4 82 10V24Q50 50 18 24z', linear(ctx, 0, 4, 0, 44, ['#ff7a5a', '#c8162a']));
    ctx.strokeStyle = '#ffd95c';
    ctx.lineWidth = 1.6;
    ctx.stroke(new Path2D('M18 24Q50 50 82 24'));
    ctx.stroke(rounded(21, 7, 58, 86, 4));
    put(ctx, 50, 44, 30, coin(0));
  });
}

/** A wheel of fortune with lamps around it; `turn` is its angle in radians. */
export function fortuneWheel(
  turn = 0,
  parts = 10,
  colors: readonly Color[] = ['red', 'yellow', 'purple', 'green', 'blue', 'orange'],
  stand = false,
): Draw {
  return onGrid((ctx) => {
    const [x, y, r] = stand ? [50, 44, 42] : [50, 50, 48];
    if (stand) {
      metalPart(ctx, polygon([40, 70], [60, 70], [74, 98], [26, 98]), 70, 98);
    }
    shadowed(ctx, 'rgba(0,0,0,0.5)', 5, 3, () => filled(ctx, circle(x, y, r), linear(ctx, 0, y - r, 0, y + r, GOLD)));
    const inner = r * 0.85;
    for (let i = 0; i < parts; i++) {
      const tone = colorOf(colors[i % colors.length]!);
      const from = turn + (i / parts) * Math.PI * 2;
      const to = from + (Math.PI * 2) / parts;
      ctx.fillStyle = radial(ctx, x, y, 0, inner, [light(tone, 0.5), tone, dark(tone, 0.3)]);
      ctx.beginPath();
      ctx.moveTo(x, y);
      ctx.arc(x, y, inner, from, to);
      ctx.fill();
      ctx.strokeStyle = '#ffe9a8';
      ctx.lineWidth = 0.9;
      ctx.beginPath();
      ctx.moveTo(x, y);
      ctx.lineTo(x + Math.cos(from) * inner, y + Math.sin(from) * inner);
      ctx.stroke();
      const middle = (from + to) / 2;
      put(
        ctx,
        x + Math.cos(middle) * inner * 0.68,
        y + Math.sin(middle) * inner * 0.68,
        r * 0.3,
        i % 2 ? gem('sky', 'diamond') : coin(0),
        middle + Math.PI / 2,
      );
    }
    moved(ctx, [x - r, y - r], () => lamps(20, 0, 'yellow', 0.05)(ctx, r * 2, r * 2));
    metalPart(ctx, circle(x, y, r * 0.2), y - r * 0.2, y + r * 0.2);
    put(ctx, x, y, r * 0.26, glyphShape('star', ['#c8162a', '#7a0418']));
    ctx.fillStyle = linear(ctx, 0, y - r - 2, 0, y - r + 14, ['#ff6a6a', '#d8152f', '#7a0418']);
    const needle = polygon([x - 6, y - r - 1], [x + 6, y - r - 1], [x, y - r + 14]);
    ctx.fill(needle);
    lined(ctx, needle, '#ffe9a8', 1.3);
  });
}

/** A slot machine with three reels; the reels show what is handed in. */
export function slotMachine(reels: readonly [Draw, Draw, Draw], color: Color = 'red'): Draw {
  const tone = colorOf(color);
  return onGrid((ctx) => {
    lined(ctx, 'M86 60H93V28', '#69738f', 5);
    filled(ctx, circle(93, 24, 7), radial(ctx, 93, 24, 0, 8, ['#ffb0b0', '#e3122f', '#7a0418'], 90, 21));
    const body = new Path2D('M8 92V30C8 8 24 4 47 4C70 4 86 8 86 30V92Q86 96 82 96H12Q8 96 8 92z');
    shadowed(ctx, 'rgba(0,0,0,0.5)', 6, 3, () =>
      filled(ctx, body, linear(ctx, 8, 0, 86, 0, [dark(tone, 0.3), light(tone, 0.3), tone, dark(tone, 0.45)])),
    );
    lined(ctx, body, linear(ctx, 0, 4, 0, 96, GOLD), 3);
    moved(ctx, [17, 9], () =>
      text('777', { size: 21, weight: 900, fill: ['#fffde0', '#ffd23f', '#f59f0a'], stroke: '#5a0d02' })(ctx, 60, 20),
    );
    metalPart(ctx, rounded(12, 32, 70, 36, 5), 32, 68, SILVER);
    reels.forEach((reel, i) => {
      const x = 15.5 + i * 21.5;
      ctx.fillStyle = linear(ctx, 0, 35, 0, 65, ['#9aa3bf', '#ffffff', [0.65, '#ffffff'], '#9aa3bf']);
      ctx.fill(rounded(x, 35, 20, 30, 2));
      put(ctx, x + 10, 50, 18, reel);
    });
    metalPart(ctx, rounded(16, 76, 62, 12, 4), 76, 88);
    filled(ctx, rounded(22, 79, 50, 6, 3), '#2a0a10');
    for (const [x, y] of [
      [30, 84],
      [44, 82],
      [58, 84],
    ] as const)
      put(ctx, x, y, 11, coin(0), 0, 0.6);
  });
}

/** A prize cup. */
export function cup(metal: Stops = GOLD): Draw {
  return onGrid((ctx) => {
    lined(ctx, 'M24 20H8Q8 44 28 48M76 20H92Q92 44 72 48', linear(ctx, 0, 14, 0, 50, metal), 6);
    metalPart(ctx, new Path2D('M43 60H57L60 80H40z'), 60, 80, metal, 1.6);
    metalPart(ctx, rounded(26, 80, 48, 14, 3), 80, 94, metal, 1.6);
    const bowl = new Path2D('M20 8H80Q80 60 50 66Q20 60 20 8z');
    shadowed(ctx, 'rgba(0,0,0,0.45)', 5, 3, () =>
      filled(ctx, bowl, linear(ctx, 20, 0, 80, 0, ['#8f4d05', '#ffd95c', [0.34, '#fffbe0'], '#f5b32a', '#8f4d05'])),
    );
    lined(ctx, bowl, '#5a2800', 1.8);
    metalPart(ctx, oval(50, 9, 31, 4.5), 4, 14, metal);
    put(ctx, 50, 34, 26, glyphShape('star', ['#b3541a', '#7a2d02']));
    gleam(ctx, 34, 30, 3.5, 14, 0.1, 0.8);
  });
}
