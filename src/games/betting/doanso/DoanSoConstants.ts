import { DoanSoEndType, DoanSoPhase } from '../../../net/protocol/doanSo.ts';
import { SoundId } from '../framework/soundIds.ts';

export const DoanSoConstants = {
  DEMO_CONSTANT: 'democonstant',
  MAX_USER_SEAT: 8,
  CONTINUOUS_LOSE_TO_PLAY_SOUND: 3,
  ...DoanSoPhase,
  ...DoanSoEndType,

  // Seconds
  TIME_HAY_DAT_CUOC: 3,
  /** A step of the settlement. */
  TIME_MOVE_PHINH: 1,
  /** A paid chip's flight to its owner. */
  TIME_MOVE_PHINH_RESULT: 0.5,
  TIME_DELAY_POPUP_HISTORY: 5,
  TIME_DELAY_HIDE_COUNT_DOWN: 1,
  TIME_MOVE_ITEM: 0.5,

  // What the banner says: place bets, new round, waiting count, result, paying, a round is starting.
  HU_TEXT_DATCUOC: 0,
  HU_TEXT_XOCDIA: 1,
  HU_TEXT_NGUNGNHANCUOC: 2,
  HU_TEXT_MODIA: 3,
  HU_TEXT_TRACUOC: 4,
  HU_TEXT_DOIVANMOI: 5,

  ...SoundId,

  LAYER_INDEX_BG: 0,
  LAYER_INDEX_BOARD: 1,
  LAYER_INDEX_PLAYER: 2,
  LAYER_INDEX_HU: 3,
  LAYER_INDEX_POPUP: 4,

  TOOLTIP_LEFT: 1,
  TOOLTIP_RIGHT: 2,
  TOOLTIP_TOP: 3,
  TOOLTIP_BOTTOM: 4,
  TOOLTIP_BOTTOM_LEFT: 5,
  TOOLTIP_BOTTOM_RIGHT: 6,

  // Results and doors of Xoc Dia, which this room doesn't have.
  FOUR_WHITE: 0,
  ONE_RED: 1,
  TWO_TWO: 2,
  ONE_WHITE: 3,
  FOUR_RED: 4,
  CAN_HET: 0,
  BON_DO: 1,
  BON_TRANG: 2,
  BA_DO_MOT_TRANG: 3,
  BA_TRANG_MOT_DO: 4,
  CHAN: 5,
  LE: 6,
  MUA_CHAN: -5,
  MUA_LE: -6,
} as const;
