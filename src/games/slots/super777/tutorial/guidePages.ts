/*
 * Makes the four guide pages from atlas pictures, sprites and translated texts at fixed
 * coordinates. Each page function returns loose display objects, and guidePages puts them into a
 * labelled page and fills in the multipliers. The multiplier texts start empty and are found again
 * by their label, so showMultipliers can run at any later time on a finished page.
 */
import { Sprite, Text } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { BONUS, CHERRY, JACKPOT, SCATTER, SHIP } from '../../../../rules/slots/super777.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { tutorialPage } from '../../framework/tutorial/Pager.ts';
import { atlas } from '../atlases.ts';
import { gemFrames, listItemGemInfo } from '../bonus/gems.ts';
import { game } from '../game.ts';
import { agency, GOLD } from '../looks.ts';

export const PAGE_WIDTH = 1100;
const PAGE_HEIGHT = 632;
const TOP_CENTRE = { x: 0.5, y: 0 };
/**
 * Pixels in the page: the first gem's left edge, the row's top, the step from gem to gem, and the
 * top of the multipliers beside them.
 */
const GEM_ROW = { x: 100, y: 380, pitch: 80, labelY: 400 };

/**
 * Entries in more come after the weight and win over it.
 */
const bold = (size: number, more: TextStyleRecord = {}): TextStyleRecord =>
  agency(size, { fontWeight: 'bold', ...more });
const wrapped = (wordWrapWidth: number): TextStyleRecord => ({ wordWrap: true, wordWrapWidth });

const label = (text: string, style: TextStyleRecord, x: number, y: number, anchor: PointData | number = 0): Text =>
  new Text({ text, style: toTextStyle(style), x, y, anchor });

const guide = (key: string): string => messageText(`Guide.${key}`, '');

const picture = (frame: string, x: number, y: number, scale = 1): Sprite =>
  new Sprite({ texture: texture(atlas.popup, frame), x, y, scale });

/**
 * Centred on x and y, unlike picture, which is placed by its top left corner. It shows the first
 * frame of the symbol's run and stands still.
 */
const symbol = (id: number, x: number, y: number, scale = 1): Sprite =>
  new Sprite({ texture: textures(atlas.item, `item${id}Run`)[0]!, anchor: 0.5, x, y, scale });

function paysPage(): Container[] {
  // The narrow wrap of 72 pixels breaks the captions into short centred lines, so they fit over
  // single symbols.
  const style = bold(30, { ...wrapped(72), align: 'center' });
  const anySymbol = (x: number, y: number): Text => label(guide('Page1.ContentItem'), style, x, y, 0.5);
  const anyBar = (x: number): Text => label(guide('Page1.ContentBar'), style, x, 432, 0.5);
  return [
    picture('Rating', 70, 90),
    ...[100, 200, 580].map((x) => anySymbol(x, 500)),
    anySymbol(580, 140),
    ...[580, 720, 855].map(anyBar),
  ];
}

function symbolsPage(): Container[] {
  // The first two texts hang centred below their x, while the third starts at x 650 with its left
  // edge.
  const style = bold(26, { align: 'center' });
  return [
    symbol(BONUS, 220, 180),
    symbol(CHERRY, 480, 180),
    symbol(SHIP, 780, 180),
    label(guide('Page2.Content1'), style, 220, 270, TOP_CENTRE),
    label(guide('Page2.Content2'), style, 500, 270, TOP_CENTRE),
    label(guide('Page2.Content3'), style, 650, 270),
  ];
}

function bonusPage(): Container[] {
  const style = bold(20, wrapped(370));
  const rules = label(guide('Page3.Content1'), style, 100, 200);
  // The guide has the gems in the reverse order of the game.
  const gems = listItemGemInfo.toReversed().flatMap((gem, index) => {
    // The gem at index 2 stands at 100 + 2 * 80 = 260.
    const stone = new Sprite({ texture: gemFrames(gem)[0]!, x: GEM_ROW.x + index * GEM_ROW.pitch, y: GEM_ROW.y });
    // Scale before the multiplier is placed: stone.width includes the scale, and at full size the
    // text would land too far right.
    stone.scale.set(0.5);
    const multiplier = label('', bold(16, { fill: GOLD }), stone.x + stone.width, GEM_ROW.labelY);
    // showMultipliers finds the texts by this label, and their order from left to right decides
    // which value each one gets.
    multiplier.label = 'multiplier';
    return [stone, multiplier];
  });
  return [
    label('BONUS GAME', bold(32, { fill: GOLD }), 100, 150),
    rules,
    label(guide('Page3.Content2'), style, 100, rules.y + rules.height + 15),
    picture('BonusScreen', 500, 200),
    ...gems,
  ];
}

function featuresPage(): Container[] {
  const style = bold(20, wrapped(320));
  return [
    symbol(SCATTER, 140, 145, 0.7),
    label(guide('Page4.Content1'), style, 210, 120),
    symbol(JACKPOT, 590, 170, 0.7),
    label(guide('Page4.Content2'), style, 660, 120),
    label(guide('Page4.Content3'), bold(26, { fill: GOLD }), 300, 240, 0.5),
    picture('LineGuide', 70, 270),
    picture('JackpotWin', 600, 300, 0.85),
  ];
}

/** Writes the server's multipliers beside the gems. Those that haven't come yet stay empty. */
export function showMultipliers(page: Container, sign: 'X' | 'x'): void {
  // Read afresh on every call, so a repeated call picks up values that have come since.
  const { listInfoBonus } = game().gameBoard;
  // From the last one, as the guide has the gems in the reverse order.
  (page.getChildrenByLabel('multiplier') as Text[]).toReversed().forEach((text, gem) => {
    // With the values [2, 3] and the sign x, the rightmost gem shows x2, the one to its left x3,
    // and the rest are cleared.
    text.text = gem < listInfoBonus.length ? `${sign}${listInfoBonus[gem]}` : '';
  });
}

export function guidePages(): Container[] {
  return [paysPage, symbolsPage, bonusPage, featuresPage].map((content, index) => {
    // Labels run from page1 to page4 in the order of the list. PopupTutorial looks up page3 to
    // refresh the multipliers.
    const page = tutorialPage(`page${index + 1}`, PAGE_WIDTH, PAGE_HEIGHT);
    page.addChild(...content());
    // Must follow addChild, as the texts are searched among the page's children. Pages without
    // multiplier texts are left as they are.
    showMultipliers(page, 'X');
    return page;
  });
}
