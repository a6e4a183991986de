export interface RankedPlayer {
  Rank: number;
  UserID: number;
  NickName: string;
  Coin: number;
}

function isRankedPlayer(entry: unknown): entry is RankedPlayer {
  const { Rank, NickName, Coin } = (entry ?? {}) as Partial<RankedPlayer>;
  return Number.isFinite(Rank) && typeof NickName === 'string' && Number.isFinite(Coin);
}

/** Where the ranking of a tournament room comes from. A portal with other methods or fields changes them here. */
export const TournamentRanking = {
  request: (isVipRoom: boolean, count: number) =>
    isVipRoom
      ? { MethodName: 'GetTopPoketVip', Data: { Top: count } }
      : { MethodName: 'GetTopPoket', Data: { GetTop: count } },

  /** Entries of another form are left out. */
  read: (data: unknown): RankedPlayer[] => (Array.isArray(data) ? data.filter(isRankedPlayer) : []),
};
