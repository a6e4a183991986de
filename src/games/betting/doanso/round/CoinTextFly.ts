import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import { DOT, glyphOf } from '../../framework/round/CoinTextFly.ts';
import { EFFECT_ATLAS, game } from '../game.ts';

/** In pixels: the shift of the whole amount, and the dot's shift and overlap. */
const WIN = { list: 'NumberPlus', shift: 12, dotShift: -3, dotOverlap: 10 };
const LOSS = { list: 'NumberMinus', shift: -6, dotShift: -5, dotOverlap: 15 };
const DIGIT_OVERLAP = 5;
const PLUS_X = -35;
const RISE = { from: 670, to: 300, seconds: 3 };

/** The coin shower for a net result with these stakes; none without a win. */
function particlesFor(amount: number, stakes: number): EmitterConfig | undefined {
  const { CoinNormalWin = Infinity, CoinBigWin = Infinity } = PreLoaderConfig;
  if (amount <= 0) return undefined;
  if (amount < CoinNormalWin * stakes) return PreLoaderConfig.ConfigParticleSmallWin;
  return amount < CoinBigWin * stakes ? PreLoaderConfig.ConfigParticleNormalWin : PreLoaderConfig.ConfigParticleBigWin;
}

/** The player's result of the round, which rises from the bottom of the stage with a shower of coins. */
export class CoinTextFly extends GameCompo {
  coinParticle?: ParticleArtEffect;

  protected build(): void {
    this.eventMode = 'none';
  }

  /** `amount` is in server coins. */
  Run(amount: number): void {
    this.hide();
    this._showParticles(amount);
    const holder = this.addChild(this._write(amount));
    gsap.to(holder, { y: RISE.to, duration: RISE.seconds, onComplete: () => this.hide() });
  }

  override hide(): void {
    for (const child of this.removeChildren()) child.destroy({ children: true });
    this.coinParticle = undefined;
  }

  private _write(amount: number): Container {
    const { list, shift, dotShift, dotOverlap } = amount < 0 ? LOSS : WIN;
    const glyphs = textures(EFFECT_ATLAS, list);
    const holder = new Container({ label: 'ownAmount' });
    // Each list has its own sign in the same place.
    if (amount >= 0) holder.addChild(new Sprite({ texture: glyphOf('-', glyphs), x: PLUS_X }));
    let pen = 0;
    for (const character of coinText(amount, DOT)) {
      const texture = glyphOf(character, glyphs);
      if (!texture) continue;
      holder.addChild(new Sprite({ texture, x: pen + (character === DOT ? dotShift : 0) }));
      pen += texture.width - ({ [DOT]: dotOverlap, '-': 0 }[character] ?? DIGIT_OVERLAP);
    }
    holder.position.set((AppInfo.appRealWidth - pen) / 2 + shift, RISE.from);
    return holder;
  }

  private _showParticles(amount: number): void {
    const [art, config] = [
      PreLoaderConfig.ParticleAnimationBigCoinWin,
      particlesFor(amount, game().gameBoard.tienDaDat),
    ];
    if (!art || !config) return;
    this.coinParticle = this.addChild(new ParticleArtEffect(art, config));
    this.coinParticle.init();
    this.coinParticle.playParticle(AppInfo.appRealWidth / 2, AppInfo.appRealHeight);
  }
}
