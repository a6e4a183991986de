import { BitmapText, Text, Ticker } from 'pixi.js';
import type { Container } from 'pixi.js';
import { onTestFinished, vi } from 'vitest';
import { Refusal } from '../sandbox/api/ApiMethod.ts';
import type { SignIn } from '../sandbox/http/SignIn.ts';
import { mergeConfig } from '../sandbox/config/ConfigPart.ts';
import type { ConfigRecord } from '../sandbox/config/ConfigPart.ts';
import type { GameModule } from '../sandbox/games/GameModule.ts';
import type { Body } from '../sandbox/gameServer/Game.ts';
import { GamePlayer } from '../sandbox/gameServer/GamePlayer.ts';
import { GameRoom } from '../sandbox/gameServer/GameRoom.ts';
import { nestedTextsIn } from '../sandbox/lang/Texts.ts';
import { Portal } from '../sandbox/Portal.ts';
import type { Random } from '../sandbox/Random.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import type { GameScenePort } from '../src/core/ports/games.ts';
import type { PreLoaderPort, ScreenControllerPort } from '../src/core/ports/shell.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { KingReceiveController } from '../src/net/game/KingReceiveController.ts';
import type { GamePackage } from '../src/net/launcher/gamePackages.ts';
import type { JsonFrame } from '../src/net/protocol/jsonFrame.ts';
import { page } from '../src/portal/page.ts';
import * as webApi from '../src/portal/web/callApi.ts';
import { WebServiceController } from '../src/portal/WebServiceController.ts';
import { isReachable, isShown, silent, socketToApp, tellRoom, useSilentPlatform } from './benchParts.ts';
import { SimulatedClock } from './SimulatedClock.ts';

const FRAME = 0.025;

export const NO_CONNECTION = 'No connection';

/**
 * The real scene of a game that plays through the web API, or through its socket as well, against its real server on a
 * simulated clock. Create it inside a test; it leaves the game when the test ends.
 */
export class WebGameBench<S extends GameScenePort> {
  readonly portal = new Portal(1);
  readonly player = this.portal.players.create({ notes: { language: 'en' } });
  /** The names of the web methods and the numbers of the socket commands that the app has sent. */
  readonly sent: (string | number)[] = [];
  /** What happens to the next request: it is lost on its way, or the server handles it and its reply is lost. */
  loses?: 'request' | 'reply';
  /** Seconds that a request takes to the server and back. Called for each request. */
  latency = (): number => 0.2;

  private readonly _room?: GameRoom;
  private readonly _connection: GamePlayer;
  private readonly _clock = new SimulatedClock();
  private _isDeaf = false;
  /** Of a message on the socket, in milliseconds. */
  private _lastArrival = 0;

  constructor(
    private readonly _module: GameModule,
    private readonly _app: GamePackage,
    overrides: ConfigRecord = {},
  ) {
    Ticker.shared.lastTime = this._clock.time * 1000;
    vi.useFakeTimers();
    this._configure(overrides);
    this._openApp();
    this.portal.wallet.set(this.player.id, 1_000_000);
    this._room = _module.server && new GameRoom(1, _module.server, this.portal);
    const socket = socketToApp(() => this._isDeaf);
    this._connection = new GamePlayer(this.player, socket, this.portal);
    onTestFinished(() => {
      this.leave();
      vi.useRealTimers();
    });
  }

  get scene(): S {
    return AppInfo.gameMovie as S;
  }

  get balance(): number {
    return this._connection.balance;
  }

  /** The texts of the open popups, joined. */
  get popupText(): string {
    return this.texts('layerPopup').join(' ');
  }

  /** Also after a lost connection, when the scene stays. */
  enter(): this {
    if (this._room) this._room.enter(this._connection);
    else AppInfo.preLoader.screenController.showSlotScreen();
    return this;
  }

  leave(): void {
    this._room?.leave(this._connection);
    AppInfo.gameMovie?.dispose();
    AppInfo.preLoader.kingReceiveController?.resetReceiveController();
  }

  order(...outcomes: unknown[]): this {
    for (const outcome of outcomes) this.portal.outcomes.order(String(PreLoaderConfig.GameID), outcome);
    return this;
  }

  count(request: string | number): number {
    return this.sent.filter((sent) => sent === request).length;
  }

  /** The visible objects with this label. */
  all(label: string): Container[] {
    return this.scene.getChildrenByLabel(label, true).filter(isShown);
  }

