import { gsap } from 'gsap';
import { AppInfo } from '../../../core/AppInfo.ts';
import { isSameAmount } from '../../../core/money.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import type { BetRate, CoinUpdate, RoundResult } from '../../../net/protocol/baccarat.ts';
import type { RoomUserEvent } from '../../../net/rooms/Room.ts';
import { RoomManager } from '../../../net/rooms/RoomManager.ts';
import { BaccaratTypes } from '../../../rules/baccarat/BaccaratTypes.ts';
import type { BetType } from '../../../rules/baccarat/BaccaratTypes.ts';
import { BaccaratBoard } from './board/BaccaratBoard.ts';
import { BaccaratScoresPanel } from './cards/BaccaratScoresPanel.ts';
import { DealerCharacter } from './cards/DealerCharacter.ts';
import { BaccaratChipsBox } from './chips/BaccaratChipsBox.ts';
import { BaccaratBetClock } from './effects/BaccaratBetClock.ts';
import { BaccaratBetTooltip } from './effects/BaccaratBetTooltip.ts';
import { BaccaratBetLimits, game, Place, settings } from './game.ts';
import { BaccaratHeader } from './hud/BaccaratHeader.ts';
import { BaccaratOwnerHud } from './hud/BaccaratOwnerHud.ts';
import { BaccaratBetRateChooser } from './popups/BaccaratBetRateChooser.ts';
import type { BetRateChoice } from './popups/BaccaratBetRateChooser.ts';
import { BaccaratQuickTips } from './popups/BaccaratQuickTips.ts';
import { BaccaratRoadMapCompo } from './roads/BaccaratRoadMapCompo.ts';
import { HeldCoinUpdates } from './round/HeldCoinUpdates.ts';
import type { BaccaratSeatUser } from './seats/BaccaratSeatUser.ts';
import { SeatUsersPanel } from './seats/SeatUsersPanel.ts';

const CLOCK_PLACE = { x: 800, y: 113 };
/** In the gap between the panels of the open road map. */
const CLOCK_BESIDE_ROAD_MAP = { x: 665, y: 305 };

/** Creates the table's components and carries out the steps of a round on them. */
export class BaccaratComponentManager {
  private readonly _parts: { dispose(): void }[] = [];

  readonly compoBoard = this._add(new BaccaratBoard());
  readonly compoChipsBox = this._add(new BaccaratChipsBox().setPose({ x: 640, y: 100 }));
  readonly compoDealerCharacter = this._add(new DealerCharacter());
  readonly compoScores = this._add(new BaccaratScoresPanel());
  readonly compoClock = this._add(new BaccaratBetClock());
  readonly compoOtherUser = this._add(new SeatUsersPanel());
  readonly compoOwner = this._add(new BaccaratOwnerHud());
  readonly compoHeader = this._add(new BaccaratHeader());
  readonly compoRoadMap = this._add(new BaccaratRoadMapCompo());
  readonly compoTooltip = this._add(new BaccaratBetTooltip());
  compoBetRate?: BaccaratBetRateChooser;
  compoQuickTips?: BaccaratQuickTips;

  private readonly _coinUpdates = new HeldCoinUpdates((list) => this.updateUserInfo(list));
  private _chosenRateId?: number;
  private _localStart?: gsap.core.Tween;

  constructor() {
    const { camera, cardManager, layerComponent, layerEffect, layerProfile } = game();
    this.compoDealerCharacter.position.set(640, 132);
    this.compoClock.position.copyFrom(CLOCK_PLACE);
    this.compoOtherUser.y = 615;
    this.compoOwner.y = 648;

    layerComponent.addChild(this.compoBoard, this.compoHeader);
    camera.addChild(this.compoChipsBox);
    camera.swapChildren(this.compoChipsBox, cardManager.getContainerCardOnBoard());
    layerProfile.addChild(this.compoOtherUser, this.compoOwner);
    layerEffect.addChild(this.compoDealerCharacter, this.compoScores, this.compoClock);
    layerEffect.addChild(this.compoRoadMap, this.compoTooltip);

    this.compoOtherUser.updateAllUser();
    RoomManager.addCallBackUserJoinRoom((event) => this.onUserJoinRoom(event));
    RoomManager.addCallBackUserLeaveRoom((event) => this.onUserExitRoom(event));
  }

  // The round

