import { flags } from '../flags.ts';
import { frame, tile } from '../frames.ts';
import type { AtlasTable, Draw } from '../frames.ts';
import { barFill, barFrame } from '../kit/bars.ts';
import { button, radioButton, roundButton } from '../kit/buttons.ts';
import { cardFan } from '../kit/cards.ts';
import { seven } from '../kit/classics.ts';
import { coin, coinPile } from '../kit/coins.ts';
import { filtered, glowing, inset, layers, lifted, placed, turned, within } from '../kit/combine.ts';
import { chip, die } from '../kit/dice.ts';
import { rays, sparkle } from '../kit/effects.ts';
import { glyph } from '../kit/glyphs.ts';
import { filled, GOLD, linear } from '../kit/paint.ts';
import { hairline, panel, plate, well } from '../kit/panels.ts';
import { titlePlate } from '../kit/ribbons.ts';
import { rect } from '../kit/shapes.ts';
import { fish } from '../kit/species.ts';
import { templeNight } from '../kit/templeNight.ts';
import { GOLD_TEXT, text } from '../kit/text.ts';
import { chest, slotMachine } from '../kit/treasure.ts';

/** What the games are about, heaped up in front of the temple. The right third stays free for the buttons. */
const treasures: Draw = layers(
  placed(30, 60, 780, 640, rays('yellow', 20, 0.4)),
  placed(60, 250, 330, 330, lifted(turned(-0.1, slotMachine([seven(), seven(), seven()], 'red')))),
  placed(470, 210, 330, 270, lifted(turned(0.14, cardFan('10♠ J♠ Q♠ K♠ A♠')))),
  placed(150, 70, 330, 205, lifted(turned(-0.32, fish('goldShark', 0.1)))),
  placed(470, 30, 160, 139, lifted(turned(0.25, fish('turtle', 0.2)))),
  placed(240, 330, 380, 380, lifted(chest(), 14, 6)),
  placed(40, 560, 300, 150, coinPile(4)),
  placed(520, 580, 280, 130, coinPile(9)),
  placed(585, 440, 130, 140, lifted(turned(-0.2, die(5, 3, 6, 'red')))),
  placed(690, 500, 110, 120, lifted(turned(0.25, die(1, 4, 2)))),
  placed(30, 500, 110, 110, lifted(chip('purple', '100K'))),
  placed(100, 570, 100, 100, lifted(chip('red', '5K'))),
  placed(470, 170, 60, 60, turned(0.4, coin(0.08))),
  placed(80, 210, 56, 56, turned(-0.4, coin(0.1))),
  placed(770, 330, 60, 60, turned(0.3, coin(0.9))),
  placed(430, 290, 90, 90, sparkle('yellow')),
  placed(90, 80, 60, 60, sparkle()),
  placed(640, 30, 60, 60, sparkle()),
);

/** Darker on the right, so that buttons and texts stand out. */
const quietSide: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, w * 0.6, 0, w * 0.8, 0, ['rgba(12,4,40,0)', 'rgba(12,4,40,0.62)']);
  ctx.fillRect(w * 0.6, 0, w * 0.4, h);
};

/** Out of focus, which makes the first pictures' files smaller. The sharp one lies beneath, since the edges fade. */
const softened = (draw: Draw): Draw => layers(draw, filtered('blur(1.5px)', draw));

export const loadingPicture: Draw = layers(
  softened(templeNight({ at: 0.5 })),
  placed(380, 90, 520, 520, rays('yellow', 24, 0.35)),
  placed(230, 440, 480, 150, coinPile(4)),
  placed(590, 440, 470, 150, coinPile(9)),
  placed(450, 190, 380, 380, lifted(chest(), 14, 6)),
  placed(130, 230, 330, 205, lifted(turned(-0.16, fish('goldShark', 0.1)))),
  placed(800, 230, 300, 240, lifted(turned(0.12, cardFan('10♥ J♥ Q♥ K♥ A♥')))),
  placed(350, 430, 130, 140, lifted(turned(-0.2, die(5, 3, 6, 'red')))),
  placed(810, 440, 120, 130, lifted(turned(0.25, die(1, 4, 2)))),
  placed(560, 110, 70, 70, turned(0.4, coin(0.08))),
  placed(690, 130, 56, 56, turned(-0.4, coin(0.1))),
  placed(600, 40, 90, 90, sparkle('yellow')),
);

