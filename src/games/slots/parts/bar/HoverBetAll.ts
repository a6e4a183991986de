import { gsap } from 'gsap';
import { stage } from '../../../../ui/stage.ts';
import { BtnBetAll } from '../../framework/bar/betButtons.ts';
import type { ButtonCaption, ButtonPictures } from '../../framework/bar/SlotButton.ts';

const HOVER_SECONDS = 1.5;

/** A bet-all button that keeps its hover look for a moment after a tap, because a finger can't hover. */
export class HoverBetAll extends BtnBetAll {
  private _hoverEnd?: gsap.core.Tween;

  constructor(pictures: ButtonPictures, caption: ButtonCaption) {
    super(pictures, 'btnBetAll', caption);
    this.pointerOver(() => this._showHover(true));
    this.pointerOut(() => this.onOut());
  }

  /** For buttons that have a tooltip. */
  showTooltip(_isShown: boolean): void {}

  override onClick(): void {
    super.onClick();
    if (stage.isMobilePage) this.onOut();
  }

  onOut(): void {
    this._showHover(stage.isMobilePage);
    if (!stage.isMobilePage) return;
    this._hoverEnd = gsap.to(this, { duration: HOVER_SECONDS, onComplete: () => this._showHover(false) });
  }

  private _showHover(isShown: boolean): void {
    this._hoverEnd?.kill();
    if (this.enabled) this.currentState = isShown ? HoverBetAll.HOVER : HoverBetAll.UP;
    this.showTooltip(isShown);
  }
}
