/*
 * Builds two tables of pictures for the game's controls: the still looks of buttons, plates and
 * wells, and the light that plays over them. A table maps a picture's name to a painted frame, and
 * helpers which return several frames at once are spread into it. The jackpot list feeds both
 * tables, so a plate and its glow share one name and one width. Glows are painted for a fixed size
 * of button, so a button's size and the size of its glow have to change together.
 */
import { frame, numbered } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import type { Color } from '../../../art/kit/color.ts';
import { inset, layers, placed, stretched } from '../../../art/kit/combine.ts';
import { glow, sparkle } from '../../../art/kit/effects.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { lined, shadowed, striped } from '../../../art/kit/paint.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { buttonFrames, threeLooks } from '../../../art/kit/slotBar.ts';
import { text } from '../../../art/kit/text.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { goldWord } from './shapes.ts';

/**
 * Spreading `false` adds no key, so without `off` only the names from `threeLooks` are painted.
 * With it, `BtnBetAll` also gets a look called `BtnBetAllDisable`.
 */
const pressable = (name: string, w: number, h: number, make: (press: Press) => Draw, off = false): Frames =>
  buttonFrames({ ...threeLooks(name), ...(off && { off: `${name}Disable` }) }, w, h, make);

/**
 * Width and height are both `size`, so the button stays a circle.
 */
const round = (name: string, icon: GlyphName | Draw, color: Color, size = 64, off = false): Frames =>
  pressable(name, size, size, (press) => roundButton(icon, color, press), off);

/**
 * `plate` is the picture's key and must keep its exact letters. `name` is both the word on the
 * plate and the ending of the glow's key, as in `jackpotMini`.
 */
const JACKPOTS = [
  { plate: 'BgMini', name: 'Mini', color: '#13803a', width: 140 },
  { plate: 'BgMinor', name: 'Minor', color: '#1550b8', width: 148 },
  { plate: 'BgMaJor', name: 'Major', color: '#8a1aa8', width: 156 },
  { plate: 'BgGrand', name: 'Grand', color: '#b0122e', width: 160 },
] as const;

/** The amount stands 5 px under the middle. The plates have different heights, so they hang from the screen's edge. */
const jackpotPlate = ({ name, color, width }: (typeof JACKPOTS)[number]): Frame =>
  frame(
    width,
    114,
    (ctx) => striped(ctx, `M22 0V40M${width - 22} 0V40`, [6, '#3a2204'], [4, '#f2b83a'], [1, '#fff6c0']),
    placed(0, 36, width, 48, panel({ color, radius: 14, rimWidth: 3, shadow: 1 })),
    // Nearly black, since the amounts of unreached jackpots are dim.
    placed(10, 50, width - 20, 25, well('black', 0.92, 9)),
    placed(0, 22, width, 28, goldWord(name.toUpperCase(), 21)),
  );

/** Open at the top, where the name stands. */
const jackpotGlow =
  (width: number) =>
  (strength: number): Draw =>
  (ctx, w, h) => {
    // The line runs from x 13 to `width + 7`. In the glow's frame, 20 px wider than the plate,
    // that leaves 13 px on both sides: 13 to 147 of 160 for Mini. The shadow grows from 4 to 12 as
    // `strength` goes from 0 to 1.
    shadowed(ctx, '#ffd21c', 4 + 8 * strength, 0, () =>
      lined(ctx, `M13 34V56a13 13 0 0 0 13 13H${width - 6}a13 13 0 0 0 13 -13V34`, '#fff6c0', 2),
    );
    // The sparkle's box ends 6 px before the right edge of the frame, over the upper right corner.
    placed(width - 20, 10, 34, 34, stretched(strength, strength, sparkle()))(ctx, w, h);
  };

const smallButton = (color: Color, press: Press = 'up'): Draw => button({ color, press, round: 0.3 });
const spinButton = (press: Press): Draw => button({ color: '#0a4c26', press, round: 0.5 });

export const buttonAtlas: Frames = {
  ...Object.fromEntries(JACKPOTS.map((jackpot) => [jackpot.plate, jackpotPlate(jackpot)])),
  BtnSpinNormal: frame(270, 104, spinButton('up')),
  BtnSpinDisable: frame(270, 104, spinButton('off')),
  BtnAutoSpinNormal: frame(114, 44, smallButton('green')),
  BtnAutoSpinHover: frame(120, 48, smallButton('red', 'hover')),
  ...pressable('BtnBetAll', 114, 40, (press) => smallButton('green', press), true),
  bgItemBet: frame(130, 46, panel({ color: '#052a14', radius: 8, rimWidth: 2, shadow: 0 })),
  ...round('BtnHome', 'home', 'red', 70),
  ...round('BtnSocialFace', text('f', { fill: ['#ffffff'], weight: 900, size: 38 }), '#2d5fd0'),
  ...round('BtnSocialMessage', 'send', '#1a9be8'),
  ...round('BtnNextTutorial', 'arrowRight', 'orange', 38, true),
  BtnChatUp: frame(52, 52, roundButton('chat', 'teal')),
  BtnChatHover: frame(52, 52, roundButton('chat', 'teal', 'hover')),
  BackgroundThum: frame(4, 286, well('black', 0.6, 2)),
  BtnExitTutorial: frame(220, 62, placed(0, 10, 220, 50, button({ color: 'red', round: 0.5 }))),
};

/**
 * The box keeps its size while the sparkle in it grows with `strength`, so the light swells in one
 * spot.
 */
const twinkle = (x: number, size: number, strength: number): Draw =>
  placed(x, 0, size, size, stretched(strength, strength, sparkle()));

/**
 * The jackpots' frames are merged into the first object, where an equal key would replace an
 * earlier one. The light of `btnSpinDisable` fades by 0.15 a frame: 0.6, 0.45, 0.3, 0.15 and 0.
 */
export const glowFrames: Frames = Object.assign(
  {
    ...thereAndBack(6, 270, 104, (strength) =>
      layers(inset(14, glow('lime', 0.5 * strength)), twinkle(206, 48, strength)),
    )('btnSpinIdle'),
    ...numbered('btnSpinDisable', 5, 270, 104, (_, index) => glow('white', 0.6 - 0.15 * index)),
    // Only light, so that a locked button shows its grey picture through it.
    ...thereAndBack(6, 114, 40, (strength) => layers(glow('lime', 0.3 * strength), twinkle(86, 22, strength)))(
      'btnGreen',
    ),
    ...thereAndBack(6, 114, 44, (strength) => layers(smallButton('red'), twinkle(86, 22, strength)))('btnRed'),
  },
  ...JACKPOTS.map(({ name, width }) => thereAndBack(4, width + 20, 90, jackpotGlow(width))(`jackpot${name}`)),
);
