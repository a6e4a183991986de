import { gsap } from 'gsap';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { particles, sprite } from './bannerParts.ts';
import { EFFECT_PARTICLE, EFFECT_PARTICLE_STAR } from './rewardParticles.ts';

/** The banner over a row of rewards, with its lights and sparks. The origin is the ribbon's left end. */
export class RewardEffect extends CompoBase {
  private readonly circle = this.addChild(sprite('cricle', 0.5));
  private readonly lineTop = this.addChild(sprite('rewardLineTop', { x: 0.5, y: 0 }));
  private readonly stars = this.addChild(particles('rewardStar', EFFECT_PARTICLE_STAR));
  private readonly left = this.addChild(sprite('rewardLeft'));
  private readonly right = this.addChild(sprite('rewardRight'));
  private readonly title = this.addChild(sprite('rewardTitle', 0.5));
  private readonly sparks = this.addChild(particles('itemParcticle', EFFECT_PARTICLE));

  constructor() {
    super();
    this.name = 'RewardEffect';
    this.visible = false;
    this.right.x = this.joint;
    this.circle.position.set(this.joint, this.left.height / 2);
    this.title.position.set(this.joint, this.circle.y - 10);
    this.lineTop.position.set(this.joint, this.title.y - 150);
  }

  /** Where the two halves of the ribbon meet. */
  get joint(): number {
    return this.left.width;
  }

  show(): void {
    const { circle, lineTop, title } = this;
    this.stop();
    this.visible = true;
    this.stars.playParticle(this.joint, circle.y);
    this.sparks.playParticle(this.joint, 40);
    gsap.fromTo(circle, { rotation: 0 }, { rotation: Math.PI * 2, duration: 5, ease: 'none', repeat: -1 });
    gsap.fromTo(title, { scaleX: 1, scaleY: 1 }, { scaleX: 1.1, scaleY: 1.1, duration: 0.4, repeat: -1, yoyo: true });
    gsap.fromTo(lineTop, { alpha: 0.2 }, { alpha: 1, duration: 0.5, repeat: -1, yoyo: true });
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.5 });
  }

  hide(): void {
    this.stop();
    this.visible = false;
  }

  private stop(): void {
    this.stars.stop();
    this.sparks.stop();
    gsap.killTweensOf([this, this.circle, this.title, this.lineTop]);
  }
}
