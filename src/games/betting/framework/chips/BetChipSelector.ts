import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { shortCoinText } from '../amounts.ts';
import type {} from '../bettingConfig.ts';
import { Anchor, makeText } from '../makeText.ts';

const ATLAS = 'AtlasBet';
const CHIPS = 5;
const GAP = 10;
const RAISED_Y = -20;
const NONE = -1;
const GLOW_SIZE = 104;

const glowTexture = drawnTexture(GLOW_SIZE, GLOW_SIZE, (context) => {
  const middle = GLOW_SIZE / 2;
  const glow = context.createRadialGradient(middle, middle, middle / 2, middle, middle, middle);
  glow.addColorStop(0.45, '#fff3a0');
  glow.addColorStop(1, '#ffc61a00');
  context.fillStyle = glow;
  context.fillRect(0, 0, GLOW_SIZE, GLOW_SIZE);
});

class ChipButton extends TextureButton {
  /** Of the room's smallest bet; none where the room has fewer chips. */
  multiplier?: number;
  /** In server coins. */
  value = 0;
  /** Behind the chip; it blinks to ask for a choice. */
  readonly glow: Sprite;
  private readonly _amount: Text;

  constructor(readonly number: number) {
    super(texture(ATLAS, 'BetDisable'));
    const [x, y] = [BetChipSelector.BET_WIDTH / 2 + 1, BetChipSelector.BET_HEIGHT / 2 - 7];
    this.glow = new Sprite({ texture: glowTexture(), anchor: 0.5, x, y, visible: false, eventMode: 'none' });
    this.addChildAt(this.glow, 0);
    this._amount = this.addChild(makeText('0', { fontSize: 16, fontWeight: 'bold', fill: 0 }, x, y, Anchor.CENTRE));
  }

  define(minBet: number, isSelected: boolean): void {
    this.label = `BetCoin${this.number}`;
    this.value = (this.multiplier ?? 0) * minBet;
    this._amount.text = shortCoinText(this.value);
    this.hoverSprite.texture = texture(ATLAS, `Bet${this.number}_Hover`);
    this.downSprite.texture = texture(ATLAS, `Bet${this.number}_Normal`);
    this._dress(isSelected);
  }

  raise(isSelected: boolean): void {
    gsap.to(this, { y: isSelected ? RAISED_Y : 0, duration: 0.4, ease: 'back.out', overwrite: true });
    if (this.multiplier !== undefined) this._dress(isSelected);
  }

  private _dress(isSelected: boolean): void {
    this.upSprite.texture = (isSelected ? this.hoverSprite : this.downSprite).texture;
  }
}

/** The row of five chips from which the player picks the stake of the next bet. */
export class BetChipSelector extends GameCompo {
  static readonly BET_WIDTH = 78;
  static readonly BET_HEIGHT = 78;

  /** Gets `CoinBet` after each choice, and when the chosen chip's value changes. */
  CallBackFunctionOnClick?: (coin: number) => void;
  private readonly _buttons: ChipButton[] = [];
  private _selected?: ChipButton;

  constructor() {
    super();
    this.init();
  }

  /** The chosen chip's value in server coins; 0 without one. */
  get CoinBet(): number {
    return this._selected?.value ?? 0;
  }

  /** The chosen chip's number from 1 to 5, or -1. */
  get currentIndex(): number {
    return this._selected?.number ?? NONE;
  }

  getCurrentIndex(): number {
    return this.currentIndex;
  }

  protected build(): void {
    for (let index = 0; index < CHIPS; index++) {
      const button = this.addChild(new ChipButton(index + 1));
      button.x = index * (button.upSprite.width + GAP);
      button.mouseclick = () => this._toggle(button);
      this._buttons.push(button);
    }
  }

  /** Gives the chips their values. A chosen chip stays chosen and stakes what it now shows. */
  processListDefine(minBet: number, _maxBet?: number, multipliers = PreLoaderConfig.ListBetCoin ?? []): void {
    this._buttons.forEach((button, index) => {
      button.multiplier = multipliers[index];
      button.visible = button.multiplier !== undefined;
      button.define(minBet, button === this._selected);
    });
    if (this._selected) this.CallBackFunctionOnClick?.(this.CoinBet);
    else this.tweenEffectNotBet();
  }

  /** Changes nothing while a chip is chosen. */
  setDefaultBet(multiplier = 1): void {
    const button = this._buttons.find((candidate) => candidate.multiplier === multiplier);
    if (button && !this._selected) this._toggle(button);
  }

  disable(): void {
    for (const button of this._buttons) button.visible = false;
  }

  reset(): void {
    for (const button of this._buttons) button.visible = button.multiplier !== undefined;
  }

  /** Blinks the chips to ask the player to choose one. */
  tweenEffectNotBet(): void {
    this.closeEffectNotBet();
    for (const { glow } of this._buttons) {
      glow.visible = true;
      gsap.to(glow, { alpha: 0, duration: 0.2, repeat: 5, yoyo: true, ease: 'none' });
    }
  }

  closeEffectNotBet(): void {
    for (const { glow } of this._buttons) {
      gsap.killTweensOf(glow);
      Object.assign(glow, { alpha: 1, visible: false });
    }
  }

  private _toggle(button: ChipButton): void {
    this.closeEffectNotBet();
    this._selected?.raise(false);
    this._selected = button === this._selected ? undefined : button;
    this._selected?.raise(true);
    this.CallBackFunctionOnClick?.(this.CoinBet);
  }
}
