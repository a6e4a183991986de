/*
 * Paints round faces that laugh, weep or rage, as animated frames and as still icons. A face is a
 * set of small painters that share one canvas and one clock, t; helpers such as line, pair and
 * both build them, and FACES combines them. To paint one, emotion scales the canvas to a unit box,
 * lets the movement shift it, then paints head, eyes, mouth and extra in that order. Positions are
 * therefore in units of that box, with y growing downwards. FACES and SIZES are matched by
 * position.
 */
import { frame, series } from '../frames.ts';
import type { Ctx, Draw, Frames } from '../frames.ts';
import { clear, dark, light } from '../kit/color.ts';
import { square } from '../kit/combine.ts';
import { glyph } from '../kit/glyphs.ts';
import type { GlyphName } from '../kit/glyphs.ts';
import { clipped, filled, gleam, linear, lined, moved, radial, shadowed } from '../kit/paint.ts';
import { circle, oval, Path2D, rect, star } from '../kit/shapes.ts';
import { text } from '../kit/text.ts';

/** A face in the box from -1 to 1; `t` runs once from 0 to 1 through the animation. */
type Part = (ctx: Ctx, t: number) => void;

/**
 * The extra is painted last, over eyes and mouth. The movement comes before all painting and
 * changes only the transform.
 */
interface Face {
  skin?: string;
  eyes: Part;
  mouth: Part;
  extra?: Part;
  /** How the head moves. */
  move?: Part;
}

const INK = '#4a1f00';
const SKIN = '#ffcb2e';
/**
 * Starts and ends at 0 for a whole number of times, so a looping movement has no jump. At t 0.25,
 * where the icons are taken, one swing is at its peak of 1, two pass through 0 and three stand at
 * -1.
 */
const swing = (t: number, times = 1): number => Math.sin(t * Math.PI * 2 * times);

const line =
  (path: string, width = 0.1, color = INK): Part =>
  (ctx) => {
    ctx.strokeStyle = color;
    ctx.lineWidth = width;
    ctx.lineCap = 'round';
    ctx.lineJoin = 'round';
    ctx.stroke(new Path2D(path));
  };

/**
 * Paints in the order given, so a later part covers an earlier one, as the eyes do with the brows
 * listed before them.
 */
const both = (...parts: Part[]): Part => {
  return (ctx, t) => {
    for (const part of parts) part(ctx, t);
  };
};

/** The same thing on both sides of the face. */
const pair =
  (draw: (ctx: Ctx, x: number, side: number, t: number) => void): Part =>
  (ctx, t) => {
    // The eyes sit 0.34 from the middle; side points outwards, for parts that must be mirrored and
    // not just repeated.
    draw(ctx, -0.34, -1, t);
    draw(ctx, 0.34, 1, t);
  };

const dot = (size = 0.13): Part =>
  pair((ctx, x, _side, t) => {
    // The eyes shut for the last 15 percent of the run. Their height falls to a fifth, and the
    // white speck is left out because it would hang above the slit.
    const blink = t > 0.85 ? 0.2 : 1;
    filled(ctx, oval(x, -0.18, size * 0.8, size * 1.25 * blink), INK);
    ctx.fillStyle = '#ffffff';
    if (blink === 1) ctx.fill(circle(x + 0.03, -0.25, size * 0.3));
  });

const wide = pair((ctx, x, _side, t) => {
  const r = 0.22 + swing(t) * 0.03;
  filled(ctx, circle(x, -0.2, r), '#ffffff');
  filled(ctx, circle(x, -0.2, 0.08), INK);
});
const arcs = line('M-0.52 -0.1Q-0.34 -0.38 -0.16 -0.1M0.16 -0.1Q0.34 -0.38 0.52 -0.1');
const shut = line('M-0.52 -0.2Q-0.34 -0.05 -0.16 -0.2M0.16 -0.2Q0.34 -0.05 0.52 -0.2');
const squint = line('M-0.52 -0.34L-0.2 -0.18L-0.52 -0.02M0.52 -0.34L0.2 -0.18L0.52 -0.02');
const crossed = line('M-0.5 -0.32L-0.2 -0.04M-0.2 -0.32L-0.5 -0.04M0.5 -0.32L0.2 -0.04M0.2 -0.32L0.5 -0.04');
/**
 * The inner ends lie lower than the outer ones, -0.3 against -0.5, which looks angry; sadBrows
 * slope the other way.
 */
