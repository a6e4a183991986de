import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { isDigitKind, isPickKind, isRed, Kind, multiplierOf, NUMBERS } from '../../../rules/betting/doanso.ts';

const PICK_COLOR = 0x1bd32e;

/** The text key and the colour of a bet's row. */
const ROW_LOOKS: Record<number, [key: string, color: number] | undefined> = {
  [Kind.HEAD]: ['TYPE_NAME_BETINFO_2', 0x39f1fe],
  [Kind.TAIL]: ['TYPE_NAME_BETINFO_3', 0x5d61fd],
  [Kind.SPECIAL]: ['TYPE_NAME_BETINFO_4', 0xff1724],
  [Kind.EVEN]: ['TYPE_NAME_BETINFO_5', 0xff6000],
  [Kind.ODD]: ['TYPE_NAME_BETINFO_6', 0xff6000],
  [Kind.BLACK]: ['TYPE_NAME_BETINFO_8', 0x636363],
  [Kind.RED]: ['TYPE_NAME_BETINFO_7', 0xff001e],
};

const [GREEN, ORANGE, RED] = ['BTNPredictType0', 'BTNPredictType1', 'BTNPredictType2'];

/** The texture family and the text key of a selector button. */
const BUTTON_LOOKS: Record<number, [family: string, key: string] | undefined> = {
  [Kind.HEAD]: [ORANGE, 'TYPE_NAME_TWO'],
  [Kind.TAIL]: [ORANGE, 'TYPE_NAME_THREE'],
  [Kind.SPECIAL]: [RED, 'TYPE_NAME_FOUR'],
};

/** How the eleven kinds of bet are named and shown. `index` is that of a selector button. */
export const DoanSoBetKinds = {
  TYPE_ITEM_ONE: Kind.ONE,
  TYPE_ITEM_TWO: Kind.TWO,
  TYPE_ITEM_THREE: Kind.THREE,
  TYPE_ITEM_FOUR: Kind.FOUR,
  TYPE_ITEM_FIVE: Kind.HEAD,
  TYPE_ITEM_SIX: Kind.TAIL,
  TYPE_ITEM_SEVEN: Kind.SPECIAL,
  TYPE_ITEM_CHAN: Kind.EVEN,
  TYPE_ITEM_LE: Kind.ODD,
  TYPE_ITEM_DEN: Kind.BLACK,
  TYPE_ITEM_DO: Kind.RED,
  TYPE_TEXTURES_GREEN: GREEN,
  TYPE_TEXTURES_ORANGE: ORANGE,
  TYPE_TEXTURES_RED: RED,

  getType: (index: number): number => (index >= 0 && index < Kind.SPECIAL ? index + 1 : Kind.ONE),
  getGroupTypeXien: (): number[] => [Kind.ONE, Kind.FOUR],
  getGroupTypeDauCuoiDB: (): number[] => [Kind.HEAD, Kind.SPECIAL],
  getGroupTypeChanLeDoDen: (): number[] => [Kind.EVEN, Kind.RED],
  /** 1 for each red number, 0 for each black one. */
  defineTypeDoDen: (): number[] => Array.from({ length: NUMBERS }, (_, number) => Number(isRed(number))),
  getValueBetRateWinByBetId: (kind: number): number => multiplierOf(kind, PreLoaderConfig.BetRateEvenOdd),

  /** The kind when it uses only the board's first row, else -1. */
  getTypeChangeBackgroundItemBet: (index: number): number => (isDigitKind(index + 1) ? index + 1 : -1),

  getArrayValue(index: number): [family: string, label: string, payout: string] {
    const kind = DoanSoBetKinds.getType(index);
    const [family, key] = BUTTON_LOOKS[kind] ?? [GREEN, 'TYPE_NAME_ONE'];
    return [family, messageText(key) + (isPickKind(index + 1) ? ` ${kind}` : ''), `x ${multiplierOf(kind)}`];
  },

  getArrayValueBetInfo(kind: number): [label: string, color: number] {
    const [key, color] = ROW_LOOKS[kind] ?? ['TYPE_NAME_BETINFO_1', PICK_COLOR];
    return [messageText(key) + (isPickKind(kind) ? `${kind}: ` : ''), color];
  },
};
