import { Container, Sprite, Text } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

const atlas = 'AtlasButtonFunny';

interface Spot {
  x: number;
  y: number;
  scale: number;
}

/** From the middle of the jackpot. */
export interface LockPlace {
  icon: Spot;
  banner: Spot;
}

/** A lock with the VIP level that opens it. */
export class JackpotLockMark extends Container {
  constructor({ icon, banner }: LockPlace, level: string | number) {
    super({ label: 'lock', eventMode: 'none' });
    this.addPicture('lockGame', icon);
    const sign = this.addPicture('bannerLockGame', banner);
    if (!level) return;
    const style = toTextStyle({
      fontFamily: fontName('fontAzuki'),
      fontSize: 34,
      fontWeight: 'bold',
      fill: ['#ffffff', '#ffff00', '#e6e827', '#ff6e02'],
      stroke: '#000000',
      strokeThickness: 3,
    });
    sign.addChild(new Text({ text: `VIP ${level}`, style, anchor: 0.5, y: -4 }));
  }

  private addPicture(frame: string, { x, y, scale }: Spot): Container {
    const place = this.addChild(new Container({ x, y, scale }));
    place.addChild(new Sprite({ texture: texture(atlas, frame), anchor: 0.5 }));
    return place;
  }
}
