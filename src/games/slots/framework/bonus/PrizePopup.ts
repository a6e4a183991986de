import { gsap } from 'gsap';
import { Container, Sprite, Text, Texture } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { fitFontSize, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';

type Label = PointData & { style: TextStyleRecord };

export interface PrizePopupLook {
  background: Texture;
  /** Places from the middle of the background. */
  title: Label;
  amount: Label;
  /** Pixels that a line may take. */
  room: number;
}

/** What a bonus game has brought. */
export class PrizePopup extends Container {
  private readonly _amount: Text;

  constructor(private readonly look: PrizePopupLook) {
    super({ label: 'bgNotifyWin', visible: false });
    const { background, title, amount, room } = look;
    const shade = this.addChild(new Sprite({ texture: Texture.WHITE, anchor: 0.5, tint: 0, alpha: 0.55 }));
    // It grows with the popup.
    shade.setSize(2 * AppInfo.appRealWidth, 2 * AppInfo.appRealHeight);
    this.addChild(new Sprite({ texture: background, anchor: 0.5 }));
    const addText = ({ style, x, y }: Label, text: string): Text =>
      this.addChild(new Text({ text, style: toTextStyle(style), anchor: 0.5, x, y }));
    fitFontSize(addText(title, messageText('ContentWinBonus')), room);
    this._amount = addText(amount, '0');
    this._amount.label = 'txtCoinWinMiniGame';
  }

  show(coins: number): void {
    this._amount.style = toTextStyle(this.look.amount.style);
    this._amount.text = `${Coin(coins)} ${messageText('currency', PreLoaderConfig.currency)}`;
    this._amount.scale.set(1);
    fitFontSize(this._amount, this.look.room);
    this.visible = true;
    gsap.fromTo(
      this,
      { alpha: 0, scaleX: 0.1, scaleY: 0.1 },
      { alpha: 1, scaleX: 1, scaleY: 1, duration: 1, ease: 'back.out(1.5)' },
    );
    gsap.fromTo(this._amount, { scaleX: 0, scaleY: 0 }, { scaleX: 1, scaleY: 1, duration: 1.2, ease: 'back.out(1.5)' });
  }

  hide(): void {
    gsap.killTweensOf([this, this._amount]);
    this.visible = false;
  }
}
