import { gsap } from 'gsap';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { recentSleep } from '../../../../core/clock.ts';
import { PATIENCE } from '../../../../net/sockets/SilenceWatch.ts';
import type { SilenceWatch } from '../../../../net/sockets/SilenceWatch.ts';
import type { TienLenScreen } from '../TienLenScreen.ts';

/**
 * Seconds without a message after which the server is asked for a sign of life. The lobby's list comes every 10. After a
 * sleep, what has waited in the phone is read first.
 */
const SILENCE = { table: 5, lobby: 11, awake: 0.5 };
/** Seconds for the answer in a hand: there each turn counts, and the seat is kept. */
export const PATIENCE_IN_HAND = 5;

/** Knows when the game's server must say something. If it doesn't, the connection is replaced. */
export class TienLenSilence {
  private _question?: gsap.core.Tween;

  constructor(private readonly _screen: TienLenScreen) {}

  onAnswer(): void {
    this._watch.onAnswer();
  }

  onMessage(): void {
    const { _screen: screen, _watch: watch } = this;
    this._question?.kill();
    const hand = screen.isGame() ? screen.gameScreen?.game.gameInfo : undefined;
    // Each turn brings a message.
    if (hand?.isPlaying) watch.expectNews(hand.timeCountDown + PATIENCE);
    if (!watch.isAsked) this._ask();
    const silence = screen.isLobby() && !screen.isTour ? SILENCE.lobby : SILENCE.table;
    this._question = gsap.delayedCall(watch.isDoubtful || recentSleep() ? SILENCE.awake : silence, () =>
      this._ask(hand?.isPlaying ? PATIENCE_IN_HAND : PATIENCE),
    );
  }

  dispose(): void {
    this._question?.kill();
  }

  private get _watch(): SilenceWatch {
    return this._screen.socketController.watch(AppInfo.GameInfo.serverAndPortNodeJsGame);
  }

  /** The ping has no answer, but this question has, and changes nothing. */
  private _ask(patience?: number): void {
    this._screen.requestController.lobbyUsers();
    this._watch.ask(patience);
  }
}
