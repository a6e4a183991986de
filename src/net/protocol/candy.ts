import { boardFromTexts } from '../../rules/slots/board.ts';
import type {
  Candy,
  CandyCascadeStep,
  CandyCell,
  CandyMove,
  Detonation,
  StruckCandy,
} from '../../rules/slots/candy/CandyCascadeStep.ts';
import { BOARD_SIZE, CandyConstants as C, COLOR_COUNT } from '../../rules/slots/candy/CandyConstants.ts';
import { readItems } from './readers.ts';
import { RequestKeys } from './RequestKeys.ts';
import { SlotCommand } from './slots.ts';
import type { GameState, SlotAnswers, SlotBody, SlotWire, SpinAnswer } from './slots.ts';
import { amount, listOf, readSpin, readState, record, reelTexts, slotWire } from './slotWire.ts';

// Candy's command numbers, keys and readers. They must match its game server.

export const CandySlot = { ...SlotCommand, GAME: RequestKeys.GAME, TURNING_BONUS_GAME: 21 } as const;

declare module './RequestKeys.ts' {
  interface RequestKeys {
    CandySlot: typeof CandySlot;
  }
}
RequestKeys.CandySlot = CandySlot;

export const CandyKeys = {
  // In the answer to a spin or a bonus turn. Its board travels as nine reels of colour × 10 + kind.
  STEPS: 'cs',
  MULTIPLIER: 'tlw',
  COIN_PER_ITEM: 'cpi',
  FREE_SPINS_WON: 'fsc',
  HELD_CELLS: 'hold',
  /** Also in the game's state. */
  BONUS_TURNS: 'migp',
  /** In the game's state: the board that the last cascade left. */
  LAST_BOARD: 'last',

  // In a step
  TYPE_WIN: 'tw',
  TOTAL_ITEM_WIN: 'tiw',
  ROW: 'row',
  COL: 'col',
  ITEM_MAKE_NEW: 'imn',
  ITEM_MAKE_NEW_2: 'imn2',
  LIST_INFO_NO: 'lin',
} as const;
const Key = CandyKeys;

/** What a cascade adds to a slot's answer. */
export interface CascadeResult {
  steps: CandyCascadeStep[];
  multiplier: number;
  coinPerItem: number;
  freeSpinsWon: number;
  /** Cells whose candies stay from the last board. */
  heldCells: CandyCell[];
  /** Bonus turns still to be played. */
  bonusTurns: number;
}

export interface CandyState {
  bonusTurns: number;
  lastBoard?: string[] | undefined;
}

export interface CandyAnswers extends SlotAnswers {
  START_GAME: GameState & CandyState;
  TURNING_RESULT: SpinAnswer & CascadeResult;
}

// Reading

/** Reads a list that begins with whole numbers from 0 up to these limits. */
function numbersUpTo<T>(...limits: number[]): (value: unknown) => T {
  return (value) => {
    const numbers = listOf(value, (entry) => entry as number).slice(0, limits.length);
    const fits = (limit: number, i: number): boolean =>
      Number.isInteger(numbers[i]) && numbers[i]! >= 0 && numbers[i]! <= limit;
    if (!limits.every(fits)) throw new RangeError(`Not on the board: ${JSON.stringify(value)}`);
    return numbers as T;
  };
}

const LAST = BOARD_SIZE - 1;
const readCell = numbersUpTo<CandyCell>(LAST, LAST);
const readCandy = numbersUpTo<Candy>(LAST, LAST, COLOR_COUNT, C.TYPE_COLOR_BOMB);
const readStruck = numbersUpTo<StruckCandy>(LAST, LAST, C.TYPE_COLOR_BOMB);

function readMove(value: unknown): CandyMove {
  const move = record(value);
  const [col, from, to] = numbersUpTo<[number, number, number]>(LAST, LAST, LAST)([move.col, move.from, move.to]);
  return { col, from, to };
}

function readDetonation(value: unknown): Detonation {
  const body = record(value);
  return { special: readCandy(body[Key.ITEM_MAKE_NEW]), cells: listOf(body[Key.TOTAL_ITEM_WIN], readCell) };
}