const angryBrows = line('M-0.6 -0.5L-0.14 -0.3M0.6 -0.5L0.14 -0.3', 0.13);
const sadBrows = line('M-0.6 -0.3L-0.2 -0.46M0.6 -0.3L0.2 -0.46', 0.09);
/**
 * Not a pair, since the two sides differ. The open eye ignores t and so does not blink.
 */
const wink = both(line('M0.16 -0.12Q0.34 -0.34 0.52 -0.12'), (ctx) => filled(ctx, oval(-0.34, -0.18, 0.1, 0.16), INK));

/** An icon in place of each eye, or anywhere else. */
const icon = (ctx: Ctx, name: GlyphName, x: number, y: number, size: number, fill: string[]): void =>
  // Icons are drawn on whole pixels, so they are painted large and shrunk.
  moved(ctx, [x - size / 2, y - size / 2, 0, size / 48], () => glyph(name, fill, 'rgba(70,10,10,0.7)')(ctx, 48, 48));
const iconEyes = (name: GlyphName, fill: string[]): Part =>
  pair((ctx, x, _side, t) => icon(ctx, name, x, -0.2, 0.55 + swing(t, 2) * 0.07, fill));

const glasses: Part = (ctx, t) => {
  // The glasses drop into place: they hang 0.5 too high at t 0, 0.26 at t 0.15, and rest from 0.3
  // on. The icon catches them 0.1 above their place.
  moved(ctx, [0, t < 0.3 ? -0.5 + t * 1.6 : 0], () => {
    const glasses =
      'M-0.85 -0.36H0.85V-0.26Q0.8 0.1 0.42 0.1Q0.1 0.1 0.06 -0.22H-0.06Q-0.1 0.1 -0.42 0.1Q-0.8 0.1 -0.85 -0.26z';
    filled(ctx, glasses, linear(ctx, 0, -0.4, 0, 0.1, ['#2b2b3f', '#0b0b14']));
    lined(ctx, 'M-0.62 -0.24L-0.5 -0.05M0.26 -0.24L0.38 -0.05', 'rgba(255,255,255,0.7)', 0.05);
  });
};

const smile = line('M-0.42 0.25Q0 0.68 0.42 0.25');
const frown = line('M-0.36 0.52Q0 0.2 0.36 0.52');
const flat = line('M-0.34 0.4H0.34');
const wavy = line('M-0.45 0.42Q-0.3 0.28 -0.15 0.42T0.15 0.42T0.45 0.42');
const kiss: Part = (ctx, t) => filled(ctx, oval(0, 0.4, 0.13 + swing(t) * 0.03, 0.16), '#e0244f');
const laugh: Part = (ctx, t) => {
  // The lower lip moves between 0.64 and 0.8, twice in a run.
  const depth = 0.72 + swing(t, 2) * 0.08;
  const shape = new Path2D(`M-0.5 0.16H0.5Q0.45 ${depth} 0 ${depth}Q-0.45 ${depth} -0.5 0.16z`);
  filled(ctx, shape, '#7a1320');
  // The clip lets teeth and tongue stay fixed and overlap the edge: the tongue reaches down to
  // 0.88, and the depth of the mouth decides how much of it shows.
  clipped(ctx, shape, () => {
    filled(ctx, rect(-0.5, 0.14, 1, 0.14), '#ffffff');
    filled(ctx, oval(0, 0.72, 0.28, 0.16), '#ff6a7d');
  });
};
const teeth: Part = (ctx) => {
  const shape = new Path2D('M-0.45 0.25H0.45Q0.5 0.6 0.3 0.6H-0.3Q-0.5 0.6 -0.45 0.25z');
  filled(ctx, shape, '#ffffff');
  line(
    'M-0.45 0.25H0.45Q0.5 0.6 0.3 0.6H-0.3Q-0.5 0.6 -0.45 0.25zM-0.22 0.27V0.59M0 0.27V0.59M0.22 0.27V0.59M-0.42 0.42H0.42',
    0.05,
  )(ctx, 0);
};
const round: Part = (ctx, t) => filled(ctx, oval(0, 0.42, 0.16 + swing(t) * 0.03, 0.22 + swing(t) * 0.04), '#7a1320');
const tongue: Part = (ctx, t) => {
  // Painted first, so that the line of the mouth covers its root.
  filled(ctx, oval(0.12, 0.52 + swing(t, 2) * 0.04, 0.16, 0.24), '#ff5a72');
  line('M-0.42 0.28Q0 0.56 0.42 0.28')(ctx, t);
};

