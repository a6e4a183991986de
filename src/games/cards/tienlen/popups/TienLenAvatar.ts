import { AppInfo } from '../../../../core/AppInfo.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { AVATARS } from '../atlases.ts';
import { picture, WHITE } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const RADIUS = 50;
const OUTER_RADIUS = RADIUS + 2;

/** A player's picture as a disc inside a white rim. */
export class TienLenAvatar extends TienLenCompo {
  static readonly SIZE = RADIUS;

  private readonly _picture = picture(AVATARS, 'noimage');
  private _link = '';

  constructor() {
    super();
    this._picture.setSize(2 * RADIUS);
    this._picture.mask = this.addChild(Graphics.Circle(0, 0, RADIUS));
    this.addChild(Graphics.Circle(0, 0, OUTER_RADIUS, WHITE), this._picture);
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

  show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }
}
