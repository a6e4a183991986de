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

  private readonly picture: RoundPicture;
  private readonly btnChange = new ImageButton(texture(ATLAS, 'btnChangeAvatar'), 'btnChangeAvatar');

  constructor(radius = CompoAvatar.WIDTH_AVATAR) {
    super({ label: 'compoAvatar' });
    this.picture = new RoundPicture(radius, texture('AtlasBanCaGeneral', 'avatar'));
    const border = new Sprite({ texture: texture(ATLAS, 'borderAvatar'), anchor: 0.5, y: 10 });
    this.btnChange.position.set(75, 75);
    this.btnChange.pointerTap(() => this.change());
    this.addChild(this.picture, border, this.btnChange);
  }

  /** Nobody changes the picture of somebody else. */
  set isOwn(isOwn: boolean) {
    this.btnChange.visible = isOwn;
  }

  showAvatarDefault(): void {
    this.picture.showDefault();
  }

  updateAvatar(address: string | undefined): void {
    void this.picture.show(address);
  }

  private change(): void {
    const { popUpController } = AppInfo.preLoader;
    changeAvatar(
      (address) => void this.upload(address),
      (why) => popUpController.showPopupNotify(messageText(why)),
    );
  }

  private async upload(address: string): Promise<void> {
    if (!(await loadTexture(address))) {
      AppInfo.preLoader.popUpController.showPopupNotify(messageText('FileType'));
      return;
    }
    platform.showSpinner();
    this.updateAvatar(address);
    AppInfo.uploadAvatar(address);
  }
}
