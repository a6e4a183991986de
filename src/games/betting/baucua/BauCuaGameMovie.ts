import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { BauCuaWireKeys as Key } from '../../../net/protocol/bauCua.ts';
import type { Bet, BetRange, BettingBody } from '../../../net/protocol/betting.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { RoomManager } from '../../../net/rooms/RoomManager.ts';
import type { RoomUser } from '../../../net/rooms/RoomUser.ts';
import { arrType, returnDistanceBet, splitGreedily, splitIntoChips } from '../../../rules/betting/chips.ts';
import { BettingGameMovieBase } from '../framework/BettingGameMovieBase.ts';
import { isMe } from '../framework/room.ts';
import { BauCuaComponentController } from './BauCuaComponentController.ts';
import { BauCuaDisplayController } from './BauCuaDisplayController.ts';
import { BauCuaGameBoard } from './BauCuaGameBoard.ts';
import { BauCuaMatchInfo } from './BauCuaMatchInfo.ts';
import { BauCuaRequestController } from './BauCuaRequestController.ts';
import { BauCuaSoundController } from './BauCuaSoundController.ts';
import { BACKGROUND_ATLAS, STAGE } from './game.ts';
import { BauCuaPopupController } from './popups/BauCuaPopupController.ts';

interface ChipSettings {
  /** The values of the chips, in minimum bets. */
  ListBet?: number[];
  DefaultBet?: number;
}

export class BauCuaGameMovie extends BettingGameMovieBase {
  readonly miniGameButtonPlace = { x: 850, y: 70 };

  readonly arrType = arrType;
  readonly returnDistanceBet = returnDistanceBet;
  readonly _calMaxBet = splitGreedily;
  readonly layerBoard = new Container({ label: 'layerBoard' });
  readonly layerPhinh = new Container({ label: 'layerPhinh' });

  readonly requestController = new BauCuaRequestController();
  readonly soundController = new BauCuaSoundController();
  readonly popupController = new BauCuaPopupController(this.layerPopup);
  readonly componentController = new BauCuaComponentController();
  readonly displayController = new BauCuaDisplayController();
  readonly gameBoard = new BauCuaGameBoard();
  readonly matchInfo = new BauCuaMatchInfo();
  protected readonly background: Texture = texture(BACKGROUND_ATLAS, 'Background');

  protected override get layers(): Container[] {
    return [
      this.layerBackground,
      this.layerBoard,
      this.layerComponent,
      this.layerPhinh,
      this.layerEffect,
      this.layerPopup,
    ];
  }

  /** Tiles the picture over the stage. */
  override updateBackground(tile = this.background): void {
    for (let x = 0; x < STAGE.width; x += tile.width) {
      for (let y = 0; y < STAGE.height; y += tile.height) {
        this.layerBackground.addChild(new Sprite({ texture: tile, x, y }));
        // The stand-in for a missing picture is one pixel wide.
        if (tile.width <= 1) return;
      }
    }
  }

  override updateMatchId(id: number): void {
    this.componentController.compoTop.updateMatchId(id);
  }

  handleUnknownObject(name: string, value?: unknown): void {
    if (name === 'matchId') this.componentController.compoTop.updateMatchId(value as number | string);
  }

  processGameDataForViewer(snapshot: BettingBody): void {
    const { compoDealer, compoMd5 } = this.componentController;
    const seconds = snapshot[Key.WAITING_BET_TIME];
    this._readLimits(snapshot);
    this.updatePosition();
    if (!seconds) compoDealer.enableBgNotifyBet();
    else this._joinBetting(seconds, snapshot[Key.CUOC_INFO]);
    compoMd5?.setTextMD5(snapshot[Key.MD5_RESULT]);
  }

  override showRanges(ranges: readonly BetRange[]): void {
    this.popupController.showPopupChoiceBetRateBauCua(ranges);
  }

  protected override get asksForRange(): boolean {
    return true;
  }

  /** Gives the top bar and the chips their values. */
  applyLimits(minBet: number, maxBet: number): void {
    const { compoTop, compoBetCoin } = this.componentController;
    const { ListBet, DefaultBet } = (PreLoaderConfig.bauCuaConfig ?? PreLoaderConfig) as ChipSettings;
    this.gameBoard.minBetCoinRoom = minBet;
    compoTop.updateMinBet(minBet);
    compoBetCoin.processListDefine(minBet, maxBet, ListBet);
    compoBetCoin.setDefaultBet(DefaultBet);
    this.processTypeChips();
  }

  processTypeChips(): void {
    const { minBetCoinRoom } = this.gameBoard;
    this.gameBoard.typeChips = arrType.includes(minBetCoinRoom) ? minBetCoinRoom : -1;
  }

  /** Counts a confirmed bet and flies it to its cell, as one chip unless other values are given. */
  showBet({ userId, betId, coin }: Bet, chips = [coin]): void {
    const { compoGroupPhinhBet, compoGroupItemBet, compoFooter } = this.componentController;
    this.matchInfo.parseDataBetInfo(userId, betId, coin);
    for (const value of chips) compoGroupPhinhBet.movePhinhDatCuoc(userId, betId, value);
    if (!isMe(userId)) return;
    this.gameBoard.totalCoinReBet += coin;
    compoGroupItemBet.getItemBetById(betId)?.parseDataIsBet();
    compoFooter.updateStateReBet(true);
  }

  updatePosition(): void {
    // The seats' new coins and order would give the result away; the end of the reveal refreshes them.
    if (!(this.reveal.hasBegun && this.holdsBalances)) this.componentController.compoGroupUser.updateUserOnBoard();
    this.updateTotalOnline();
  }

  addUserSit(): void {
    this.updatePosition();
  }

  override userLeaveGame(): void {
    this.updatePosition();
  }

  updateTotalOnline(): void {
    this.componentController.compoFooter.updateUserOnline(RoomManager.roomOwner?.getPlayerList().length ?? 0);
  }

  seatOf(userId: number): Container | undefined {
    return this.componentController.compoGroupUser.getCompoUserById(userId) ?? undefined;
  }

  protected resetRound(): void {
    this.matchInfo.resetInfoMatch();
    this.displayController.clearUI();
  }

  protected showBalance(user: RoomUser): void {
    this.componentController.compoGroupUser.getCompoUserById(user.id)?.showCoin(this.shownBalanceOf(user));
  }

  private _readLimits(snapshot: BettingBody): void {
    const range = this.offerRanges(snapshot);
    this.applyLimits(range?.brmc ?? snapshot[Key.MIN_BET_COIN] ?? 0, range?.brxc ?? snapshot[Key.MAX_BET_COIN] ?? 0);
  }

  private _joinBetting(seconds: number, bets: Bet[]): void {
    this.gameBoard.waittingTime = seconds;
    this.displayController.markPlaying();
    this.displayController.openBetting();
    for (const bet of bets) {
      if (isMe(bet.userId)) this.gameBoard.tienDaDat += bet.coin;
      this.showBet(bet, splitIntoChips(bet.coin, this.gameBoard.minBetCoinRoom));
    }
  }
}
