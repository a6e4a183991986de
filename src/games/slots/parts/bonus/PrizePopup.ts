import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { fitFontSize, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';

type Label = PointData & { style: TextStyleRecord; anchor?: number };

export interface PrizePopupLook {
  background: Texture;
  /** Places are relative to the centre of the background. The title's key is "ContentWinBonus" by default. */
  title: Label & { key?: string };
  amount: Label;
  /** A picture on the background, placed by its top left corner. */
  picture?: PointData & { texture: Texture };
  /** The greatest width of a text, in pixels. */
  room: number;
}

/** Shows the prize of a bonus game. */
export class PrizePopup extends Container {
  private readonly _amount: Text;

  constructor(private readonly _look: PrizePopupLook) {
    super({ label: 'bgNotifyWin', visible: false });
    const { background, title, amount, picture, room } = _look;
    this.addChild(new Sprite({ texture: background, anchor: 0.5 }));
    if (picture) this.addChild(new Sprite(picture));
    const addText = ({ style, x, y, anchor = 0.5 }: Label, text: string): Text =>
      this.addChild(new Text({ text, style: toTextStyle(style), anchor, x, y }));
    fitFontSize(addText(title, messageText(title.key ?? 'ContentWinBonus')), room);
    this._amount = addText(amount, '0');
    this._amount.label = 'txtCoinWinMiniGame';
  }

  show(coins: number): void {
    this._amount.style = toTextStyle(this._look.amount.style);
    this._amount.text = `${Coin(coins)} ${messageText('currency', PreLoaderConfig.currency)}`;
    this._amount.scale.set(1);
    fitFontSize(this._amount, this._look.room);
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
