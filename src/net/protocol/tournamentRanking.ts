import type { ReplyOf } from './webApi.ts';

export type RankedPlayer = ReplyOf<'GetTopPoket'>[number];

/** Where the ranking of a tournament room comes from. A portal with other methods changes them here. */
export const TournamentRanking = {
  request: (isVipRoom: boolean, count: number) =>
    isVipRoom
      ? ({ MethodName: 'GetTopPoketVip', Data: { Top: count } } as const)
      : ({ MethodName: 'GetTopPoket', Data: { GetTop: count } } as const),
};
