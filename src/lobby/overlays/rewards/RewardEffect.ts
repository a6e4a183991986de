import { gsap } from 'gsap';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { particles, sprite } from './bannerParts.ts';
import { EFFECT_PARTICLE, EFFECT_PARTICLE_STAR } from './rewardParticles.ts';

/** The banner over a row of rewards, with its lights and sparks. The origin is the ribbon's left end. */
export class RewardEffect extends CompoBase {
  private readonly _circle = this.addChild(sprite('cricle', 0.5));
  private readonly _lineTop = this.addChild(sprite('rewardLineTop', { x: 0.5, y: 0 }));
  private readonly _stars = this.addChild(particles('rewardStar', EFFECT_PARTICLE_STAR));
  private readonly _left = this.addChild(sprite('rewardLeft'));
  private readonly _right = this.addChild(sprite('rewardRight'));
  private readonly _title = this.addChild(sprite('rewardTitle', 0.5));
  private readonly _sparks = this.addChild(particles('itemParcticle', EFFECT_PARTICLE));

  constructor() {
    super();
    this.name = 'RewardEffect';
    this.visible = false;
    this._right.x = this.joint;
    this._circle.position.set(this.joint, this._left.height / 2);
    this._title.position.set(this.joint, this._circle.y - 10);
    this._lineTop.position.set(this.joint, this._title.y - 150);
  }

  /** Where the two halves of the ribbon meet. */
  get joint(): number {
    return this._left.width;
  }

  show(): void {
    const { _circle: circle, _lineTop: lineTop, _title: title } = this;
    this._stop();
    this.visible = true;
    this._stars.playParticle(this.joint, circle.y);
    this._sparks.playParticle(this.joint, 40);
    gsap.fromTo(circle, { rotation: 0 }, { rotation: Math.PI * 2, duration: 5, ease: 'none', repeat: -1 });
    gsap.fromTo(title, { scaleX: 1, scaleY: 1 }, { scaleX: 1.1, scaleY: 1.1, duration: 0.4, repeat: -1, yoyo: true });
    gsap.fromTo(lineTop, { alpha: 0.2 }, { alpha: 1, duration: 0.5, repeat: -1, yoyo: true });
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.5 });
  }

  hide(): void {
    this._stop();
    this.visible = false;
  }

  private _stop(): void {
    this._stars.stop();
    this._sparks.stop();
    gsap.killTweensOf([this, this._circle, this._title, this._lineTop]);
  }
}
