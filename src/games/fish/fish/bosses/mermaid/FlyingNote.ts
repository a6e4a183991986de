import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { NumberUtils } from '../../../../../core/utilities/NumberUtils.ts';
import type { PathPoint } from '../../../../../rules/fish/paths.ts';
import type { CoinParticleConfig } from '../../../../../ui/particles/CoinParticleEffect.ts';
import type { EntityFish } from '../../EntityFish.ts';
import { optionalFrames } from '../../fishFrames.ts';
import type { Boss } from '../Boss.ts';
import { Trail } from '../Trail.ts';
import { randomShake, SHAKE_SECONDS } from './randomShake.ts';

const HARP = 100;
const STAYS = 60;
/** How far inside a note's lower left corner its lights come out. */
const TRAIL_INSET = 20;

const lights: CoinParticleConfig = {
  art: [{ framerate: 20, loop: true, textures: ['LightEffectMermaid0.png', 'LightEffectMermaid0.png'] }],
  alpha: { start: 1, end: 0 },
  scale: { start: 0.2, end: 0.05 },
  color: { start: '#e4f9ff', end: '#3fcbff' },
  speed: { start: 100, end: 100 },
  startRotation: { min: 0, max: 100 },
  lifetime: { min: 1, max: 2 },
  frequency: 0.001,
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
    movie.textures = optionalFrames(_boss.record.atlas, `Note${_fish.type}Play`) ?? movie.textures;
    movie.animationSpeed = 0.1;
    movie.scale.set(1);
    _fish.resizeBox(movie.texture.width, movie.texture.height);
    room.layerFishShadow.remove(_fish);
    room.gameBoard.listFish.push(_fish);
    room.layerEffect.addChild(_fish);
    room.soundController.playMerMaidHarp();
  }

  /** Joins the melody and trembles there until it is caught or its time is over. */
  addNoteFish(place: PathPoint): void {
    this._fly([middleOf(this._fish.pathArray), place], 10, () => this._onCompleteAddNoteFish(place));
  }

  /** Its own way out. */
  addNoteFishNoIndex(): void {
    this._fly([middleOf(this._fish.pathArray), this._fish.pathArray.at(-1)!], 20, () => this._fish.dispose());
  }

  private _fly(way: readonly PathPoint[], seconds: number, onEnd: () => void): void {
    const { _fish: fish } = this;
    const { x, y } = this._boss.position;
    const flight = fish.glide([{ x: x + HARP, y }, { x, y }, ...way], seconds, () => {
      this._endTrail();
      onEnd();
    });
    fish.refreshInView();
    const trail = (this._trail = new Trail(fish.room, lights));
    const { width, height } = fish.movie;
    trail.start(x + HARP, y);
    flight.eventCallback('onUpdate', () => {
      fish.onFishSwimUpdate();
      trail.follow(fish.stageX - width / 2 + TRAIL_INSET, fish.stageY + height / 2 - TRAIL_INSET);
    });
    // It was caught on its way.
    flight.eventCallback('onInterrupt', () => this._endTrail());
  }

  private _endTrail(): void {
    this._trail?.end();
    this._trail = undefined;
  }

  private _onCompleteAddNoteFish(place: PathPoint): void {
    const { _fish: fish } = this;
    const { room } = this._boss;
    fish.lockMark.unreadyForLock();
    const flash = fish.addChild(new Sprite({ texture: fish.movie.texture, anchor: 0.5 }));
    gsap.to(flash.scale, { x: 3, y: 3, duration: 0.5 });
    gsap.to(flash, { alpha: 0, duration: 0.5, onComplete: () => flash.destroy() });
    const tremble = (): void => void fish.glide(randomShake(place), SHAKE_SECONDS, tremble);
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
