import { SlotButton } from '../../framework/bar/SlotButton.ts';
import { atlas } from '../atlases.ts';

/** A button beside the reels that chooses so many lines. */
export class BtnGroupBetLine extends SlotButton {
  constructor(
    readonly count: number,
    private readonly _onChoose: (count: number) => void,
  ) {
    const [up, hover] = [`Btn${count}LineUp`, `Btn${count}LineHover`];
    super({ atlas: atlas.button, up, hover }, `btnGroupBetLine${count}`);
  }

  protected act(): void {
    this._onChoose(this.count);
  }
}