const blush = pair((ctx, x) => {
  // The factor 1.6 moves the spots from the eyes out to the cheeks, at 0.54. The colour fades to
  // nothing at the circle's edge, so no outline shows.
  ctx.fillStyle = radial(ctx, x * 1.6, 0.2, 0, 0.24, [clear('#ff4a5c', 0.75), clear('#ff4a5c', 0)]);
  ctx.fill(circle(x * 1.6, 0.2, 0.24));
});
/**
 * The point (x, y) is not the middle: the tip lies one size above it and the round bottom about
 * 1.6 sizes below, so a drop of size 0.1 is about 0.26 tall.
 */
const drop = (ctx: Ctx, x: number, y: number, size: number): void => {
  const tear = `M${x} ${y - size}Q${x + size} ${y} ${x + size * 0.62} ${y + size * 0.5}A${size * 0.72} ${size * 0.72} 0 1 1 ${x - size * 0.62} ${y + size * 0.5}Q${x - size} ${y} ${x} ${y - size}z`;
  filled(ctx, tear, linear(ctx, 0, y - size, 0, y + size, ['#d9f6ff', '#38b6ff']));
};
const tears = pair((ctx, x, side, t) => {
  for (const start of [0, 0.5]) {
    // Two drops half a run apart keep each eye weeping. At t 0.25 they are a quarter and three
    // quarters of the way down, at y 0.21 and 0.58.
    const fall = (t + start) % 1;
    drop(ctx, x + side * 0.16, 0.02 + fall * 0.75, 0.13 * (1 - fall * 0.4));
  }
});
const streams = pair((ctx, x, side, t) => {
  const stream = `M${x - 0.1} -0.1H${x + 0.1}Q${x + side * 0.25} 0.4 ${x + side * 0.16 + 0.1} 0.9H${x + side * 0.16 - 0.1}Q${x + side * 0.05} 0.4 ${x - 0.1} -0.1z`;
  filled(ctx, stream, linear(ctx, 0, -0.1, 0, 0.9, ['#c9f1ff', '#4cc0ff']));
  drop(ctx, x + side * 0.3, 0.2 + ((t * 2) % 1) * 0.6, 0.1);
});
const sweat: Part = (ctx, t) => drop(ctx, 0.66, -0.45 + t * 0.5, 0.17);
const rising =
  (name: GlyphName, fill: string[], size = 0.42): Part =>
  (ctx, t) => {
    for (const [x, start] of [
      [-0.68, 0],
      [0.7, 0.4],
      [0.1, 0.75],
    ] as const) {
      const rise = (t + start) % 1;
      // Invisible at both ends of the climb, which hides the jump back to the bottom. In the icon
      // the copies have risen 0.25, 0.65 and 0, so two of the three are seen.
      ctx.globalAlpha = Math.sin(rise * Math.PI);
      icon(ctx, name, x + swing(rise) * 0.08, -0.3 - rise * 0.75, size, fill);
      // Opaque again, or the parts painted after this one would be faded too.
      ctx.globalAlpha = 1;
    }
  };
const label =
  (words: string, fill: string): Part =>
  (ctx, t) => {
    // Shrinks the 48 pixel text box to one unit; the translation inside then puts its middle, not
    // its corner, on this point.
    moved(ctx, [0.72, -0.62 + swing(t) * 0.08, 0, 1 / 48], () => {
      ctx.translate(-24, -24);
      text(words, { fill: [fill], stroke: '#ffffff', strokeWidth: 0.2, weight: 900 })(ctx, 48, 48);
    });
  };
