import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { GameCompo } from '../../shared/GameCompo.ts';

const ATLAS = 'AtlasBaseStation';

/** Points out the player's seat until the first input. */
export class CompoToolTipGun extends GameCompo {
  constructor(private readonly _up: number) {
    super();
    this.eventMode = 'none';
  }

  protected override build(): void {
    const [dark, light] = ['HaloDark', 'HaloLight'].map((frame) =>
      this.addChild(new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5, scale: 2 })),
    ) as [Sprite, Sprite];
    const arrow = this.addChild(new MovieClip(textures(ATLAS, 'MyBaseArrow'), { anchor: 0.5, animationSpeed: 0.5 }));
    arrow.scale.y = this._up;
    arrow.position.y = -140 * this._up;
    arrow.play();
    const forever = { repeat: -1, ease: 'none' };
    gsap.to(arrow.position, { y: -130 * this._up, duration: 0.5, repeat: -1, yoyo: true });
    gsap.to(dark, { rotation: -2 * Math.PI, duration: 3, ...forever });
    gsap.to(light, { rotation: 2 * Math.PI, duration: 3, ...forever });
    gsap.fromTo(light, { alpha: 0 }, { alpha: 1, duration: 0.5, yoyo: true, ...forever });
  }
}
