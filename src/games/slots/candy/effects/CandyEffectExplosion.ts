import { gsap } from 'gsap';
import { Sprite, Texture } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { CandyConstants as C } from '../../../../rules/slots/candy/CandyConstants.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { CONFIG_EXPLOSION_NORMAL, ConfigParitcleTia, ConfigStarParticle, particleArt } from './explosionParticles.ts';
import { stripeBlasts } from './stripeBlasts.ts';
import type { StripeBlast } from './stripeBlasts.ts';

const styles: Partial<Record<number, { pieces: string; tint: string }>> = {
  [C.COLOR_YELLOW]: { pieces: 'pieceYellow', tint: '#ffda02' },
  [C.COLOR_BLUE]: { pieces: 'pieceBlue', tint: '#097ffb' },
  [C.COLOR_PURPLE]: { pieces: 'pieceViolet', tint: '#d210ff' },
  [C.COLOR_GREEN]: { pieces: 'pieceGreen', tint: '#2bf000' },
  [C.COLOR_RED]: { pieces: 'pieceRed', tint: '#fb0000' },
  [C.COLOR_ORANGE]: { pieces: 'pieceOrange', tint: '#ffa00c' },
};

/** Seconds that the halves fly, and that the blur grows. */
const timePlayItemSoc = 0.3;
const piecesSeconds = 0.4;
/** From the cell to each of the two star emitters of a stripe, in pixels. */
const starsDistance = 100;

/** Direction in which half 0 and half 1 move. */
const sideOf = (half: number): number => (half === 0 ? -1 : 1);

/**
 * The explosions of one candy. Its sprites are clipped with the board; its particles lie above it on the scene's
 * effect layer. Every `position` is the cell's place on the stage.
 */
export class CandyEffectExplosion extends SlotCompo {
  blurExplosive!: Sprite;
  /** In horizontal blasts these are the left and the right half. */
  topExplosive!: Sprite;
  botExplosive!: Sprite;
  explosiveColor!: Sprite;
  /** Made at the first pop, and kept. */
  particleExplosionNormal?: ParticleArtEffect;
  /** These exist only while their effect plays. */
  private _burstParticles: ParticleArtEffect[] = [];
  private _stripeStars: ParticleArtEffect[] = [];

  protected build(): void {
    const hidden = (picture = Texture.EMPTY): Sprite =>
      this.addChild(new Sprite({ texture: picture, anchor: 0.5, visible: false }));
    this.blurExplosive = hidden();
    this.topExplosive = hidden();
    this.botExplosive = hidden();
    this.explosiveColor = hidden(texture(atlas.effect, 'blurFiltering'));
  }

  /** The pop of a plain candy. */
  playEffectCandySmall(position: PointData, color: number): void {
    this._playPieces(position, color);
    this.after(piecesSeconds, () => this.hideParticleSmall());
  }

  /** The burst of a block candy, and the birth of a special one. */
  playEffectNormal(position: PointData, color: number): void {
    this._playPieces(position, color);
    if (this._burstParticles.length === 0) {
      this._burstParticles = [
        this._emit('Tia', ConfigParitcleTia, position),
        this._emit('Star', ConfigStarParticle, position),
      ];
    }
    const blur = this.blurExplosive;
    if (styles[color]) blur.texture = texture(atlas.candyEffect, `item${color}Blur`);
    blur.visible = true;
    gsap.fromTo(
      blur,
      { scaleX: 0, scaleY: 0, alpha: 1 },
      { scaleX: 0.8, scaleY: 0.8, alpha: 0.6, duration: timePlayItemSoc, ease: 'none' },
    );
    this.after(timePlayItemSoc, () => {
      blur.visible = false;
      this.hideParticleNormal();
    });
  }

  playEffectCandyHorizontal(position: PointData, color: number): void {
    this._open(stripeBlasts.row, position, color);
  }

  playEffectCandyVerticlePhase1(position: PointData, color: number): void {
    this._open(stripeBlasts.column, position, color);
  }

  playEffectBigCandyNgangStep1(position: PointData, color: number): void {
    this._open(stripeBlasts.wideRow, position, color);
  }

  playEffectBigCandyDocStep1(position: PointData, color: number): void {
    this._open(stripeBlasts.wideColumn, position, color);
  }

