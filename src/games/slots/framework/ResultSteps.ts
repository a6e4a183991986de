import { gsap } from 'gsap';
import type { Delay } from './SlotCompo.ts';

/** The steps that every slot has. A game may add steps with names of its own. */
export type StepName =
  | 'request'
  | 'reels'
  | 'jackpot'
  | 'wins'
  | 'bonusGame'
  | 'startFreeSpins'
  | 'endFreeSpins'
  /** A step that takes no time. */
  | 'instant'
  | (string & {});

export interface ResultStep {
  name: StepName;
  /** Asked when the step's turn has come. Without it the step always runs. */
  isDue?(): boolean;
  /** Starts the step, which lasts until it is ended by its name. */
  show(): void;
}

/** Ends a hold. With a number, the next automatic spin waits so many seconds from now. */
export type Release = (secondsToNextSpin?: number) => void;

interface Listener {
  /** While this is true, no further step starts; `advance` continues afterwards. */
  isPaused(): boolean;
  onEnd(secondsToNextSpin: number): void;
}

/** Runs steps one after another. Starting a new list drops everything that is left of the old one. */
export class ResultSteps {
  current?: StepName | undefined;
  isRunning = false;

  private _waiting: ResultStep[] = [];
  private readonly _holds = new Set<Release>();
  private readonly _delays: Delay[] = [];
  /** The time before which no automatic spin may follow. */
  private _nextSpinAt = 0;

  constructor(private readonly _listener: Listener) {}

  play(steps: ResultStep[]): void {
    this.clear();
    this._waiting = [...steps];
    this.isRunning = true;
    this.advance();
  }

  /** Does nothing unless that step is the current one, so a second or a late call is harmless. */
  end(name: StepName, secondsToNextSpin?: number): void {
    if (name !== this.current) return;
    this.current = undefined;
    this._wait(secondsToNextSpin);
    this.advance();
  }

  /** Keeps the next step, or the end, waiting until the returned function is called. */
  hold(): Release {
    const release: Release = (seconds) => {
      if (!this._holds.delete(release)) return;
      this._wait(seconds);
      this.advance();
    };
    this._holds.add(release);
    this.isRunning = true;
    return release;
  }

  /** Runs `call` later, unless another list has been started by then. */
  after(seconds: number, call: () => void): Delay {
    const delay = gsap.delayedCall(seconds, call);
    this._delays.push(delay);
    return delay;
  }

  /** Starts the next step that is due, if nothing is in its way. */
  advance(): void {
    if (!this.isRunning || this.current !== undefined || this._holds.size > 0) return;
    const index = this._waiting.findIndex((step) => step.isDue?.() ?? true);
    if (index < 0) {
      this._waiting = [];
      this.isRunning = false;
      this._listener.onEnd(Math.max(0, this._nextSpinAt - now()));
    } else if (!this._listener.isPaused()) {
      const step = this._waiting.splice(0, index + 1).at(-1)!;
      this.current = step.name;
      step.show();
      this.end('instant');
    }
  }

  clear(): void {
    for (const delay of this._delays.splice(0)) delay.kill();
    this._holds.clear();
    this._waiting = [];
    this._nextSpinAt = 0;
    this.current = undefined;
    this.isRunning = false;
  }

  private _wait(seconds?: number): void {
    if (seconds !== undefined) this._nextSpinAt = now() + seconds;
  }
}

const now = (): number => gsap.globalTimeline.time();
