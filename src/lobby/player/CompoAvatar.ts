import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { messageText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { loadTexture } from '../../net/resources/loadTexture.ts';
import { platform } from '../../platform/Platform.ts';
import { ImageButton } from '../../ui/widgets/ImageButton.ts';
import { changeAvatar } from './changeAvatar.ts';
import { RoundPicture } from './RoundPicture.ts';

const ATLAS = 'AtlasPopupStyleOmbrel';

/** A player's large avatar; the player can change their own here. */
export class CompoAvatar extends Container {
  static readonly WIDTH_AVATAR = 100;

  private readonly _picture: RoundPicture;
  private readonly _btnChange = new ImageButton(texture(ATLAS, 'btnChangeAvatar'), 'btnChangeAvatar');

  constructor(radius = CompoAvatar.WIDTH_AVATAR) {
    super({ label: 'compoAvatar' });
    this._picture = new RoundPicture(radius, texture('AtlasBanCaGeneral', 'avatar'));
    const border = new Sprite({ texture: texture(ATLAS, 'borderAvatar'), anchor: 0.5, y: 10 });
    this._btnChange.position.set(75, 75);
    this._btnChange.pointerTap(() => this._change());
    this.addChild(this._picture, border, this._btnChange);
  }

  /** Nobody changes the picture of somebody else. */
  set isOwn(isOwn: boolean) {
    this._btnChange.visible = isOwn;
  }

  showAvatarDefault(): void {
    this._picture.showDefault();
  }

  updateAvatar(address: string | undefined): void {
    void this._picture.show(address);
  }

  private _change(): void {
    const { popUpController } = AppInfo.preLoader;
    changeAvatar(
      (address) => void this._upload(address),
      (why) => popUpController.showPopupNotify(messageText(why)),
    );
  }

  private async _upload(address: string): Promise<void> {
    if (!(await loadTexture(address, 'avatar'))) {
      AppInfo.preLoader.popUpController.showPopupNotify(messageText('FileType'));
      return;
    }
    platform.showSpinner();
    this.updateAvatar(address);
    AppInfo.uploadAvatar(address);
  }
}
