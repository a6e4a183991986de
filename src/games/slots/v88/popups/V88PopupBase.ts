import type { Container, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { GamePopupBase } from '../../../../ui/widgets/GamePopupBase.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { captionStyle } from '../textStyles.ts';

const CLOSE = { width: 82, height: 76 };

export const popupPicture = (name: string): Texture => texture(atlas.popup, name);

/** A popup that fills the stage, with a close button in the top right corner and an exit button at the bottom. */
export abstract class V88PopupBase extends GamePopupBase {
  constructor(label: string, owner: PopupOwner) {
    super(AppInfo.appRealWidth, AppInfo.appRealHeight, undefined, undefined, owner);
    this.label = label;
  }

  /** Creates what lies under the two buttons, from the bottom to the top. */
  protected abstract makeContent(): Container[];

  override initBackGround(): void {
    super.initBackGround();
    this.background!.visible = this.btnClose!.visible = false;
  }

  override initContent(): void {
    const { appRealWidth: width, appRealHeight: height } = AppInfo;
    this.addChild(...this.makeContent());

    const name = 'Vovarodu88BtnClosePopup';
    const close = this._addButton('btnClosePopup', name, `${name}hover`, `${name}active`);
    close.scale.set(CLOSE.width / close.upSprite.width, CLOSE.height / close.upSprite.height);
    close.x = width - CLOSE.width;

    const face = 'BtnExitTutorialEnable';
    const exit = this._addButton('btnExit', face, face, 'BtnExitTutorialDisable');
    const { width: exitWidth, height: exitHeight } = exit.upSprite;
    exit.position.set((width - exitWidth) / 2, height - exitHeight);
    this.addChild(centredText(messageText('exit'), captionStyle('20pt'), width / 2, height - exitHeight / 2));
  }

  private _addButton(label: string, up: string, hover: string, down: string): TextureButton {
    const button = this.addChild(new TextureButton(popupPicture(up), popupPicture(hover), popupPicture(down), label));
    button.mouseclick = () => this.hide();
    return button;
  }

  override setToCenterScreen(): void {
    this.position.set(0, 0);
  }

  override hide(): void {
    super.hide();
    if (!game().isDisposed) game().soundController.cue('playBet');
  }
}