  /** Back to an empty table with the room's present users and balances. Game data also comes after a reconnection. */
  resetTable(): void {
    const { chipManager, owner } = game();
    // The room has newer balances than those that were held.
    this._coinUpdates.drop();
    this._clearLastRound();
    chipManager.reset();
    this.compoBoard.backgroundBoard.resetUIBoard();
    if (this.compoClock.isRunning) this.endBet();
    this.compoOtherUser.updateAllUser();
    if (owner?.coin !== undefined) this.compoOwner.updateCoin(owner.coin);
  }

  startNewGame(betTime?: number): void {
    this._clearLastRound();
    // A round whose result never came has left its chips on the table.
    if (!this.compoClock.isRunning) game().chipManager.reset();
    this._coinUpdates.release();
    this._coinUpdates.openRound();
    this.startBet(betTime);
    this.compoDealerCharacter.playInviteBets();
  }

  /** Starts a round without the server, after the configured pause. */
  startGameSolo(): void {
    this._localStart?.kill();
    this._localStart = gsap.delayedCall(settings().clearBoardAfter ?? 0, () => game().handledManager.onStartGame());
  }

  startBet(betTime?: number): void {
    this.compoClock.playEffect(betTime);
    this.compoBoard.backgroundBoard.enableBackGround(true);
  }

  awaitResult(): void {
    this._coinUpdates.awaitResult();
  }

  endBet(): void {
    this.compoClock.stop();
    this.compoBoard.backgroundBoard.enableBackGround(false);
    this.compoTooltip.hide();
  }

  resultGame(result: RoundResult): void {
    const { cardManager, chipManager, myUserId } = game();
    this._finishShowing();
    this._coinUpdates.hold();
    chipManager.onChipToPlayerCompletedObservable.addOnce(() => this._coinUpdates.release());
    // The bet has taken the stake off the balance. `winCoins` is what the round has won or lost, so with 0 the stake
    // comes back.
    const { winCoins = -chipManager.ownerStake } = result;
    const payout = chipManager.ownerStake + winCoins;
    if (payout > 0) {
      const { currentCoins, shownCoins } = this.compoOwner;
      // The server may have told the balance with the win right before the result.
      const userCoin = isSameAmount(currentCoins, shownCoins + payout) ? currentCoins : currentCoins + payout;
      this._coinUpdates.estimate({ userId: myUserId, coinWin: winCoins, userCoin });
    }

    const winners = result.resultBet.split(',').map(Number);
    this.compoScores.hide();
    cardManager.addCardOnBoard(result.listCardPlayer, result.listCardBanker);
    this.compoBoard.updateDataTypeWin(result.resultBet);
    this.endBet();
    chipManager.updateResultBet(winners);
    this.addMD5(result.md5r);
    cardManager.onFlipCardCompletedObservable.addOnce(() => this._recordResult(result, winners));
  }

  /** True from a result until its chips have reached the places. */
  get isShowingResult(): boolean {
    return this._coinUpdates.isHolding;
  }

  showRoadMap(isShown: boolean): void {
    if (isShown) this.compoRoadMap.show();
    else this.compoRoadMap.hide();
    this.compoClock.position.copyFrom(isShown ? CLOCK_BESIDE_ROAD_MAP : CLOCK_PLACE);
  }

  // Limits

  setBetLimit(minBet: number, maxBet: number): void {
    const hasChanged = minBet !== BaccaratBetLimits.minBet;
    Object.assign(BaccaratBetLimits, { minBet, maxBet });
    // Revaluing selects the lowest chip, and a reconnection must not change the player's choice.
    if (hasChanged) this.compoOwner.compoBet.updateValueChip(minBet, maxBet);
    this.compoChipsBox.updateBetLimit(minBet);
    game().chipManager.updateBetLevels(minBet);
    this.checkShowQuickTips();
  }

  /** Asks once. After a reconnection the server is told the same choice again. */
  showBetRate(rates: BetRate[]): void {
    const { handledManager, requestManager } = game();
    if (handledManager.isComingBack && this._chosenRateId !== undefined) requestManager.setBetRange(this._chosenRateId);
    if (this.compoBetRate) return;
    this.compoBetRate = game().layerPopup.addChild(new BaccaratBetRateChooser(rates));
    this.compoBetRate.observableSetBetRate.add((choice) => this.onBetRateObservable(choice));
  }