function readStep(body: SlotBody): CandyCascadeStep {
  const action = body[Key.TYPE_WIN];
  const items = <T>(read: (entry: unknown) => T): T[] => listOf(body[Key.TOTAL_ITEM_WIN], read);
  const special = (): Candy => readCandy(body[Key.ITEM_MAKE_NEW]);
  const pair = () => ({ special: special(), partner: readCandy(body[Key.ITEM_MAKE_NEW_2]) });
  const cross = () => ({ row: listOf(body[Key.ROW], readCell), col: listOf(body[Key.COL], readCell) });
  const chain = (): Detonation[] => listOf(body[Key.LIST_INFO_NO] ?? [], readDetonation);
  const match = () => ({ special: body[Key.ITEM_MAKE_NEW] ? special() : undefined, chain: chain() });
  switch (action) {
    case C.ACTION_AN_LINE:
      return { action, cells: items(readCell), ...match() };
    case C.ACTION_AN_GIAO_NHAU:
      return { action, ...cross(), ...match() };
    case C.ACTION_MOVE_DOWN:
      return { action, moves: items(readMove) };
    case C.ACTION_FILL_UP:
      return { action, candies: items(readCandy) };
    case C.ACTION_NO_2SOC:
      return { action, ...pair(), ...cross() };
    case C.ACTION_NO_SOC_BLOCK:
      return { action, special: special(), ...cross() };
    case C.ACTION_NO_2BLOCK:
    case C.ACTION_NO_2BOMB:
      return { action, ...pair(), cells: items(readCell) };
    case C.ACTION_NO_BOMB_SOC:
      return { action, ...pair(), struck: items(readStruck), chain: chain() };
    case C.ACTION_NO_BOMB_BLOCK:
      return { action, special: special(), struck: items(readStruck), chain: chain() };
    default:
      throw new RangeError(`No action ${JSON.stringify(action)}`);
  }
}

/** A malformed step is skipped, so that the spin still ends and pays. */
function readStepOrSkip(value: unknown): CandyCascadeStep {
  try {
    return readStep(record(value));
  } catch (error) {
    console.warn('Skipped a malformed cascade step', error);
    return { action: 'skipped', code: Number((value as SlotBody | null)?.[Key.TYPE_WIN]) };
  }
}

function readBoard(value: unknown): string[] {
  const texts = reelTexts(value);
  const isWhole = texts.length === BOARD_SIZE && boardFromTexts(texts).every(({ length }) => length === BOARD_SIZE);
  if (!isWhole) throw new RangeError(`Not a whole board: ${JSON.stringify(value)}`);
  return texts;
}

export const candyWire: SlotWire<CandyAnswers> = {
  ...slotWire,
  commands: CandySlot,
  readers: {
    ...slotWire.readers,
    START_GAME: (body) => ({
      ...readState(body),
      bonusTurns: amount(body[Key.BONUS_TURNS] ?? 0),
      lastBoard: readItems(body[Key.LAST_BOARD]).length > 0 ? readBoard(body[Key.LAST_BOARD]) : undefined,
    }),
    TURNING_RESULT: (body) => ({
      ...readSpin(body),
      tr: readBoard(body['tr']),
      steps: listOf(body[Key.STEPS] ?? [], readStepOrSkip),
      multiplier: amount(body[Key.MULTIPLIER] ?? 0),
      coinPerItem: amount(body[Key.COIN_PER_ITEM] ?? 0),
      freeSpinsWon: amount(body[Key.FREE_SPINS_WON] ?? 0),
      heldCells: listOf(body[Key.HELD_CELLS] ?? [], readCell),
      bonusTurns: amount(body[Key.BONUS_TURNS] ?? 0),
    }),
  },
};

// Writing, for a server

function itemsOf(step: CandyCascadeStep): unknown[] | undefined {
  if ('cells' in step) return step.cells;
  if ('moves' in step) return step.moves;
  if ('candies' in step) return step.candies;
  return 'struck' in step ? step.struck : undefined;
}

const writeDetonation = ({ special, cells }: Detonation): SlotBody => ({
  [Key.ITEM_MAKE_NEW]: special,
  [Key.TOTAL_ITEM_WIN]: cells,
});

const writeStep = (step: CandyCascadeStep): SlotBody => ({
  [Key.TYPE_WIN]: step.action,
  [Key.TOTAL_ITEM_WIN]: itemsOf(step),
  ...('row' in step && { [Key.ROW]: step.row, [Key.COL]: step.col }),
  ...('special' in step && { [Key.ITEM_MAKE_NEW]: step.special }),
  ...('partner' in step && { [Key.ITEM_MAKE_NEW_2]: step.partner }),
  ...('chain' in step && { [Key.LIST_INFO_NO]: step.chain.map(writeDetonation) }),
});

export const writeCascadeResult = (result: CascadeResult): SlotBody => ({
  [Key.STEPS]: result.steps.map(writeStep),
  [Key.MULTIPLIER]: result.multiplier,
  [Key.COIN_PER_ITEM]: result.coinPerItem,
  [Key.FREE_SPINS_WON]: result.freeSpinsWon,
  [Key.HELD_CELLS]: result.heldCells,
  [Key.BONUS_TURNS]: result.bonusTurns,
});

export const writeCandyState = ({ bonusTurns, lastBoard }: CandyState): SlotBody => ({
  [Key.BONUS_TURNS]: bonusTurns,
  [Key.LAST_BOARD]: lastBoard,
});
