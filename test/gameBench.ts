import { vi } from 'vitest';
import type { WebSocket } from 'ws';
import { mergeConfig } from '../sandbox/config/ConfigPart.ts';
import type { ConfigPart, ConfigRecord } from '../sandbox/config/ConfigPart.ts';
import { answer } from '../sandbox/gameServer/answer.ts';
import type { Body, Game } from '../sandbox/gameServer/Game.ts';
import { GamePlayer } from '../sandbox/gameServer/GamePlayer.ts';
import { GameRoom } from '../sandbox/gameServer/GameRoom.ts';
import { nestedTextsIn } from '../sandbox/lang/Texts.ts';
import type { Texts } from '../sandbox/lang/Texts.ts';
import { Portal } from '../sandbox/Portal.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import type { GameScenePort } from '../src/core/ports/games.ts';
import type { PreLoaderPort, ScreenControllerPort } from '../src/core/ports/shell.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { KingReceiveController } from '../src/net/game/KingReceiveController.ts';
import type { GamePackage } from '../src/net/launcher/gamePackages.ts';
import type { JsonFrame } from '../src/net/protocol/jsonFrame.ts';
import { RoomManager } from '../src/net/rooms/RoomManager.ts';
import { page } from '../src/portal/page.ts';
import { silent, useSilentPlatform } from './benchParts.ts';
import { SimulatedClock } from './SimulatedClock.ts';

const FRAME = 1 / 30;

export interface BenchedGame {
  server: Game;
  app: GamePackage;
  config: ConfigPart | ConfigPart[];
  /** The game's language tables; the bench shows them in English. */
  texts?: Texts[];
  /** Keys that replace those of the configuration. */
  overrides?: ConfigRecord;
  /** In the server's coins. Each is worth 1000 on the screen, unless the money rate is overridden. */
  balance?: number | undefined;
}

/** What the app says to a game's server. */
export type GameRequest = Body & { p: Body };

/** What the shell gives every game. Chat and avatars belong to the app around it. */
const SHELL_KEYS = {
  MoneyRate: 1000,
  DefaultSeperateCoin: '.',
  currency: 'Coins',
  PathToAvatar: '',
  PathToDefaultAvatar: '',
  ListPathAvatarReplaceToDefault: [''],
  CompoChat: { visible: false },
};

function closeScene(): void {
  AppInfo.gameMovie?.dispose();
  AppInfo.gameMovie = undefined;
}

/** A game's real scene in a stand-in for the shell, with a player whose messages go to the game's real server. */
export abstract class GameBench<S extends GameScenePort> {
  readonly portal = new Portal(1);
  readonly account = this.portal.players.create({ notes: { language: 'en' } });
  /** The account's connection to the game's server. */
  readonly player: GamePlayer;
  /** The bodies that the app has sent. */
  readonly sent: Body[] = [];
  readonly room: GameRoom;
  protected readonly clock = new SimulatedClock();
  /** The server's messages are lost. */
  protected isSilent = false;

  constructor({ server, app, config, texts, overrides, balance = 1_000_000 }: BenchedGame) {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date', 'performance'] });
    useSilentPlatform();
    page.Language = { NotifiMess3: 'It went wrong' };
    // A failed test may have left its own open.
    closeScene();
    const sections = mergeConfig([config].flat(), silent());
    const spoken = texts && { MessagesConfig: nestedTextsIn('en', texts) };
    Object.assign(PreLoaderConfig, sections, Object.values(sections)[0], SHELL_KEYS, spoken, overrides);
    PreLoaderConfig.miniGameConfig = {
      GameID: PreLoaderConfig.GameID,
      PathGameClass: app.Game,
      PathReceive: app.Receive,
    };
    AppInfo.GameInfo.gameId = PreLoaderConfig.GameID;
    AppInfo.MyInfo.userID = this.account.id;
    AppInfo.refreshMyInfo = () => {};
    AppInfo.preLoader = this._shell(app.Game);

    this.portal.overrides.app = { MoneyRate: PreLoaderConfig.MoneyRate };
    this.fillWallet(balance);
    this.room = new GameRoom(1, server, this.portal);
    const send = (data: Buffer): void => {
      if (!this.isSilent) this.receive(new DataView(Uint8Array.from(data).buffer));
    };
    this.player = new GamePlayer(this.account, { send } as unknown as WebSocket, this.portal);
  }

