import type { Container } from 'pixi.js';
import { vi } from 'vitest';
import { Company } from '../../sandbox/gameServer/Company.ts';
import type { Body } from '../../sandbox/gameServer/Game.ts';
import { GameRooms } from '../../sandbox/gameServer/GameRooms.ts';
import { SlotJackpots } from '../../sandbox/gameServer/slots/SlotJackpots.ts';
import { AppInfo } from '../../src/core/AppInfo.ts';
import type { SlotGameMovieBase } from '../../src/games/slots/framework/SlotGameMovieBase.ts';
import { MiniGameButton } from '../../src/minigames/menu/MiniGameButton.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { Recorder, waitUntil } from './Recorder.ts';

/** Seconds after which a result must have been shown. */
const LONGEST = 90;

/** They lead out of the game, spin, or belong to the mini games. */
const OTHERS = /btnHome|btnBack|btnSpin|btnAutoSpin|mini/i;
/** Tapped when nothing else is left. */
const CLOSING = /close|exit|disagree|overlay|outside/i;
const PAGING = /next/i;

/** Seconds since the app's start after which any game is open. */
const OPEN = 20;
/** Seconds after which the player closes a result that stays open. */
const LOOK = 6;

function pathOf({ label, constructor, parent }: Container): string {
  const above = parent ? pathOf(parent) : '';
  return label && label !== constructor.name ? `${above}/${label}` : above;
}

const kindOf = (node: Container): string => pathOf(node).replace(/\d[\d.]*/g, '*');

/** A player who visits one slot, alone unless somebody is ordered. */
export class SlotVisit extends Recorder {
  private _gameId = 0;

  private get _isAtWork(): boolean {
    const { gameBoard, displayController } = AppInfo.gameMovie as SlotGameMovieBase;
    return gameBoard.isInScroll && !displayController.isInBonusGame;
  }

  async open(gameId: number, coins: number): Promise<void> {
    const { bench } = this;
    vi.spyOn(MiniGameButton.prototype, 'replayAnimation').mockReturnValue();
    vi.spyOn(SlotJackpots.prototype, 'grow').mockReturnValue();
    vi.spyOn(Company.prototype as unknown as { every(): void }, 'every').mockReturnValue();
    this._gameId = gameId;
    bench.portal.wallet.set(bench.player, coins);
    const open = async (): Promise<void> => {
      const opened = bench.openGame(gameId);
      // What has to be loaded for the first time takes longer, so the game's server waits.
      await bench.passUntil(() => bench.network.said.some((message) => message.startsWith('games')));
      bench.network.standStill(OPEN - performance.now() / 1000);
      await waitUntil(OPEN, bench);
      await opened;
    };
    await this.step('open the game', open, 2);
  }

  async taps(...names: string[]): Promise<void> {
    for (const name of names) await this.tap(name, 2);
  }

  /** Taps whatever there is, and what comes up then, but few of each kind. */
  async tapEverything(): Promise<void> {
    const taps = new Map<string, number>();
    const countOf = (name: string): number => taps.get(name) ?? 0;
    const mostOf = (kind: string): number => (PAGING.test(kind) ? 9 : CLOSING.test(kind) ? 99 : 2);
    const weightOf = (node: Container): number => (CLOSING.test(pathOf(node)) ? 1000 : 0) + countOf(pathOf(node));
    for (;;) {
      const [next] = this.bench
        .touchables()
        .toReversed()
        .filter((node) => !OTHERS.test(pathOf(node)) && countOf(kindOf(node)) < mostOf(kindOf(node)))
        .filter((node) => this.bench.pointOn(node))
        .toSorted((a, b) => weightOf(a) - weightOf(b));
      if (!next) return;
      const path = pathOf(next);
      for (const name of new Set([path, kindOf(next)])) taps.set(name, countOf(name) + 1);
      const { x, y } = this.bench.pointOn(next)!;
      await this.step(`tap ${path.split('/').slice(-2).join('/')}`, () => this.bench.tapAt(x, y), 2);
      // It has opened something, which would be the same again.
      if (next.destroyed || !this.bench.pointOn(next)) taps.set(kindOf(next), countOf(kindOf(next)) + 1);
    }
  }

  /** In the name of the game's server. */
  async tell(command: number | string, body: Body, seconds = 2): Promise<void> {
    const [key, params] = typeof command === 'string' ? [command, body] : [RequestKeys.GAME, { cmd: command, ...body }];
    const say = (): void => GameRooms.of(this.bench.portal).broadcast(key, params);
    await this.step(`the server says ${JSON.stringify({ command, ...body })}`, say, seconds);
  }

  /** Orders a result, or what a game's server keeps under a topic. */
  order(outcome: unknown, topic = ''): void {
    this.bench.portal.outcomes.order(`${this._gameId} ${topic}`.trim(), outcome);
  }

  /** Spins with each of these results, and watches until the player can go on. */
  async spin(...results: unknown[]): Promise<void> {
    for (const result of results) {
      this.order(result);
      await this.step(`spin: ${String(result)}`, () => this.bench.tap('btnSpin'));
      await this.goOn();
    }
  }

  /** Until the game waits for the player, who closes what stays open. */
  async goOn(): Promise<void> {
    let covered = 0;
    for (let seconds = 0; this._isAtWork; seconds++) {
      if (seconds > LONGEST) throw new Error('The result is still being shown');
      covered = this.bench.sees('overlay') ? covered + 1 : 0;
      if (covered % LOOK === LOOK - 1) await this.tap('overlay');
      else await this.watch(1);
    }
    await this.watch(2);
  }
}
