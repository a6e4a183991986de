import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';

export interface Pickable {
  /** The indexes that can be picked now. */
  choices(): number[];
  /** Sends a pick. */
  pick(index: number): void;
}

/**
 * Picks at random for a player who doesn't: after a count-down, and from then on once after each answer.
 * Add it as a child of the bonus game, so that it ends with it.
 */
export class AutoPicker extends SlotCompo {
  /** From `start` until `stop`. */
  isOn = false;
  private _next?: Delay;

  constructor(private readonly _game: Pickable) {
    super();
  }

  protected build(): void {}

  /** The first pick comes after `seconds`. With a text they are counted down in a toast. */
  start(seconds: number, text?: string, unit?: string): void {
    this.stop();
    this.isOn = true;
    const pick = (): void => this._pick();
    this._next = text === undefined ? this.after(seconds, pick) : this.countDown(text, seconds, pick, unit);
  }

  /** Call it when a pick has been answered: the next one follows after `seconds`, unless the picker is off. */
  next(seconds: number): void {
    if (this.isOn) this.start(seconds);
  }

  /** Call it at the player's own tap, at a refusal and at the end of the game. */
  stop(): void {
    this.isOn = false;
    this._next?.kill();
  }

  private _pick(): void {
    const choices = this._game.choices();
    if (choices.length > 0) this._game.pick(choices[NumberUtils.randRange(0, choices.length - 1)]!);
  }
}
