/*
 * Makes the named frames for the bars, buttons, avatars and level display around a slot's reels.
 * `hudFrames` takes one colour, which tints the strips and panels, while buttons and plates keep
 * colours of their own. Fixed entries are joined with two generated groups: round icon buttons
 * from a table, and share buttons for three press states. The keys are the frame names and are
 * case-sensitive: `bgInfo` and `BgInfo` are two different pictures.
 */
import { frame } from '../frames.ts';
import type { Draw, Frames } from '../frames.ts';
import { starBadge } from './badges.ts';
import { button, roundButton } from './buttons.ts';
import { coin } from './coins.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { placed } from './combine.ts';
import type { GlyphName } from './glyphs.ts';
import { filled, GOLD, linear } from './paint.ts';
import { panel, plate, well } from './panels.ts';
import { avatar } from './people/avatars.ts';
import { rect, rounded } from './shapes.ts';
import { text } from './text.ts';

/** A strip along an edge of the screen, with a golden line where it ends. */
const strip =
  (color: Color, isBelow: boolean): Draw =>
  (ctx, w, h) => {
    // Resolves a colour name once, so that both ends of the gradient are shades of the same base.
    const base = colorOf(color);
    filled(ctx, rect(0, 0, w, h), linear(ctx, 0, 0, 0, h, [light(base, 0.12), dark(base, 0.55)]));
    // The line lies on the edge that faces the reels: the last 4 rows of a top strip, the first 4
    // of a bottom one. Its gradient spans just those rows; over the full height, the line would
    // show only a sliver of the gold.
    filled(ctx, rect(0, isBelow ? 0 : h - 4, w, 4), linear(ctx, 0, isBelow ? 0 : h - 4, 0, isBelow ? 4 : h, GOLD));
  };

/**
 * Both ends are transparent white, so only the opacity changes across the width and the light
 * fades out without a hard edge.
 */
const sweep: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, [clear('#ffffff', 0), clear('#ffffff', 0.7), clear('#ffffff', 0)]);
  ctx.fillRect(0, 0, w, h);
};

/**
 * Each key becomes a frame name as it stands, mixed capitals included, so renaming one here
 * renames the frame. The value holds the icon and the button's colour; the icon may be a glyph
 * name or a drawing, as with the letter.
 */
const icons: Record<string, [GlyphName | Draw, Color]> = {
  BtnSetting: ['gear', 'purple'],
  btnHome: ['home', 'red'],
  btnMail: ['mail', 'blue'],
  BtnGuide: ['help', 'purple'],
  btnMinigame: ['die', 'orange'],
  btnEvent: ['calendar', 'orange'],
  BtnGift: ['gift', 'pink'],
  btnFanPage: [text('f', { fill: ['#ffffff'], weight: 900, size: 30 }), '#2d5fd0'],
};

/** The bars above and below the reels of the slots that have them, and the menu for sharing. */
export const hudFrames = (color: Color): Frames => ({
  BgChat: frame(226, 540, panel({ color, radius: 18, rimWidth: 4, shadow: 2, opacity: 0.95 })),
  BtnChatShow: frame(36, 70, button({ color: 'green', icon: 'arrowRight', round: 0.2 })),
  BtnChatHide: frame(36, 70, button({ color: 'red', icon: 'arrowLeft', round: 0.2 })),

  BgTop: frame(120, 70, strip(color, false)),
  BgFooter: frame(120, 84, strip(color, true)),
  bgInfo: frame(120, 52, plate('night')),
  bgBtn: frame(80, 66, panel({ color, radius: 18, rimWidth: 4, shadow: 1 })),
  btnBuy: frame(160, 62, button({ color: 'green', round: 0.36 })),
  CoinWin: frame(32, 32, coin()),
  ...Object.fromEntries(
    Object.entries(icons).map(([name, [icon, tone]]) => [name, frame(52, 52, roundButton(icon, tone))]),
  ),
  bgProcessLevel: frame(112, 33, plate('night')),
  processLevel: frame(80, 29, (ctx, w, h) =>
    filled(ctx, rounded(0, 3, w, h - 6, (h - 6) / 2), linear(ctx, 0, 0, 0, h, ['#d9ff8a', '#6fd02c', '#2f9a14'])),
  ),
  startLevel: frame(46, 46, starBadge()),
  UserOnline: frame(110, 40, plate('blue')),
  DefaultAvatarBCST: frame(46, 46, avatar(1)),
  Avatar: frame(70, 70, avatar(1)),
  btnBonus: frame(52, 52, roundButton('gift', 'orange')),
  Light: frame(30, 60, sweep),
  BgInfo: frame(
    92,
    104,
    placed(0, 12, 92, 92, panel({ color, radius: 16, rimWidth: 3, shadow: 2 })),
    placed(18, 18, 56, 54, well()),
  ),

  btnMainEnableUp: frame(64, 64, roundButton('friends', 'green')),
  btnMainEnableHover: frame(64, 64, roundButton('friends', 'green', 'hover')),
  btnMainDisable: frame(64, 64, roundButton('friends', 'green', 'off')),
  ...Object.fromEntries(
    (['up', 'hover', 'down'] as const).flatMap((press) => {
      // Turns the press state into the ending of the name. The pressed look is stored under
      // `Disable`, so "down" gives `btnShareFBDisable`, whereas `btnMainDisable` above uses the
      // "off" look.
      const state = { up: 'Enable', hover: 'EnableHover', down: 'Disable' }[press];
      const letter = text('f', { fill: ['#ffffff'], weight: 900, size: 36 });
      return [
        [`btnShareFB${state}`, frame(60, 60, roundButton(letter, '#2d5fd0', press))],
        [`btnShareMS${state}`, frame(60, 60, roundButton('send', '#1a9be8', press))],
      ];
    }),
  ),
});
