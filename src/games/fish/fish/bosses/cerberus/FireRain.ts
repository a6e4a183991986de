/*
 * Sets off a run of explosions around one boss, timed by a GSAP timeline. Each beat makes a fresh
 * particle effect, lists it with the game board while it burns, and takes it off the list when it
 * ends.
 */
import { gsap } from 'gsap';
import type { Texture } from 'pixi.js';
import { NumberUtils } from '../../../../../core/utilities/NumberUtils.ts';
import { CoinParticleEffect } from '../../../../../ui/particles/CoinParticleEffect.ts';
import type { CoinParticleConfig } from '../../../../../ui/particles/CoinParticleEffect.ts';
import { BLAST } from '../../../effects/winParticles.ts';
import type { Boss } from '../Boss.ts';

const EXPLOSIONS = 10;
/**
 * Ten beats from 0 on: the last comes at 9 * 0.2 = 1.8 s.
 */
const GAP = 0.2;
const AREA = { left: 100, right: 1180, top: 100, bottom: 620 };

/**
 * The spread comes first, so that the fields after it win over those of BLAST.
 */
const getConfigParticleBoom = (frames: Texture[]): CoinParticleConfig => ({
  ...BLAST,
  art: [{ framerate: 8, loop: false, textures: frames.slice(0, 3) }],
  alpha: { start: 1, end: 0 },
  scale: { start: 2, end: 4 },
  speed: { start: 400, end: 100 },
  lifetime: { min: 1.75, max: 2 },
});

/** Explosions all over the sea, one after another. */
export class FireRain {
  private _rain?: gsap.core.Timeline;

  constructor(private readonly _boss: Boss) {}

  start(): void {
    this.stop();
    this._rain = gsap.timeline();
    for (let i = 0; i < EXPLOSIONS; i++) this._rain.call(() => this._explode(), undefined, GAP * i);
  }

  /** Those that burn already burn out. */
  stop(): void {
    this._rain?.kill();
  }

  private _explode(): void {
    // The fire takes the boss's own index and pushes him up by one. getChildIndex throws if he is
    // not in layerFish, so the rain has to stop before he leaves that layer.
    const { layerFish, gameBoard, soundController } = this._boss.room;
    const explosion = getConfigParticleBoom(this._boss.frames('fireExplode'));
    // Behind him, so that he can be aimed at.
    const fire = layerFish.addChildAt(new CoinParticleEffect(explosion), layerFish.getChildIndex(this._boss));
    fire.init();
    fire.callbackEndEffect = () => gameBoard.listEffects.delete(fire);
    gameBoard.listEffects.add(fire);
    fire.playParticle(NumberUtils.randRange(AREA.left, AREA.right), NumberUtils.randRange(AREA.top, AREA.bottom));
    soundController.playBoom();
  }
}
