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
  baccaratConfig: { GameID: 431 },
  thanTaiConfig: {},
  indianConfig: {},
  luckySpinConfig: { GameID: -1 },
  jackpotWsConfig: {},
  super777SlotConfig: {},
  dedOzirSlotConfig: {},
  luckyDragonsConfig: {},
  bauCuaConfig: {},
  doanSoConfig: {},
  monoConfig: {},
  candyConfig: {},
  tlkmNodeConfig: { GameID: 444 },
};
