import { GameId } from '../../src/net/protocol/gameIds.ts';
import type { ConfigPart } from './ConfigPart.ts';

/**
 * One record for every game that the launcher knows, even when it can't be played yet.
 * A game's own part fills its record.
 */
export const gamesConfig: ConfigPart = {
  v88Config: {},
  diamondConfig: {},
  goldenFangConfig: {},
  xocDiaVipConfig: {},
  taiXiuConfig: {},
  tienLenKhmerConfig: {},
  baccaratConfig: { GameID: GameId.BACCARAT },
  thanTaiConfig: {},
  indianConfig: {},
  luckySpinConfig: { GameID: GameId.LUCKY_SPIN },
  jackpotWsConfig: {},
  super777SlotConfig: {},
  dedOzirSlotConfig: {},
  luckyDragonsConfig: {},
  bauCuaConfig: {},
  doanSoConfig: {},
  monoConfig: {},
  candyConfig: {},
  tlkmNodeConfig: { GameID: GameId.TIEN_LEN_KHMER_NODE },
};
