import { DoanSoEndType, DoanSoPhase } from '../../../net/protocol/doanSo.ts';
import { SoundId } from '../framework/soundIds.ts';

/** Numbers the names from `first` on. */
function counted<Name extends string>(first: number, ...names: Name[]): Record<Name, number> {
  return Object.fromEntries(names.map((name, index) => [name, first + index])) as Record<Name, number>;
}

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
  ...counted(0, 'HU_TEXT_DATCUOC', 'HU_TEXT_XOCDIA', 'HU_TEXT_NGUNGNHANCUOC'),
  ...counted(3, 'HU_TEXT_MODIA', 'HU_TEXT_TRACUOC', 'HU_TEXT_DOIVANMOI'),

  ...SoundId,

  ...counted(0, 'LAYER_INDEX_BG', 'LAYER_INDEX_BOARD', 'LAYER_INDEX_PLAYER', 'LAYER_INDEX_HU', 'LAYER_INDEX_POPUP'),
  ...counted(1, 'TOOLTIP_LEFT', 'TOOLTIP_RIGHT', 'TOOLTIP_TOP', 'TOOLTIP_BOTTOM'),
  ...counted(5, 'TOOLTIP_BOTTOM_LEFT', 'TOOLTIP_BOTTOM_RIGHT'),
  ...counted(0, 'FOUR_WHITE', 'ONE_RED', 'TWO_TWO', 'ONE_WHITE', 'FOUR_RED'),
  ...counted(0, 'CAN_HET', 'BON_DO', 'BON_TRANG', 'BA_DO_MOT_TRANG', 'BA_TRANG_MOT_DO', 'CHAN', 'LE'),
  MUA_CHAN: -5,
  MUA_LE: -6,
} as const;