const sleep: Part = (ctx, t) => {
  for (const start of [0, 0.33, 0.66]) {
    const rise = (t + start) % 1;
    moved(ctx, [0.3 + rise * 0.35, -0.35 - rise * 0.6, 0, (0.22 + rise * 0.2) / 48], () => {
      ctx.globalAlpha = Math.sin(rise * Math.PI);
      text('Z', { fill: ['#3d7bff'], stroke: '#ffffff', strokeWidth: 0.2, weight: 900 })(ctx, 48, 48);
    });
  }
};
const steam = pair((ctx, x, side, t) => {
  for (const start of [0, 0.5]) {
    // A puff widens from 0.08 to 0.2 while it thins out to nothing, so it has vanished before it
    // starts again beside the head.
    const puff = (t + start) % 1;
    ctx.fillStyle = clear('#ffffff', 0.9 * (1 - puff));
    ctx.fill(circle(x + side * (0.42 + puff * 0.12), -0.25 - puff * 0.45, 0.08 + puff * 0.12));
  }
});
const horns = pair((ctx, _x, side) => {
  // The base lies just inside the head's edge: at x 0.3 the head begins at y -0.70 and the horn at
  // -0.68. As an extra it is painted over the head, so no gap shows.
  const horn = `M${side * 0.3} -0.68Q${side * 0.4} -0.95 ${side * 0.72} -1Q${side * 0.8} -0.7 ${side * 0.58} -0.5z`;
  filled(ctx, horn, linear(ctx, 0, -1, 0, -0.5, ['#ffb199', '#a3122b']));
});
const halo: Part = (ctx, t) => lined(ctx, oval(0, -0.86 + swing(t) * 0.04, 0.42, 0.11), '#fff3a8', 0.1);
const crown: Part = (ctx, t) => icon(ctx, 'crown', 0, -0.72 + swing(t) * 0.03, 0.8, ['#fff2a6', '#ffb915']);
const party: Part = (ctx, t) => {
  ['#ff4d6d', '#3dd9ff', '#8cf04a', '#ffffff', '#c77dff', '#ffa62b'].forEach((color, i) => {
    // The ring turns by one radian in a run. Each spark is a sixth of a run ahead of the one
    // before, so they do not all fly out from 0.72 to 0.97 together.
    const angle = (i / 6) * Math.PI * 2 + t;
    const far = 0.72 + ((t + i / 6) % 1) * 0.25;
    filled(ctx, star(Math.cos(angle) * far, Math.sin(angle) * far, 4, 0.14, 0.05, t * 6), color);
  });
};
const thumb: Part = (ctx, t) => icon(ctx, 'thumb', 0.58, 0.5 + swing(t, 2) * 0.07, 0.72, ['#fff0b0', '#ffb02e']);

/**
 * Like the three movements after it, this leaves the transform changed and relies on emotion to
 * put it back.
 */
const nod: Part = (ctx, t) => ctx.translate(0, swing(t) * 0.06);
const shake: Part = (ctx, t) => ctx.translate(swing(t, 3) * 0.07, 0);
const tilt: Part = (ctx, t) => ctx.rotate(swing(t) * 0.16);
const beat: Part = (ctx, t) => {
  const size = 1 + swing(t, 2) * 0.05;
  ctx.scale(size, size);
};

const GOLDEN = ['#fff2a6', '#ffb915'];
const ROSY = ['#ff9db5', '#f0143c'];

/** In the order of their numbers, from 1. The tenth is played slowly. */
const FACES: Face[] = [
  { eyes: dot(), mouth: smile, extra: blush, move: nod },
  { eyes: arcs, mouth: laugh, move: nod },
  { eyes: squint, mouth: laugh, extra: tears, move: tilt },
  { eyes: wink, mouth: tongue, move: tilt },
  { eyes: iconEyes('heart', ROSY), mouth: laugh, move: beat },
  { eyes: wink, mouth: kiss, extra: rising('heart', ROSY), move: tilt },
  { eyes: glasses, mouth: smile, move: nod },
  { eyes: iconEyes('coin', GOLDEN), mouth: laugh, move: beat },
  { eyes: iconEyes('star', GOLDEN), mouth: laugh, move: beat },
  { eyes: shut, mouth: round, extra: sleep },
  { eyes: both(sadBrows, dot()), mouth: frown, extra: tears, move: nod },
  { eyes: shut, mouth: laugh, extra: streams, move: shake },
  { skin: '#ff8a3d', eyes: both(angryBrows, dot(0.11)), mouth: frown, move: shake },
  { skin: '#f04438', eyes: both(angryBrows, dot(0.11)), mouth: teeth, extra: steam, move: shake },
  { eyes: wide, mouth: round, extra: label('!', '#e3122d'), move: beat },
  { eyes: crossed, mouth: wavy, extra: rising('star', GOLDEN, 0.34), move: tilt },
  { eyes: wide, mouth: tongue, move: shake },
  { eyes: shut, mouth: smile, extra: blush, move: tilt },
  { eyes: both(line('M-0.55 -0.5L-0.18 -0.42', 0.09), dot()), mouth: flat, extra: label('?', '#2563eb'), move: tilt },
  { eyes: both(sadBrows, wide), mouth: wavy, extra: sweat, move: shake },
  { eyes: line('M-0.52 -0.18H-0.16M0.16 -0.18H0.52', 0.12), mouth: flat, extra: label('…', '#5b5b73') },
  { skin: '#a4d65e', eyes: crossed, mouth: wavy, extra: sweat, move: tilt },
  { skin: '#8fd8ff', eyes: wide, mouth: teeth, extra: rising('snow', ['#ffffff', '#a9e4ff'], 0.36), move: shake },
  { skin: '#ff7a2f', eyes: arcs, mouth: tongue, extra: rising('fire', ['#ffe27a', '#ff3c00']), move: beat },
  { skin: '#d6336c', eyes: both(angryBrows, dot()), mouth: smile, extra: horns, move: tilt },
  { eyes: arcs, mouth: smile, extra: both(halo, blush), move: nod },
  { eyes: dot(), mouth: smile, extra: crown, move: nod },
  { eyes: wink, mouth: smile, extra: thumb, move: nod },
  { eyes: arcs, mouth: laugh, extra: party, move: beat },
  { eyes: both(sadBrows, dot()), mouth: frown, extra: rising('heart', ['#8d8aa8', '#4c4868']), move: nod },
];

