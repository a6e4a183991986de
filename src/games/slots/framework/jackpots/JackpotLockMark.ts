import { Container, Sprite, Text } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

const atlas = 'AtlasButtonFunny';

export interface LockPlace {
  /** Of the lock under the middle of the jackpot. */
  iconY: number;
  iconScale: number;
  bannerY: number;
  bannerScale: number;
}

/** A lock with the VIP level that opens it. */
export class JackpotLockMark extends Container {
  constructor({ iconY, iconScale, bannerY, bannerScale }: LockPlace, level: string | number) {
    super({ label: 'lock', eventMode: 'none' });
    const icon = this.addChild(new Sprite({ texture: texture(atlas, 'lockGame'), anchor: 0.5, y: iconY }));
    icon.scale.set(iconScale);
    const banner = this.addChild(new Container({ y: bannerY }));
    banner.scale.set(bannerScale);
    banner.addChild(new Sprite({ texture: texture(atlas, 'bannerLockGame'), anchor: 0.5 }));
    if (!level) return;
    const style = toTextStyle({
      fontFamily: fontName('fontAzuki'),
      fontSize: 34,
      fontWeight: 'bold',
      fill: ['#ffffff', '#ffff00', '#e6e827', '#ff6e02'],
      stroke: '#000000',
      strokeThickness: 3,
    });
    banner.addChild(new Text({ text: `VIP ${level}`, style, anchor: 0.5, y: -4 }));
  }
}
