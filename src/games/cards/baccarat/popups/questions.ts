/*
 * Two yes-or-no popups built on one abstract base. The base lays out a centred note with a cancel
 * button on the left, which hides the popup, and an accept button on the right, which calls the
 * subclass's _onAccept. One subclass leads to the lobby, the other to the deposit dialog.
 */
import type { Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { inChosenLanguage } from '../../../../core/inChosenLanguage.ts';
import { gameToShown } from '../../../../core/money.ts';
import { languageText, stringText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { PopupPanel } from '../../../../popups/panels/PopupPanel.ts';
import type { TextSpriteButton } from '../../../../ui/widgets/TextSpriteButton.ts';
import { BaccaratBetLimits } from '../game.ts';
import { openDeposit } from '../hud/openDeposit.ts';
import { font, makeButton, makeText, PALE_GOLD, picture } from '../parts.ts';

/** A note with a button to accept and one to cancel. */
abstract class QuestionPopup extends PopupPanel {
  readonly btnAccept: TextSpriteButton;
  readonly btnCancel: TextSpriteButton;

  protected readonly _note: Text;

  constructor(note: string, fontSize: number, acceptCaption: string) {
    super();
    this.useThemeBox();
    // The cancel button takes the place of the usual close button.
    this.btnClose.visible = false;
    const { popupWidth: width, popupHeight: height } = this;
    const style = { fontFamily: font('MyriadPro'), fontSize, fill: PALE_GOLD, align: 'center' } as const;
    const place = { x: width / 2, y: height / 2 - 20 };
    this._note = this.addChild(makeText(note, { ...style, wordWrap: true, wordWrapWidth: width - 100 }, place));
    // The note must exist before the buttons, because _addButton reads its position and height.
    this.btnCancel = this._addButton('BtnCancel', stringText('key_cancel'), -1, () => this.hide());
    this.btnAccept = this._addButton('BtnAccept', acceptCaption, 1, () => this._onAccept());
  }

  protected abstract _onAccept(): void;

  private _addButton(name: string, text: string, side: number, onTap: () => void): TextSpriteButton {
    const face = picture(name);
    // The side is -1 for left and 1 for right. A face 200 wide gets its middle 140 from the
    // centre, which leaves a gap of 80 between the two buttons.
    const x = this.popupWidth / 2 + side * (face.width / 2 + 40);
    const y = this._note.y + this._note.height + 40;
    return this.addChild(makeButton({ name, face, x, y, caption: { text, size: 25 } }, onTap));
  }
}

export class BaccaratExitPopup extends QuestionPopup {
  constructor() {
    super(stringText('key_out_room'), 35, stringText('key_accept'));
  }

  protected _onAccept(): void {
    AppInfo.preLoader.screenController.showLobbyScreen();
  }
}

/** No portal serves this text, so the app brings it. */
const TOO_FEW_COINS = {
  en: 'Your coins do not cover\nthe minimum bet of {0}.',
  km: 'កាក់របស់អ្នកមិនគ្រប់\nសម្រាប់ការភ្នាល់អប្បបរមា {0} ទេ។',
  th: 'เหรียญของคุณไม่พอ\nสำหรับเดิมพันขั้นต่ำ {0}',
};

function tooFewCoins(): string {
  return StringUtils.formatString(inChosenLanguage(TOO_FEW_COINS), Coin(gameToShown(BaccaratBetLimits.minBet)));
}

/** Offers the deposit dialog to a player who cannot afford the minimum bet. */
export class BaccaratRechargePopup extends QuestionPopup {
  constructor() {
    super(tooFewCoins(), 26, languageText('key_buy'));
  }

  override show(): void {
    super.show();
    // The minimum bet can differ from the one known at construction, so the text is made again at
    // each opening. The buttons keep the height they got from the first text.
    this._note.text = tooFewCoins();
  }

  protected _onAccept(): void {
    // Closes this popup first, so that it does not stay open along with the deposit dialog.
    this.hide();
    openDeposit();
  }
}
