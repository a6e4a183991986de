/*
 * Builds the table's components, puts them on the scene's layers and passes each server event to
 * those it concerns. The permanent parts are made with the controller, while the item picker,
 * emoticon panel, thrown-item effect and jackpot appear on first use, so clean-up code has to
 * allow for their absence. My own coins take a special path: a gain that will be seen flying is
 * first held back in the coin panel and released when the flight lands, so the shown balance rises
 * only then. The panel passes each shown amount on to my seat, which keeps both in step.
 */
import { gsap } from 'gsap';
import { Sprite, Texture } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { isFreeKind, isSoloKind } from '../../../../net/protocol/tienlen/constants.ts';
import type * as Wire from '../../../../net/protocol/tienlen/messages.ts';
import { Atlas, texture, textures } from '../../../../net/resources/Atlases.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { BACKGROUND, BUTTONS, THROWN, TOURNAMENT } from '../atlases.ts';
import { TienLenCardPool } from '../cards/TienLenCardPool.ts';
import { TienLenEmoticonPanel } from '../chat/TienLenEmoticonPanel.ts';
import { TienLenItemPicker } from '../chat/TienLenItemPicker.ts';
import { TienLenThrownItemEffect } from '../chat/TienLenThrownItemEffect.ts';
import { myBalance, myUserId, root } from '../game.ts';
import { SOLO_POSITION } from '../seats/places.ts';
import { PlayersManager } from '../seats/PlayersManager.ts';
import { at, picture } from '../widgets/pieces.ts';
import { TienLenBackButton } from './TienLenBackButton.ts';
import { TienLenCoinPanel } from './TienLenCoinPanel.ts';
import type { TienLenGameMovie } from './TienLenGameMovie.ts';
import { TienLenHistoryPanel } from './TienLenHistoryPanel.ts';
import { TienLenJackpotCompo } from './TienLenJackpotCompo.ts';
import { TienLenTableInfoPanel } from './TienLenTableInfoPanel.ts';
import { TurnFlow } from './TurnFlow.ts';

const COINS_OF_A_REWARD = 10;
/**
 * As a minimum bet, -1 has to be caught by name: the test against the table's bet would let it
 * pass, since no bet of 0 or more is below it.
 */
const NO_JACKPOT = -1;

/** Builds the table's components on the scene's layers and drives them. */
export class TienLenComponentController {
  readonly labelGamename = new Sprite({ label: 'labelGamename', x: 640, y: 330, anchor: 0.5 });
  readonly btnBackToLobby = at(5, 5, new TienLenBackButton());
  /**
   * Reads the position and height of the button, so the button's field has to stay above this one.
   */
  readonly compoInfoTable = at(5, this.btnBackToLobby.y + this.btnBackToLobby.height + 10, new TienLenTableInfoPanel());
  readonly compoOwnerInfo = at(0, AppInfo.appRealHeight - TienLenCoinPanel.HEIGHT, new TienLenCoinPanel());
  readonly compoHistory = at(5, 340, new TienLenHistoryPanel());
  readonly compoUser = new PlayersManager();
  /**
   * Set in the constructor, because it needs the players' component as well as the scene.
   */
  readonly flow: TurnFlow;

  compoThrownItem?: TienLenItemPicker;
  compoEmoticon?: TienLenEmoticonPanel;
  effectThrownItem?: TienLenThrownItemEffect;
  compoJackpot?: TienLenJackpotCompo;

  /**
   * Runs while the scene's own fields are still being set. The layers exist by then, but code
   * called from here must not reach for the scene's `componentController`.
   */
  constructor(private readonly _game: TienLenGameMovie) {
    const background = picture(BACKGROUND, 'BGClassic', 0);
    background.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    gsap.from(background, { alpha: 0, duration: 0.4, ease: 'none' });
    _game.layerBackground.addChild(background, this.labelGamename);
    _game.layerComponent.addChild(this.btnBackToLobby, this.compoInfoTable, this.compoOwnerInfo, this.compoUser);
    _game.layerComponentHigher.addChild(this.compoHistory);
    this.flow = new TurnFlow(_game, this.compoUser);
    // My seat follows the amount the panel shows, not the server's balance, so coins held back are
    // missing in both places until they land.
    this.compoOwnerInfo.addObsUpdateCoin((coins) => this.compoUser.compoMyPlay.compoInfo.updateCoin(coins));
  }

  // The players

