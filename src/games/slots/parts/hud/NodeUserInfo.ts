import { Sprite } from 'pixi.js';
import type { Text, Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { textStart } from '../../../../core/utilities/textStart.ts';
import { AvatarPicture } from '../../../../popups/table/AvatarPicture.ts';
import type { PlayerRecord } from '../../../../portal/features/UserInfoClientWebHelper.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { badgeText } from '../../framework/hud/HudArt.ts';
import type { BadgeText } from '../../framework/hud/HudArt.ts';

export interface UserInfoLook {
  background: Texture;
  nameField: 'DisplayName' | 'NickName';
  /** Names of this length and longer are cut. */
  longestName: number;
  name: BadgeText;
  label: BadgeText;
  /** The square that shows the picture, and the size to which the picture is scaled. */
  picture: { x: number; y: number; size: number; covers: number };
  /** Without it, the app's default avatar. */
  defaultPicture?: Texture;
}

export type UserInfo = Partial<Pick<PlayerRecord, 'DisplayName' | 'NickName' | 'Avatar'>>;

const CORNER = 5;
/** What the caption leaves free at the badge's edge. */
const RIM = 10;

/** The player's name and picture. */
export class NodeUserInfo extends SlotCompo {
  private _name!: Text;
  private _picture!: AvatarPicture;

  constructor(private readonly _look: UserInfoLook) {
    super();
  }

  protected build(): void {
    const { background, name, label, picture, defaultPicture: fallback } = this._look;
    const middle = background.width / 2;
    this._name = badgeText(name, middle);
    this._picture = new AvatarPicture(picture.covers, { square: { size: picture.size, radius: CORNER }, fallback });
    this._picture.position.set(picture.x + picture.size / 2, picture.y + picture.size / 2);
    this.addChild(new Sprite(background), this._picture, this._name);
    const caption = this.addChild(badgeText(label, middle, messageText('txtLabelProfile')));
    fitWidth(caption, 2 * (background.width - RIM - caption.x));
    // The portal's page may know the picture before the profile has been loaded.
    const onPage = globalThis.document?.querySelector?.<HTMLImageElement>('#info_user img')?.src;
    if (onPage) this._picture.show(onPage);
  }

  onGetUserInfo(info: UserInfo): void {
    const { nameField, longestName } = this._look;
    const name = info[nameField] ?? '';
    this._name.text = name.length < longestName ? name : ` ${textStart(name, longestName)}...`;
    this._picture.show(info.Avatar);
  }
}
