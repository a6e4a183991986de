import { Container } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Observable } from '../../core/Observable.ts';
import { FormatNumber } from '../../core/utilities/coins.ts';
import { ownTexture } from '../MiniGameResources.ts';
import { listen } from './listen.ts';
import { OUTLINE } from './looks.ts';
import { MiniTextButton } from './MiniTextButton.ts';

/** Between two chips. */
const GAP = 2;
/** How much of a plaque its label takes. */
const TIMES_SHARE = 0.72;
/** For a configuration without `ListBet`. */
const USUAL_BETS = [100, 1000, 10_000];

export interface ChooserGrid {
  columns: number;
  /** More rows than fit into this height are drawn smaller. */
  height: number;
  /** A plaque has room for how often a spin takes the bet. */
  picture?: 'chipBet' | 'plaqueBet';
}

/** One chip for each bet. The origin is the middle of the left edge. */
export class MiniBetChooser extends Container {
  valueBet = 0;

  private readonly _onChange = new Observable();
  private readonly _values: readonly number[];
  private readonly _chips = new Map<number, MiniTextButton>();
  private readonly _looks: readonly [atRest: Texture, chosen: Texture];

  constructor(
    name: string,
    bets: readonly number[] | undefined,
    { columns, height, picture = 'chipBet' }: ChooserGrid,
  ) {
    super({ label: name });
    this._values = bets?.length ? bets : USUAL_BETS;
    const rows = Math.ceil(this._values.length / columns);
    this._looks = [ownTexture(picture), ownTexture(`${picture}Chosen`)];
    const [pitchX, pitchY] = [this._looks[0].width + GAP, this._looks[0].height + GAP];
    this._values.forEach((bet, index) => {
      const style = { fontSize: 18, ...OUTLINE };
      const chip = this.addChild(new MiniTextButton(this._looks[0], FormatNumber(bet), style, `${name}${bet}`));
      chip.position.set(((index % columns) + 0.5) * pitchX, (Math.floor(index / columns) - (rows - 1) / 2) * pitchY);
      chip.pointerTap(() => this._choose(bet));
      this._chips.set(bet, chip);
    });
    this.scale.set(Math.min(1, height / (rows * pitchY)));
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
      chip.autoResizeText(this._looks[0].width * TIMES_SHARE);
      chip.updateText(`${FormatNumber(bet)} × ${times}`);
    }
  }

  disableAllButton(isDisabled: boolean): void {
    for (const chip of this._chips.values()) chip.disable = isDisabled;
  }

  private _choose(bet: number): void {
    this.valueBet = bet;
    for (const [value, chip] of this._chips) chip.texture = this._looks[value === bet ? 1 : 0];
    this._onChange.notifyObservers();
  }
}
