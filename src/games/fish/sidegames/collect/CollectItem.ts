import { Container } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';

export const ATLAS = 'AtlasBonusGame';

/** Something to open. Only the server knows what it hides. */
export abstract class CollectItem extends Container {
  /** −1 until the server has told it. */
  value = -1;
  protected readonly iconOpenMC: MovieClip;

  constructor(
    readonly id: number,
    frames: string,
    /** Left out for one that is only shown. */
    onPress?: (item: CollectItem) => void,
  ) {
    super({ label: `collectItem${id}` });
    this.iconOpenMC = this.addChild(
      new MovieClip(textures(ATLAS, frames), { anchor: 0.5, animationSpeed: 0.25, loop: false }),
    );
    if (onPress) this.iconOpenMC.mouseclick = () => onPress(this);
  }

  get isOpen(): boolean {
    return this.value >= 0;
  }

  get pictureHeight(): number {
    return this.iconOpenMC.height;
  }

  lock(isLocked: boolean): void {
    this.iconOpenMC.interactButtonMode = !isLocked && !this.isOpen;
  }

  playEffectOpen(value: number): void {
    this.value = value;
    this.lock(true);
    this.iconOpenMC.onComplete = () => this.setItemValue();
    this.iconOpenMC.gotoAndPlay(0);
  }

  protected abstract setItemValue(): void;
}