  getParticleImageByColor(color: number): Texture[] {
    return textures(atlas.candyEffect, styles[color]?.pieces ?? 'pieceOrange');
  }

  hideParticleSmall(): void {
    const emitter = this.particleExplosionNormal?._emitter;
    if (emitter) emitter.emit = false;
  }

  hideParticleNormal(): void {
    this.hideParticleSmall();
    for (const particles of this._burstParticles.splice(0)) particles.destroy();
  }

  hideParticleStarVerticle(): void {
    for (const stars of this._stripeStars.splice(0)) stars.destroy();
  }

  /** Hides the halves and the band. Their tweens run on unseen. */
  hideStripe(): void {
    this.topExplosive.visible = this.botExplosive.visible = this.explosiveColor.visible = false;
  }

  override destroy(): void {
    this.hideParticleNormal();
    this.hideParticleStarVerticle();
    super.destroy();
  }

  private get _halves(): Sprite[] {
    return [this.topExplosive, this.botExplosive];
  }

  private _open(blast: StripeBlast, position: PointData, color: number): void {
    // Only the six colours have halves and a band.
    if (!styles[color]) return;
    this.explosiveColor.visible = true;
    this.explosiveColor.scale.set(0);
    const { axis, open } = blast;
    const pictures = open.halves(color);
    this._halves.forEach((half, index) => {
      half.visible = true;
      this._place(half, pictures[index], axis, 0);
      this._move(half, axis, sideOf(index) * open.distance, open.scale, { duration: open.seconds, ease: open.ease });
    });
    this.after(open.seconds, () => this._flyApart(blast, position, color));
  }

  private _flyApart(blast: StripeBlast, position: PointData, color: number): void {
    const { axis, fly } = blast;
    this._playStars(blast, position);
    this._growBand(blast, color);
    const pictures = fly.halves(color);
    this._halves.forEach((half, index) => {
      const target = position[axis] + fly.targets[index]!;
      this._place(half, pictures[index], axis, sideOf(index) * fly.start);
      this._move(half, axis, target, fly.scale, { duration: timePlayItemSoc, ease: 'none' });
    });
    this.after(timePlayItemSoc, () => {
      this.hideStripe();
      this.hideParticleStarVerticle();
    });
  }

  private _place(half: Sprite, picture: Texture | undefined, axis: StripeBlast['axis'], distance: number): void {
    half.texture = picture ?? Texture.EMPTY;
    half.scale.set(1);
    half.position.set(0);
    half.position[axis] = distance;
  }

  private _move(half: Sprite, axis: StripeBlast['axis'], to: number, scale: number, pace: gsap.TweenVars): void {
    gsap.to(half.position, { [axis]: to, overwrite: true, ...pace });
    gsap.to(half.scale, { [axis]: scale, overwrite: true, ...pace });
  }

  private _growBand({ axis, band }: StripeBlast, color: number): void {
    const other = axis === 'x' ? 'y' : 'x';
    this.explosiveColor.tint = styles[color]?.tint ?? '#ffffff';
    gsap.fromTo(
      this.explosiveColor.scale,
      { [axis]: 0, [other]: band.across[0] },
      { [axis]: band.scale, [other]: band.across[1], duration: band.seconds, overwrite: true },
    );
  }

  private _playStars({ axis, stars }: StripeBlast, { x, y }: PointData): void {
    if (this._stripeStars.length > 0) return;
    this._stripeStars = [starsDistance, -starsDistance].map((distance) =>
      this._emit('Star', stars, axis === 'x' ? { x: x + distance, y } : { x, y: y + distance }),
    );
  }

  private _playPieces({ x, y }: PointData, color: number): void {
    const frames = this.getParticleImageByColor(color);
    this.particleExplosionNormal ??= this._addEmitter(frames, CONFIG_EXPLOSION_NORMAL);
    this.particleExplosionNormal.updateArt(frames);
    this.particleExplosionNormal.playParticle(x, y);
  }

  private _emit(list: string, config: EmitterConfig, { x, y }: PointData): ParticleArtEffect {
    const particles = this._addEmitter(textures(atlas.effect, list), config);
    particles.playParticle(x, y);
    return particles;
  }

  private _addEmitter(frames: Texture[], config: EmitterConfig): ParticleArtEffect {
    const particles = game().layerEffect.addChild(new ParticleArtEffect(particleArt(frames), config));
    particles.init();
    return particles;
  }
}
