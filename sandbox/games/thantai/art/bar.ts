/*
 * Draws the buttons and framed value boxes of the game's controls and exports them as one table
 * keyed by picture name. The helpers fix a shape and leave open its colour or its press state. A
 * face that takes a `Press` goes to `buttonFrames`, which receives one name per look and returns
 * frames to be spread into the table. Because the table is built by spreading, a name given twice
 * would quietly keep only the later picture.
 */
import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, placed, reused } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { panel } from '../../../art/kit/panels.ts';
import { reaching } from '../../../art/kit/reaching.ts';
import { buttonFrames, roundFrames, threeLooks } from '../../../art/kit/slotBar.ts';
import { text } from '../../../art/kit/text.ts';
import { ingot } from '../../../art/kit/treasure.ts';
import { lettering } from './ornaments.ts';

/**
 * The up and hover pictures of a box differ in nothing but these two fills, so a box keeps its
 * outline and place when the pointer enters it.
 */
const BOX = '#2a060c';
const BOX_HOVER = '#5a1420';

/**
 * The panel takes its size from whatever frames it, so one definition serves boxes from 134 by 54
 * up to 196 by 100 with the same corners and rim.
 */
const box = (color: Color) => panel({ color, radius: 12, rimWidth: 3, shadow: 1 });

/** The number of lines stands close under its upper edge. */
const lineBox = (color: Color) => reaching({ up: 4 }, 134, 54, box(color));

/** The caption stands above the picture's middle, so the face leaves the lower edge free. */
const wide = (color: Color) => (press: Press) => placed(0, 0, 150, 44, button({ color, press, round: 0.4 }));

/**
 * Each count gives name and frame pairs; 5 gives `Btn5LineUp` and `Btn5LineHover`. `flatMap`
 * removes one level of nesting only, so the pairs stay whole for `Object.fromEntries` below. The
 * number's box is 39 high on a button of 43, which keeps the figure above the lower edge.
 */
const groupButtons = [5, 10, 15, 20, 25, 30].flatMap((count) =>
  Object.entries(
    buttonFrames({ up: `Btn${count}LineUp`, hover: `Btn${count}LineHover` }, 36, 43, (press) =>
      layers(
        button({ color: 'green', press, round: 0.3 }),
        placed(0, 0, 36, 39, lettering(String(count), 18, '#ffffff')),
      ),
    ),
  ),
);

/** The word on the spin button stands below its middle, under a small ingot. */
const spinFace = (press: Press): Draw =>
  layers(
    placed(0, 28, 160, 84, button({ color: 'orange', press, round: 0.42 })),
    placed(55, -2, 50, 50, reused(ingot)),
  );

/**
 * The keys are the names by which pictures are looked up, so their spelling has to stay as it is.
 * Where `up` follows a spread `threeLooks`, the later value wins, and the resting picture is
 * stored as `BtnHomeNormal`, for instance.
 */
export const buttonAtlas: Frames = {
  ...buttonFrames({ up: 'BtnQuayNormal', hover: 'BtnQuayHover', off: 'BtnQuayDisble' }, 160, 108, spinFace),
  BtnQuayBorder: frame(
    210,
    200,
    placed(0, 0, 210, 200, glow('yellow', 0.7)),
    placed(20, 28, 170, 110, reused(coinPile(6))),
    placed(12, 102, 186, 98, panel({ color: '#0f7a52', radius: 42, rimWidth: 6 })),
  ),
  ...buttonFrames({ up: 'BtnBetAll', hover: 'BtnBetAllHover' }, 150, 50, wide('purple')),
  ...buttonFrames({ up: 'BtnTuQuay', hover: 'BtnTuQuayHover' }, 150, 50, wide('blue')),
  ...buttonFrames({ up: 'BtnTuQuayOn', hover: 'BtnTuQuayOnHover' }, 150, 50, wide('green')),
  BtnNumLineUp: lineBox(BOX),
  BtnNumLineHover: lineBox(BOX_HOVER),
  BgSoDong: lineBox(BOX),
  BgMucDatCuoc: frame(170, 52, box(BOX)),
  BgMucDatCuocHover: frame(170, 52, box(BOX_HOVER)),
  // As wide as the boxes above it, and clear of the stage's edge.
  bgBetCoin: reaching({ down: -1, sides: -3 }, 176, 50, box(BOX)),
  BgKetQua: reaching({ down: -1 }, 196, 100, box(BOX)),
  ...Object.fromEntries(groupButtons),

  ...roundFrames({ ...threeLooks('BtnHome'), up: 'BtnHomeNormal' }, 70, 'home', 'red'),
  ...roundFrames(threeLooks('BtnSocialFace'), 70, text('f', { fill: ['#ffffff'], weight: 900, size: 42 }), '#2d5fd0'),
  ...roundFrames(threeLooks('BtnSocialMessage'), 70, 'send', '#1a9be8'),
  ...roundFrames(threeLooks('BtnChat'), 62, 'chat', 'green'),
  ...roundFrames({ up: 'BtnOpenNotifyUp', hover: 'BtnOpenNotifyHover' }, 42, 'arrowRight', 'red'),
  ...roundFrames({ up: 'BtnNextTutorialUp', hover: 'BtnNextTutorialHover' }, 70, 'arrowRight', 'green'),
  ...buttonFrames({ up: 'BtnBackTutorialUp', hover: 'BtnBackTutorialHover' }, 70, 70, (press) =>
    placed(0, -3, 70, 70, roundButton('arrowLeft', 'green', press)),
  ),
  ...buttonFrames({ ...threeLooks('BtnExitTutorial'), up: 'BtnExitTutorialEnable' }, 230, 76, (press) =>
    placed(0, 10, 230, 66, button({ color: 'green', press, round: 0.5 })),
  ),
};
