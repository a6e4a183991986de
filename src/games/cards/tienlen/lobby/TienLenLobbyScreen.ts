import { gsap } from 'gsap';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { now, sinceFrame } from '../../../../core/clock.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { isFreeKind, TOUR_ROUNDS } from '../../../../net/protocol/tienlen/constants.ts';
import type { TienLenRoomInfo, TienLenTableInfo, TienLenTourInfo } from '../../../../net/protocol/tienlen/messages.ts';
import { loadTexture } from '../../../../net/resources/loadTexture.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { ScreenBase } from '../../../../ui/screens/ScreenBase.ts';
import { root } from '../game.ts';
import { at } from '../widgets/pieces.ts';
import { TienLenLobbyFooter } from './TienLenLobbyFooter.ts';
import { TienLenLobbyInfo } from './TienLenLobbyInfo.ts';
import type { TourState } from './TienLenLobbyInfo.ts';
import { TienLenTableList } from './TienLenTableList.ts';
import { TienLenTopBar } from './TienLenTopBar.ts';
import { TienLenTourResultOverlay } from './TienLenTourResultOverlay.ts';

const wholeSeconds = (milliseconds: number): number => Math.floor(milliseconds / 1000);

/** The card game's first screen: the list of tables between the top bar and the action bar. */
export class TienLenLobbyScreen extends ScreenBase {
  readonly lobbyInfo = new TienLenLobbyInfo();

  /** Tiled by a fill: a renderer that was made before this chunk came can't draw a tiling sprite. */
  private readonly _background = this.addChild(new Graphics());
  readonly tableList = this.addChild(at(0, 50, new TienLenTableList()));
  readonly header = this.addChild(new TienLenTopBar());
  readonly footer = this.addChild(at(0, 630, new TienLenLobbyFooter()));

  private _roomId = -1;
  private _rankTour?: TienLenTourResultOverlay;
  private _tourTimer?: gsap.core.Tween;

  constructor() {
    super({ label: 'tienLenLobby' });
    this.interactiveChildren = false;
    void loadTexture(`${PreLoaderConfig.PathToResource}textures/BGTLKMLoop.png`).then((texture) => {
      if (!texture || this.destroyed) return;
      this._background
        .rect(0, 0, AppInfo.appRealWidth, AppInfo.appRealHeight)
        .fill({ texture, textureSpace: 'global' });
    });
  }

  addOrRemoveRooms(rooms: readonly TienLenRoomInfo[]): void {
    this.interactiveChildren = true;
    this._roomId = rooms.findLast((room) => room.isRoomDefault)?.roomId ?? this._roomId;
    if (this.visible) this._askForTables();
  }

  override show(): void {
    super.show();
    this._askForTables();
  }

  /** Some servers tell the list of tables only when they are asked. */
  private _askForTables(): void {
    if (this._roomId >= 0) root().requestController.updateRoomLobby(this._roomId);
  }

  getRoomId(): number {
    return this._roomId;
  }

  createTable(bet: number, kind: number, turnMilliseconds: number): void {
    this.lobbyInfo.dataCreatRoom = { betCoins: bet, kindRoom: kind };
    root().requestController.createTable(bet, kind, turnMilliseconds, this._roomId);
  }

  joinRoomAfterCreate(tableId: number, position: number): void {
    const { betCoins, kindRoom } = this.lobbyInfo.dataCreatRoom;
    if (betCoins === -1 || kindRoom === -1) return;
    this.lobbyInfo.dataCreatRoom = { betCoins: -1, kindRoom: -1 };
    root().requestController.joiningRoom(kindRoom, betCoins, tableId, position);
  }

  updateRoomLobby(roomId: number, tables: readonly TienLenTableInfo[]): void {
    const { betCoins, jackpotCoins } = this.lobbyInfo.jackpotInfo;
    this.tableList.updateRoom(roomId, tables, betCoins, jackpotCoins);
    this.footer.updateListBoard(tables);
    // A list that crossed a join must not keep the refresh running behind the table.
    if (!this.visible) this.clear();
  }

  updateTableByListId(roomId: number, tables: readonly TienLenTableInfo[]): void {
    const forCoins = tables.filter(({ tableKind }) => !isFreeKind(tableKind));
    this.updateRoomLobby(roomId, forCoins);
  }

  updateCoinJackpot(minBet: number, coins: number): void {
    this.tableList.updateCoinJackpot(minBet, coins);
    this.lobbyInfo.jackpotInfo = { betCoins: minBet, jackpotCoins: coins };
  }

  // The tournament

  getInfoTour(): TourState {
    return this.lobbyInfo.infoTour;
  }

  updateTour(info?: Partial<TienLenTourInfo>): void {
    const tour = Object.assign(this.lobbyInfo.infoTour, info);
    const round = tour.infoTimeTour[tour.tourId];
    if (!round) return;
    tour.betCoins = round.betCoins;
    tour.isPlaying = wholeSeconds(round.startRemain) <= 0;
    tour.timeCountDown = wholeSeconds(tour.isPlaying ? round.endRemain : round.startRemain);
    this.header.showBtnTour();

    const seconds = Math.max(0, tour.timeCountDown);
    this._tourTimer?.kill();
    // The phone may sleep beyond the end of the phase.
    const start = now();
    this._tourTimer = gsap.delayedCall(seconds + sinceFrame(), () => this.updateTimeTour(now() - start));
  }

  /** The count-down has run out without a message from the server: the tournament moves on to its next phase. */
  updateTimeTour(seconds: number): void {
    const tour = this.lobbyInfo.infoTour;
    tour.infoTimeTour = tour.infoTimeTour.map(({ betCoins, startRemain, endRemain }) => ({
      betCoins,
      startRemain: startRemain - seconds * 1000,
      endRemain: endRemain - seconds * 1000,
    }));
    if (!tour.isPlaying) this.updateTour();
    else if (tour.tourId + 1 < TOUR_ROUNDS) this.updateTour({ tourId: tour.tourId + 1 });
    else this.endTour();
  }

  showRankTour(round: number, rank: number): void {
    const { round1, round2, round3 } = PreLoaderConfig.topUserWinTour ?? {};
    const winners = [round1, round2, round3][round] ?? 0;
    this.getRankTour().show(rank > 0 && rank <= winners, rank);
    if (round === TOUR_ROUNDS - 1 || winners === 0) this.endTour();
  }

  endTour(): void {
    this._tourTimer?.kill();
    Object.assign(this.lobbyInfo.infoTour, { tourId: TOUR_ROUNDS, isPlaying: false });
    this.header.hideBtnTour();
  }

  getRankTour(): TienLenTourResultOverlay {
    return (this._rankTour ??= root().layerOther.addChild(new TienLenTourResultOverlay()));
  }

  // Skins

  updateUiSkinVendral(): void {
    this.tableList.position.set(0, 50);
  }

  updateUiSkinOmbrel(): void {
    this.tableList.y = 80;
  }

  updateSkinTavix(): void {
    this.tableList.position.set((AppInfo.appRealWidth - TienLenTableList.BG_WIDTH) / 2, 170);
    this.footer.updateSkinTavix();
  }

  /** The next round's table opens also under a result that is still on show. */
  override hide(): void {
    super.hide();
    this._rankTour?.hide();
  }

  backScreen(): void {
    this.header.btnBackClick();
  }

  clear(): void {
    this.tableList.stopUpdateRoom();
  }

  /** The lobby keeps its list over a reconnection. */
  reset(): void {}

  override dispose(): void {
    this._tourTimer?.kill();
    this.destroy({ children: true });
  }
}
