import { Container, Sprite, Text } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitWidth, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

const ATLAS = 'AtlasButtonFunny';
/** The share of the banner's width that the level may fill. */
const LEVEL_ROOM = 0.9;

interface Spot {
  x: number;
  y: number;
  scale: number;
  alpha?: number;
}

/** Places are relative to the jackpot's origin. */
export interface LockPlace {
  icon: Spot;
  banner: Spot;
  /** Changes to the style of the level on the banner. */
  level?: TextStyleRecord;
  /** False leaves the locked jackpot in its own colours. */
  tints?: boolean;
}

/** The lock of the panels with one plate for each tier. `font` is a key of `FontResource`. */
export const plateLock = (iconY: number, bannerY: number, font = 'fontHelvetins'): LockPlace => ({
  icon: { x: 0, y: iconY, scale: 0.9 },
  banner: { x: 0, y: bannerY, scale: 0.7, alpha: 0.6 },
  level: { fontFamily: fontName(font), fontSize: 34, fontWeight: 'normal', lineJoin: 'bevel', strokeThickness: 3 },
});

/** A lock, and a banner with the VIP level that opens it. */
export class CompoLockJackpot extends Container {
  constructor({ icon, banner, level: changes }: LockPlace, level: string) {
    super({ label: 'lock', eventMode: 'none' });
    this._addPicture('lockGame', icon);
    const sign = this._addPicture('bannerLockGame', banner);
    if (!level) return;
    const style = toTextStyle({
      fontFamily: fontName('fontAzuki'),
      fontSize: 40,
      fontWeight: 'bold',
      fill: ['#ffffff', '#ffff00', '#e6e827', '#ff6e02'],
      stroke: '#000000',
      strokeThickness: 2,
      ...changes,
    });
    const room = LEVEL_ROOM * sign.getLocalBounds().width;
    // Some portals write just the number, others a text such as "VIP 5".
    fitWidth(sign.addChild(new Text({ text: level, style, anchor: 0.5 })), room);
  }

  private _addPicture(frame: string, spot: Spot): Container {
    const place = this.addChild(new Container(spot));
    place.addChild(new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5 }));
    return place;
  }
}
