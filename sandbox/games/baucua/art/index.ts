/*
 * Puts together the pictures of the Bau Cua table from the shared art kit: `atlases` gives each
 * named frame its size and drawing, and `skeletons` describes an animation made of bones. Both the
 * animals on the board and the faces of the dice come from `ANIMALS`, and their numbers follow its
 * order, so reordering that list changes which picture a number shows. The constants and small
 * helpers ahead of the tables keep colors, sizes and shapes alike across frames that appear
 * together.
 */
import { LOSS_TEXT, numberFrames } from '../../../art/atlases/betting.ts';
import { frame, large, numbered, tile } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frame, Frames } from '../../../art/frames.ts';
import { button, closeButton, roundButton } from '../../../art/kit/buttons.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { inset, layers, lifted, placed, stretched, turned, within } from '../../../art/kit/combine.ts';
import { halo, sparkle } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { panel, plate, well } from '../../../art/kit/panels.ts';
import { lid, saucer } from '../../../art/kit/porcelain.ts';
import { titlePlate } from '../../../art/kit/ribbons.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { chest, moneyBag } from '../../../art/kit/treasure.ts';
import type { SkeletonTable } from '../../../art/skeletons/Skeleton.ts';
import { ANIMALS } from './animals.ts';
import { cell, cellFrame, rail, room } from './table.ts';

const JADE = '#12704e';
const WINE = '#7a1420';
const RED = ['#e0503a', '#a31e1e', '#7a1014'];
const GREEN = ['#2fa86a', '#12704e', '#0a4632'];
/**
 * One size for the closed dish, its body and its lid, so the dish stays in place when one picture
 * takes over from another.
 */
const PLATE = [440, 380] as const;
/**
 * The pictures for the popup where a range is chosen. The length of this list sets the number of
 * `vipCoinPopupChoiceRate` frames.
 */
const RICHES = [
  coinPile(),
  moneyBag(),
  chest(),
  layers(coinPile(4), within(0.17, 0, 0.66, 0.74, gem('red', 'diamond'))),
];

const box = (color: Color, radius = 16): Draw => panel({ color, radius, rimWidth: 4, shadow: 0 });

/** A menu item's text stands 10 pixels lower than the middle of its picture. */
const menuIcon = (name: GlyphName): Frame => frame(48, 52, placed(10, 20, 32, 32, glyph(name, GOLD)));

/**
 * The names count from 1 and the list from 0, so `Item1Big` shows the first animal.
 */
const animals: Frames = Object.fromEntries(
  ANIMALS.map((animal, index) => [
    `Item${index + 1}Big`,
    frame(146, 136, placed(8, 2, 130, 130, lifted(animal, 4, 3))),
  ]),
);

/**
 * The insets add up: in a frame of 112 pixels the cell is 96 wide, and the animal, another 9 in
 * from each side, is 78.
 */
const die = (animal: Draw): Draw =>
  lifted(inset(8, cell(['#fffaf0', '#b9a888'], ['#ffffff', '#efe4c8'], 4), inset(9, animal)));

/** A little wider than high, as the app lays the dice. */
const [plateBody, plateLid] = [saucer, lid].map((part) => stretched(1.14, 1, part)) as [Draw, Draw];

/**
 * One full swing while the phase goes from 0 to 1: upright at 0, turned by 0.1 at a quarter,
 * upright at a half and turned by -0.1 at three quarters, so the end joins the start. Body and lid
 * turn together in one call, or they would come apart.
 */
const shaking = (phase: number): Draw => turned(0.1 * Math.sin(2 * Math.PI * phase), plateBody, plateLid);

/**
 * Some sizes depend on each other. The three win frames are as large as `bgItemBig`, `bgItemSmall`
 * and `bgItemBetween`, since they are laid over those fields. `BackgroundFooter` is 640 wide, half
 * of the background's 1280, as the app mirrors it for the other half. `BgTime` is a circle only
 * because its radius of 48 is half of its 96 pixels.
 */
