import { gsap } from 'gsap';
import { DEG_TO_RAD as DEGREE, Texture } from 'pixi.js';
import type { Container, Rectangle } from 'pixi.js';
import { Observable } from '../../../../core/Observable.ts';
import { Container3D, scale3d } from '../../../../ui/space/Container3D.ts';
import type { Pose3D } from '../../../../ui/space/Container3D.ts';
import { snapshot } from '../../../../ui/space/snapshot.ts';
import { Sprite3D } from '../../../../ui/space/Sprite3D.ts';
import { game } from '../game.ts';
import { makeSprite } from '../parts.ts';
import { BaccaratCardFace, CARD_ATLAS } from './BaccaratCardFace.ts';

export interface Scores {
  scoresPlayer: number;
  scoresBanker: number;
}

const startPose = (x: number, y: number, z: number, angleX: number, angleZ: number): Partial<Pose3D> => ({
  x,
  y,
  z,
  eulerX: angleX * DEGREE,
  eulerZ: angleZ * DEGREE,
});

/** Where a card leaves the dealer's hand. */
const START = {
  player: { upright: startPose(580, 290, 0, -50, -40), third: startPose(485, 260, 0, -50, -20) },
  banker: { upright: startPose(700, 280, 0, -20, -100), third: startPose(750, 230, 200, -50, -60) },
};
const LYING = { y: 335, z: 0, eulerX: -60 * DEGREE, scale3dZ: 0.65 };
const UPRIGHT = { ...LYING, eulerZ: 0, scale3dX: 0.65, scale3dY: 1.4 };
const SIDEWAYS = { ...LYING, eulerZ: -90 * DEGREE, scale3dX: 1, scale3dY: 0.8 };
/** How many card widths from the middle of the table each card of a hand lies. */
const STEPS_OUT = { player: [2, 1, 3], banker: [1, 2, 3] };
export const IN_SHOE = { eulerX: -18 * DEGREE, eulerZ: 0, ...scale3d(0.32) };

const FLIGHT = { duration: 1, ease: 'power4.out' };
const TURN = { duration: 0.5, ease: 'power2.out' };
const LIFT = { z: -200, duration: 0.25, repeat: 1, yoyo: true };

/** A card on the table, with its flights and its turn. */
export class BaccaratCard3D extends Container3D {
  id = -1;
  /** The place in its hand, from 0 to 2. */
  indexCard = 0;
  isCardPlayer = false;
  /** The banker's second card, after which the dealer pauses. */
  isEndTurn1 = false;
  /** A third card, which lies sideways. */
  isRotation = false;
  isCardEnd = false;
  infoScores: Scores = { scoresPlayer: 0, scoresBanker: 0 };

  readonly onCompleteShowCard = new Observable<BaccaratCard3D>();
  readonly onCompleteHideCard = new Observable<BaccaratCard3D>();
  readonly onCompleteFlipCard = new Observable<BaccaratCard3D>();

  private readonly _back = this.addChild(new Sprite3D(Texture.EMPTY));
  private readonly _face = this.addChild(new Sprite3D(Texture.EMPTY));
  /** Off the stage: a sprite in perspective shows one texture, so the face is drawn into one. */
  private _faceDrawing?: BaccaratCardFace;
  private _motion?: gsap.core.Animation;

  constructor(id = -1) {
    super();
    this.forceBackFace();
    this._drawBack();
    this.addFaceCard(id);
    this.on('contextRestored', () => {
      this._drawBack();
      this._drawFace();
    });
  }

  resetProps(): void {
    this.id = -1;
    this._motion?.kill();
    this.setPose({ eulerX: 0, eulerY: 0, eulerZ: 0 });
  }

  addFaceCard(id: number): void {
    if (id < 0) return;
    this.id = id;
    const drawing = (this._faceDrawing ??= new BaccaratCardFace());
    if (drawing.id === id) return;
    drawing.addFaceCard(id);
    this._drawFace();
  }

  updateFace(): void {
    this._showSide(this.isFrontFace(game().camera));
  }

