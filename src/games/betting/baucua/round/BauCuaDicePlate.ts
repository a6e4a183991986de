import { gsap } from 'gsap';
import { Container, Texture } from 'pixi.js';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import type { Dice } from '../../../../rules/betting/baucua.ts';
import { BUTTON_ATLAS, centred, START_ATLAS } from '../game.ts';

/** Where the plate rests, at the top of the room. */
export const REST = { x: 640, y: 80, scale: 0.4 };
const SECONDS = 0.4;
const SHOWN_Y = 380;
/** Of the lid while it is lifted, beyond the screen's edge. */
const LIFTED_SCALE = 0.3;
const RING_SPEED = 0.4;
const DICE_PLACES = [
  { x: 0, y: -70 },
  { x: -80, y: 10 },
  { x: 80, y: 10 },
];

/** The plate with the three dice, and its lid. */
export class BauCuaDicePlate extends GameCompo {
  static readonly SCALE_ITEM = REST.scale;

  private readonly _body = new Container({ ...REST, label: 'plate' });
  private readonly _lid = centred(texture(START_ATLAS, 'ToUp'), { ...REST, x: REST.x + 1 });
  private readonly _dice = DICE_PLACES.map((place) => centred(Texture.EMPTY, place));
  private readonly _ring = new SkeletonView('AtlasBauCuaEffectOpenBones');
  private _move?: gsap.core.Timeline;

  protected build(): void {
    this._ring.setSkin('default');
    this._body.addChild(centred(texture(START_ATLAS, 'DiaBody')), ...this._dice, this._ring);
    this.addChild(this._body, this._lid);
    this.hide();
  }

  parseData(faces: Dice): void {
    const pictures = textures(BUTTON_ATLAS, 'Result');
    this._dice.forEach((die, index) => (die.texture = pictures[Number(faces[index]) - 1] ?? Texture.EMPTY));
  }

  /** Closed, at the top. */
  override show(): void {
    this.hide();
    this.visible = true;
  }

  override hide(): void {
    this._move?.kill();
    Object.assign(this._body, REST);
    Object.assign(this._lid, { y: REST.y, scale: REST.scale });
    this.visible = this._ring.visible = false;
    this._ring.paused = true;
  }

  tweenOpenTo(done: () => void): void {
    const y = (-this._lid.texture.height * LIFTED_SCALE) / 2;
    this._begin(done).to(this._lid, { y }, 0).to(this._lid.scale, { y: LIFTED_SCALE }, 0);
  }

  tweenShow(done: () => void): void {
    this._moveBody(SHOWN_Y, 1, () => {
      this._ring.visible = true;
      this._ring.play('animation', { loop: true, speed: RING_SPEED });
      done();
    });
  }

  tweenHide(done: () => void): void {
    this._moveBody(REST.y, REST.scale, done);
  }

  /** Lowers the lid, then hides the plate. */
  close(): void {
    if (!this.visible) return;
    Object.assign(this._body, REST);
    this._begin(() => this.hide())
      .to(this._lid, { y: REST.y }, 0)
      .to(this._lid.scale, { y: REST.scale }, 0);
  }

  private _moveBody(y: number, scale: number, done: () => void): void {
    this._begin(done)
      .to(this._body, { y, ease: 'none' }, 0)
      .to(this._body.scale, { x: scale, y: scale, ease: 'none' }, 0);
  }

  private _begin(onComplete: () => void): gsap.core.Timeline {
    this._move?.kill();
    return (this._move = this.keep(gsap.timeline({ defaults: { duration: SECONDS }, onComplete })));
  }
}
