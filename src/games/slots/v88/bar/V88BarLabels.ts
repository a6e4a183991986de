import { messageText } from '../../../../core/texts.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { captionStyle } from '../textStyles.ts';

/** The fixed words over the fields of the bar and over the level marks. */
export class V88BarLabels extends SlotCompo {
  protected build(): void {
    this._add('balance', 350, 642, captionStyle(24));
    this._add('stake', 660, 642, captionStyle(24));
    this._add('coinWin', 970, 642, captionStyle(24));
    this._add('betCoin', 105, 620, captionStyle(20));
    this._add('currentChoice', 42, 30, { ...captionStyle(16), wordWrap: true, wordWrapWidth: 60 });
  }

  private _add(key: string, x: number, y: number, style: TextStyleRecord): void {
    this.addChild(centredText(messageText(key), style, x, y));
  }
}
