import type { ConfigPart } from './ConfigPart.ts';

const none = {
  ResourceGeneral: { Atlas: [], Spines: [], Sounds: [] },
  ResourceGameApp: { Atlas: [], Sounds: [], Fonts: [] },
};

/**
 * One record for every game that the launcher knows, even when it can't be played yet.
 * A game's own part fills its record.
 */
export const gamesConfig: ConfigPart = (servers) => ({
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
});