  onBetRateObservable({ minBet, maxBet, idBetRate }: BetRateChoice): void {
    this._chosenRateId = idBetRate;
    this.setBetLimit(minBet, maxBet);
  }

  checkShowQuickTips(): void {
    if (!AppInfo.gameSetting.IsFirstJoinGame) return;
    this.compoQuickTips ??= game().layerQuickTips.addChild(this._add(new BaccaratQuickTips()));
  }

  // Bets and balances

  getUserById(userId: number): BaccaratOwnerHud | BaccaratSeatUser | null {
    return userId === game().myUserId ? this.compoOwner : (this.compoOtherUser.getUserInBoardById(userId) ?? null);
  }

  onUserBet(userId: number, userCoin: number | undefined, type: BetType, amount: number): void {
    const isMine = userId === game().myUserId;
    if (isMine) this._coinUpdates.openRound();
    if (userCoin !== undefined) this.updateUserInfo([{ userId, userCoin, coinWin: 0 }]);
    // The server has told the new balance in a message of its own, right before the bet.
    else if (isMine) this.compoOwner.updateCoin(this.compoOwner.currentCoins);
    this.onUserConnect(userId, type, amount);
  }

  /** Draws a bet without touching any balance. */
  onUserConnect(userId: number, type: BetType, amount: number): void {
    const place = this.getUserById(userId);
    if (place && (place === this.compoOwner || !settings().isUIMobilePage))
      this.compoBoard.backgroundBoard.highLightItem(type, place.index);
    const index = place?.index ?? NumberUtils.randRange(Place.UNSEATED_LEFT, Place.UNSEATED_RIGHT);
    game().chipManager.playChip(index, type, amount);
  }

  updateUserInfo(list: readonly CoinUpdate[]): void {
    for (const { userId, userCoin, coinWin } of list) {
      this.getUserById(userId)?.updateCoin(userCoin, coinWin);
      game().room?.updateCoinUser(userId, userCoin);
    }
  }

  /** Applies the server's balances once the chips have reached the places; at once when no hand is being shown. */
  updateResultGame(list: readonly CoinUpdate[]): void {
    this._coinUpdates.report(list);
  }

  updateOwnCoin(coin: number): void {
    this._coinUpdates.correctOwn(coin);
  }

  onUserJoinRoom({ user }: Partial<RoomUserEvent>): void {
    if (user) this.compoOtherUser.addUser(user);
  }

  onUserExitRoom({ user }: Partial<RoomUserEvent>): void {
    if (user && !user.isItMe) this.compoOtherUser.removeUser(user);
  }

  // Board, tooltip and digest

  addMD5(digest?: string): void {
    if (digest) this.compoRoadMap.compoStatisticalRight.addMD5(digest);
  }

  addKeyMD5(key: string): void {
    this.compoRoadMap.compoStatisticalRight.addKeyMD5(key);
  }

  dispose(): void {
    this._localStart?.kill();
    // The newest first: the tips may hold the profile of the player's bar.
    for (const part of this._parts.toReversed()) part.dispose();
  }

  /** What is made here ends with the table. */
  private _add<P extends { dispose(): void }>(part: P): P {
    this._parts.push(part);
    return part;
  }

  /** Skips to the end of a hand that is still being shown, with all its steps in their usual order. */
  private _finishShowing(): void {
    game().cardManager.finishHand();
    game().chipManager.finishCollection();
  }

  private _clearLastRound(): void {
    this._localStart?.kill();
    this._finishShowing();
    game().cardManager.clearCardOnBoard();
    this.compoScores.updateScores();
    this.compoHeader.updateMatch(game().room?.matchId ?? 0);
  }

  private _recordResult(result: RoundResult, winners: number[]): void {
    const { listCardPlayer, listCardBanker, playerPoint, bankerPoint } = result;
    const { cardManager, effectManager, soundManager } = game();
    const winningPoint = Math.max(playerPoint, bankerPoint);
    this.addKeyMD5(result.encrypt);
    this.compoRoadMap.updateRoadMap(winners, winningPoint, listCardPlayer, listCardBanker, playerPoint, bankerPoint);
    if (cardManager.isSkipping) return;
    soundManager.playResultGame();
    if (winners.includes(BaccaratTypes.RESULT.TIE)) effectManager.effectStatusGame.showTextTei();
  }
}
