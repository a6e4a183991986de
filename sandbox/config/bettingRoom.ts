import type { TableRange } from '../gameServer/betting/RoundRules.ts';
import type { ConfigRecord } from './ConfigPart.ts';
import { slotHud } from './slotHud.ts';

const limitsFrom = (minimum: number) => ({ brmc: minimum, brxc: 500 * minimum });

/** `AtlasBetBetting` has a set of chips for each of these minimums. */
export const bettingRanges: TableRange[] = [
  { brid: 1, brn: { km: 'ទាប', en: 'Low', th: 'ต่ำ' }, ...limitsFrom(100) },
  { brid: 2, brn: { km: 'មធ្យម', en: 'Medium', th: 'กลาง' }, ...limitsFrom(1000) },
  { brid: 3, brn: { km: 'ខ្ពស់', en: 'High', th: 'สูง' }, ...limitsFrom(10_000) },
  { brid: 4, brn: 'VIP', ...limitsFrom(100_000) },
];

/** What the chips, the seats and a player's card need in every betting room. */
export const bettingResources = {
  atlases: ['AtlasBet', 'AtlasBetBetting', 'AtlasCompoUserInfoPlay', 'AtlasCompoUserWait', 'AtlasEmoticon'],
  BitmapFont: ['fontWinCoin.fnt', 'fontLoseCoin.fnt'],
};

export const menuEntries = (...names: string[]): ConfigRecord[] => names.map((name) => ({ name, visible: true }));

/** The keys that the framework of the betting rooms reads. */
export const bettingRoom: ConfigRecord = {
  BetRateMoney: bettingRanges[0]!.brmc,
  ListBetCoin: [1, 5, 10, 50, 100],
  ShowPopupBetRate: true,
  CompoOwnerInfo: { durationTween: 0.5 },
  CompoChat: slotHud['CompoChat'],
  PersonalPage: '/home?player={0}',
};
