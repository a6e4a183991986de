import { isAmount, isRecord, isText } from './checks.ts';
import type { Checked } from './checks.ts';

const isRankedPlayer = isRecord({ Rank: isAmount, NickName: isText, Coin: isAmount });

export type RankedPlayer = Checked<typeof isRankedPlayer> & { UserID?: number };

/** Where the ranking of a tournament room comes from. A portal with other methods or fields changes them here. */
export const TournamentRanking = {
  request: (isVipRoom: boolean, count: number) =>
    isVipRoom
      ? { MethodName: 'GetTopPoketVip', Data: { Top: count } }
      : { MethodName: 'GetTopPoket', Data: { GetTop: count } },

  /** Entries of another form are left out. */
  read: (data: unknown): RankedPlayer[] => (Array.isArray(data) ? data.filter(isRankedPlayer) : []),
};
