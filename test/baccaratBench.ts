import type { Container, Text } from 'pixi.js';
import { vi } from 'vitest';
import { mergeConfig } from '../sandbox/config/ConfigPart.ts';
import { atlases } from '../sandbox/games/baccarat/art/index.ts';
import { baccaratConfig } from '../sandbox/games/baccarat/config.ts';
import { baccarat } from '../sandbox/games/baccarat/server.ts';
import { orderTable } from '../sandbox/gameServer/betting/tableOrders.ts';
import type { Body } from '../sandbox/gameServer/Game.ts';
import { GamePlayer } from '../sandbox/gameServer/GamePlayer.ts';
import { GameRoom } from '../sandbox/gameServer/GameRoom.ts';
import { Portal } from '../sandbox/Portal.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import type { PreLoaderPort } from '../src/core/ports/shell.ts';
import type { BaccaratSettings } from '../src/games/cards/baccarat/game.ts';
import { Game, Receive } from '../src/games/cards/baccarat/index.ts';
import { KingReceiveController } from '../src/net/game/KingReceiveController.ts';
import type { JsonFrame } from '../src/net/protocol/jsonFrame.ts';
import { RoomManager } from '../src/net/rooms/RoomManager.ts';
import { AvatarPicture } from '../src/popups/table/AvatarPicture.ts';
import { stage } from '../src/ui/stage.ts';
import { amountIn } from './amountIn.ts';
import { isReachable, silent, socketToApp, tellRoom, useSilentPlatform } from './benchParts.ts';
import { loadBlankArt } from './loadBlankArt.ts';
import { SimulatedClock } from './SimulatedClock.ts';

const FRAME = 1 / 30;

export interface BenchOptions {
  /** In the server's coins. */
  balance?: number;
  /** What one of them is worth on the screen. */
  moneyRate?: number;
  settings?: Partial<BaccaratSettings>;
  /** Orders for the table before the player enters. */
  orders?: string[];
  isFirstVisit?: boolean;
}

/** Baccarat's real table against its real server on a phone, with one simulated clock for both. */
export class BaccaratBench {
  readonly portal = new Portal(1);
  readonly player: GamePlayer;
  /** The parameters of all that the app has sent. */
  readonly sent: Body[] = [];
  readonly notices: string[] = [];

  private readonly _room = new GameRoom(1, baccarat, this.portal);
  private readonly _clock = new SimulatedClock();
  private _isCutOff = false;

  constructor({
    balance = 100_000,
    moneyRate = 1,
    settings,
    orders = ['quiet', 'noRates'],
    isFirstVisit = false,
  }: BenchOptions = {}) {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date', 'performance'] });
    loadBlankArt(atlases);
    this._openApp(settings);
    AppInfo.gameSetting.IsFirstJoinGame = isFirstVisit;

    const account = this.portal.players.create();
    this.portal.overrides.app = { MoneyRate: (PreLoaderConfig.MoneyRate = moneyRate) };
    this.portal.wallet.set(account.id, Math.round(balance * moneyRate));
    AppInfo.MyInfo.userID = account.id;
    const socket = socketToApp(() => this._isCutOff);
    this.player = new GamePlayer(account, socket, this.portal);
    for (const order of orders) this.order(order);
    this._room.enter(this.player);
  }

  get game(): Game {
    return AppInfo.game!;
  }

  get shownCoins(): number {
    return amountIn((this.find('txtCoin') as Text).text);
  }

  find(label: string): Container {
    return this.game.getChildByLabel(label, true)!;
  }

  /** Holds a finger on an object for some seconds. As on the screen, nothing happens where touches are switched off. */
  tap(target: string | Container, seconds = 0): void {
    const node = typeof target === 'string' ? this.find(target) : target;
    if (!isReachable(node)) return;
    node.emit('pointerdown', {} as never);
    this.pass(seconds);
    node.emit('pointerup', {} as never);
    node.emit('pointertap', {} as never);
  }

  order(order: string, more: Body = {}): void {
    orderTable({ game: baccarat.id, order, ...more }, this.portal);
  }

  /** Ends the betting, and the server sends this result. */
  deal(outcome: unknown): void {
    this.portal.outcomes.order(String(baccarat.id), outcome);
    this.order('close');
    this.pass(FRAME);
  }

  pass(seconds: number): void {
    for (let frames = Math.round(seconds / FRAME); frames > 0; frames--) {
      vi.advanceTimersByTime(1000 * FRAME);
      this._clock.advance(FRAME);
    }
  }

  passUntil(isSo: () => boolean, longest = 60): void {
    this._clock.passUntil(isSo, longest, () => this.pass(FRAME));
  }

  /** The server's messages are lost while `happens` runs. */
  whileSilent(happens: () => void): void {
    this._isCutOff = true;
    happens();
    this._isCutOff = false;
  }

  reconnect(): void {
    this._room.leave(this.player);
    this._room.enter(this.player);
  }

  leave(): void {
    this._room.leave(this.player);
    AppInfo.game?.dispose();
    RoomManager.clear();
  }

  private _openApp(settings?: Partial<BaccaratSettings>): void {
    useSilentPlatform();
    vi.spyOn(AvatarPicture.prototype, 'show').mockImplementation(() => {});
    Object.assign(PreLoaderConfig, mergeConfig([baccaratConfig], silent())['baccaratConfig'], settings);
    PreLoaderConfig.miniGameConfig = { GameID: baccarat.id, PathReceive: Receive };
    stage.isMobilePage = true;
    Object.assign(AppInfo, { isRunAndroidAndIOS: true, refreshMyInfo: () => {} });
    AppInfo.GameInfo.gameId = baccarat.id;
    AppInfo.preLoader = silent<PreLoaderPort>({
      kingReceiveController: new KingReceiveController(),
      storageController: silent(),
      popUpController: silent({ showPopupNotify: (text: string) => this.notices.push(text) }) as never,
      screenController: silent({ showBettingScreenType1: () => AppInfo.game ?? new Game().init() }) as never,
      socketController: silent({ sendMessageMiniGame: (frame: JsonFrame) => this._answer(frame) }) as never,
    });
  }

  private _answer([, , text]: JsonFrame): void {
    const content = JSON.parse(text) as { p: Body };
    this.sent.push(content.p);
    tellRoom(this._room, this.player, content);
  }
}
