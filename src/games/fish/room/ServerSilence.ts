import { AppInfo } from '../../../core/AppInfo.ts';
import { Timer } from '../../../core/Timer.ts';
import type { SilenceWatch } from '../../../net/sockets/SilenceWatch.ts';
import type { BanCa } from './BanCa.ts';

/** Milliseconds. */
const TICK = 500;
/**
 * Ticks without a message after which the server is asked for one, nothing is shot or hit, the player is told, and the
 * room is lost.
 */
const [QUESTION, REST, NOTICE, LOSS] = [3, 6, 24, 40];

/**
 * Fish, shots and catches keep coming. When nothing comes, the server is asked for the list of skills. If it doesn't
 * send what it has sent again before, the connection stands still or is dead.
 */
export class ServerSilence {
  private _ticks = 0;
  private readonly _timer = new Timer(TICK, 0, () => this._tick());

  constructor(private readonly _room: BanCa) {
    this._timer.Start();
  }

  /** What hits now would be charged when the line is back, for fish that may have gone long before. */
  get isLong(): boolean {
    return this._ticks >= REST;
  }

  /** How long the line has been silent. */
  get seconds(): number {
    return this.isLong ? (this._ticks * TICK) / 1000 : 0;
  }

  onMessage(): void {
    this._ticks = 0;
    AppInfo.preLoader.networkController.tellLoss(undefined);
  }

  /** The list of skills. The first one comes in any case; a second one shows that the server answers. */
  onAnswer(): void {
    this._watch.onAnswer();
    if (!this._watch.isAsked) this._ask();
  }

  dispose(): void {
    this._timer.Stop();
    if (this._ticks >= NOTICE) AppInfo.preLoader.networkController.tellLoss(undefined);
  }

  private get _watch(): SilenceWatch {
    return this._room.socketController.watch(this._room.requestController.defaultServerAndPortGame);
  }

  private _tick(): void {
    if (!this._watch.hasAnswered) return;
    this._ticks++;
    if (this._ticks === QUESTION) this._ask();
    if (this._ticks === NOTICE) AppInfo.preLoader.networkController.tellLoss('connecting');
  }

  private _ask(): void {
    this._room.requestController.getSkillList();
    this._watch.ask(((LOSS - QUESTION) * TICK) / 1000);
  }
}
