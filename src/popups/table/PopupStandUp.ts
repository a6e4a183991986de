import { Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { fontName } from '../../ui/widgets/fontName.ts';
import { tableButton } from './tableButton.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';

/** Asks whether the player wants to leave the table: now, or when the running match has ended. */
export class PopupStandUp extends GamePopupBase {
  static readonly AGREE = 'Agree';
  static readonly DISAGREE = 'Disagree';

  /** Who may get up; nobody at 0. */
  userId: number | string = 1;
  /** The player leaves when the match ends. */
  isResistOut = false;

  private _warningText?: Text;

  constructor(owner: PopupOwner) {
    super(450, 220, undefined, undefined, owner);
    this.name = 'popupStandUp';
  }

  override initContent(): void {
    const style = toTextStyle({
      fontFamily: fontName('OpenSans'),
      fontSize: 18,
      fill: '#17ffff',
      align: 'center',
      lineHeight: 30,
      wordWrap: true,
      wordWrapWidth: this._w - 30,
    });
    this._warningText = this.addChild(new Text({ text: '', style, anchor: 0.5 }));
    this._warningText.position.set(this._w / 2, this._h / 2 - 30);
    this._addButton(PopupStandUp.AGREE, messageText('txtAnswerYes'), this._w / 4);
    this._addButton(PopupStandUp.DISAGREE, messageText('txtAnswerNo'), (this._w * 3) / 4);
  }

  override show(): void {
    super.show();
    if (!AppInfo.isPlaying) this.isResistOut = false;
    if (this._warningText) {
      this._warningText.text = messageText(AppInfo.isPlaying ? 'txtRegisterOutGame' : 'txtConfirmOutGame');
    }
  }

  onStandUpPopUp(agrees: boolean): void {
    if (!(Number.parseInt(String(this.userId), 10) > 0)) return;
    if (AppInfo.isPlaying) this.isResistOut = agrees;
    else if (agrees) AppInfo.preLoader.requestController?.joinLobby();
    this.hide();
  }

  private _addButton(name: string, caption: string, middle: number): void {
    // The one named "down" is at rest.
    const looks = ['BTN_NotifyDownn', 'BTN_NotifyOvern', 'BTN_NotifyUpn'];
    const style = { fontFamily: fontName('OpenSans'), fontSize: 16 };
    const button = this.addChild(tableButton(name, looks, caption, style));
    button.position.set(middle - button.width / 2, this._h - 60);
    button.mouseclick = () => this.onStandUpPopUp(name === PopupStandUp.AGREE);
  }
}