  get scene(): S {
    return AppInfo.gameMovie as S;
  }

  /** The player's coins in the wallet, as the game's server counts them. */
  get balance(): number {
    return this.player.balance;
  }

  /** With so many coins, as the game's server counts them. The game isn't told. */
  fillWallet(coins: number): void {
    this.portal.wallet.set(this.account.id, Math.round(coins * this.portal.moneyRate));
  }

  /** Opens the game. After a lost connection the scene stays. */
  enter(): void {
    this.room.enter(this.player);
  }

  leave(): void {
    this.room.leave(this.player);
    closeScene();
    RoomManager.clear();
    AppInfo.preLoader.kingReceiveController?.resetReceiveController();
  }

  /** Somebody else comes to the same table. Their phone isn't seen. */
  seatAnother(displayName: string, coins: number, level = 7): GamePlayer {
    const account = this.portal.players.create({ displayName, level });
    this.portal.wallet.set(account.id, coins * this.portal.moneyRate);
    const another = new GamePlayer(account, silent(), this.portal);
    this.room.enter(another);
    return another;
  }

  /** The server's messages are lost while `happens` runs, though the connection stays. */
  whileSilent(happens: () => void): void {
    this.isSilent = true;
    happens();
    this.isSilent = false;
  }

  /** From now on the server leaves this field out of all that it says. */
  leaveOut(field: string): void {
    const without = (key: string, value: unknown): unknown => (key === field ? undefined : value);
    this.rewrite((message) => JSON.parse(JSON.stringify(message, without)) as Body);
  }

  /** From now on the server says this in place of each of its messages. */
  rewrite(change: (message: Body) => Body): void {
    const send = this.player.sendCommand.bind(this.player);
    vi.spyOn(this.player, 'sendCommand').mockImplementation((command, params) => send(command, change(params)));
  }

  pass(seconds: number): void {
    for (let frames = Math.round(seconds / FRAME); frames > 0; frames--) {
      this.runTimers(1000 * FRAME);
      this.clock.advance(FRAME);
    }
  }

  /** Lets time run until a condition holds, and throws when it doesn't within `longest` seconds. */
  passUntil(isSo: () => boolean, longest = 600): void {
    this.clock.passUntil(isSo, longest, () => this.pass(FRAME));
  }

  /** Those of the app and of the server. */
  protected runTimers(milliseconds: number): void {
    vi.advanceTimersByTime(milliseconds);
  }

  /** A message of the server's reaches the phone. */
  protected receive(message: DataView): void {
    AppInfo.preLoader.kingReceiveController?.onMessage(message);
  }

  /** The app sends a request. */
  protected send(request: GameRequest): void {
    this.tellServer(request);
  }

  /** Throws when the server doesn't know the request, or what the test has ordered. */
  tellServer(request: Body, player = this.player): void {
    const { portal } = this;
    if (!answer(this.room, player, request)) portal.reportUnknown('frame', JSON.stringify(request));
    const [unknown] = portal.unknown.splice(0);
    if (unknown) throw new Error(unknown.what);
  }

  private _shell(Scene: GamePackage['Game']): PreLoaderPort {
    const sendMessage = ([, , text]: JsonFrame): void => {
      const request = JSON.parse(text) as GameRequest;
      this.sent.push(request.p);
      this.send(request);
    };
    const show = (): void => {
      if (!AppInfo.gameMovie) new Scene().init();
    };
    return silent<PreLoaderPort>({
      kingReceiveController: new KingReceiveController(),
      soundController: silent(),
      storageController: silent(),
      popUpController: silent(),
      globalCompoController: silent(),
      screenController: silent<ScreenControllerPort>({
        showSlotScreen: show,
        showBettingScreen: show,
        showBettingScreenType1: show,
      }),
      socketController: silent({
        watch: () => silent(),
        sendMessage,
        sendMessageMiniGame: sendMessage,
        askMiniGame: sendMessage,
      }) as never,
    });
  }
}
