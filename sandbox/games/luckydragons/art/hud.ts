/*
 * Draws the controls and panels around the reels: the round buttons, the tab and panel of the
 * notices, the scroll bar and the guide's background. Most round buttons differ only in name,
 * size, sign and colour, so they go through one helper. The tables are divided by the atlas that
 * takes them, which is why the scroll bar's track and its thumb stand in different ones.
 */
import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button } from '../../../art/kit/buttons.ts';
import type { Color } from '../../../art/kit/color.ts';
import { lifted, placed } from '../../../art/kit/combine.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { filled, GOLD, linear } from '../../../art/kit/paint.ts';
import { hairline, panel, well } from '../../../art/kit/panels.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { buttonFrames, roundFrames, threeLooks } from '../../../art/kit/slotBar.ts';
import { text } from '../../../art/kit/text.ts';

/**
 * Serves as a button's icon, since the helper below accepts a drawing as well as the name of a
 * glyph.
 */
const letter = (words: string): Draw => text(words, { fill: ['#ffffff'], weight: 900, size: 42 });

/**
 * For buttons whose picture names `threeLooks` can form from one stem. Those with only two looks
 * have their names written out and call `roundFrames` directly.
 */
const round = (name: string, size: number, icon: GlyphName | Draw, color: Color): Frames =>
  roundFrames(threeLooks(name), size, icon, color);

/** A golden capsule for scroll bars. */
const capsule: Draw = (ctx, w, h) => filled(ctx, rounded(0.5, 0.5, w - 1, h - 1, w / 2), linear(ctx, 0, 0, w, 0, GOLD));

/**
 * The exit button is 76 pixels high in a picture of 100 and starts at 12, so 12 pixels stay empty
 * above and below it.
 */
export const hudButtonFrames: Frames = {
  ...round('BtnHome', 70, 'home', 'red'),
  ...roundFrames({ up: 'BtnBackToLobbyUp', hover: 'BtnBackToLobbyHover' }, 70, 'back', 'red'),
  ...roundFrames({ up: 'BtnTutorialUp', hover: 'BtnTutorialHover' }, 70, 'help', 'purple'),
  ...round('BtnSocialFace', 70, letter('f'), '#2d5fd0'),
  ...round('BtnSocialMessage', 70, 'send', '#1a9be8'),
  ...round('BtnChat', 62, 'chat', 'green'),
  BtnOpenNotifyUp: frame(
    38,
    62,
    lifted(placed(2, 2, 34, 56, panel({ color: 'red', radius: 12, rimWidth: 3, shadow: 0 }))),
    placed(7, 17, 24, 24, text('›', { fill: ['#fff6c8'], weight: 900, size: 44 })),
  ),
  // The air around it keeps the guide's row of buttons off the panel's rim.
  ...buttonFrames({ up: 'BtnExitTutorialEnable', hover: 'BtnExitTutorialHover' }, 230, 100, (press) =>
    placed(0, 12, 230, 76, button({ color: 'purple', press, round: 0.5 })),
  ),
  ...roundFrames({ up: 'BtnNextTutorialUp', hover: 'BtnNextTutorialHover' }, 60, 'arrowRight', 'green'),
  ...roundFrames({ up: 'BtnBackTutorialUp', hover: 'BtnBackTutorialHover' }, 60, 'arrowLeft', 'green'),
  BackgroundThum: frame(8, 180, well('black', 0.55, 4)),
};

/** The side panels' picture has an empty strip on the right, which stays on the stage when the chat is closed. */
export const hudPanelFrames: Frames = {
  BackGroundNotify: frame(
    215,
    290,
    placed(0, 0, 205, 290, panel({ color: '#5a1030', radius: 16, rimWidth: 3, shadow: 3 })),
    placed(16, 31, 174, 2, hairline()),
  ),
  Thumb: frame(8, 40, capsule),
};

/**
 * A table of its own, as this large panel goes to the background page of lower resolution.
 */
export const tutorialFrames: Frames = {
  BackgroundTutorial: frame(1152, 600, panel({ color: '#8a1230', lattice: true, radius: 34, rimWidth: 8 })),
};
