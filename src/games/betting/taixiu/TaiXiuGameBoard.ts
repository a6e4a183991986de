import type { TaiXiuEnd, TaiXiuRecord } from '../../../net/protocol/taixiu.ts';
import { getTenCuocById } from '../../../rules/betting/taixiu.ts';
import { BettingBoardBase } from '../framework/BettingBoardBase.ts';
import { withRound } from '../framework/UnsettledBets.ts';
import type { MissedRound } from '../framework/UnsettledBets.ts';
import { game } from './game.ts';

/** The player's outcome of one round. The banker's has no key, digest or dice, nor has one whose end was missed. */
export interface TaiXiuBetHistoryEntry {
  /** What a single bet has brought isn't always known. */
  listCuoc: { cuocName: string; coin?: number | undefined }[];
  coinWin: number;
  matchId: number;
  keyGame?: string;
  md5Game?: string;
  result?: readonly string[];
}

export interface TaiXiuResultHistoryEntry {
  /** The names of the bets that were hit. */
  listCuoc: string[];
  /** Such as "3 : 5 : 6". */
  result: string;
  matchId: number;
}

const MOST_RESULTS = 20;
const DEFAULT_CHARACTER = 1;

function bankerLine(net: number): string {
  if (net === 0) return 'Cái hòa';
  return net > 0 ? 'Cái thắng' : 'Cái thua';
}

/** The state of the round, and the histories of this visit. */
export class TaiXiuGameBoard extends BettingBoardBase {
  /** Newest first. */
  listHistoryBet: TaiXiuBetHistoryEntry[] = [];
  /** Newest first. */
  readonly listHistoryResult: TaiXiuResultHistoryEntry[] = [];

  /** The digest of the running round. */
  listKeyMD5 = '';
  encryptKey = '';
  listDiemOfDices: readonly string[] = [];
  /** The player's win of the last round; 0 after a loss. */
  coinWin?: number;
  /** Seconds of betting at the last start or snapshot. */
  timerWaitingBetConfig = 0;

  ownerId?: number;
  isNhaCaiLeave = false;
  /** The dealer characters whose pictures are loaded. */
  readonly listGirlLoaded: number[] = [];
  currentGirlShakeDice?: number;

  /** The combination panel is the chosen view. */
  isCuocThem = false;
  /** The two views are sliding. */
  isTweenCuoc = false;

  get isShowPopup(): boolean {
    return game().popupController.isShowPopup;
  }

  chooseCharacter(id: number | undefined): number {
    this.currentGirlShakeDice = (this.listGirlLoaded.length > 0 && id) || DEFAULT_CHARACTER;
    return this.currentGirlShakeDice;
  }

  resetDataEndMatch(): void {
    this.tienDaDat = 0;
  }

  /** Shows the coins of the banker and of the player as the room knows them. */
  refreshAllInfo(): void {
    const scene = game();
    if (scene.bankerSeat) scene.updateCompoUserInfoPlay(scene.bankerSeat.UserId);
    scene.displayController.showMyInfo();
  }

  /** A player's record without bets leaves no entry. */
  addToBetHistory({ net: coinWin, bets }: TaiXiuRecord, matchId: number): void {
    if (!bets) return this._addEntry({ listCuoc: [{ cuocName: bankerLine(coinWin), coin: 0 }], coinWin, matchId });
    const sums = new Map<number, number>();
    for (const { betId, net } of bets) sums.set(betId, (sums.get(betId) ?? 0) + net);
    if (sums.size === 0) return;
    this._addEntry({
      listCuoc: [...sums].map(([id, coin]) => ({ cuocName: getTenCuocById(id), coin })),
      coinWin,
      matchId,
      keyGame: this.encryptKey,
      md5Game: this.listKeyMD5,
      result: this.listDiemOfDices,
    });
  }

  addMissedRound({ matchId, net: coinWin, bets }: MissedRound): void {
    const listCuoc = bets.map(({ betId, net }) => ({ cuocName: getTenCuocById(betId), coin: net }));
    this._addEntry({ listCuoc, coinWin, matchId });
  }

  addToResultHistory({ hits, dice, matchId }: TaiXiuEnd): void {
    const listCuoc = [...new Set(hits.map((id) => getTenCuocById(Number(id))))].filter(Boolean);
    if (listCuoc.length === 0) return;
    this.listHistoryResult.unshift({ listCuoc, result: dice.join(' : '), matchId });
    this.listHistoryResult.splice(MOST_RESULTS);
  }

  private _addEntry(entry: TaiXiuBetHistoryEntry): void {
    this.listHistoryBet = withRound(this.listHistoryBet, entry);
  }
}
