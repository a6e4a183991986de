import { Container } from 'pixi.js';
import { Observable } from '../../core/Observable.ts';
import { FormatNumber } from '../../core/utilities/coins.ts';
import { ownTexture } from '../MiniGameResources.ts';
import { listen } from './listen.ts';
import { OUTLINE } from './looks.ts';
import { MiniTextButton } from './MiniTextButton.ts';

const CELL = 60;
/** Wider than the chip, so that it can be read. */
const TIMES_WIDTH = 68;
/** For a configuration without `ListBet`. */
const USUAL_BETS = [100, 1000, 10_000];

export interface ChooserGrid {
  columns: number;
  /** More rows than fit into this height are drawn smaller. */
  height: number;
}

/** One chip for each bet. The origin is the middle of the left edge. */
export class MiniBetChooser extends Container {
  valueBet = 0;

  private readonly _onChange = new Observable();
  private readonly _values: readonly number[];
  private readonly _chips = new Map<number, MiniTextButton>();

  constructor(name: string, bets: readonly number[] | undefined, { columns, height }: ChooserGrid) {
    super({ label: name });
    this._values = bets?.length ? bets : USUAL_BETS;
    const rows = Math.ceil(this._values.length / columns);
    this._values.forEach((bet, index) => {
      const style = { fontSize: 18, ...OUTLINE };
      const chip = this.addChild(new MiniTextButton(ownTexture('chipBet'), FormatNumber(bet), style, `${name}${bet}`));
      chip.position.set(((index % columns) + 0.5) * CELL, (Math.floor(index / columns) - (rows - 1) / 2) * CELL);
      chip.pointerTap(() => this._choose(bet));
      this._chips.set(bet, chip);
    });
    this.scale.set(Math.min(1, height / (rows * CELL)));
    this.reset();
  }

  /** The first chip. */
  reset(): void {
    this._choose(this._values[0]!);
  }

  addCbUpdateJackpot(callback: () => void, scope?: object): void {
    listen(this._onChange, callback, scope);
  }

  /** For a bet that a spin takes several times over: each chip says how often. */
  updateTimes(times: number): void {
    for (const [bet, chip] of this._chips) {
      chip.autoResizeText(TIMES_WIDTH);
      chip.updateText(`${FormatNumber(bet)} × ${times}`);
    }
  }

  disableAllButton(isDisabled: boolean): void {
    for (const chip of this._chips.values()) chip.disable = isDisabled;
  }

  private _choose(bet: number): void {
    this.valueBet = bet;
    for (const [value, chip] of this._chips) chip.texture = ownTexture(value === bet ? 'chipBetChosen' : 'chipBet');
    this._onChange.notifyObservers();
  }
}
