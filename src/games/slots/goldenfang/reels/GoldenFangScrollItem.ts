import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { stopTweensOf } from '../../../../core/tweens.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { scaled, thereAndBack } from '../../lineb/motion.ts';
import { LineBCellBase } from '../../lineb/reels/LineBCellBase.ts';
import { DRAGON } from '../../lineb/symbols.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import type { GoldenFangCue } from '../GoldenFangSoundController.ts';
import { GoldenFangItemType } from './GoldenFangItemType.ts';

const CRIES = new Map<number, GoldenFangCue>([
  [DRAGON, 'playWinDragonGoldenFang'],
  [17, 'playWinPhoenixGoldenFang'],
  [18, 'playWinMonkeyGoldenFang'],
]);

/** The layers of the light show, from the bottom up. The glints fade in and out. */
const GLINTS = ['Tail', 'Body', 'Head'];
const LAYERS = ['Light', 'Discus', 'Full', ...GLINTS];
const BREATH = { ...thereAndBack, duration: 1, ease: 'none' };
const PULSE_SCALES = [1.1, 1.05, 1.1, 1];

/** One symbol of a reel, with the win effect of its kind. */
export class GoldenFangScrollItem extends LineBCellBase {
  protected readonly atlas = atlas.itemSpin;
  /** All symbols play at a speed that follows from the number of frames of symbol 3. */
  protected override readonly speed = 0.45 / Math.max(1, this.picturesOf(3).length);

  /** Built for the first light show, since most cells never have one. */
  private _lightShow?: Container<Sprite>;
  /** The symbol at rest, under the one that fades in. Without it, the reels would have holes where the win is. */
  private _still?: Sprite;

  private get _kind(): number | undefined {
    return GoldenFangItemType.getType(this.type);
  }

  override playEffect(): void {
    this._resetLook();
    this.raise();
    const cry = CRIES.get(this.type);
    if (cry && !game().gameBoard.playedSoundLineWin) game().soundController.cue(cry);
    if (this._kind === GoldenFangItemType.TYPE_ITEM_SINGLE) this._tweenScale(this.itemIcon);
    else if (this._kind === GoldenFangItemType.TYPE_ITEM_DOUBLE) this._fadeTwice();
    else if (this._kind === GoldenFangItemType.TYPE_ITEM_MOVIE) this.itemIcon.gotoAndPlay(0);
    else if (this._kind === GoldenFangItemType.TYPE_ITEM_LIGHT) this._playLightShow();
  }

  override playMovie(): void {
    this.raise();
    super.playMovie();
  }

  override stopEffect(): void {
    this._resetLook();
    super.stopEffect();
  }

  /** A dragon stays above all other symbols of its reel. */
  protected override raise(): void {
    super.raise();
    if (this.type === DRAGON) return;
    const dragons = this.parent?.children.filter((cell) => cell.visible && (cell as this).type === DRAGON) ?? [];
    for (const dragon of dragons) this.parent?.addChild(dragon);
  }

  protected override onMovieEnd(): void {
    if (this._kind !== GoldenFangItemType.TYPE_ITEM_DOUBLE) this.reportEnd();
  }

  private _resetLook(): void {
    stopTweensOf(this.itemIcon);
    this.itemIcon.scale.set(1);
    if (this._still) this._still.visible = false;
    if (!this._lightShow) return;
    for (const part of [this._lightShow, ...this._lightShow.children]) stopTweensOf(part);
    this._lightShow.visible = false;
  }

  private _endEffect(): void {
    this._resetLook();
    this.itemIcon.gotoAndStop(0);
    this.reportEnd();
  }

  private _tweenScale(node: Container): void {
    node.scale.set(1);
    const keyframes = PULSE_SCALES.map((scale) => ({ ...scaled(scale), duration: 0.5, ease: 'none' }));
    gsap.to(node, { keyframes, onComplete: () => this._endEffect() });
  }

  private _fadeTwice(): void {
    const still = (this._still ??= this.addChildAt(new Sprite({ anchor: 0.5 }), 0));
    still.texture = this.picturesOf(this.type)[0]!;
    still.visible = true;
    this.itemIcon.gotoAndPlay(0);
    const fade = { alpha: 1, duration: 0.7, ease: 'none', repeat: 1, onComplete: () => this._endEffect() };
    gsap.fromTo(this.itemIcon, { alpha: 0 }, fade);
  }

  private _playLightShow(): void {
    const show = (this._lightShow ??= this._addLightShow());
    show.visible = true;
    for (const layer of show.children) {
      layer.texture = texture(this.atlas, `item${this.type}${layer.label}`);
      if (GLINTS.includes(layer.label)) gsap.fromTo(layer, { alpha: 0 }, { alpha: 1, ...BREATH });
    }
    gsap.fromTo(show.children[0]!, { alpha: 0, ...scaled(1) }, { alpha: 1, ...scaled(1.1), ...BREATH });
    this._tweenScale(show);
  }

  private _addLightShow(): Container<Sprite> {
    return this.addChild(
      new Container<Sprite>({ children: LAYERS.map((label) => new Sprite({ label, anchor: 0.5 })) }),
    );
  }
}
