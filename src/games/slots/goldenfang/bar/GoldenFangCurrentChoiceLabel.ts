import { messageText } from '../../../../core/texts.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { goldStyle } from '../textStyles.ts';

/** The captions of the row of pictures and of the level box. */
export class GoldenFangCurrentChoiceLabel extends SlotCompo {
  protected build(): void {
    this.addChild(centredText(messageText('txtCurrentChoice'), goldStyle(18), 95, 630));
    this.addChild(centredText(messageText('betCoin'), goldStyle(20), 90, 516));
  }
}
