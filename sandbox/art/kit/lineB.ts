// Pictures that Zozava Rizo and Ded Ozir have in common.
import { COIN_FRAMES } from '../../config/lineB.ts';
import { frame, held, listed, numbered, pictures } from '../frames.ts';
import type { Draw, Frame, Frames } from '../frames.ts';
import { burst } from './burst.ts';
import { button, roundButton } from './buttons.ts';
import type { Press } from './buttons.ts';
import { coin } from './coins.ts';
import type { Color } from './color.ts';
import { faded, layers, placed, stretched, turned, within } from './combine.ts';
import { dragonFace } from './dragonFace.ts';
import { flame, glow, rays, sparkle } from './effects.ts';
import type { GlyphName } from './glyphs.ts';
import { filled, GOLD, linear, radial, shadowed, striped } from './paint.ts';
import { panel } from './panels.ts';
import { reelSymbols } from './reelSymbols.ts';
import type { LiveSymbol, ReelSymbols } from './reelSymbols.ts';
import { ribbon } from './ribbons.ts';
import { circle, polygon, rounded } from './shapes.ts';
import { buttonFrames, pressFrames } from './slotBar.ts';
import { text } from './text.ts';

/**
 * What symbolSet hands back: the movies are ready frames, while the three functions make their
 * result when called with the number of a symbol.
 */
export interface SymbolSet {
  /** "item3Run0001" and on for each symbol. */
  movies: Frames;
  /** A symbol at rest, as it looks in a fast roll, and as a small icon. */
  still(symbol: number): Draw;
  blurred(symbol: number): Frame;
  icon(symbol: number, size: number): Frame;
}

/**
 * Belongs to neither group of symbols, so symbolSet adds it to the movies by hand.
 */
const JACKPOT = '100';
/** A symbol swells twice through the same few pictures, which are packed only once. */
const SWELL_STEPS = [0, 1, 2, 3, 3, 2, 1, 0, 1, 2, 3, 2, 1, 0];

/**
 * Turns the loose pictures of reelSymbols, with names such as "item3Run0" and "item3Blur0", into
 * movies and lookups. The pictures are found by name alone, so a symbol that reelSymbols does not
 * supply makes this throw.
 */
export function symbolSet(symbols: ReelSymbols): SymbolSet {
  const all = reelSymbols(symbols);
  const movieOf = (symbol: string): Frames => {
    // Symbols under `still` get a movie of a single picture; the others, the jackpot among them,
    // run through all fourteen steps.
    const steps = symbol in symbols.still ? [0] : SWELL_STEPS;
    // Object.assign marks the frame itself and returns it, so the fourteen steps share four
    // objects. A spread would make a separate copy for every step.
    return listed(
      `item${symbol}Run`,
      steps.map((step) => Object.assign(all[`item${symbol}Run${step}`]!, { trim: true })),
    );
  };
  const movies = [...Object.keys(symbols.live), ...Object.keys(symbols.still), JACKPOT].map(movieOf);
  // The first running picture doubles as the symbol at rest, and icon crops that same drawing.
  const still = (symbol: number): Draw => all[`item${symbol}Run0`]!.draw;
  return {
    movies: Object.assign({}, ...movies) as Frames,
    still,
    blurred: (symbol) => ({ ...all[`item${symbol}Blur0`]!, trim: true }),
    icon: (symbol, size) => frame(size, size, closeUp(still(symbol))),
  };
}

/** A symbol without the free room around it. */
export const closeUp = (symbol: Draw): Draw => within(-0.19, -0.19, 1.38, 1.38, symbol);

/** A red square on its tip with a golden coin, as people hang it on their doors for luck. */
const luckPaper: Draw = (ctx, w, h) => {
  // A diamond whose tips lie `inset` away from the edges. Going from 4 to 12 leaves a golden rim,
  // about 5.7 wide on a square, since 8 along the axis shrinks by the root of 2 across a slanting
  // side.
  const tips = (inset: number) => polygon([w / 2, inset], [w - inset, h / 2], [w / 2, h - inset], [inset, h / 2]);
  shadowed(ctx, 'rgba(0,0,0,0.6)', 6, 3, () => filled(ctx, tips(4), linear(ctx, 0, 0, 0, h, GOLD)));
  filled(ctx, tips(12), linear(ctx, 0, 0, 0, h, ['#ff6a4a', '#d8142a', '#8a0a1a']));
  within(0.3, 0.3, 0.4, 0.4, coin())(ctx, w, h);
};

export const phucSymbol: LiveSymbol = {
  figure: placed(18, 16, 100, 96, luckPaper),
  front: placed(14, 84, 108, 34, ribbon('green', 'LUCK')),
};

/**
 * The ribbon starts at y = 84 and the figure ends at 112, so the word laps over the lower 28 units
 * of the dragon.
 */
export const wildSymbol = (dragon: 'red' | 'gold', color: Color): LiveSymbol => ({
  figure: placed(18, 12, 100, 100, dragonFace(dragon)),
  color,
  front: placed(14, 84, 108, 34, ribbon('red', 'WILD')),
});

// Buttons

type Face = (press: Press) => Draw;

/**
 * Gives one face four names, the last for the disabled state. The suffixes are part of the frame
 * names, so changing one renames the picture for whoever looks it up.
 */
export const lockableFrames = (name: string, w: number, h: number, face: Face): Frames =>
  buttonFrames({ up: `${name}_Up`, hover: `${name}_Hover`, down: `${name}_Down`, off: `${name}_Disable` }, w, h, face);

/**
 * Unlike lockableFrames, this has no disabled picture, and the resting one bears the bare name.
 */
