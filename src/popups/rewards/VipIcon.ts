import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { hasTexture, texture, textures } from '../../net/resources/Atlases.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { SingleUseCompo } from '../../ui/widgets/SingleUseCompo.ts';
import type { VipLevel } from './AwardRecord.ts';
import { REWARD_SHADOW } from './RewardPopup.ts';

interface VipIconLook {
  /** The atlas of the light. */
  atlas: string;
  iconScale: number;
  circleScale: number;
  nameStyle: TextStyleRecord;
  nameY: number;
}

const LIGHT_ATLAS = 'AtlasEffectReward';
const ICONS = 'AtlasPopupVIPLobby';
const TURN = 6;
const SWEEP = 2;

/** A VIP level's icon before a turning circle, with a light that runs over it, and the level's name. */
abstract class VipIcon extends SingleUseCompo {
  private readonly _cricle = new Sprite({ texture: texture(LIGHT_ATLAS, 'cricle'), anchor: 0.5 });
  private readonly _icon = new Container();
  private readonly _iconVip = new Sprite({ texture: vipPicture(0), anchor: 0.5 });
  private readonly _iconMask = new Sprite({ texture: vipPicture(0), anchor: 0.5 });
  private readonly _light = new Sprite({ anchor: 0.5 });
  private readonly _name: Text;

  constructor(look: VipIconLook) {
    super();
    // A game's atlas is there only while that game is open.
    this._light.texture = texture(hasTexture(look.atlas, 'Light') ? look.atlas : LIGHT_ATLAS, 'Light');
    this._cricle.scale.set(look.circleScale);
    this._icon.scale.set(look.iconScale);
    this._icon.addChild(this._iconVip, this._light, this._iconMask);
    // By its shape: the colours of the icon would let the light through in some places only.
    this._light.setMask({ mask: this._iconMask, channel: 'alpha' });
    this._name = new Text({ style: toTextStyle(look.nameStyle), anchor: { x: 0.5, y: 0 } });
    this._name.y = look.nameY;
    this.addChild(this._cricle, this._icon, this._name);
  }

  /** Stops the motion. */
  hideIcon(): void {
    gsap.killTweensOf(this._cricle);
    gsap.killTweensOf(this._light);
  }

  protected showLevel(name: string, picture: Texture, clockwise: boolean): void {
    this.hideIcon();
    this._name.text = name;
    this._iconVip.texture = picture;
    this._iconMask.texture = picture;
    this._cricle.rotation = 0;
    const rotation = clockwise ? Math.PI * 2 : -Math.PI * 2;
    gsap.to(this._cricle, { rotation, duration: TURN, ease: 'none', repeat: -1 });
    const way = (picture.width + this._light.texture.width) / 2;
    gsap.fromTo(this._light, { x: -way }, { x: way, duration: SWEEP, ease: 'none', repeat: -1 });
  }
}

/** On both sides of the bar of VIP points. */
export class VipIconLight extends VipIcon {
  constructor() {
    super({
      atlas: LIGHT_ATLAS,
      iconScale: 1.2,
      circleScale: 0.7,
      nameStyle: { fontFamily: 'Arial', fontSize: 35, fill: 0xffffff },
      nameY: 80,
    });
  }

  updateIconVip({ VipName, VipLevel: level }: VipLevel): void {
    this.showLevel(VipName, vipPicture(level), Math.random() <= 0.5);
  }
}

/** In the congratulation on a new level. */
export class VipUpIcon extends VipIcon {
  constructor() {
    super({
      atlas: 'AtlasEffectsInGame',
      iconScale: 1.5,
      circleScale: 1.2,
      nameStyle: { fontFamily: 'Arial', fontSize: 60, fill: 0xffffff, align: 'center', ...REWARD_SHADOW },
      nameY: 70,
    });
  }

  /** Levels have a picture by their name, or else the first one. */
  updateIconVip(name: string): void {
    this.showLevel(name, hasTexture(ICONS, name) ? texture(ICONS, name) : vipPicture(0), true);
  }
}

function vipPicture(level: number): Texture {
  const icons = textures(ICONS, 'iconVip');
  return icons[level] ?? icons[0]!;
}
