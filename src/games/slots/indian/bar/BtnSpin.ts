import { gsap } from 'gsap';
import { Rectangle, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BtnSpin as BtnSpinBase } from '../../framework/bar/BtnSpin.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

const TURN = { duration: 8, ease: 'none', repeat: -1 };
/** The top piece reaches this far below the centre. */
const GRAVITY_BOTTOM = 24;

/** A turning disc in a ring that turns the other way, under a fixed top piece. Its position is its centre. */
export class BtnSpin extends BtnSpinBase {
  /** Adds the ring and the top piece, and starts the turning. */
  playEffect(): void {
    const discs = [this.upSprite, this.hoverSprite, this.downSprite, this.disableSprite];
    const [border, gravity] = ['BtnQuayOutsite', 'BtnQuayGravity'].map((frame) =>
      this.addChild(new Sprite({ texture: texture(atlas.button, frame), anchor: 0.5, eventMode: 'none', zIndex: 1 })),
    ) as [Sprite, Sprite];
    gravity.y = GRAVITY_BOTTOM - gravity.height / 2;
    for (const disc of discs) {
      disc.anchor.set(0.5);
      gsap.to(disc, { ...TURN, rotation: 2 * Math.PI });
    }
    gsap.to(border, { ...TURN, rotation: -2 * Math.PI });
    this.updateDimensions();
  }

  override updateDimensions(): void {
    super.updateDimensions();
    const { layoutWidth: width, layoutHeight: height } = this;
    this.hitArea = new Rectangle(-Math.floor(width / 2), -Math.floor(height / 2), width, height);
  }

  protected override playClickSound(): void {
    game().soundController.cue('playClickSpin');
  }
}
