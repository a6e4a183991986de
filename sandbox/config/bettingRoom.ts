import type { BetRange } from '../../src/net/protocol/betting.ts';
import type { ConfigRecord } from './ConfigPart.ts';
import { slotHud } from './slotHud.ts';

/** `AtlasBetBetting` has a set of chips for each of these minimums. */
export const bettingRanges: BetRange[] = [100, 1000, 10_000].map((minimum, index) => ({
  brid: index + 1,
  brmc: minimum,
  brxc: 500 * minimum,
  brn: `VIP ${index + 1}`,
}));

/** What the chips, the seats and a player's card need in every betting room. */
export const bettingResources = {
  Atlas: ['AtlasBet', 'AtlasBetBetting', 'AtlasCompoUserInfoPlay', 'AtlasCompoUserWait', 'AtlasEmoticon'].map(
    (name) => `${name}.json`,
  ),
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
