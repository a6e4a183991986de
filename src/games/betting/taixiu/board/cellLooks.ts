import { Sprite, Texture } from 'pixi.js';
import type { Container, Size, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { BetId, BETS, FirstId } from '../../../../rules/betting/taixiu.ts';
import { fitBox, fitFontSize, outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { diePicture } from '../game.ts';
import { tahomaBold } from '../styles.ts';
import type { CellLook } from './TaiXiuBetCell.ts';

/* The cells of the main board. */

export const BOARD_ATLAS = 'AtlasCompoBetGroup';
const atlas = BOARD_ATLAS;

const TRIPLE_NAMES = ['One', 'Two', 'Three', 'Four', 'Five', 'Six'];
const DOUBLE_GAP = 20;
const LARGE_AMOUNTS = 16;
/** The width that the label of small and big must fit. */
const LABEL_WIDTH = 151;
/** The room between the two amounts. */
const GLYPH = { width: 96, height: 58 };

const dieOf = (id: number, index = 0): Texture => diePicture(BETS.get(id)?.faces[index] ?? 0);

const centred =
  (pictureOf: (id: number) => Texture): CellLook['content'] =>
  (id, { width, height }) => [centredSprite(pictureOf(id), width / 2, height / 2)];

export const TaiXiuSingleCell: CellLook = {
  atlas,
  frames: ['BGSimpleDice', 'OVerSimpleDice', 'HighlightSimpleDice'],
  content: (id) => [new Sprite({ texture: dieOf(id), x: 20, y: 15 })],
  scale: 0.88,
};

export const TaiXiuTwoFaceCell: CellLook = {
  atlas,
  frames: ['BGDoubleDick', 'OverDoi', 'HighlightDoi'],
  content: (id) => [
    new Sprite({ texture: dieOf(id, 0), x: 15, y: 15, width: 55, height: 55 }),
    new Sprite({ texture: dieOf(id, 1), x: 15, y: 70, width: 57, height: 57 }),
  ],
  focusReplacesBackground: true,
};

export const TaiXiuTotalCell: CellLook = {
  atlas,
  frames: ['BGMark', 'OverMark', 'HighlightMark'],
  content: centred((id) => textures(atlas, 'Mark_')[id - FirstId.TOTAL] ?? Texture.EMPTY),
};

export const TaiXiuDoubleCell: CellLook = {
  atlas,
  frames: ['BGDoubleDice', 'OverDoubleDice', 'HighlightDoubleDice'],
  content: (id, { width, height }) =>
    [-1, 1].map((side) => centredSprite(dieOf(id), (width + side * (dieOf(id).width + DOUBLE_GAP)) / 2, height / 2)),
  scale: 0.7,
};

export const TaiXiuTripleCell: CellLook = {
  atlas,
  frames: ['BGTripDice', 'OverTrip', 'HighlightTrip'],
  content: centred((id) => texture(atlas, `TrippleDice${TRIPLE_NAMES[id - FirstId.TRIPLE]}`)),
};

export const TaiXiuAnyTripleCell: CellLook = {
  atlas,
  frames: ['BGTamXiNgau', 'OverTamXiNgau', 'HighlightTamXiNgau'],
  content: centred(() => texture(atlas, 'GroupTripple')),
  focusReplacesBackground: true,
  fontSize: LARGE_AMOUNTS,
};

const GREEN: TextStyleRecord = { fill: 0x0f9d3a, ...outline(0xffffff, 4) };
const GOLD: TextStyleRecord = { fill: 0xffd23c, ...outline(0x5a2a00, 4) };
const SHADOW = { color: 0, alpha: 1, blur: 10, distance: 0, angle: 0 };

const CAPTIONS: Record<number, { glyph: string; label: string; range: string; style: TextStyleRecord }> = {
  [BetId.SMALL]: { glyph: 'key_s', label: 'XIU', range: '  4 - 10', style: { ...GREEN, fontWeight: 'bold' } },
  [BetId.BIG]: { glyph: 'key_b', label: 'TAI', range: '  11 - 17', style: GOLD },
  [BetId.ODD]: { glyph: 'key_o', label: 'LE', range: '', style: GOLD },
  [BetId.EVEN]: { glyph: 'key_e', label: 'CHAN', range: '', style: GREEN },
};

function glyphAndLabel(id: number, { width, height }: Size, font: TextStyleRecord): Container[] {
  const { glyph, label, range, style } = CAPTIONS[id]!;
  const [x, y] = [width / 2, height / 2];
  const labelStyle = { ...font, ...style, fontSize: 25, dropShadow: SHADOW };
  const caption = makeText(messageText(label) + range, labelStyle, x, y + 60, Anchor.CENTRE);
  fitFontSize(caption, LABEL_WIDTH, 5);
  return [makeGlyph(messageText(glyph), font, x, y - 20), caption];
}

/** With signs above or below a letter, the text would run into the amounts, so it is made smaller. */
function makeGlyph(glyph: string, font: TextStyleRecord, x: number, y: number): Text {
  const style = { ...font, fontSize: 90, fontWeight: 'bold', trim: true } as const;
  const text = makeText(glyph, style, x, y, Anchor.CENTRE);
  fitBox(text, GLYPH.width, GLYPH.height);
  return text;
}

export const TaiXiuBigSmallCell: CellLook = {
  atlas,
  frames: ['BGTaiXiu', 'OverTaiXiu', 'HighlightTaiXiu'],
  content: (id, size) => glyphAndLabel(id, size, { fontFamily: fontName('UTMHELVETINS') }),
  fontSize: LARGE_AMOUNTS,
  amountsY: (height) => [30, height / 2 + 37],
  amountsX: { [BetId.SMALL]: 150, [BetId.BIG]: 1128, [BetId.EVEN]: 305 },
};

export const TaiXiuOddEvenCell: CellLook = {
  ...TaiXiuBigSmallCell,
  ground: 'BGChanLe',
  content: (id, size) => glyphAndLabel(id, size, tahomaBold(25)),
  staysInPlace: true,
};
