import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { stopTweensOf } from '../../../core/tweens.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotCellBase } from '../framework/reels/SlotCellBase.ts';
import { slot } from '../framework/slot.ts';
import { atlas } from './atlases.ts';
import { dragon, kindOf } from './symbolKind.ts';

/** From the bottom to the top. The last three come and go. */
const layers = ['Light', 'Discus', 'Full', 'Tail', 'Body', 'Head'] as const;

/** One symbol; each of the four kinds celebrates in its own way and tells when it has done so. */
export class LineBScrollItem extends SlotCellBase {
  protected readonly atlas: string = atlas.item;
  private _show!: Container<Sprite>;
  private _onDone?: (() => void) | undefined;

  protected override build(): void {
    super.build();
    this.itemIcon.onComplete = () => {
      if (kindOf(this.type) === 'movie') this.end();
    };
    this._show = this.addChild(new Container<Sprite>({ visible: false }));
    for (const name of layers) this._show.addChild(new Sprite({ label: name, anchor: 0.5 }));
  }

  override playEffect(_seconds: number, onDone?: () => void): void {
    this.stopEffect();
    this._onDone = onDone;
    this.raise();
    this.playSound();
    switch (kindOf(this.type)) {
      case 'single':
        this.swell(this.itemIcon);
        break;
      case 'double':
        this.itemIcon.gotoAndPlay(0);
        gsap.fromTo(
          this.itemIcon,
          { alpha: 0 },
          { alpha: 1, duration: 0.7, ease: 'none', repeat: 1, onComplete: () => this.end() },
        );
        break;
      case 'movie':
        this.itemIcon.gotoAndPlay(0);
        break;
      case 'light':
        this.shine();
    }
  }

  /** Moves without being part of a win. */
  playMovie(): void {
    this.parent?.addChild(this);
    this.itemIcon.gotoAndPlay(0);
  }

  override stopEffect(): void {
    gsap.killTweensOf([this.itemIcon, this._show, ...this._show.children]);
    this._onDone = undefined;
    this.itemIcon.scale.set(1);
    this._show.visible = false;
    super.stopEffect();
  }

  /** The dragon stays above all others of its column. */
  protected override raise(): void {
    super.raise();
    const crown = this.parent?.children.find((other) => other !== this && (other as this).type === dragon);
    if (crown && this.type !== dragon) this.parent!.addChild(crown);
  }

  /** A game's own cries; they are heard in the first round of the wins only. */
  protected playSound(): void {}

  protected get isFirstRound(): boolean {
    return !slot().gameBoard.playedSoundLineWin;
  }

  private end(): void {
    const onDone = this._onDone;
    this._onDone = undefined;
    this.lower();
    this.itemIcon.gotoAndStop(0);
    onDone?.();
  }

  private swell(node: Container): void {
    stopTweensOf(node, 'scaleX,scaleY');
    node.scale.set(1);
    const steps = [1.1, 1.05, 1.1, 1].map((scale) => ({ scaleX: scale, scaleY: scale, duration: 0.5, ease: 'none' }));
    gsap.to(node, { keyframes: steps, onComplete: () => this.end() });
  }

  private shine(): void {
    const { _show: show } = this;
    show.visible = true;
    for (const layer of show.children) layer.texture = texture(this.atlas, `item${this.type}${layer.label}`);
    const [light, , , ...glints] = show.children as [Sprite, Sprite, Sprite, ...Sprite[]];
    for (const glint of glints) gsap.fromTo(glint, { alpha: 0 }, { alpha: 1, ...breath });
    gsap.fromTo(light, { alpha: 0, scaleX: 1, scaleY: 1 }, { alpha: 1, scaleX: 1.1, scaleY: 1.1, ...breath });
    this.swell(show);
  }
}

const breath = { duration: 1, ease: 'none', yoyo: true, repeat: 1 };
