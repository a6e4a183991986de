import { Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { AvatarPicture } from '../../../../popups/table/AvatarPicture.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { hudFont } from './HudArt.ts';

const longestName = 9;

/** The player's name and picture. */
export class NodeUserInfo extends SlotCompo {
  private readonly _name = new Text({ anchor: 0.5, style: toTextStyle(hudFont(13, { strokeThickness: 2 })) });
  private readonly _picture = new AvatarPicture(50);

  constructor(private readonly atlas: string) {
    super();
  }

  protected build(): void {
    const back = new Sprite(texture(this.atlas, 'BgInfo'));
    const middle = back.width / 2;
    this._name.position.set(middle, 8);
    this._picture.position.set(middle, 45);
    const style = toTextStyle(hudFont(16, { fill: ['#ffffff', '#ff9a2a'], strokeThickness: 2 }));
    const label = new Text({ text: messageText('txtLabelProfile'), style, anchor: 0.5, x: middle, y: 80 });
    this.addChild(back, this._picture, this._name, label);
  }

  onGetUserInfo({ DisplayName, Avatar }: { DisplayName: string; Avatar?: string }): void {
    this._name.text = DisplayName.length < longestName ? DisplayName : ` ${DisplayName.slice(0, longestName)}...`;
    this._picture.show(Avatar);
  }
}
