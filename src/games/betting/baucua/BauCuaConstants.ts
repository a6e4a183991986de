import { Animal, Pair } from '../../../rules/betting/baucua.ts';
import { RoomConstants } from '../framework/roomConstants.ts';

export const BauCuaConstants = {
  ...RoomConstants,
  ...Animal,
  ...Pair,
  MAX_USER_SEAT: 7,
  WAITING_BET_TIME_OUT: 0,
  NOT_PLAYING: 4,
  DEFAULT_COMPO_USER: -1,

  SOUND_XO_KET_QUA: 24,
  SOUND_DEM_GIO: 25,
  SOUND_DEM_GIO_0: 26,
  SOUND_BG: 27,
  SOUND_MO_DIA: 28,
  SOUND_UP_DIA: 29,
  SOUND_DEM_GIO_BG: 30,
  SOUND_DEM_GIO_DO: 31,
} as const;
