import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { HEART, isHeart } from '../../../../rules/slots/hearts.ts';
import { fitWidth, outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { SlotCellBase } from '../../framework/reels/SlotCellBase.ts';
import { slot } from '../../framework/slot.ts';
import { atlas } from '../atlases.ts';
import { GOLD_FILL } from '../textStyles.ts';
import { heartValueText } from './heartValueText.ts';

/** A long value is scaled down to this width, so that it stays on its heart. */
const VALUE_WIDTH = 112;

const valueStyle = (): TextStyleRecord => ({
  ...outline('#6a3c03', 2),
  fontFamily: fontName('fontAdobeGurmukhi'),
  fontSize: 60,
  fontWeight: 'bold',
  fill: GOLD_FILL,
  fillGradientStops: [0.2, 0.4, 0.4, 0, 0],
  dropShadow: true,
  dropShadowAngle: 2.2,
  dropShadowBlur: 15,
});

/** A symbol of the reels. A heart carries a value. */
export class ScrollItem extends SlotCellBase {
  /** A heart's value in stakes; 0 for other symbols. */
  value = 0;
  protected readonly atlas = atlas.item;
  /** Holds the value's text, which is made when it is first needed. */
  protected readonly valueHolder = new Container({ label: 'txtRatingDiamond', visible: false });
  private _valueText?: Text;

  protected override build(): void {
    super.build();
    this.addChild(this.valueHolder);
  }

  override changeIcon(id: number, rate?: number): void {
    super.changeIcon(id);
    this.value = isHeart(id) ? (rate ?? 0) : 0;
    this.valueHolder.visible = false;
    if (id === HEART && rate !== undefined) this.showValue(rate);
  }

  override changeRollingIcon(id: number): void {
    super.changeRollingIcon(id);
    this.valueHolder.visible = false;
  }

  /** A rate of 0 counts as one stake. */
  getCoin(rate: number): string {
    const { gameBoard } = slot();
    return heartValueText(gameBoard.setBetRate((rate || 1) * gameBoard.betMoney));
  }

  playMovie(): void {
    this.itemIcon.loop = false;
    this.playEffect(0);
  }

  playSpecialEffect(): void {
    this.itemIcon.loop = true;
    this.playEffect(0);
  }

  protected showValue(rate: number): void {
    this._valueText ??= this.valueHolder.addChild(centredText('', valueStyle()));
    this._valueText.text = this.getCoin(rate);
    fitWidth(this._valueText, VALUE_WIDTH);
    this.valueHolder.visible = true;
  }
}
