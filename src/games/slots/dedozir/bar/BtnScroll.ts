import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitBox } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import type { SpinButton } from '../../framework/parts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { endlessly } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { titleStyle } from '../textStyles.ts';

const LABEL_Y = 120;
/** The share of the button's width that its word may take, and its height: the stage ends right below the button. */
const LABEL_ROOM = { width: 0.62, height: 44 };

/** The spin button: two faces that fade into each other, a glow behind them, and a cover while it is locked. */
export class BtnScroll extends SlotCompo implements SpinButton {
  private _bgSpinHover!: Sprite;
  private readonly _btnScrollDisable = new Container({ visible: false });

  protected build(): void {
    const face = (frame: string): Sprite => new Sprite(texture(atlas.button, frame));
    this._bgSpinHover = this.addChild(face('BtnSpin0_Hover'));
    const { width } = this.addChild(face('BtnSpin0_Up'));
    gsap.to(this.addChild(face('BtnSpin1_Up')), { alpha: 0, duration: 0.8, ease: 'none', ...endlessly });
    this.addChild(spinLabel(width, ['#ffffff', '#fff08a', '#ffb42a']), this._btnScrollDisable);
    this._btnScrollDisable.addChild(face('BtnSpin_Disable'), spinLabel(width, '#a8a8a8'));
    this.stopEffectDebitCoin();
    this.enabled = true;
    this.mouseclick = () => this.onClick();
  }

  get enabled(): boolean {
    return !this._btnScrollDisable.visible;
  }
  set enabled(isEnabled: boolean) {
    this._btnScrollDisable.visible = !isEnabled;
    this.interactButtonMode = isEnabled;
  }

  onClick(): void {
    if (game().displayController.requestSpin()) game().soundController.cue('playBet');
  }

  /** An automatic spin sounds like a press; a free one is silent. */
  spin(): void {
    if (game().gameBoard.isNextSpinFree) game().displayController.requestSpin();
    else this.onClick();
  }

  playEffectDebitCoin(): void {
    this.stopEffectDebitCoin();
    this._bgSpinHover.visible = true;
    this._bgSpinHover.tint = PreLoaderConfig.EffectCoinDebit?.tintColor ?? 0xffffff;
    gsap.to(this._bgSpinHover, { alpha: 1, duration: 0.4, ease: 'none', ...endlessly });
  }

  stopEffectDebitCoin(): void {
    gsap.killTweensOf(this._bgSpinHover);
    this._bgSpinHover.visible = false;
    this._bgSpinHover.alpha = 0;
  }
}

function spinLabel(buttonWidth: number, fill: TextStyleRecord['fill']): Text {
  const style = { ...titleStyle(70), fontFamily: fontName('fontOngGia'), fill, trim: true };
  const label = centredText(messageText('txtBtnSpin'), style, buttonWidth / 2, LABEL_Y);
  fitBox(label, buttonWidth * LABEL_ROOM.width, LABEL_ROOM.height);
  return label;
}
