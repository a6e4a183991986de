import { Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { onTestFinished, vi } from 'vitest';
import { mergeConfig } from '../sandbox/config/ConfigPart.ts';
import type { ConfigPart, ConfigRecord } from '../sandbox/config/ConfigPart.ts';
import { orderTable } from '../sandbox/gameServer/betting/tableOrders.ts';
import type { Body, Game } from '../sandbox/gameServer/Game.ts';
import { GamePlayer } from '../sandbox/gameServer/GamePlayer.ts';
import { GameRoom } from '../sandbox/gameServer/GameRoom.ts';
import { nestedTextsIn } from '../sandbox/lang/Texts.ts';
import type { Texts } from '../sandbox/lang/Texts.ts';
import { Portal } from '../sandbox/Portal.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import type { PreLoaderPort, ScreenControllerPort } from '../src/core/ports/shell.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import type { BettingGameMovieBase } from '../src/games/betting/framework/BettingGameMovieBase.ts';
import { KingReceiveController } from '../src/net/game/KingReceiveController.ts';
import type { GamePackage } from '../src/net/launcher/gamePackages.ts';
import type { JsonFrame } from '../src/net/protocol/jsonFrame.ts';
import { MessageHelper } from '../src/net/protocol/MessageHelper.ts';
import { RoomManager } from '../src/net/rooms/RoomManager.ts';
import { pictures } from '../src/shell/state/pictures.ts';
import { table } from '../src/shell/state/table.ts';
import { amountIn } from './amountIn.ts';
import { isShown, silent, socketToApp, tapIn, tellRoom, useSilentPlatform } from './benchParts.ts';
import { SimulatedClock } from './SimulatedClock.ts';

const FRAME_MS = 25;

export interface BettingBenchOptions {
  server: Game;
  app: GamePackage;
  config: ConfigPart;
  /** The room's language tables; the bench shows them in English. */
  texts: Texts[];
  /** Keys that replace those of the configuration. */
  overrides?: ConfigRecord;
  /** In the server's coins, which are worth the configured money rate. */
  balance?: number;
  /** For the table, before the player enters: names, or whole orders. */
  orders?: (string | Body)[];
}

/**
 * A betting room's real scene, with its real popups, against its real table, both on one simulated clock.
 * Create it inside a test; it leaves the room when the test ends.
 */
export class BettingBench<S extends BettingGameMovieBase = BettingGameMovieBase> {
  readonly portal = new Portal(1);
  readonly player: GamePlayer;
  /** The bodies that the app has sent. */
  readonly sent: Body[] = [];
  /** The app's lines about messages that it dropped. */
  readonly dropped: string[] = [];
  /** What handlers threw; the app logs that and goes on. */
  readonly errors: unknown[] = [];
  private readonly _room: GameRoom;
  private readonly _clock = new SimulatedClock();
  private _isCutOff = false;
  /** What the server does later, while its answers wait. */
  private _waiting?: (() => void)[];

  constructor(private readonly _options: BettingBenchOptions) {
    const { server, balance = 1_000_000, orders = [] } = _options;
    this._takeOverClocks();
    this._configure();
    this._openApp();
    const account = this.portal.players.create();
    account.notes['language'] = 'en';
    const { MoneyRate = 1 } = PreLoaderConfig;
    this.portal.overrides.app = { MoneyRate };
    this.portal.wallet.set(account.id, Math.round(balance * MoneyRate));
    AppInfo.MyInfo.userID = account.id;
    this._room = new GameRoom(1, server, this.portal);
    const socket = socketToApp(() => this._isCutOff);
    this.player = new GamePlayer(account, socket, this.portal);
    this.player.watchBalance(() => this._room.table.onBalance?.(this.player));
    for (const order of orders) this.order(order);
    this.enter();
    onTestFinished(() => {
      this.leave();
      vi.useRealTimers();
    });
  }

  get scene(): S {
    return AppInfo.gameMovie as S;
  }

  /** The player's coins in the wallet. */
  get balance(): number {
    return this.player.balance;
  }

  /** The texts of the open popups and notices. */
  get popupTexts(): string[] {
    return this.texts(this.scene.layerPopup);
  }

  /** An order for the table, such as 'close' or `{ order: 'history', count: 31 }`. */
  order(order: string | Body): void {
    orderTable({ game: this._options.server.id, ...(typeof order === 'string' ? { order } : order) }, this.portal);
  }

  /** The result of the running round, or of the next one when betting has closed. */
  outcome(outcome: unknown): void {
    this.portal.outcomes.order(String(this._options.server.id), outcome);
  }

  tap(label: string): void {
    tapIn(this.scene, label);
  }

  /** The visible texts of an object or of the one with this label, itself included. */
  texts(of: Container | string): string[] {
    const node = typeof of === 'string' ? this.scene.getChildByLabel(of, true) : of;
    if (!node || !isShown(node)) return [];
    return node instanceof Text ? [node.text] : node.children.flatMap((child) => this.texts(child));
  }

  /** The number that the text with this label shows. */
  amount(label: string): number {
    return amountIn(this.texts(label)[0]);
  }

  pass(seconds: number): void {
    for (let passed = 0; passed < 1000 * seconds; passed += FRAME_MS) {
      vi.advanceTimersByTime(FRAME_MS);
      this._clock.advanceTweens(FRAME_MS / 1000);
    }
  }

  /** Throws when the condition doesn't hold within `longest` seconds. */
  passUntil(isSo: () => boolean, longest = 120): void {
    this._clock.passUntil(isSo, longest, () => this.pass(FRAME_MS / 1000));
  }

  /** The server's messages are lost while `happens` runs; then the app connects again and keeps its scene. */
  whileCutOff(happens: () => void = () => {}): void {
    this._isCutOff = true;
    this._room.leave(this.player);
    happens();
    this._isCutOff = false;
    this.enter();
  }

  /** The server handles what the app sends while `happens` runs only afterwards. */
  whileAnswersWait(happens: () => void): void {
    const waiting: (() => void)[] = [];
    this._waiting = waiting;
    happens();
    this._waiting = undefined;
    for (const handle of waiting) handle();
  }

  enter(): void {
    this._room.enter(this.player);
  }

  leave(): void {
    this._room.leave(this.player);
    AppInfo.gameMovie?.dispose();
    RoomManager.clear();
    AppInfo.preLoader.kingReceiveController?.resetReceiveController();
  }

  private _takeOverClocks(): void {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
    // No atlas is loaded, so the warnings about pictures mean nothing here.
    vi.spyOn(console, 'warn').mockImplementation((line: unknown) => {
      if (String(line).startsWith('Dropped')) this.dropped.push(String(line));
    });
    vi.spyOn(console, 'error').mockImplementation((...line: unknown[]) => void this.errors.push(line));
  }

  private _configure(): void {
    const { server, app, config, texts, overrides } = this._options;
    const sections = mergeConfig([config], silent());
    const [record] = Object.values(sections);
    const portalKeys = { MoneyRate: 1, DefaultSeperateCoin: '.', PathToAvatar: '', currency: 'Coins' };
    // Chat and avatars belong to the app around the room.
    const without = { CompoChat: { visible: false }, PathToDefaultAvatar: '', ListPathAvatarReplaceToDefault: [''] };
    const MessagesConfig = nestedTextsIn('en', texts);
    Object.assign(
      PreLoaderConfig,
      sections,
      record as ConfigRecord,
      portalKeys,
      without,
      { MessagesConfig },
      overrides,
    );
    PreLoaderConfig.miniGameConfig = { GameID: server.id, PathGameClass: app.Game, PathReceive: app.Receive };
    AppInfo.GameInfo.gameId = server.id;
  }

  private _openApp(): void {
    useSilentPlatform();
    Object.defineProperties(AppInfo, Object.getOwnPropertyDescriptors(table));
    Object.assign(AppInfo, pictures, { removeBackground() {}, refreshMyInfo() {} });
    const game = {
      updateCompoUserInfoPlay: (userId: number) => this.scene.updateCompoUserInfoPlay(userId),
      updateBoardOwner: (previous: number, next: number) => this.scene.updateBoardOwner(previous, next),
    };
    AppInfo.preLoader = silent<PreLoaderPort>({
      kingReceiveController: new KingReceiveController(),
      soundController: silent(),
      storageController: silent(),
      popUpController: silent(),
      globalCompoController: silent(),
      screenController: silent<ScreenControllerPort>({
        showBettingScreen: () => AppInfo.gameMovie ?? new this._options.app.Game().init(),
        isBettingGame: () => AppInfo.gameMovie !== undefined,
        updateMatchMiniGame: (id) => this.scene.updateMatchId(id),
        bettingGameScreen: silent({ game }) as never,
      }),
      requestController: silent({
        sendSetBetRange: (id: number) => this._answer(MessageHelper.sendSetBetRange(id)),
      }) as never,
      socketController: silent({ sendMessageMiniGame: (frame: JsonFrame) => this._answer(frame) }) as never,
    });
  }

  private _answer([, , text]: JsonFrame): void {
    const content = JSON.parse(text) as { p: Body };
    const handle = (): void => tellRoom(this._room, this.player, content);
    this.sent.push(content.p);
    if (this._waiting) this._waiting.push(handle);
    else if (!this._isCutOff) handle();
  }
}
