import { gsap } from 'gsap';
import { gameToShown } from '../../../../core/money.ts';
import { FormatNumber } from '../../../../core/utilities/coins.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { KEY_STACK_DIRECTION, UIStackContainer } from '../../../../ui/kit/UIStackContainer.ts';
import { Button } from '../../../../ui/themed/Button.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { settings } from '../game.ts';
import { makeText } from '../parts.ts';

const ATLAS = 'AtlasBet';
const ACTIVE_Y = -20;

class BaccaratChipButton extends TextureButton {
  mValue = 0;

  private readonly _value = makeText('', { fontSize: 17, fontWeight: 'bold', fill: 0x000000 });

  constructor(
    readonly index: number,
    readonly betLevel: number,
  ) {
    const face = texture(ATLAS, 'BetDisable');
    super(face, face, face, `betChip${index}`);
    this._value.position.set(face.width / 2 + 1, face.height / 2 - 7);
    this.addChild(this._value);
  }

  updateValue(minBet: number): void {
    this.mValue = minBet * this.betLevel;
    this._value.text = FormatNumber(gameToShown(this.mValue));
    this.upSprite.texture = this.downSprite.texture = texture(ATLAS, `Bet${this.index + 1}_Normal`);
    this.hoverSprite.texture = texture(ATLAS, `Bet${this.index + 1}_Hover`);
  }

  setActive(isActive: boolean): void {
    this.enabled = !isActive;
    this.currentState = isActive ? Button.HOVER : Button.UP;
    gsap.to(this, { y: isActive ? ACTIVE_Y : 0, duration: 0.3, ease: 'power1.out', overwrite: true });
  }
}

/** The row of chips from which the player picks what a tap on an area bets. */
export class BaccaratChipSelector extends UIStackContainer {
  private readonly _buttons = settings().betLevels.map((level, index) => new BaccaratChipButton(index, level));
  private _active?: BaccaratChipButton;

  constructor() {
    super(false);
    this.direction = KEY_STACK_DIRECTION.DIRECT_CENTER;
    for (const button of this._buttons) this.addChild(button).pointerTap(() => this.setActiveBet(button.index));
    this.updateValueChip(settings().minBet);
  }

  get currentChoice(): number {
    return this._active?.mValue ?? 0;
  }

  updateValueChip(minBet: number, _maxBet?: number): void {
    for (const button of this._buttons) button.updateValue(minBet);
    this.setActiveBet();
  }

  setActiveBet(index = 0): void {
    this._active?.setActive(false);
    this._active = this._buttons[index];
    this._active?.setActive(true);
  }
}
