import { Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { onTestFinished, vi } from 'vitest';
import { orderTable } from '../sandbox/gameServer/betting/tableOrders.ts';
import type { Body } from '../sandbox/gameServer/Game.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import type { BettingGameMovieBase } from '../src/games/betting/framework/BettingGameMovieBase.ts';
import { MessageHelper } from '../src/net/protocol/MessageHelper.ts';
import { pictures } from '../src/shell/state/pictures.ts';
import { table } from '../src/shell/state/table.ts';
import { gameCoinsIn } from './amountIn.ts';
import { isShown, silent, tapIn } from './benchParts.ts';
import { GameBench } from './gameBench.ts';
import type { BenchedGame, GameRequest } from './gameBench.ts';

export interface BettingBenchOptions extends BenchedGame {
  /** For the table, before the player enters: names, or whole orders. */
  orders?: (string | Body)[];
}

/**
 * A betting room's real scene, with its real popups, against its real table.
 * Create it inside a test; it leaves the room when the test ends.
 */
export class BettingBench<S extends BettingGameMovieBase = BettingGameMovieBase> extends GameBench<S> {
  /** The app's lines about messages that it dropped. */
  readonly dropped: string[] = [];
  /** What handlers threw; the app logs that and goes on. */
  readonly errors: unknown[] = [];
  /** What the server does later, while its answers wait. */
  private _waiting?: (() => void)[];

  constructor({ orders = [], ...game }: BettingBenchOptions) {
    super(game);
    this._listen();
    this._openTable();
    this.player.watchBalance(() => this.room.table.onBalance?.(this.player));
    for (const order of orders) this.order(order);
    this.enter();
    onTestFinished(() => {
      this.leave();
      vi.useRealTimers();
    });
  }

  /** The texts of the open popups and notices. */
  get popupTexts(): string[] {
    return this.texts(this.scene.layerPopup);
  }

  /** An order for the table, such as 'close' or `{ order: 'history', count: 31 }`. */
  order(order: string | Body): void {
    orderTable({ game: this.room.game.id, ...(typeof order === 'string' ? { order } : order) }, this.portal);
  }

  /** The result of the running round, or of the next one when betting has closed. */
  outcome(outcome: unknown): void {
    this.portal.outcomes.order(String(this.room.game.id), outcome);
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

  /** The amount that the text with this label shows, in the server's coins. */
  amount(label: string): number {
    return gameCoinsIn(this.texts(label)[0]);
  }

  /** The server's messages are lost while `happens` runs; then the app connects again and keeps its scene. */
  whileCutOff(happens: () => void = () => {}): void {
    this.room.leave(this.player);
    this.whileSilent(happens);
    AppInfo.preLoader.kingReceiveController?.onConnected();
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

  protected override send(request: GameRequest): void {
    if (this._waiting) this._waiting.push(() => this.tellServer(request));
    else if (!this.isSilent) this.tellServer(request);
  }

  private _listen(): void {
    // No atlas is loaded, so the warnings about pictures mean nothing here.
    vi.spyOn(console, 'warn').mockImplementation((line: unknown) => {
      if (String(line).startsWith('Dropped')) this.dropped.push(String(line));
    });
    vi.spyOn(console, 'error').mockImplementation((...line: unknown[]) => void this.errors.push(line));
  }

  /** What the shell does for games with a table. */
  private _openTable(): void {
    Object.defineProperties(AppInfo, Object.getOwnPropertyDescriptors(table));
    Object.assign(AppInfo, pictures, { removeBackground() {} });
    const { preLoader } = AppInfo;
    const game = {
      updateCompoUserInfoPlay: (userId: number) => this.scene.updateCompoUserInfoPlay(userId),
      userLeaveGame: (userId: number, playerId: number) => this.scene.userLeaveGame(userId, playerId),
      updateBoardOwner: (previous: number, next: number) => this.scene.updateBoardOwner(previous, next),
    };
    Object.assign(preLoader.screenController, {
      isBettingGame: () => AppInfo.gameMovie !== undefined,
      updateMatchMiniGame: (id: number) => this.scene.updateMatchId(id),
      bettingGameScreen: silent({ game }),
    });
    const sendSetBetRange = (id: number): void =>
      preLoader.socketController!.sendMessageMiniGame(MessageHelper.sendSetBetRange(id));
    preLoader.requestController = silent({ sendSetBetRange }) as never;
  }
}
