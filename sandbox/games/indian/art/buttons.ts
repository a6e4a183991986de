/*
 * Draws the buttons of the slot's bar, its side controls and its guide. Small helpers turn a base
 * name into the frame names of the button's states, and the shared button kit paints one picture
 * for each name. The large spin button is made of separate pieces, a disc in two brightnesses, a
 * ring of beads and a plate, each in a frame of its own.
 */
import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import { light } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, placed, turned } from '../../../art/kit/combine.ts';
import { GOLD, linear, radial } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { feather, inked, PRAIRIE } from '../../../art/kit/prairie.ts';
import { reaching } from '../../../art/kit/reaching.ts';
import { circle, star } from '../../../art/kit/shapes.ts';
import { buttonFrames, roundFrames } from '../../../art/kit/slotBar.ts';
import { text } from '../../../art/kit/text.ts';

const { turquoise, red, ochre, bone, ink } = PRAIRIE;

const box = (color: Color = '#2e1206'): Draw => panel({ color, radius: 8, rim: false, shadow: 0 });

/** The caption stands close to its lower edge. */
const captioned = (color?: Color) => reaching({ down: 2 }, 140, 44, box(color));

/**
 * `up` is a suffix for the resting state only: 'BtnHome' with 'Normal' gives BtnHomeNormal,
 * BtnHomeHover and BtnHomeDown. Without it the resting frame has the bare name.
 */
const states = (name: string, up = '') => ({ up: `${name}${up}`, hover: `${name}Hover`, down: `${name}Down` });
/**
 * Takes the colour first and the press state later, so the result can be handed over as the
 * painter of all states.
 */
const wide = (color: Color) => (press: Press) => button({ color, press, round: 0.3 });
/**
 * For buttons that have no picture of their own for the pressed state.
 */
const upAndHover = (name: string) => ({ up: `${name}Up`, hover: `${name}Hover` });

/** A painted drum skin. */
const disc =
  (brightness: number): Draw =>
  (ctx, w) => {
    // Height is not used, so the frame has to be square.
    const r = w / 2;
    inked(ctx, circle(r, r, r - 1), radial(ctx, r, r, 0, r, [light(bone, brightness), light('#e0a860', brightness)]));
    inked(ctx, star(r, r, 12, r - 4, r * 0.62), light(red, brightness));
    // Twelve points stand Math.PI / 6 apart. The turn by half of that puts the points of this star
    // between those of the larger one.
    inked(ctx, star(r, r, 12, r * 0.8, r * 0.5, Math.PI / 12), light(turquoise, brightness));
    inked(ctx, circle(r, r, r * 0.45), ochre);
  };

/** A ring of beads. */
const ring: Draw = (ctx, w, h) => {
  // At a width of 228 the radius is 114 and the strokes run along a circle of radius 100. The
  // widest, 26, reaches from 87 to 113 and so stays inside the frame.
  const r = w / 2;
  const strokes = [
    [26, ink],
    [23, linear(ctx, 0, 0, w, h, GOLD)],
    [14, ink],
  ] as const;
  // From wide to narrow on the same circle: each stroke covers the middle of the one before. What
  // remains is a thin dark edge, a gold band on both sides and a dark groove for the beads.
  for (const [lineWidth, strokeStyle] of strokes)
    Object.assign(ctx, { lineWidth, strokeStyle }).stroke(circle(r, r, r - 14));
  // 48 beads at steps of 7.5 degrees make one full turn. The four colours repeat 12 times, so the
  // pattern closes without a break; another number of beads should stay a multiple of 4.
  for (let bead = 0; bead < 48; bead++) {
    const color = [turquoise, bone, red, bone][bead % 4]!;
    // Each bead is drawn at the top and turned into place. Its centre, 14 below the upper edge,
    // lies on the middle of the groove.
    turned((bead / 24) * Math.PI, () => inked(ctx, circle(r, 14, 6), color, 1))(ctx, w, h);
  }
};

/** The plate for the button's word, with feathers above it. */
const topPiece: Draw = layers(
  (ctx, w) => [-0.6, 0.6, -0.3, 0.3, 0].forEach((angle) => feather(ctx, w / 2, 84, 82, angle)),
  placed(4, 60, 162, 64, panel({ color: '#8a1c10', radius: 26, rimWidth: 4, shadow: 2 })),
);

export const buttonAtlas: Frames = {
  BtnQuayInsite: frame(190, 190, disc(0)),
  BtnQuayInsiteBring: frame(190, 190, disc(0.25)),
  BtnQuayOutsite: frame(228, 228, ring),
  BtnQuayGravity: frame(170, 136, topPiece),

  bgBetCoin: captioned(),
  BgMucDatCuoc: captioned(),
  BtnMucDat: captioned('#0b5a56'),
  BtnMucDatHover: captioned('#12827c'),
  BgKetQua: frame(158, 94, box()),
  ...buttonFrames({ ...states('BtnBetAll'), off: 'BtnBetAllDisable' }, 148, 45, wide('#d8501f')),
  ...buttonFrames(states('BtnTuQuay'), 148, 45, wide('#1f6fe0')),
  ...buttonFrames(states('BtnTuQuayOn'), 148, 45, wide('green')),

  ...roundFrames(states('BtnHome', 'Normal'), 62, 'home', 'red'),
  ...roundFrames(states('BtnSocialFace', 'Up'), 54, text('f', { fill: ['#ffffff'], weight: 900, size: 34 }), '#2d5fd0'),
  ...roundFrames(states('BtnSocialMessage', 'Up'), 54, 'send', '#1a9be8'),
  ...roundFrames(states('BtnChat', 'Up'), 58, 'chat', '#0e9f96'),
  ...buttonFrames(upAndHover('BtnOpenNotify'), 30, 56, (press) =>
    button({ color: '#d8501f', icon: 'arrowRight', press, round: 0.2 }),
  ),

  // Its word stands below the middle.
  ...buttonFrames(states('BtnExitTutorial', 'Enable'), 210, 66, (press) =>
    placed(0, 8, 210, 62, wide('#d8501f')(press)),
  ),
  ...roundFrames(upAndHover('BtnNextTutorial'), 62, 'arrowRight', '#0e9f96'),
  // The app puts it 5 pixels lower than its neighbour.
  ...buttonFrames(upAndHover('BtnBackTutorial'), 62, 58, (press) =>
    placed(0, -3, 62, 62, roundButton('arrowLeft', '#0e9f96', press)),
  ),
};
