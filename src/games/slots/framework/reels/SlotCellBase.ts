import type { Texture } from 'pixi.js';
import { Atlases, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../SlotCompo.ts';

/** The same in every slot; it may have an idle picture of its own. */
export const jackpotSymbol = 100;

/** One symbol of a reel. It knows how to celebrate a win; by default its movie runs through once. */
export abstract class SlotCellBase extends SlotCompo {
  /** The symbol that it shows. */
  type = 0;
  itemIcon!: MovieClip;
  protected abstract readonly atlas: string;
  /** Frames of the movie for each tick of the screen. */
  protected readonly speed: number = 0.45;
  /** How far the jackpot's idle picture hangs below the middle. */
  protected readonly jackpotLower: number = 0;
  protected readonly wild: number = 1;

  private _placeBefore?: number;

  protected build(): void {
    this.itemIcon = this.addChild(new MovieClip());
    this.itemIcon.anchor.set(0.5);
    this.itemIcon.loop = false;
    this.itemIcon.animationSpeed = this.speed;
  }

  /** Shows a symbol, still. */
  changeIcon(id: number): void {
    this.type = id;
    const idle = id === jackpotSymbol ? this.find(`item${id}Idle`) : undefined;
    this.showPictures(idle ?? this.picturesOf(id));
    this.itemIcon.y = idle ? this.jackpotLower : 0;
    // The wild reaches over its neighbours.
    if (id === this.wild) this.parent?.addChild(this);
  }

  /** The symbol as it looks in a fast roll. */
  changeRollingIcon(id: number): void {
    this.type = id;
    const blurred = this.find(`item${id}Blur`);
    this.showPictures(blurred ?? this.picturesOf(id));
  }

  /** A step of the wins shows this cell for so many seconds. */
  playEffect(_seconds: number): void {
    this.raise();
    this.itemIcon.gotoAndPlay(0);
  }

  stopEffect(): void {
    this.lower();
    this.itemIcon.visible = true;
    this.itemIcon.alpha = 1;
    this.itemIcon.gotoAndStop(0);
  }

  playMovieWinJackpot(): void {
    this.raise();
    this.itemIcon.textures = textures(this.atlas, `item${this.type}Run`);
    this.itemIcon.loop = true;
    this.itemIcon.animationSpeed = 0.25;
    this.itemIcon.gotoAndPlay(0);
  }

  /** Above the other cells of its column, so that a large movie isn't cut off. */
  protected raise(): void {
    if (!this.parent) return;
    this._placeBefore ??= this.parent.getChildIndex(this);
    this.parent.setChildIndex(this, this.parent.children.length - 1);
  }

  protected lower(): void {
    if (this._placeBefore === undefined || !this.parent) return;
    this.parent.setChildIndex(this, Math.min(this._placeBefore, this.parent.children.length - 1));
    this._placeBefore = undefined;
  }

  protected picturesOf(id: number): Texture[] {
    return textures(this.atlas, `item${id}Run`);
  }

  /** Pictures that an atlas may do without. */
  protected find(list: string): Texture[] | undefined {
    return Atlases.get(this.atlas)?.lists.get(list);
  }

  /** The pictures only: what the cell stands for stays. */
  showPictures(pictures: Texture[]): void {
    this.itemIcon.textures = pictures;
    this.itemIcon.gotoAndStop(0);
    this.itemIcon.loop = false;
    this.itemIcon.animationSpeed = this.speed;
  }
}
