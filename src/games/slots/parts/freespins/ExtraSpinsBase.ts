import type { PointData, Texture } from 'pixi.js';
import type { Cell } from '../../../../rules/slots/board.ts';
import { CollectFlight } from '../bonus/CollectFlight.ts';
import type { FlightParticles } from '../bonus/CollectFlight.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { MovieNumberScatter } from './MovieNumberScatter.ts';
import type { SpinCounterLook } from './MovieNumberScatter.ts';
import { MoviePlusFree } from './MoviePlusFree.ts';

export interface ExtraSpinsLook {
  plus: Texture[];
  counter: SpinCounterLook;
  particles?: FlightParticles;
  /** The end of the particles' flight, at the spin button. */
  target?: PointData;
}

const counterPlace = { x: 640, y: 250 };
const flightPath = [
  { x: 377.5, y: 242.5 },
  { x: 1006.7, y: 646.7 },
];
const usualTarget = { x: 1150, y: 720 };
const secondsBetween = 0.3;
const flightSeconds = 1.2;

/** Scatters in a free spin add spins: each shows a plus, and their number flies to the spin button. */
export abstract class ExtraSpinsBase extends SlotCompo {
  protected abstract get look(): ExtraSpinsLook;
  protected playPlusSound(): void {}
  protected playCountSound(): void {}

  /** The position of a scatter's plus in the sequence, from 0. */
  protected turnOf(_scatter: Cell, index: number): number {
    return index;
  }

  private readonly _plusses: MoviePlusFree[] = [];
  private _counter!: MovieNumberScatter;
  private _flight!: CollectFlight;

  protected build(): void {
    this.eventMode = 'none';
    this._flight = this.addChild(new CollectFlight(this.look.particles));
    this._counter = this.addChild(new MovieNumberScatter(this.look.counter));
    this._counter.position.copyFrom(counterPlace);
    this._flight.init();
    this._counter.init();
  }

  play(scatters: readonly Cell[], onEnd: () => void): void {
    const { compoGroupScrollLine: reels } = slot().componentController;
    this.playPlusSound();
    scatters.forEach((cell, index) => {
      const plus = (this._plusses[index] ??= this.addChildAt(new MoviePlusFree(this.look.plus), 0));
      plus.position.copyFrom(this.toLocal({ x: 0, y: 0 }, reels.cellAt(cell)));
      const isLast = index === scatters.length - 1;
      this.after(secondsBetween * this.turnOf(cell, index), () =>
        plus.playMovie(isLast ? () => this._count(scatters.length, onEnd) : undefined),
      );
    });
  }

  private _count(spins: number, onEnd: () => void): void {
    this.playCountSound();
    this._counter.show(spins, () => this._flyToButton(onEnd));
  }

  private _flyToButton(onOver: () => void): void {
    const { gameBoard, displayController, soundController } = slot();
    soundController.cue('playCollectMiniGame');
    this._flight.fly({
      path: [counterPlace, ...flightPath, this.look.target ?? usualTarget],
      seconds: flightSeconds,
      onArrived: () => displayController.changeNumBtnSpin(gameBoard.totalFreeSpin),
      onOver,
    });
  }
}
