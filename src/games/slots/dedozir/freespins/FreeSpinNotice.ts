import { Container } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { makeShade } from '../../framework/shade.ts';
import { bitmapLabel } from '../../lineb/bitmapLabel.ts';
import { titleStyle } from '../textStyles.ts';

const WIDEST_LINE = 900;

/** Tells how many free spins begin, and later what they have won. A tap anywhere closes it. */
export class FreeSpinNotice extends Container {
  private readonly _txtHeaderNotify = centredText('', titleStyle(80), POPUP_CENTRE.x, 180);
  private readonly _txtNumberFree = bitmapLabel('DedOzirSlotNumberFree', 224, POPUP_CENTRE.x, POPUP_CENTRE.y);
  private readonly _txtFooterNotify = centredText('', titleStyle(90), POPUP_CENTRE.x, 450);

  constructor(onTap: () => void) {
    super({ label: 'containerNotify', visible: false });
    const catcher = makeShade(0, onTap);
    catcher.label = 'overlayNotify';
    this._txtNumberFree.label = 'txtNotifyNumber';
    const hint = centredText(messageText('txtStartFreeSpin.2'), titleStyle(40), POPUP_CENTRE.x, 550);
    this.addChild(this._txtHeaderNotify, this._txtNumberFree, this._txtFooterNotify, hint, catcher);
  }

  showStart(spins: number): void {
    this._show(messageText('txtStartFreeSpin.0'), String(spins), messageText('txtStartFreeSpin.1'));
  }

  showTotal(amount: string, hasWon: boolean, spins: number): void {
    const header = messageText(hasWon ? 'txtStartFreeSpin.0' : 'txtEndFreeSpin.3');
    this._show(header, amount, StringUtils.formatString(messageText('txtEndFreeSpin.2'), String(spins)));
  }

  private _show(...texts: [header: string, number: string, footer: string]): void {
    [this._txtHeaderNotify, this._txtNumberFree, this._txtFooterNotify].forEach((line, index) => {
      line.text = texts[index]!;
      fitWidth(line, WIDEST_LINE);
    });
    this.visible = true;
    this.alpha = 1;
  }
}
