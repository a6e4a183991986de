import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { hasTextures, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';

type Place = readonly [x: number, y: number, scale: number];

/** Where each emotion stands over the avatar, from the first to the thirtieth; the pictures differ in size. */
const PLACES: Place[] = [
  [0, -5, 1.1],
  [-2, -5, 1.1],
  [2, -8, 1.1],
  [-8, -16, 1.2],
  [-20, -4, 1.2],
  [-10, -12, 1.2],
  [-8, -10, 1.2],
  [-12, -10, 1.2],
  [-12, -15, 1.3],
  [-20, -15, 1.3],
  [-25, -15, 1.2],
  [-5, -10, 1.2],
  [-44, -10, 1.2],
  [-10, -15, 1.6],
  [-10, -25, 1.7],
  [-5, -10, 1.6],
  [-5, -10, 1.6],
  [-5, -10, 1.6],
  [-5, -10, 1.6],
  [-5, -10, 1.6],
  [-10, -10, 1.6],
  [-15, -8, 1.6],
  [-2, -8, 1.6],
  [0, -15, 1.6],
  [-10, -8, 1.6],
  [-15, -8, 1.6],
  [-5, -8, 1.6],
  [-5, -8, 1.6],
  [-5, -8, 1.6],
  [-10, -15, 1.6],
];
const SHOWN_FOR = 10;
const SPEED = 0.25;
/** The sleeper breathes slowly. */
const SLEEPER = 10;
const SLOW = 0.1;

/** Plays one of thirty emotions over an avatar for ten seconds. */
export class EmotionPlayer extends Container {
  private readonly _movie = this.addChild(new MovieClip());
  private _pendingStop?: gsap.core.Tween;

  constructor() {
    super({ visible: false, label: 'emotion' });
    this.eventMode = 'none';
  }

  /** Takes the emotion's number, or a file name that begins with it. */
  playEmotion(emotion: number | string): void {
    const number = Number.parseInt(String(emotion), 10);
    const place = PLACES[number - 1];
    this.stopEmotion();
    if (!place || !hasTextures('AtlasEmoticon', `e${number}_`)) return;
    this._movie.textures = textures('AtlasEmoticon', `e${number}_`);
    this._movie.animationSpeed = number === SLEEPER ? SLOW : SPEED;
    this._movie.gotoAndPlay(0);
    this.position.set(place[0], place[1]);
    this.scale.set(place[2]);
    this.visible = true;
    this._pendingStop = gsap.delayedCall(SHOWN_FOR, () => this.stopEmotion());
  }

  stopEmotion(): void {
    this._pendingStop?.kill();
    this._pendingStop = undefined;
    this._movie.stop();
    this.visible = false;
  }

  dispose(): void {
    if (this.destroyed) return;
    this.stopEmotion();
    this.destroy({ children: true });
  }
}
