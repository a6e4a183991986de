import type { Text } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { Button } from '../../../ui/themed/Button.ts';
import { GamePopupBase } from '../../../ui/widgets/GamePopupBase.ts';
import { centredText } from '../../shared/sceneParts.ts';
import { itemTexture } from '../LuckySpinCompo.ts';

const [WIDTH, HEIGHT] = [522, 335];
const BUTTON = { width: 140, height: 50, y: 270 };
const QUESTION_STYLE: TextStyleRecord = {
  fontFamily: 'Myriad Pro',
  fontSize: 35,
  fontWeight: 'bold',
  fill: 0xffffff,
  strokeThickness: 4,
  lineJoin: 'round',
  align: 'center',
  wordWrap: true,
  wordWrapWidth: WIDTH - 60,
};

/** A question with an agree and a decline button. */
export class LuckySpinConfirmPopup extends GamePopupBase {
  override label = 'popupBuyTurn';
  private _question!: Text;
  private _onAgree?: () => void;

  constructor() {
    super(WIDTH, HEIGHT, messageText('txtHeaderPopupNotify'));
  }

  override initContent(): void {
    this._addButton('btnAgree', 75, messageText('txtConfirmAgree', 'ĐỒNG Ý'), () => this.onConfirmClick());
    this._addButton('btnDisagree', 300, messageText('txtConfirmDecline', 'TỪ CHỐI'), () => this.hide());
    this._question = this.addChild(centredText('', QUESTION_STYLE, WIDTH / 2, HEIGHT / 2));
  }

  showPopupWithAgreeAndCancel(question: string, onAgree?: () => void): void {
    this._question.text = question;
    this._onAgree = onAgree;
    this.show();
  }

  /** Runs the action once, even when the popup still slides out under a second tap. */
  onConfirmClick(): void {
    const onAgree = this._onAgree;
    this.hide();
    onAgree?.();
  }

  override hide(): void {
    this._onAgree = undefined;
    super.hide();
  }

  private _addButton(label: string, x: number, caption: string, onTap: () => void): void {
    const button = Object.assign(this.addChild(Button.FromTexture(itemTexture('BtnGeneral'))), { label, x, ...BUTTON });
    button.createLabel(caption, { fontFamily: 'Tahoma', fontSize: 20, fontWeight: 'bold', fill: 0xffffff });
    button.mouseclick = onTap;
  }
}
