import type * as Wire from '../../../../net/protocol/tienlen/messages.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { TienLenCardPool } from '../cards/TienLenCardPool.ts';
import { TienLenCardsDownAnimation } from '../cards/TienLenCardsDownAnimation.ts';
import type { PlayData } from '../cards/TienLenCardsDownAnimation.ts';
import { TienLenDealAnimation } from '../cards/TienLenDealAnimation.ts';
import type { PlayersManager } from '../seats/PlayersManager.ts';
import { bombOf } from './bombs.ts';
import type { TienLenGameMovie } from './TienLenGameMovie.ts';

const RECONNECTED_CARD_SCALE = 0.65;

/**
 * Sequences the seats and the card animations through a hand. Every event first completes a running deal:
 * the end of the deal starts the first turn, which must not come after a later one.
 */
export class TurnFlow {
  readonly compoDealCard = new TienLenDealAnimation();
  readonly compoCardsDown = new TienLenCardsDownAnimation();

  constructor(
    private readonly _game: TienLenGameMovie,
    private readonly _players: PlayersManager,
  ) {
    _game.layerEffect.addChild(this.compoDealCard, this.compoCardsDown);
    this.compoCardsDown.onLanded.add((play) => this._onLanded(play));
  }

  dealCards(deal: Wire.TienLenDeal): void {
    this.clear();
    // A move that was lost in the last hand isn't meant for this one.
    this._players.compoMyPlay.acceptMove(false);
    const seats = this._players.prepareDealCards(deal.players, deal.myCards);
    this.compoDealCard.dealCards(deal.players, seats, () => this._onDealt(deal));
  }

  reconnect({ players, myCards, tableCards, playerNo, secondsLeft, isEndRound }: Wire.TienLenRunningHand): void {
    this.clear();
    const seats = this._players.prepareDealCards(players, myCards);
    for (const seat of seats) seat.showBoxCard();
    this._players.nextPlayer(playerNo, isEndRound, secondsLeft);
    const listCards = TienLenCardPool.getCards(tableCards, RECONNECTED_CARD_SCALE);
    this.compoCardsDown.playCardsDown(listCards, isEndRound, {
      playerNo,
      listIdCards: tableCards,
      listCards,
      isFinish: false,
    });
  }

  downCards({ playerNo, cards, nextPlayerNo, isEndRound }: Wire.TienLenPlay): void {
    this._play(playerNo, cards, isEndRound, false);
    if (nextPlayerNo === playerNo) this._players.setEndRound();
    this._players.nextPlayer(nextPlayerNo, isEndRound);
  }

  pass({ playerNo, nextPlayerNo, isEndRound }: Wire.TienLenPass): void {
    this.compoDealCard.complete();
    if (isEndRound) {
      this.compoCardsDown.clearCardsThrowing();
      this._players.setEndRound();
    } else this._players.getCompoPlayByPlayerNo(playerNo)?.passTurn();
    this._players.nextPlayer(nextPlayerNo, isEndRound);
  }

  finishGame(playerNo: number, cards: Cards): void {
    this._play(playerNo, cards, true, true);
    this._players.finishGame(playerNo);
  }

  instantWin({ playerNo, winType }: Wire.TienLenInstantWin): void {
    const seat = this._players.getCompoPlayByPlayerNo(playerNo);
    if (seat?.isMe) this._game.soundController.playSoundChiaBaiToiTrang();
    else seat?.showRank(winType);
  }

  /** A hand can also end without a player going out. */
  stop(): void {
    this.compoDealCard.complete();
    this._players.finishGame();
  }

  clear(): void {
    this._players.clear();
    this.compoDealCard.clear();
    this.compoCardsDown.clear();
  }

  private _onDealt({ isInstantWin, firstPlayerNo, firstCard, mustContainFirstCard }: Wire.TienLenDeal): void {
    this._game.soundController.playSoundXepBai();
    if (isInstantWin) return this._players.finishGame();
    this._players.nextPlayer(firstPlayerNo, true);
    const me = this._players.compoMyPlay;
    if (!mustContainFirstCard || firstPlayerNo !== me.playerNo) return;
    this._game.displayController.effectFirstPlay();
    me.setGoFirst(true, firstCard);
  }

  private _play(playerNo: number, listIdCards: Cards, isEndRound: boolean, isFinish: boolean): void {
    this.compoDealCard.complete();
    this._game.saveStateDownCards(playerNo, listIdCards);
    const listCards = this._players.playerDownCards(playerNo, listIdCards);
    this.compoCardsDown.playCardsDown(listCards, isEndRound, { playerNo, listIdCards, listCards, isFinish });
  }

  private _onLanded(play: PlayData): void {
    const sounds = this._game.soundController;
    if (play.isFinish) {
      this._players.getCompoPlayByPlayerNo(play.playerNo)?.moveToFlingCards(play.listCards);
      this.compoCardsDown.clearCardsThrew();
    }
    if (!play.isFinish && this._showBomb(play)) sounds.playSoundChatNe();
    else if (play.listIdCards.length > 1) sounds.playSoundDownCard();
    else if (Math.random() < 0.5) sounds.playSoundDownCardSoft();
    else sounds.playSoundDownCardHard();
  }

  /** Returns whether the play has chopped the one before it. */
  private _showBomb({ playerNo, listIdCards }: PlayData): boolean {
    const previous = this._game.gameInfo.userDownCardsPrevious;
    const bomb = playerNo === previous.playerNo ? undefined : bombOf(listIdCards, previous.listIdCardsDown);
    if (!bomb) return false;
    this._game.displayController.effectBombsType(bomb.kind);
    if (bomb.chopped)
      this._players.getCompoPlayByPlayerNo(previous.playerNo)?.wasBombed(bomb.chopped, previous.listIdCardsDown);
    return bomb.chopped !== undefined;
  }
}