  joiningTable({ users, turnSeconds, tableId, kind, bet, matchId }: Wire.TienLenJoinedTable): void {
    const { isTour, lobbyScreen } = root();
    // The old id is compared before `updateInfo` receives the new one. Joining the same table
    // again, as with an unchanged id, keeps the history.
    if (tableId !== this.compoInfoTable.tableId) this.compoHistory.clear();
    this.compoInfoTable.updateInfo(tableId, kind, turnSeconds, bet);
    this.compoInfoTable.updateMatchId(matchId);
    // A viewer is not in the list. My seat is then left as it is, and the known balance is used
    // below.
    const mine = users.find(({ userId }) => userId === myUserId());
    if (mine) this.compoUser.compoMyPlay.updateInfo(mine);
    root().updateCoins(myUserId(), mine?.coins ?? myBalance());
    this.compoUser.userJoiningTable(users, isSoloKind(kind));
    this.labelGamename.texture = nameOf(kind);
    this.compoOwnerInfo.updateCoinBet(bet);
    const jackpot = lobbyScreen?.lobbyInfo.jackpotInfo;
    if (jackpot && !isTour) this.updateCoinJackpot(jackpot.betCoins, jackpot.jackpotCoins);
  }

  /**
   * In a solo game the server's position is replaced by one of two fixed ones: the far seat if it
   * is free, otherwise the near one. Other kinds of table keep the user's position.
   */
  addUserSit(user: Wire.TienLenSeatUser): void {
    // Only a viewer can find the far seat of a solo table taken.
    const isFarTaken = this.compoUser.getListCompoPlay().some((seat) => seat.playerPosition === SOLO_POSITION.far);
    const soloPosition = isFarTaken ? SOLO_POSITION.near : SOLO_POSITION.far;
    this.compoUser.addUser(isSoloKind(this.compoInfoTable.tableKind) ? { ...user, position: soloPosition } : user);
  }

  removeUserSit(userId: number): void {
    // The picker may be open for the very player who leaves, so it is closed before the seat is
    // emptied.
    if (this.compoThrownItem?.compoPlay?.userId === userId) this.compoThrownItem.clear();
    this.compoUser.removeUser(userId);
    // Checked after the removal; with nobody left there is no game to count down to.
    if (this.compoUser.isEmpty()) this._game.displayController.stopCountdownStartGame();
  }

  updateUITour(): void {
    this.compoUser.updateUITour();
    this.compoThrownItem?.updateUITour();
  }

  clearUITour(): void {
    this.compoUser.clearUITour();
    this.compoThrownItem?.clearUITour();
  }

  // The hand

  dealCards(deal: Wire.TienLenDeal): void {
    this.btnBackToLobby.onDeal();
    this.flow.dealCards(deal);
    this.compoInfoTable.updateMatchId(deal.matchId);
  }

  finishGame(playerNo: number, cards: Cards): void {
    this.flow.finishGame(playerNo, cards);
    this.compoHistory.updateListCardEndGame(playerNo, cards);
  }

  endGameUser(result: Wire.TienLenGameResult): void {
    // Only my result adds to the panel's win total; the seats get the result of every player.
    if (result.userId === myUserId()) this.compoOwnerInfo.updateCoinWin(result.trueWinCoin);
    this.compoUser.endGameUser(result);
  }

  // Coins

  updateCoins(userId: number, coins: number): void {
    // My balance goes through the panel, which subtracts the coins still held back. Another
    // player's goes straight to the seat, and is dropped if that player has none.
    if (userId === myUserId()) this.compoOwnerInfo.updateMyCoin(coins);
    else this.compoUser.getCompoPlayByUserId(userId)?.compoInfo.updateCoin(coins);
  }

  /** The coins of a chop fly from the player who pays to the one who gains. */
  xxx({ gainerNo, payerNo, payerChange, gain }: Wire.TienLenChop): void {
    const players = this.compoUser;
    const payer = players.getCompoPlayByPlayerNo(payerNo);
    const gainer = players.getCompoPlayByPlayerNo(gainerNo);
    players.clearUserWasBombed();
    players.showCoinCompoPlay(payer, payerChange);
    // A flight needs both ends. If either seat is not found, the gain is shown without one, and
    // nothing has been held back yet.
    if (!payer || !gainer) return players.showCoinCompoPlay(gainer, gain);
    // Held back before the flight starts, so a balance that arrives meanwhile does not reveal the
    // gain early.
    const release = gainer.isMe ? this._holdBack(gain) : undefined;
    const onDone = (): void => {
      players.showCoinCompoPlay(gainer, gain);
      release?.();
    };
    this._game.displayController.effectWinCoin({ coins: gain, from: payer, to: gainer, onDone });
  }

  levelUp(level: number, coins: number): void {
    // The coins are held back as this argument is evaluated, before my seat begins its show. The
    // seat decides when the flight leaves.
    this.compoUser.compoMyPlay.levelUp(level, this._rewardFlight(coins));
  }