export const popupButtonFrames = (name: string, w: number, h: number, color: Color): Frames =>
  buttonFrames({ up: name, hover: `${name}Hover`, down: `${name}Down` }, w, h, (press) =>
    button({ color, press, round: 0.5 }),
  );

export const arrowFrames = (w: number, h: number, color: Color): Frames => ({
  ...lockableFrames('BtnCuocLeft', w, h, (press) => button({ color, icon: 'arrowLeft', press, round: 0.3 })),
  ...lockableFrames('BtnCuocRight', w, h, (press) => button({ color, icon: 'arrowRight', press, round: 0.3 })),
});

export const networkMark = text('f', { fill: ['#ffffff'], weight: 900 });

/** The round buttons along the top. `face` puts an icon on a button of the game's look. */
export function topButtonFrames(size: number, face: (icon: GlyphName) => Face): Frames {
  return {
    ...pressFrames('BtnHome', size, size, face('home')),
    ...lockableFrames('BtnBackGame', size, size, face('back')),
    ...lockableFrames('BtnTutorial', size, size, face('help')),
    ...lockableFrames('BtnVolumeOn', size, size, face('speaker')),
    ...lockableFrames('BtnVolumeOff', size, size, face('mute')),
  };
}

/**
 * The margin is a share of each side, so 0.1 leaves the button 0.8 of the frame; it must stay
 * below 0.5 or nothing is left. Taking the press last lets the result serve as a Face.
 */
export const roundFace =
  (icon: GlyphName | Draw, color: Color, margin = 0): Face =>
  (press) =>
    within(margin, margin, 1 - 2 * margin, 1 - 2 * margin, roundButton(icon, color, press));

// Effects

export const tooltipFrame = frame(230, 64, panel({ color: 'night', radius: 14, rimWidth: 3 }));
export const starFrame = frame(32, 32, sparkle('yellow'));
export const coinFrames = (name: string): Frames => numbered(name, COIN_FRAMES, 64, 64, (phase) => coin(phase));

/**
 * The order matters: the light lies behind the head, and the ribbon from y = 280 covers the chin,
 * which reaches down to 330.
 */
export const dragonBanner = (lacquer: Color): Frame =>
  frame(
    760,
    460,
    placed(150, 0, 460, 440, glow('orange', 1), rays('yellow', 22, 0.9)),
    placed(230, 30, 300, 300, dragonFace('gold')),
    placed(20, 280, 720, 160, ribbon(lacquer, 'DRAGON SPIN')),
  );

/**
 * The gradient is fully clear at the radius of the circle, so no hard edge shows. That radius
 * comes from the width alone, which suits a square.
 */
const core: Draw = (ctx, w, h) => {
  ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, [
    '#ffffff',
    '#fff0a0',
    'rgba(255,150,30,0.7)',
    'rgba(255,60,0,0)',
  ]);
  ctx.fill(circle(w / 2, h / 2, w / 2));
};

/** A fireball that grows from nothing up to its tenth frame, the head of a trail, and then fades. */
export const fireFrames: Frames = numbered('fire', 14, 150, 150, (_, index) => {
  // Size goes from 0.25 to 1 at index 9 and stays there.
  const size = Math.min(1, 0.25 + index / 12);
  // Opacity climbs from 0.02 to almost 1 at index 9, then falls from 0.8 to 0.2, so even the last
  // frame is still faintly seen.
  const opacity = index < 10 ? 0.02 + index / 9.2 : (14 - index) / 5;
  return faded(opacity, stretched(size, size, burst(0.3, 'fire', index + 1), within(0.15, 0.15, 0.7, 0.7, core)));
});

/**
 * Here the phase of the burst moves and its last argument stays at 4; fireFrames does the reverse,
 * with the phase held at 0.3.
 */
export const fireDragonFrames = (size: number): Frames =>
  listed(
    'fireDragon',
    held(
      pictures(9, size, size, (phase) => burst(phase, 'fire', 4)),
      2,
    ),
  );

const glowingOutline: Draw = (ctx, w, h) => {
  // The inset leaves room for half of the 11 wide stroke and for the glow around it.
  const outline = rounded(15, 17, w - 30, h - 34, 14);
  shadowed(ctx, '#ffb42a', 8, 0, () => striped(ctx, outline, [11, '#ff8a1a'], [4, '#fff6c0']));
};

/** Flames around a whole reel. */
export function phucBorderFrames(width: number, height: number): Frames {
  return numbered('item2Border', 8, width, height, (phase) => {
    // The offset of 0.37 keeps neighbours out of step, and the remainder wraps it: phase 0.5 with
    // index 2 gives 0.24. Each flame thus passes through its whole cycle and the loop closes.
    const fire = (index: number): Draw => flame((phase + index * 0.37) % 1, 'orange');
    // Flames 66 tall stand 46 apart and so overlap by 20. A height of 400 gives 8 on each side,
    // the last ending at 394; below 76 there are none.
    const sides = Array.from({ length: Math.floor((height - 30) / 46) }, (_, index) => [
      placed(-6, 6 + index * 46, 40, 66, turned(-0.25, fire(index))),
      placed(width - 34, 6 + index * 46, 40, 66, turned(0.25, fire(index + 4))),
    ]);
    // Spreads four flames, each 50 wide, with 10 left free at both ends: a width of 220 gives a
    // step of 50 and the places 10, 60, 110 and 160.
    const step = (width - 70) / 3;
    const ends = [0, 1, 2, 3].map((index) => [
      placed(10 + index * step, -4, 50, 44, fire(index + 2)),
      placed(10 + index * step, height - 50, 50, 50, fire(index + 7)),
    ]);
    // The outline goes first, so that the flames lick over it.
    return layers(glowingOutline, ...sides.flat(), ...ends.flat());
  });
}
