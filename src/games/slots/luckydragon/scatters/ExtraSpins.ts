/*
 * Celebrates the spins that scatters add during free spins. The steps form a chain: play starts
 * the plusses, the end of the last one brings up the counter, and the counter's end starts the
 * flight. The caller's onEnd is handed along and comes last, as the flight's onOver.
 */
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { CollectFlight } from '../../framework/bonus/CollectFlight.ts';
import { game } from '../game.ts';
import { MovieNumberScatter } from './MovieNumberScatter.ts';
import { MoviePlusFree } from './MoviePlusFree.ts';

const counterPlace = { x: 640, y: 250 };
const secondsBetween = 0.3;
const flightSeconds = 1.2;

/** Scatters in a free spin add spins: each shows a plus, and their number flies to the spin button. */
export class ExtraSpins extends SlotCompo {
  private readonly _plusses: MoviePlusFree[] = [];
  private _counter!: MovieNumberScatter;
  private _flight!: CollectFlight;

  protected build(): void {
    this.eventMode = 'none';
    this._flight = this.addChild(new CollectFlight());
    this._counter = this.addChild(new MovieNumberScatter());
    this._counter.position.copyFrom(counterPlace);
    this._flight.init();
    this._counter.init();
  }

  play(onEnd: () => void): void {
    const { gameBoard, componentController, soundController } = game();
    const scatters = gameBoard.locationItemScatter;
    scatters.forEach((cell, index) => {
      // Plusses are made when first needed and reused by index. Child index 0 keeps them behind
      // the flight and the counter.
      const plus = (this._plusses[index] ??= this.addChildAt(new MoviePlusFree(), 0));
      plus.position.copyFrom(this.toLocal({ x: 0, y: 0 }, componentController.compoGroupScrollLine.cellAt(cell)));
      soundController.cue('plusFree');
      const isLast = index === scatters.length - 1;
      // Three scatters start at 0, 0.3 and 0.6 seconds. The list must not be empty, since onEnd is
      // reached only through the last plus.
      this.after(secondsBetween * index, () => plus.playMovie(isLast ? () => this.count(onEnd) : undefined));
    });
  }

  private count(onEnd: () => void): void {
    const { length } = game().gameBoard.locationItemScatter;
    game().soundController.cue('plusOne');
    this._counter.show(length, () => this.flyToButton(onEnd));
  }

  private flyToButton(onOver: () => void): void {
    const { gameBoard, displayController, soundController, componentController } = game();
    const { btnSpin } = componentController.compoButton;
    const target = this.toLocal({ x: btnSpin.upSprite.width / 2, y: btnSpin.upSprite.height / 2 }, btnSpin);
    soundController.cue('collect');
    // The third point lies 143 to the left of the button's middle and 73 above it: a target at
    // (1000, 600) is approached from (857, 527).
    this._flight.fly({
      path: [counterPlace, { x: 378, y: 242 }, { x: target.x - 143, y: target.y - 73 }, target],
      seconds: flightSeconds,
      onArrived: () => displayController.changeNumBtnSpin(gameBoard.totalFreeSpin),
      onOver,
    });
  }
}