  updateCoinJackpot(minBet: number, jackpot: number): void {
    // The jackpot needs a high enough bet: with a minimum of 500, a table of 100 shows none and
    // one of 500 does.
    if (minBet === NO_JACKPOT || this.compoInfoTable.betCoin < minBet) return;
    (this.compoJackpot ??= this._game.layerComponent.addChild(new TienLenJackpotCompo())).show(jackpot);
  }

  userWinJackpot(userId: number, coins: number): void {
    // For another player nothing is held back and no flight is handed over.
    this.compoUser.winJackpot(userId, coins, userId === myUserId() ? this._rewardFlight(coins) : undefined);
  }

  // Panels

  /** The overlay goes right under the panel and catches the clicks beside it. */
  showOverlay(onClick: () => void, panel?: Container, alpha = 1): void {
    // Hiding first moves the overlay to the end of its own layer. If it still lay below the panel
    // in the same parent, taking it out would shift the panel down by one, and the index read
    // below would put the overlay above it.
    this.hideOverlay();
    const overlay = Object.assign(this._game.overlayGame, { alpha, visible: true, mouseclick: onClick });
    // Without a panel the overlay stays in its own layer, above the table's components but below
    // the effects and the higher components.
    panel?.parent?.addChildAt(overlay, panel.parent.getChildIndex(panel));
  }

  hideOverlay(): void {
    const overlay = Object.assign(this._game.overlayGame, { alpha: 1, visible: false, mouseclick: undefined });
    this._game.layerOverlay.addChild(overlay);
  }

  /** There is no picker while its atlas is missing. */
  getThrownItem(): TienLenItemPicker | undefined {
    // The atlas is asked for at each call until the picker exists, so a later call succeeds once
    // it has loaded.
    if (Atlas.has(THROWN)) this.compoThrownItem ??= this._game.layerComponentHigher.addChild(new TienLenItemPicker());
    return this.compoThrownItem;
  }

  getEffectThrown(): TienLenThrownItemEffect {
    return (this.effectThrownItem ??= this._game.layerEffect.addChild(new TienLenThrownItemEffect()));
  }

  getEmoticon(): TienLenEmoticonPanel {
    if (!this.compoEmoticon) {
      // The panel is added before it is placed, since centring needs its width. This happens once;
      // later calls return it where it stands.
      const panel = this._game.layerComponentHigher.addChild(new TienLenEmoticonPanel());
      this.compoEmoticon = at((AppInfo.appRealWidth - panel.width) / 2, 250, panel);
    }
    return this.compoEmoticon;
  }

  /** At the start of each hand. */
  clear(): void {
    // Clearing the coin panel also gives up coins held back by flights that will not land, and
    // shows the whole balance.
    this.flow.clear();
    this.compoOwnerInfo.clear();
    this.btnBackToLobby.clear();
  }

  /** On the way back to the lobby, and after a reconnection. */
  reset(): void {
    this.clear();
    this.compoUser.reset();
    this.compoOwnerInfo.reset();
    this.compoHistory.reset();
    this.compoJackpot?.hide();
    this.compoThrownItem?.clear();
    this.compoEmoticon?.hide();
    this.effectThrownItem?.clear();
  }

  /** The components go with the scene's layers. */
  disposeInGame(): void {
    this.clear();
    TienLenCardPool.dispose();
  }

  /** Keeps coins out of my shown balance until the returned function is called. */
  private _holdBack(coins: number): () => void {
    // With 1000 shown, a gain of 200 is held back. A balance of 1200 then still shows 1000, and
    // the release shows min(1000 + 200, 1200) = 1200. Had the 1200 come first, the release would
    // give min(1400, 1200), so the gain is not counted twice.
    const id = this.compoOwnerInfo.addMyCoins(coins);
    return () => this.compoOwnerInfo.updateMyCoinById(id);
  }

  /** Holds a reward back now. The returned function flies it to my coin panel. */
  private _rewardFlight(coins: number): (from: PointData, onLeave?: () => void) => void {
    // If the returned function is not called, the coins stay held back until the panel is cleared
    // for the next hand.
    const onDone = this._holdBack(coins);
    const flight = { coins, onDone, count: COINS_OF_A_REWARD, showText: true };
    return (from, onLeave) => this._game.displayController.effectWinCoin({ ...flight, from, onLeave });
  }
}

/** The name in the middle of the table: the tournament's round, or the game's. */
function nameOf(kind: number): Texture {
  const { isTour, lobbyScreen } = root();
  // The tour id is an index into the label's frames; an id without a frame gives an empty texture.
  if (isTour) return textures(TOURNAMENT, 'LabelBoard')[lobbyScreen?.getInfoTour().tourId ?? 0] ?? Texture.EMPTY;
  return texture(BUTTONS, isFreeKind(kind) ? 'txtNameFree' : 'txtName');
}
