import { Container } from 'pixi.js';
import { Observable } from '../../core/Observable.ts';
import { FormatNumber } from '../../core/utilities/coins.ts';
import { ownTexture } from '../MiniGameResources.ts';
import { OUTLINE } from './looks.ts';
import { MiniTextButton } from './MiniTextButton.ts';

/** Between two chips. */
const GAP = 2;
/** The widths of labels that say how often a spin takes the bet. On a chip they are wider than the picture. */
const TIMES_WIDTHS = { chipBet: 68, plaqueBet: 86 };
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

  readonly onChange = new Observable();
  private readonly _values: readonly number[];
  private readonly _chips = new Map<number, MiniTextButton>();
  private _picture: keyof typeof TIMES_WIDTHS = 'chipBet';

  constructor(
    name: string,
    bets: readonly number[] | undefined,
    private readonly _grid: ChooserGrid,
  ) {
    super({ label: name });
    this._values = bets?.length ? bets : USUAL_BETS;
    for (const bet of this._values) {
      const style = { fontSize: 18, ...OUTLINE };
      const chip = this.addChild(new MiniTextButton(ownTexture('chipBet'), FormatNumber(bet), style, `${name}${bet}`));
      chip.pointerTap(() => this._choose(bet));
      this._chips.set(bet, chip);
    }
    this.reset();
    this._layOut();
  }

  /** In place of round chips. */
  usePlaques(): void {
    this._picture = 'plaqueBet';
    for (const chip of this._chips.values()) chip.autoResizeText(TIMES_WIDTHS.plaqueBet);
    this._paint();
    this._layOut();
  }

  /** The first chip. */
  reset(): void {
    this._choose(this._values[0]!);
  }

  /** For a bet that a spin takes several times over: each chip says how often. */
  updateTimes(times: number): void {
    for (const [bet, chip] of this._chips) {
      chip.autoResizeText(TIMES_WIDTHS[this._picture]);
      chip.updateText(`${FormatNumber(bet)} × ${times}`);
    }
  }

  disableAllButton(isDisabled: boolean): void {
    for (const chip of this._chips.values()) chip.disable = isDisabled;
  }

  private _layOut(): void {
    const { columns, height } = this._grid;
    const rows = Math.ceil(this._values.length / columns);
    const picture = ownTexture(this._picture);
    const [pitchX, pitchY] = [picture.width + GAP, picture.height + GAP];
    [...this._chips.values()].forEach((chip, index) =>
      chip.position.set(((index % columns) + 0.5) * pitchX, (Math.floor(index / columns) - (rows - 1) / 2) * pitchY),
    );
    this.scale.set(Math.min(1, height / (rows * pitchY)));
  }

  private _choose(bet: number): void {
    this.valueBet = bet;
    this._paint();
    this.onChange.notifyObservers();
  }

  private _paint(): void {
    for (const [value, chip] of this._chips)
      chip.texture = ownTexture(value === this.valueBet ? `${this._picture}Chosen` : this._picture);
  }
}