  forceFrontFace(): void {
    this._showSide(true);
  }

  forceBackFace(): void {
    this._showSide(false);
  }

  /** Puts the card face down into the dealer's hand. */
  setPropsCard(indexCard: number, isPlayer: boolean): void {
    this.indexCard = indexCard;
    this.isCardPlayer = isPlayer;
    this.isRotation = indexCard === 2;
    this.isEndTurn1 = indexCard === 1 && !isPlayer;
    this.setPose({ ...START[this._side][this.isRotation ? 'third' : 'upright'], eulerY: Math.PI, ...scale3d(0.1) });
  }

  tweenShowCard(): void {
    this._move(this.onCompleteShowCard).to(this, { ...this._place, ...FLIGHT });
  }

  showValueCard(isThird: boolean): void {
    this.addFaceCard(this.id);
    this._move(this.onCompleteFlipCard)
      .to(this, { ...faceUp(isThird), ...TURN, onUpdate: () => this.updateFace() })
      .to(this, LIFT, 0)
      .call(() => this.forceFrontFace());
  }

  /** Lays the card face up at its place, without flight or turn. */
  skipToShown(): void {
    this._motion?.kill();
    this.addFaceCard(this.id);
    this.setPose({ ...this._place, ...faceUp(this.isRotation) });
    this.forceFrontFace();
    this.onCompleteFlipCard.notifyObservers(this);
  }

  /** Back to the shoe, turning face down on the way. A third card does so by taking the shoe's X angle. */
  tweenHideCard(): void {
    this._move(this.onCompleteHideCard)
      .to(this, { x: 411, y: 240, ...IN_SHOE, ...FLIGHT })
      .to(this, { eulerY: Math.PI, duration: TURN.duration, ease: 'power2.in' }, 0)
      .to(this, LIFT, 0)
      .eventCallback('onUpdate', () => this.updateFace());
  }

  dispose(): void {
    this._motion?.kill();
    replaceTexture(this._back, Texture.EMPTY);
    replaceTexture(this._face, Texture.EMPTY);
    this._faceDrawing?.dispose();
    this.destroy({ children: true });
  }

  private get _side(): 'player' | 'banker' {
    return this.isCardPlayer ? 'player' : 'banker';
  }

  private get _place(): Partial<Pose3D> {
    const distance = STEPS_OUT[this._side][this.indexCard]! * (this.isRotation ? 89 : 82) - 30;
    return { x: 640 + (this.isCardPlayer ? -distance : distance), ...(this.isRotation ? SIDEWAYS : UPRIGHT) };
  }

  /** A card makes one move at a time. */
  private _move(done: Observable<BaccaratCard3D>): gsap.core.Timeline {
    this._motion?.kill();
    return (this._motion = gsap.timeline({ onComplete: () => void done.notifyObservers(this) }));
  }

  private _showSide(isFront: boolean): void {
    this._face.visible = isFront;
    this._back.visible = !isFront;
  }

  private _drawBack(): void {
    const back = makeSprite(CARD_ATLAS, 'CardUp', { anchor: 0.5 });
    replaceTexture(this._back, smoothPicture(back, back.getLocalBounds().rectangle));
    back.destroy();
  }

  private _drawFace(): void {
    const drawing = this._faceDrawing;
    if (drawing) replaceTexture(this._face, smoothPicture(drawing, drawing.outline));
  }
}

/** With some air around the card, since the edge of a texture in perspective is jagged. */
const smoothPicture = (card: Container, outline: Rectangle): Texture => snapshot(card, outline.clone().pad(3));

function replaceTexture(side: Sprite3D, picture: Texture): void {
  const former = side.texture;
  side.texture = picture;
  if (former !== Texture.EMPTY) former.destroy(true);
}

/** A card that lies sideways turns over its long edge, as the upright ones do. */
function faceUp(isThird: boolean): Partial<Pose3D> {
  return isThird ? { eulerX: LYING.eulerX + Math.PI } : { eulerY: 0 };
}