export const atlases: AtlasTable = {
  AtlasBauCuaBackground: {
    Background: tile(1280, 720, room),
    BackgroundFooter: tile(640, 76, rail),
    BgTime: frame(96, 96, panel({ color: '#1f4fa8', radius: 48, rimWidth: 6, shadow: 0 })),
  },
  AtlasBauCuaButton: {
    ...animals,
    ...numbered('Result', ANIMALS.length, 112, 112, (_, index) => die(ANIMALS[index]!)),
    bgItemBig: frame(186, 186, cell(RED, ['#fffbea', '#fbe7b4', '#e3b768'])),
    bgItemSmall: frame(180, 92, cell(GREEN, ['#fbfdf0', '#e4eecb', '#adc28c'], 5)),
    bgItemBetween: frame(92, 36, cell(GOLD, ['#e0402c', '#b01c1c', '#6a0a10'], 2.5), inset(5, glyph('plus', GOLD))),
    bgItemWinBig: frame(186, 186, cellFrame),
    bgItemWinSmall: frame(180, 92, cellFrame),
    bgItemCoupleWin: frame(92, 36, cellFrame),
    bgCoinInfoWin: frame(130, 44, plate(WINE)),
    BgNotifyBet: frame(240, 38, plate(WINE)),
    BtnBack: frame(62, 62, inset(4, roundButton('back', JADE))),
    BtnMenu: frame(66, 66, inset(5, roundButton('menu', JADE))),
    BtnEmotion: frame(68, 68, roundButton('smile', JADE)),
    BtnUserOnline: frame(90, 38, well('black', 0.6), placed(10, 6, 26, 26, glyph('friends', GOLD))),
    BtnHistoryUp: frame(44, 44, roundButton('arrowUp', JADE)),
    BtnHistoryDown: frame(44, 44, roundButton('arrowDown', JADE)),
    // The first line begins low.
    bgPopupMenu: frame(260, 240, placed(0, 16, 260, 224, box('#0a3a2a', 12))),
    bgMenuHover: frame(240, 50, placed(0, 12, 240, 38, well('white', 0.15, 8))),
    BtnMenuSoundOn: menuIcon('speaker'),
    BtnMenuSoundOff: menuIcon('mute'),
    BtnMenuResult: menuIcon('list'),
    BtnMenuZoomOut: menuIcon('zoomIn'),
    BtnMenuZoomIn: menuIcon('zoomOut'),
  },
  AtlasPopup: { IconSupport: menuIcon('help') },
  AtlasBauCuaButtonText: { BtnOrderBet: frame(140, 62, button({ color: 'orange' }), inset(6, text('×2'))) },
  // The app shows the plate at less than half its size.
  AtlasBauCuaStartGame: large(
    0.6,
    {
      ...numbered('animStart', 4, ...PLATE, shaking),
      DiaBody: frame(...PLATE, plateBody),
      ToUp: frame(...PLATE, plateLid),
    },
    false,
  ),
  AtlasBauCuaNumber: { ...numberFrames('NumberPlus', '+', GOLD_TEXT), ...numberFrames('NumberMinus', '-', LOSS_TEXT) },
  AtlasBauCuaPopupChoiceRate: {
    bgPopupChoiceRate: frame(984, 540, box(WINE, 24), placed(302, 1, 380, 60, titlePlate(JADE))),
    closeBtnPopupChoiceRate: frame(60, 62, closeButton()),
    bgNotice: frame(620, 40, well('black', 0.4)),
    bgVipPopupChoiceRate: frame(236, 376, placed(8, 0, 224, 376, box(JADE))),
    ...numbered('vipCoinPopupChoiceRate', RICHES.length, 170, 220, (_, index) =>
      placed(10, 10, 150, 140, RICHES[index]!),
    ),
    BtnVipChoiceRate: frame(148, 60, button({ color: 'orange' })),
    sticker: frame(196, 80, well('black', 0.5, 12)),
  },
};

/**
 * The spark doesn't move by itself: it hangs 185 away from `orbit`, a bone without a picture, and
 * circles as that bone turns. The keys lie a quarter of the time and 90 degrees apart, which keeps
 * the speed steady. Ring and orbit both end as they began, at 0.3 and at a full turn, so the
 * animation can repeat without a jump.
 */
export const skeletons: SkeletonTable = {
  AtlasBauCuaEffectOpenBones: {
    bones: {
      ring: { picture: frame(460, 400, halo('yellow', 0.05)), additive: true },
      orbit: {},
      spark: { picture: frame(90, 90, sparkle('yellow')), parent: 'orbit', x: 185, additive: true },
    },
    animations: {
      animation: {
        ring: {
          fade: { 0: 0.3, 0.5: 0.8, 1: 0.3 },
        },
        orbit: {
          even: true,
          turn: { 0: 0, 0.25: 90, 0.5: 180, 0.75: 270, 1: 360 },
        },
      },
    },
  },
};
