// The mini games speak the frames and the login of the JSON game servers. Their commands travel under "g" with their
// number in `cmd`, and every message from a server may carry the player's balance in `coin`.
import { isAmount, isEither, isList, isMatching, isNumber, isOptional, isRecord, isText, isWithin } from './checks.ts';
import type { Check, Checked } from './checks.ts';

export interface MiniMessage<Body> {
  cmd: number;
  isBody: Check<Body>;
}

export type BodyOf<Message> = Message extends MiniMessage<infer Body> ? Body : never;

const message = <Fields extends Record<string, Check<unknown>>>(cmd: number, fields: Fields) => ({
  cmd,
  isBody: isRecord(fields),
});

export const BALANCE_KEY = 'coin';

/** Where a server writes amounts as text, a name of digits has become a number with them. */
const isRankRow = isRecord({ name: isEither(isText, isNumber), coinWin: isAmount });
export type RankRow = Checked<typeof isRankRow>;

export const MiniRequests = {
  rank: message(6, {}),
  history: message(9, {}),
};

export const MiniEvents = {
  refusal: message(5, { msg: isText }),
  rank: message(6, { list: isList(isRankRow) }),
  /** The wallet has changed outside this game. */
  balance: message(10, {}),
};

// Tai Xiu

export const Door = { BIG: 1, SMALL: 2 } as const;

const isDoor = isWithin(Door.BIG, Door.SMALL);
const isDice = isList(isWithin(1, 6), 3, 3);
const totals = { totalBetTai: isAmount, totalBetXiu: isAmount, totalUserTai: isAmount, totalUserXiu: isAmount };
const ownStakes = { myBetTai: isAmount, myBetXiu: isAmount };
const coins = { winCoin: isAmount, returnCoin: isAmount, loseCoin: isAmount };
/** `myBetCoin` is the receiver's own total on that door, whoever has bet. */
const betUpdate = { ...totals, betId: isDoor, myBetCoin: isAmount };
const isPastRound = isRecord({ matchID: isAmount, result: isDice, ...ownStakes, ...coins });

export const TaiXiuRequests = {
  bet: message(0, { betId: isDoor, betCoin: isAmount }),
};

export const TaiXiuEvents = {
  /** Wipes the totals, so it must come before `round`. */
  bettingTime: message(1, { seconds: isNumber, matchId: isAmount }),
  round: message(2, { ...totals, ...ownStakes, minBet: isAmount, maxBet: isAmount }),
  myBet: message(3, betUpdate),
  otherBet: message(4, betUpdate),
  result: message(7, { listResult: isDice, idBetWin: isDoor, resultCoin: isRecord(coins), md5: isOptional(isText) }),
  waiting: message(8, { seconds: isNumber }),
  /** Oldest first. */
  history: message(9, { list: isList(isPastRound) }),
};

export type RoundStart = BodyOf<typeof TaiXiuEvents.round>;
export type BetUpdate = BodyOf<typeof TaiXiuEvents.myBet>;
export type ResultCoin = BodyOf<typeof TaiXiuEvents.result>['resultCoin'];
export type PastRound = Checked<typeof isPastRound>;

// Poker and slot

const isPastSpin = isRecord({ matchId: isAmount, stake: isAmount, coinWin: isAmount });
export type PastSpin = Checked<typeof isPastSpin>;

export const SpinEvents = {
  /** The lowest bet of each jackpot tier; comes before the amounts. */
  jackpotBets: message(2, { list: isList(isAmount) }),
  jackpotAmounts: message(3, { list: isList(isAmount) }),
  /** Newest first. */
  history: message(9, { list: isList(isPastSpin) }),
};

const isCard = isWithin(0, 51);

export const PokerRequests = { spin: message(1, { bet: isAmount }) };
export const PokerEvents = {
  result: message(1, {
    listCard: isList(isCard, 5, 5),
    dataResult: isOptional(isRecord({ winId: isNumber, winCards: isOptional(isList(isCard)) })),
    coinWin: isAmount,
    matchId: isAmount,
  }),
};
export type PokerTurn = BodyOf<typeof PokerEvents.result>;

/** In `listResult`, where other lines have their multiplier, or 0 for a loss. */
export const JACKPOT_LINE = -1;

export const MiniSlotRequests = { spin: message(1, { bet: isAmount, listLineBet: isList(isWithin(1, 20)) }) };
export const MiniSlotEvents = {
  result: message(1, {
    turnResult: isList(isMatching(/^[1-6],[1-6],[1-6]$/), 3),
    listLineBet: isList(isNumber),
    listResult: isList(isNumber),
    listWinLine: isOptional(isList(isEither(isNumber, isMatching(/^\d+$/)))),
    coinWin: isAmount,
    matchId: isAmount,
  }),
};
export type SlotTurn = BodyOf<typeof MiniSlotEvents.result>;
