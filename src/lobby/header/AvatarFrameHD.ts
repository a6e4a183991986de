import { Container, Rectangle, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { languageText } from '../../core/texts.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { texture, textures } from '../../net/resources/Atlases.ts';
import { fitWidth, toTextStyle } from '../../ui/extensions/text.ts';
import { RoundPicture } from '../player/RoundPicture.ts';

const ATLAS = 'AtlasLobby';
const RADIUS = 35;
const LONGEST_NAME = 8;
const VIP_TITLE_WIDTH = 42;

/** Who is signed in: picture, name and VIP level. */
export class AvatarFrameHD extends Container {
  private readonly _picture = new RoundPicture(RADIUS, textures('AtlasBanCaGeneral', 'avatarDefault')[0]!);
  private readonly _nameText: Text;
  private readonly _vipIcon = new Sprite({ anchor: 0.5 });
  private readonly _vipTitle: Text;

  constructor() {
    super({ label: 'compoAvatar' });
    const ring = new Sprite({ texture: texture(ATLAS, 'HDAvatarFrame'), anchor: 0.5, y: 3 });
    const plate = new Sprite({ texture: texture(ATLAS, 'HDVipFrame'), anchor: 0.5 });
    this._vipIcon.x = -plate.width / 4;
    this._vipTitle = new Text({ text: languageText('key_text_popup_info_tab_title_vip'), anchor: 0.5 });
    this._vipTitle.x = plate.width / 4;
    const vip = new Container({ children: [plate, this._vipIcon, this._vipTitle] });
    vip.position.set((ring.width + plate.width) / 2, 20);

    const style = toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize: 18, fill: 0xffffff });
    this._nameText = new Text({ style, anchor: { x: 0, y: 0.5 } });
    this._nameText.position.set(vip.x - plate.width / 2, vip.y - plate.height / 2 - 15);
    this.addChild(this._picture, ring, vip, this._nameText);
    // The gaps between the parts take a tap too.
    this.hitArea = new Rectangle(-RADIUS, -RADIUS, RADIUS + vip.x + plate.width / 2, 2 * RADIUS);
    this.updateVip(0);
  }

  updateName(name: string): void {
    this._nameText.text = StringUtils.splitTextLong(name, LONGEST_NAME, LONGEST_NAME + 1);
  }

  updateVip(level: number): void {
    const icons = textures('AtlasPopupVIPLobby', 'iconVip');
    this._vipIcon.texture = icons[level] ?? icons[0]!;
    this._vipIcon.scale.set(0.3);
    AppInfo.setStyleVip(this._vipTitle, level, 20);
    fitWidth(this._vipTitle, VIP_TITLE_WIDTH);
  }

  updateAvatar(address: string | undefined): void {
    void this._picture.show(address);
  }
}
