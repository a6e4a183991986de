import { now } from '../../core/clock.ts';
import { Timer } from '../../core/Timer.ts';
import { growingPause } from '../../core/utilities/growingPause.ts';

/** Seconds: the first and the longest pause, and how long a server must have kept a player to be asked at once. */
const [FIRST_PAUSE, LONGEST_PAUSE, LONG_SESSION] = [2, 60, 60];
/** Seconds without the connection after which the player is told, and after which he may want to do something. */
const [TOLD, LONG_LOSS] = [2, 30];

/** Tells the player of a connection that is lost. */
export interface LossNotice {
  tellConnecting(): void;
  tellLongLoss(): void;
  hide(): void;
}

/**
 * Brings a lost connection back, whoever has noticed the loss: at once, and then in growing pauses, until the server
 * answers or nobody needs it any more. A server that lets the player in and drops him is asked ever more rarely as well.
 */
export class WayBack {
  isLost = false;
  private _inVain = 0;
  private _backAt = -Infinity;
  private readonly _pause = new Timer(0, 1, null, () => this._connect());
  private readonly _loss = new Timer(
    1000,
    LONG_LOSS,
    () => {
      if (this._loss.counterPass === TOLD) this._notice.tellConnecting();
    },
    () => this._notice.tellLongLoss(),
  );

  constructor(
    private readonly _connect: () => void,
    private readonly _notice: LossNotice,
  ) {}

  /** The connection, or an attempt to get a new one, has failed. */
  lose(): void {
    if (this._pause.running) return;
    this._inVain = !this.isLost && now() - this._backAt > LONG_SESSION ? 0 : this._inVain + 1;
    if (!this.isLost) this._loss.Start(true);
    this.isLost = true;
    if (this._inVain === 0) return this._connect();
    this._pause.Interval = 1000 * growingPause(FIRST_PAUSE, this._inVain - 1, LONGEST_PAUSE);
    this._pause.Start();
  }

  /** The server has answered. */
  onAnswer(): void {
    if (!this.isLost) return;
    this.stop();
    this._backAt = now();
  }

  /** Nobody needs the connection now. */
  stop(): void {
    if (this.isLost) this._notice.hide();
    this.isLost = false;
    this._backAt = -Infinity;
    this._pause.Stop();
    this._loss.Stop();
  }
}