/**
 * Gives the picture of one face at one moment. Width and height are scaled separately, so a box
 * that is not square would stretch the face; the movies, with boxes such as 135 by 78, go through
 * square.
 */
function emotion(face: Face, t: number): Draw {
  return (ctx, w, h) => {
    // The frame spans 2.3 units each way, which leaves room around a head of radius 0.8 for horns,
    // halo and crown. In an icon of 92 pixels one unit is 40 pixels, and the head's radius 32.
    moved(ctx, [w / 2, h / 2 + h * 0.03, 0, w / 2.3, h / 2.3], () => {
      // Keeps the movement, and styles that the parts set, from outlasting this face.
      ctx.save();
      face.move?.(ctx, t);
      const skin = face.skin ?? SKIN;
      const head = circle(0, 0.04, 0.8);
      shadowed(ctx, 'rgba(0,0,0,0.55)', 4, 2, () =>
        filled(ctx, head, radial(ctx, 0, 0, 0, 0.95, [light(skin, 0.55), [0.55, skin], dark(skin, 0.3)], -0.2, -0.3)),
      );
      lined(ctx, head, dark(skin, 0.5), 0.045);
      gleam(ctx, -0.3, -0.5, 0.3, 0.13, -0.5, 0.8);
      face.eyes(ctx, t);
      face.mouth(ctx, t);
      face.extra?.(ctx, t);
      ctx.restore();
    });
  };
}

/** The room that each moving emotion takes over an avatar; the seats place them by their corner. */
const SIZES: [w: number, h: number][] = [
  [67, 76],
  [71, 76],
  [64, 82],
  [75, 88],
  [95, 68],
  [78, 82],
  [75, 78],
  [82, 78],
  [75, 80],
  [88, 80],
  [103, 87],
  [70, 78],
  [135, 78],
  [59, 65],
  [55, 73],
  ...Array.from({ length: 5 }, (): [number, number] => [52, 59]),
  [59, 59],
  [65, 56],
  [49, 56],
  [46, 65],
  [59, 56],
  [65, 56],
  [52, 56],
  [52, 56],
  [52, 56],
  [59, 65],
];

/**
 * Numbers start at 1 and the list at 0, so emotion_1 comes from FACES[0]. A new face needs a size
 * at the same place in SIZES: without one, undefined would be spread into series and throw while
 * the module loads.
 */
const numbered = (make: (face: Face, number: number) => Frames): Frames =>
  Object.assign({}, ...FACES.map((face, i) => make(face, i + 1)));

/** The thirty emotions: moving ones for the seats and still ones to choose from. */
export const emotions = {
  movies: numbered((face, number) => series(`e${number}_`, 10, ...SIZES[number - 1]!, (t) => square(emotion(face, t)))),
  icons: numbered((face, number) => ({ [`emotion_${number}`]: frame(92, 92, emotion(face, 0.25)) })),
};
