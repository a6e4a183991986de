import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { NumberUtils } from '../../../../../core/utilities/NumberUtils.ts';
import type { PathPoint } from '../../../../../rules/fish/paths.ts';
import type { CoinParticleConfig } from '../../../../../ui/particles/CoinParticleEffect.ts';
import type { EntityFish } from '../../EntityFish.ts';
import type { Boss } from '../Boss.ts';
import { Trail } from '../Trail.ts';

const HARP = 100;
const STAYS = 60;
/** A melody of lights must not cost a phone its breath. */
const MOST_TRAILS = 8;

const lights: CoinParticleConfig = {
  art: [{ framerate: 20, loop: true, textures: ['LightEffectMermaid0.png', 'LightEffectMermaid0.png'] }],
  alpha: { start: 1, end: 0 },
  scale: { start: 0.8, end: 0.2, minimumScaleMultiplier: 0.5 },
  color: { start: '#e4f9ff', end: '#3fcbff' },
  speed: { start: 100, end: 100, minimumSpeedMultiplier: 0.2 },
  startRotation: { min: 0, max: 100 },
  lifetime: { min: 1, max: 2 },
  frequency: 0.03,
  emitterLifetime: -1,
  maxParticles: 50,
  spawnType: 'point',
};

/** A fish in the shape of a note. It can be caught like any other. */
export class FlyingNote {
  private _trail?: Trail;

  constructor(
    private readonly _boss: Boss,
    private readonly _fish: EntityFish,
  ) {
    const { room } = _boss;
    const { movie } = _fish;
    _fish.isNote = true;
    _fish.turnsAlong = false;
    _fish.rotation = 0;
    movie.textures = _boss.frames(`Note${_fish.type}Play`);
    movie.animationSpeed = 0.1;
    movie.scale.set(1);
    _fish.resizeBox(movie.texture.width, movie.texture.height);
    room.shadows.remove(_fish);
    room.gameBoard.listFish.push(_fish);
    room.layerEffect.addChild(_fish);
    room.soundController.playMerMaidHarp();
  }

  /** Joins the melody and trembles there until it is caught or its time is over. */
  flyTo(place: PathPoint): void {
    this._fly([middleOf(this._fish.path), place], 10, () => this._settle(place));
  }

  /** Its own way out. */
  flyAlong(): void {
    this._fly([middleOf(this._fish.path), this._fish.path.at(-1)!], 20, () => this._fish.dispose());
  }

  private _fly(way: readonly PathPoint[], seconds: number, onEnd: () => void): void {
    const { _fish: fish } = this;
    const { x, y } = this._boss.position;
    const flight = fish.glide([{ x: x + HARP, y }, { x, y }, ...way], seconds, () => {
      this._endTrail();
      onEnd();
    });
    fish.refreshInView();
    const { room } = this._boss;
    if ([...room.gameBoard.listEffects].filter((effect) => effect instanceof Trail).length >= MOST_TRAILS) return;
    const trail = (this._trail = new Trail(room, lights));
    trail.start(x + HARP, y);
    flight.eventCallback('onUpdate', () => {
      fish.onFishSwimUpdate();
      trail.follow(fish.stageX, fish.stageY);
    });
    // It was caught on its way.
    flight.eventCallback('onInterrupt', () => this._endTrail());
  }

  private _endTrail(): void {
    this._trail?.end();
    this._trail = undefined;
  }

  private _settle({ x, y }: PathPoint): void {
    const { _fish: fish } = this;
    const { room } = this._boss;
    fish.lockMark.unLock();
    const flash = fish.addChild(new Sprite({ texture: fish.movie.texture, anchor: 0.5 }));
    gsap.to(flash.scale, { x: 3, y: 3, duration: 0.5 });
    gsap.to(flash, { alpha: 0, duration: 0.5, onComplete: () => flash.destroy() });
    const tremble = (): void => void fish.glide(aroundPlace(x, y), 4, tremble);
    tremble();
    const lean = 0.1 * NumberUtils.randRange(-5, 5);
    gsap.to(fish, { rotation: lean, duration: 2, repeat: -1, yoyo: true, ease: 'sine.inOut' });
    const fade = (): void => {
      room.gameBoard.removeFish(fish);
      fish.die();
    };
    room.after(STAYS, fade, fish);
  }
}

const middleOf = (path: readonly PathPoint[]): PathPoint => path[Math.floor(path.length / 2)]!;

function aroundPlace(x: number, y: number): PathPoint[] {
  const near = (): PathPoint => ({ x: x + NumberUtils.randRange(-20, 20), y: y + NumberUtils.randRange(-20, 20) });
  return [{ x, y }, near(), near(), near(), near(), { x, y }];
}
