import { Container } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';

export const ATLAS = 'AtlasBonusGame';

/** Something to open. Only the server knows what it hides. */
export abstract class CollectItem extends Container {
  /** −1 until the server has told it. */
  value = -1;
  protected readonly movie: MovieClip;

  constructor(
    readonly id: number,
    frames: string,
    /** Left out for one that is only shown. */
    onPress?: (item: CollectItem) => void,
  ) {
    super({ label: `collectItem${id}` });
    this.movie = this.addChild(new MovieClip(textures(ATLAS, frames)));
    this.movie.anchor.set(0.5);
    this.movie.animationSpeed = 0.25;
    this.movie.loop = false;
    if (onPress) this.movie.mouseclick = () => onPress(this);
  }

  get isOpen(): boolean {
    return this.value >= 0;
  }

  get pictureHeight(): number {
    return this.movie.height;
  }

  lock(isLocked: boolean): void {
    this.movie.interactButtonMode = !isLocked && !this.isOpen;
  }

  playEffectOpen(value: number): void {
    this.value = value;
    this.lock(true);
    this.movie.onComplete = () => this.setItemValue();
    this.movie.gotoAndPlay(0);
  }

  protected abstract setItemValue(): void;
}
