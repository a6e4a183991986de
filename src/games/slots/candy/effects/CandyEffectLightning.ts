import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import type { CandyScrollItem } from '../board/CandyScrollItem.ts';

const framesPerTick = 0.3;
const glowGrowSeconds = 1.2;
/** A bolt grows for this long, and then stands for as long again. */
const boltSeconds = 0.3;

/** The glow of a colour bomb, and a bolt to each candy that it takes. */
export class CandyEffectLightning extends SlotCompo {
  lightBase!: Sprite;
  lightEffect!: MovieClip;
  listLinghtning: MovieClip[] = [];

  protected build(): void {
    this.eventMode = 'none';
    this.lightBase = this.addChild(new Sprite({ texture: texture(atlas.candyEffect, 'as_base'), anchor: 0.5 }));
    this.lightEffect = this._addMovie('anhsang');
    this.lightEffect.anchor.set(0.5);
    this._hideGlow();
  }

  playEffectLightning({ stagePosition }: CandyScrollItem): void {
    for (const light of [this.lightBase, this.lightEffect]) {
      light.position.copyFrom(stagePosition);
      light.visible = true;
    }
    this.lightEffect.gotoAndPlay(0);
    gsap.fromTo(
      this.lightBase.scale,
      { x: 0, y: 0 },
      { x: 1, y: 1, duration: glowGrowSeconds, repeat: 1, overwrite: true, onComplete: () => this._hideGlow() },
    );
  }

  createLightning({ stagePosition: from }: CandyScrollItem, { stagePosition: to }: CandyScrollItem): void {
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const bolt = this._addMovie('itemSex');
    bolt.anchor.set(0.5, 1);
    bolt.position.copyFrom(from);
    bolt.rotation = Math.atan2(dy, dx) + Math.PI / 2;
    bolt.scale.y = 0;
    bolt.gotoAndPlay(0);
    this.listLinghtning.push(bolt);
    gsap.to(bolt.scale, { y: Math.hypot(dx, dy) / bolt.texture.height, duration: boltSeconds });
    gsap.set(bolt, { visible: false, delay: 2 * boltSeconds, onComplete: () => bolt.stop() });
  }

  clearAllLightning(): void {
    for (const bolt of this.listLinghtning.splice(0)) bolt.destroy();
  }

  private _addMovie(list: string): MovieClip {
    return this.addChild(new MovieClip(textures(atlas.candyEffect, list), { animationSpeed: framesPerTick }));
  }

  private _hideGlow(): void {
    this.lightBase.visible = this.lightEffect.visible = false;
    this.lightEffect.gotoAndStop(0);
  }
}
