import { XocDiaPhase } from '../../../net/protocol/xocdia.ts';
import { Door } from '../../../rules/betting/xocdia.ts';
import { SoundId } from '../framework/soundIds.ts';

export const XocDiaConstants = {
  ...XocDiaPhase,
  ...Door,

  // Further bet ids: the banker covers all bets; a player buys the even or the odd door.
  CAN_HET: 0,
  MUA_CHAN: -5,
  MUA_LE: -6,

  // Results
  FOUR_WHITE: 0,
  ONE_RED: 1,
  TWO_TWO: 2,
  ONE_WHITE: 3,
  FOUR_RED: 4,

  // How a match ends
  NORMAL_END_MATCH: 0,
  CAN_HET_END_MATCH: 1,
  OWNER_LEAVE_END_MATCH: 2,

  MAX_USER_SEAT: 8,

  // Texts of the phase banner
  HU_TEXT_DATCUOC: 0,
  HU_TEXT_XOCDIA: 1,
  HU_TEXT_NGUNGNHANCUOC: 2,
  HU_TEXT_MODIA: 3,
  HU_TEXT_TRACUOC: 4,
  HU_TEXT_DOIVANMOI: 5,

  // Seconds
  TIME_MOVE_PHINH: 1,
  TIME_MOVE_PHINH_RESULT: 0.5,
  TIME_DELAY_HIDE_COUNT_DOWN: 1,
  TIME_HAY_DAT_CUOC: 3,
  TIME_DELAY_POPUP_HISTORY: 5,
  TIME_MOVE_ITEM: 0.5,

  ...SoundId,

  TOOLTIP_LEFT: 1,
  TOOLTIP_RIGHT: 2,
  TOOLTIP_TOP: 3,
  TOOLTIP_BOTTOM: 4,
  TOOLTIP_BOTTOM_LEFT: 5,
  TOOLTIP_BOTTOM_RIGHT: 6,

  LAYER_INDEX_BG: 0,
  LAYER_INDEX_BOARD: 1,
  LAYER_INDEX_PLAYER: 2,
  LAYER_INDEX_HU: 3,
  LAYER_INDEX_POPUP: 4,

  CONTINUOUS_LOSE_TO_PLAY_SOUND: 3,
  DEMO_CONSTANT: 'democonstant',
} as const;
