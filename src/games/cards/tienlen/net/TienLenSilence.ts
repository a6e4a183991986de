import { gsap } from 'gsap';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { now } from '../../../../core/clock.ts';
import { LONGEST_ANSWER } from '../../../../net/sockets/SilenceWatch.ts';
import type { TienLenScreen } from '../TienLenScreen.ts';

/** Seconds without a message after which the server is asked for a sign of life. */
const CALM_AT_TABLE = 5;
/** Seconds that this may take longer than the login did, in a hand: there each turn counts, and the seat is kept. */
const PATIENCE_IN_HAND = 5;
/** Seconds from one list of tables to the question for the next. */
const CALM_IN_LOBBY = 10;

/** Knows when the game's server must say something. If it doesn't, the connection is replaced. */
export class TienLenSilence {
  private _question?: gsap.core.Tween;
  /** Whether the server has answered the question, if it was asked. Only then is another answer missed. */
  private _answers?: boolean;
  private _loginAt = 0;
  private _loginTime?: number;

  constructor(private readonly _screen: TienLenScreen) {}

  onLogin(): void {
    this._answers = this._loginTime = undefined;
    this._loginAt = now();
  }

  onAnswer(): void {
    this._answers = true;
  }

  onMessage(): void {
    const { _screen: screen } = this;
    this._loginTime ??= now() - this._loginAt;
    this._question?.kill();
    const hand = screen.isGame() ? screen.gameScreen?.game.gameInfo : undefined;
    // Each turn brings a message, and the lobby asks for its tables by itself.
    if (hand?.isPlaying) this._expectMessage(hand.timeCountDown + LONGEST_ANSWER);
    if (screen.isLobby() && !screen.isTour) this._expectMessage(CALM_IN_LOBBY + LONGEST_ANSWER);
    else this._watchCalm(hand?.isPlaying ? PATIENCE_IN_HAND + this._loginTime : LONGEST_ANSWER);
  }

  dispose(): void {
    this._question?.kill();
  }

  /** The ping has no answer, but this question has, and changes nothing. */
  private _watchCalm(patience: number): void {
    const { requestController } = this._screen;
    if (this._answers) {
      this._question = gsap.delayedCall(CALM_AT_TABLE, () => {
        requestController.lobbyUsers();
        this._expectMessage(patience);
      });
    } else if (this._answers === undefined) {
      this._answers = false;
      requestController.lobbyUsers();
    }
  }

  private _expectMessage(seconds: number): void {
    this._screen.socketController.expectMessage(AppInfo.GameInfo.serverAndPortNodeJsGame, seconds);
  }
}