  texts(of: string | Container): string[] {
    const node = typeof of === 'string' ? this.all(of)[0] : of;
    if (!node?.visible) return [];
    return node instanceof Text || node instanceof BitmapText
      ? [node.text]
      : node.children.flatMap((child) => this.texts(child));
  }

  /** Presses and releases an object. Like a finger, it does nothing when the object takes no taps. */
  tap(...labels: string[]): void {
    for (const label of labels) {
      const node = this.all(label).at(-1);
      if (!node?.interactive || !isReachable(node)) continue;
      const event = { stopPropagation() {} } as never;
      node.mousedown?.(event);
      node.mouseclick?.(event);
    }
  }

  /** Presses any object that takes taps, except one that leaves the game. */
  tapSomething(random: Random): void {
    const nodes = this.scene.getChildrenByLabel(/./, true);
    const buttons = nodes.filter((node) => (node.mousedown || node.mouseclick) && isShown(node));
    const { label } = random.pick(buttons);
    if (!/leave|back/i.test(label)) this.tap(label);
  }

  pass(seconds: number): void {
    for (let frames = Math.round(seconds / FRAME); frames > 0; frames--) {
      vi.advanceTimersByTime(FRAME * 1000);
      this._clock.advance(FRAME);
    }
  }

  private _configure(overrides: ConfigRecord): void {
    const [record] = Object.values(mergeConfig(this._module.config!, silent()));
    const MessagesConfig = nestedTextsIn('en', Object.values(this._module.texts!).flat());
    const shell = { MoneyRate: 1, Skin: { UseSkinId: 1, Ombrel: { ID: 1 } }, PathToAvatar: '', MessagesConfig };
    Object.assign(PreLoaderConfig, shell, record, overrides);
    const { Game, Receive } = this._app;
    PreLoaderConfig.miniGameConfig = {
      GameID: PreLoaderConfig.GameID,
      PathGameClass: Game,
      ...(Receive && { PathReceive: Receive }),
    };
    AppInfo.GameInfo.gameId = PreLoaderConfig.GameID;
    AppInfo.MyInfo.userID = this.player.id;
    page.Language = { NotifiMess3: NO_CONNECTION };
  }

  private _openApp(): void {
    useSilentPlatform();
    vi.spyOn(webApi, 'callApi').mockImplementation((request, hooks = {}) =>
      this._call(request.MethodName!, request.Data, hooks),
    );
    AppInfo.preLoader = silent<PreLoaderPort>({
      kingReceiveController: new KingReceiveController(),
      webServiceController: new WebServiceController(),
      soundController: silent(),
      screenController: silent<ScreenControllerPort>({
        showSlotScreen: () => AppInfo.gameMovie ?? new this._app.Game().init(),
      }),
      socketController: silent({ sendMessageMiniGame: (frame: JsonFrame) => this._command(frame) }) as never,
      globalCompoController: silent(),
    });
  }

  /** Hands a request to the server after the latency. A socket, unlike the web, keeps the order. */
  private _transmit(name: string | number, handle: (isReplyLost: boolean) => void, onLost?: () => void): void {
    const { loses } = this;
    this.loses = undefined;
    this.sent.push(name);
    let arrival = Date.now() + this.latency() * 1000;
    if (typeof name === 'number') arrival = this._lastArrival = Math.max(arrival, this._lastArrival);
    setTimeout(() => {
      if (loses !== 'request') handle(loses === 'reply');
      if (loses) onLost?.();
    }, arrival - Date.now());
  }

  private _call(name: string, data: unknown, hooks: webApi.ApiHooks<unknown>): void {
    const answer = (): webApi.ApiReply => {
      try {
        const signIn = { player: this.player } as SignIn;
        return {
          Code: 1,
          Message: '',
          Data: this._module.api![name]!({ portal: this.portal, signIn, data, envelope: {} }),
        };
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        return { Code: error.code, Message: error.message, Data: error.data };
      }
    };
    const handle = (isReplyLost: boolean): void => {
      const reply = structuredClone(answer());
      if (!isReplyLost) hooks.onReply?.(reply);
    };
    this._transmit(name, handle, hooks.onFail);
  }

  private _command([, , text]: JsonFrame): void {
    const content = JSON.parse(text) as { p: Body };
    const handle = (isReplyLost: boolean): void => {
      this._isDeaf = isReplyLost;
      tellRoom(this._room!, this._connection, content);
      this._isDeaf = false;
    };
    // A socket loses messages only with its connection, which then comes back.
    this._transmit(content.p['cmd'] as number, handle, () => this.enter());
  }
}