/** Around the question for the language. The app enlarges it to the whole stage and darkens it by half. */
const WELCOME = { w: 640, h: 360 };
const welcome: Draw = layers(
  templeNight(),
  placed(-60, 500, 460, 230, coinPile(4)),
  placed(900, 500, 440, 230, coinPile(9)),
  placed(36, 330, 300, 300, lifted(chest(), 14, 6)),
  placed(930, 350, 330, 240, lifted(fish('goldShark', 0.1), 12, 6)),
  // Gold turns olive when it is darkened.
  (ctx, w, h) => filled(ctx, rect(0, 0, w, h), 'rgba(104,24,190,0.4)'),
);

/** Khmer and Thai letters have narrow openings. */
const TITLE_TEXT = { ...GOLD_TEXT, strokeWidth: 0.06 };

const radioRow: Draw = layers(
  panel({ color: 'purple', radius: 23, rimWidth: 2.5, shadow: 2 }),
  within(0.03, 0.1, 0.94, 0.35, (ctx, w, h) =>
    filled(ctx, rect(0, 0, w, h), linear(ctx, 0, 0, 0, h, ['rgba(255,255,255,0.28)', 'rgba(255,255,255,0.02)'])),
  ),
);

/** The pictures from the loading bar to the sign-in screen. */
export const start: AtlasTable = {
  AtlasLoadingDefault: {
    LoadingBarBGDefault: frame(671, 40, barFrame()),
    LoadingBarProgressDefault: frame(659, 28, inset(1, barFill('yellow'))),
    iconProcess: frame(76, 76, coin(0, { stamp: 'star' })),
    effectProcess: frame(130, 130, rays('yellow', 12, 0.9)),
    icon18Plus: frame(64, 64, roundButton(text('18+', { fill: ['#ffffff'], weight: 900, size: 20 }), 'red')),
  },
  AtlasLogin: {
    bgLogin: tile(1280, 720, templeNight({ at: 0.34 }), treasures, quietSide),
    btnGreen: frame(360, 104, button({ color: 'green', round: 0.5 })),
    lineViolet: frame(140, 3, hairline('#c9a8ff')),
    bgChooseLanguage: frame(470, 60, well('violet', 0.97, 18)),
    bgDropDownList: frame(160, 40, plate('purple')),
    arrowChoose: frame(18, 13, (ctx, w, h) => glyph('arrowDown', GOLD)(ctx, w, h)),
  },
  AtlasCompoLanguage: {
    bgImage: tile(WELCOME.w, WELCOME.h, (ctx, w) => {
      ctx.scale(w / 1280, w / 1280);
      softened(filtered('brightness(1.25)', welcome))(ctx, 1280, 720);
    }),
    bgPopup4v: frame(600, 320, panel({ color: 'violet', lattice: true, radius: 30 })),
    // The app lays its foot over the window's rim.
    bgContentInfo: frame(566, 330, placed(0, 0, 566, 318, well('#2a1266', 0.7, 12))),
    Bgtitle: frame(440, 70, titlePlate('red')),
    title: frame(
      330,
      40,
      placed(0, 0, 40, 40, glyph('globe', GOLD, '#5a0d02')),
      // Nobody has chosen one yet.
      placed(48, 0, 74, 40, text('ភាសា', { ...TITLE_TEXT, size: 32 })),
      placed(130, 0, 118, 40, text('Language', { ...TITLE_TEXT, size: 25 })),
      placed(257, 0, 73, 40, text('ภาษา', { ...TITLE_TEXT, size: 32 })),
    ),
    ok: frame(150, 56, button({ color: 'green', round: 0.5 })),
    // The app lays it a little left of the middle.
    bgRadioSelect: frame(500, 80, placed(20, 0, 480, 54, radioRow)),
    radioButtonNormal: frame(24, 24, radioButton(false)),
    radioButtonActive: frame(24, 24, glowing('#aaff66', 3, radioButton(true))),
    ...flags(44, 30),
  },
};
