import { Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BetId, idsOf } from '../../../../rules/betting/taixiu.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { tahomaBold } from '../styles.ts';
import {
  BOARD_ATLAS,
  TaiXiuAnyTripleCell,
  TaiXiuBigSmallCell,
  TaiXiuDoubleCell,
  TaiXiuOddEvenCell,
  TaiXiuSingleCell,
  TaiXiuTotalCell,
  TaiXiuTripleCell,
  TaiXiuTwoFaceCell,
} from './cellLooks.ts';
import type { BlockLook } from './TaiXiuBetBlock.ts';

/* The twelve blocks of the main board. */

/** The x of each cell's chip anchor. */
const SINGLE_ANCHORS = [20, 90, 165, 240, 315, 390];
const TWO_FACE_ANCHORS = [5, 90, 165, 255, 335, 415, 495, 575, 655, 740, 820, 900, 985, 1060, 1145];
const TOTAL_ANCHORS = [5, 90, 175, 260, 350, 440, 525, 610, 700, 785, 875, 960, 1050, 1135];
const DOUBLE_ANCHORS = [35, 155, 275];
/** The y of each triple's chip anchor. */
const TRIPLE_ANCHORS = [25, 80, 140];

const SINGLES_STRIP_WIDTH = 355;

const picture = (frame: string, x = 0, y = 0, scale = 1): Sprite =>
  new Sprite({ texture: texture(BOARD_ATLAS, frame), x, y, scale });

const bigOrSmall = (name: string, id: number): BlockLook => ({
  name,
  ids: [id],
  cell: TaiXiuBigSmallCell,
  place: () => ({ x: 0, y: 0 }),
  anchor: () => [10, 30, 100, 90],
});

const oddOrEven = (name: string, id: number): BlockLook => ({
  ...bigOrSmall(name, id),
  cell: TaiXiuOddEvenCell,
  anchor: () => [0, 45, 100, 90],
});

const triples = (name: string, ids: number[]): BlockLook => ({
  name,
  ids,
  cell: TaiXiuTripleCell,
  background: () => picture('BGGroupTrip'),
  place: (index, cell, background) => ({ x: 0, y: background.height / 2 - 8 + index * cell.height }),
  anchor: (index) => [10, TRIPLE_ANCHORS[index]!, 100, 20],
});

const doubles = (name: string, ids: number[], backgroundX: number): BlockLook => ({
  name,
  ids,
  cell: TaiXiuDoubleCell,
  background: () => picture('BGCapXiNgau', backgroundX, 47, 0.7),
  place: (index, cell, background) => ({ x: index * (cell.width - 5), y: background.height / 2 }),
  anchor: (index) => [DOUBLE_ANCHORS[index]!, 25, 15, 5],
});

export const TaiXiuSmallBlock = bigOrSmall('TaiXiuSmallBlock', BetId.SMALL);
export const TaiXiuBigBlock = bigOrSmall('TaiXiuBigBlock', BetId.BIG);
export const TaiXiuOddBlock = oddOrEven('TaiXiuOddBlock', BetId.ODD);
export const TaiXiuEvenBlock = oddOrEven('TaiXiuEvenBlock', BetId.EVEN);
export const TaiXiuSmallTriplesBlock = triples('TaiXiuSmallTriplesBlock', idsOf('triple').slice(0, 3));
export const TaiXiuBigTriplesBlock = triples('TaiXiuBigTriplesBlock', idsOf('triple').slice(3));
export const TaiXiuSmallDoublesBlock = doubles('TaiXiuSmallDoublesBlock', idsOf('double').slice(0, 3), 2);
export const TaiXiuBigDoublesBlock = doubles('TaiXiuBigDoublesBlock', idsOf('double').slice(3), 0);

export const TaiXiuAnyTripleBlock: BlockLook = {
  name: 'TaiXiuAnyTripleBlock',
  ids: [BetId.ANY_TRIPLE],
  cell: TaiXiuAnyTripleCell,
  background: () => picture('BGTamXiNgauTrip', 2),
  place: (_index, _cell, background) => ({ x: 0, y: background.height / 2 }),
  anchor: () => [5, 20, 190, 80],
};

export const TaiXiuTotalsBlock: BlockLook = {
  name: 'TaiXiuTotalsBlock',
  ids: idsOf('total'),
  cell: TaiXiuTotalCell,
  place: (index, cell) => ({ x: index * cell.width, y: 0 }),
  anchor: (index) => [TOTAL_ANCHORS[index]!, 10, 50, 40],
};

function addTwoFaceOdds(block: Container): void {
  const y = block.height / 2;
  const add = (x: number, angle: number): void => {
    block.addChild(makeText('1:5', { fontSize: '14pt', fontWeight: 'bold' }, x, y, Anchor.CENTRE)).angle = angle;
  };
  add(-10, -90);
  add(block.width - 10, 90);
}

export const TaiXiuTwoFaceBlock: BlockLook = {
  name: 'TaiXiuTwoFaceBlock',
  ids: idsOf('twoFaces'),
  cell: TaiXiuTwoFaceCell,
  place: (index) => ({ x: 81 * index, y: 8 }),
  anchor: (index) => [TWO_FACE_ANCHORS[index]!, 15, 35, 85],
  addCaptions: addTwoFaceOdds,
};

/** Three texts at the left, the middle and the right of a strip under the row. */
function addSingleOdds(block: Container): void {
  const { minX, maxX, maxY } = block.getLocalBounds();
  const left = (minX + maxX - SINGLES_STRIP_WIDTH) / 2;
  ['DON', 'DOI', 'TAM'].forEach((key, index) => {
    const share = index / 2;
    const text = makeText(messageText(key), tahomaBold(14), left + share * SINGLES_STRIP_WIDTH, maxY, {
      x: share,
      y: 0,
    });
    fitWidth(block.addChild(text), SINGLES_STRIP_WIDTH / 3);
  });
}

export const TaiXiuSinglesBlock: BlockLook = {
  name: 'TaiXiuSinglesBlock',
  ids: idsOf('single'),
  cell: TaiXiuSingleCell,
  place: (index) => ({ x: 12 + 75 * index, y: 8 }),
  anchor: (index) => [SINGLE_ANCHORS[index]!, 10, 30, 30],
  addCaptions: addSingleOdds,
};
