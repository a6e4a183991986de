import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { atlas } from '../atlases.ts';

const CENTRE = { x: 640, y: 360 };
/** A hole of this radius uncovers the whole stage. */
const HOLE_RADIUS = 740;
const SECONDS = 0.5;
const FADE_DELAY = 0.1;
export const CURTAIN_CLOSE_SECONDS = FADE_DELAY + SECONDS;

/** The picture of the bonus's opening. It comes in from the corners and is wiped away from the centre. */
export class BonusCurtain extends Container {
  private readonly _picture = new Sprite(texture(atlas.background, 'BgBonus'));
  private readonly _hole = Graphics.Circle(0, 0, HOLE_RADIUS, 0xffffff);

  constructor() {
    super({ label: 'bonusCurtain', visible: false, eventMode: 'none' });
    this._hole.position.copyFrom(CENTRE);
    this.addChild(this._picture, this._hole);
    this._picture.setMask({ mask: this._hole, inverse: true });
  }

  close(): void {
    this.visible = true;
    const motion = { duration: SECONDS, ease: 'none', overwrite: true };
    gsap.fromTo(this._hole, { scaleX: 1, scaleY: 1 }, { ...motion, scaleX: 0, scaleY: 0 });
    gsap.fromTo(this._picture, { alpha: 0 }, { ...motion, alpha: 1, delay: FADE_DELAY });
  }

  open(): void {
    const onComplete = (): void => void (this.visible = false);
    gsap.to(this._hole, { scaleX: 1, scaleY: 1, duration: SECONDS, ease: 'power1.out' });
    gsap.to(this._picture, { alpha: 0, duration: SECONDS, ease: 'none', onComplete });
  }
}
