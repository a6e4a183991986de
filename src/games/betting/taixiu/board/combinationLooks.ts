import { MultiStyleText } from '../../../../ui/extensions/MultiStyleText.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { YELLOW } from '../styles.ts';
import type { BlockLook } from './TaiXiuBetBlock.ts';
import type { CellLook } from './TaiXiuBetCell.ts';

/* The three blocks of the combination panel. A label's digits are its bet id; those in brackets are drawn white. */

export const PANEL_ATLAS = 'AtlasCompoBetMoreGroup';

const LEFT_LABELS = [
  ['[11]2', '[11]3', '[11]4', '[11]5', '[11]6'],
  ['22[1]', '223', '22[4]', '225', '226'],
  ['33[1]', '332', '33[4]', '335', '336'],
  ['[44]1', '[44]2', '[44]3', '[44]5', '[44]6'],
  ['55[1]', '552', '553', '55[4]', '556'],
  ['66[1]', '662', '663', '66[4]', '665'],
];

const RIGHT_LABELS = [
  ['[1]26', '135', '23[4]', '256', '3[4]6'],
  ['[1]23', '136', '[14]5', '235', '356'],
  ['1[2]4', '[14]6', '236', '2[4]5', '[4]56'],
  ['[1]25', '[1]3[4]', '[1]56', '2[4]6', '3[4]5'],
];

const BOTTOM_LABELS = [['[1]23[4]', '23[4]5', '2356', '3[4]56']];

const DIGITS: TextStyleRecord = { fontSize: 32, fontWeight: 'bold', ...outline(0x06232e, 4) };
const STYLES = { default: { ...DIGITS, fill: YELLOW }, r: { ...DIGITS, fill: 0xffffff } };
/** Pixels taken off a cell's size before the grid's factors apply. */
const CELL_INSET = 6;

const idOf = (label: string): number => Number(label.replaceAll(/\D/g, ''));
const LABELS = new Map([LEFT_LABELS, RIGHT_LABELS, BOTTOM_LABELS].flat(2).map((label) => [idOf(label), label]));

const comboCell = (frame: string): CellLook => ({
  atlas: PANEL_ATLAS,
  frames: [frame, `${frame}Cuoc`, `${frame}Trung`],
  content(id, { width, height }) {
    const text = new MultiStyleText(LABELS.get(id)?.replaceAll('[', '<r>').replaceAll(']', '</r>'), STYLES);
    text.anchor.set(0.5);
    text.position.set(width / 2, height / 2);
    return [text];
  },
  focusReplacesBackground: true,
  hitCoversContent: true,
  staysInPlace: true,
});

export const TaiXiuComboCellLeft = comboCell('ItemLeft');
export const TaiXiuComboCellRight = comboCell('ItemRight');
export const TaiXiuComboCellBottom = comboCell('ItemBottom');

interface Grid {
  name: string;
  cell: CellLook;
  labels: string[][];
  factor: { x: number; y: number };
  /** The anchors' x by column and y by row. */
  anchors: { x: number[]; y: number[]; width: number };
}

function gridBlock({ name, cell, labels, factor, anchors }: Grid): BlockLook {
  const column = (index: number): number => index % anchors.x.length;
  const row = (index: number): number => Math.floor(index / anchors.x.length);
  return {
    name,
    cell,
    ids: labels.flat().map(idOf),
    place: (index, { width, height }) => ({
      x: (width - CELL_INSET) * column(index) * factor.x,
      y: (height - CELL_INSET) * row(index) * factor.y,
    }),
    anchor: (index) => [anchors.x[column(index)]!, anchors.y[row(index)]!, anchors.width, 10],
  };
}

export const CompoGroupBetMoreLeft = gridBlock({
  name: 'CompoGroupBetMoreLeft',
  cell: TaiXiuComboCellLeft,
  labels: LEFT_LABELS,
  factor: { x: 1.1, y: 1.2 },
  anchors: { x: [15, 120, 215, 320, 415], y: [10, 80, 150, 220, 290, 360], width: 20 },
});

export const CompoGroupBetMoreRight = gridBlock({
  name: 'CompoGroupBetMoreRight',
  cell: TaiXiuComboCellRight,
  labels: RIGHT_LABELS,
  factor: { x: 1.1, y: 1.182 },
  anchors: { x: [15, 115, 215, 315, 415], y: [25, 130, 235, 340], width: 30 },
});

export const CompoGroupBetMoreBottom = gridBlock({
  name: 'CompoGroupBetMoreBottom',
  cell: TaiXiuComboCellBottom,
  labels: BOTTOM_LABELS,
  factor: { x: 1.3, y: 1 },
  anchors: { x: [15, 135, 250, 365], y: [25], width: 30 },
});
