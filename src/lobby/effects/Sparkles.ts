import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { OWN_ATLAS } from '../../net/resources/ownPictures.ts';

export type SparklePlace = [x: number, y: number, size: number];

/** Lights that flash up here and there on a picture. */
export class Sparkles extends Container {
  private readonly flashes: gsap.core.Timeline[] = [];

  constructor(private readonly places: SparklePlace[]) {
    super({ label: 'sparkles', eventMode: 'none' });
  }

  play(): void {
    this.stop();
    for (const place of this.places) this.flash(place);
  }

  stop(): void {
    for (const flash of this.flashes) flash.kill();
    this.flashes.length = 0;
    for (const light of this.removeChildren()) light.destroy();
  }

  private flash([x, y, size]: SparklePlace): void {
    const light = new Sprite({ texture: texture(OWN_ATLAS, 'sparkle'), anchor: 0.5, blendMode: 'add', x, y });
    this.addChild(light);
    const scale = size / light.texture.width;
    const timeline = gsap.timeline({ repeat: -1, delay: Math.random() * 3, repeatDelay: 1 + Math.random() * 2.5 });
    timeline
      .fromTo(light, { alpha: 0, rotation: 0 }, { alpha: 1, rotation: 0.8, duration: 0.45 })
      .fromTo(light.scale, { x: 0.3 * scale, y: 0.3 * scale }, { x: scale, y: scale, duration: 0.45 }, 0)
      .to(light, { alpha: 0, rotation: 1.6, duration: 0.55 });
    this.flashes.push(timeline);
  }
}
