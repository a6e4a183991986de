import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { AVATARS } from '../atlases.ts';
import { picture } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const RADIUS = 50;
const OUTER_RADIUS = RADIUS + 2;
const SIZE = 2 * OUTER_RADIUS;
/** It covers the mask's jagged edge. */
const rim = drawnPlate(SIZE, SIZE, { fill: '#0000', edge: '#fff', radius: OUTER_RADIUS, line: 3.5 });

/** A player's picture as a disc inside a white rim. */
export class TienLenAvatar extends TienLenCompo {
  static readonly SIZE = RADIUS;

  private readonly _picture = picture(AVATARS, 'noimage');
  private _link?: string;

  constructor() {
    super();
    this._picture.setSize(2 * RADIUS);
    this._picture.mask = this.addChild(Graphics.Circle(0, 0, RADIUS));
    this.addChild(this._picture, new Sprite({ texture: rim(), anchor: 0.5 }));
  }

  /** The radius includes the rim. */
  updateSizeAvatar(radius: number): void {
    this.scale.set(radius / OUTER_RADIUS);
  }

  updateAvatar(link: string): void {
    if (link === this._link) return;
    this._link = link;
    AppInfo.loadAvatarLink(link, this._picture);
  }
}
