import type { Container, Rectangle } from 'pixi.js';
import { Rectangle as PixiRectangle } from 'pixi.js';
import { CompoBase } from '../widgets/CompoBase.ts';
import { Theme } from './Theme.ts';

/**
 * A control that shows one skin for each of its states. Its width and height are the size to which
 * its skins are laid out; they never change its scale.
 */
export class Control extends CompoBase {
  /** Replaces the whole control as the area that answers the pointer. */
  customHitArea?: Partial<Pick<Rectangle, 'x' | 'y'>> & Pick<Rectangle, 'width' | 'height'>;

  protected layoutWidth = 0;
  protected layoutHeight = 0;

  private shownState = '';
  private readonly skins = new Map<string, Container>();

  constructor(
    readonly theme: Theme = Theme.global,
    readonly skinName: string = '',
    readonly validStates: readonly string[] = [],
  ) {
    super();
    this.preloadSkins();
    this.currentState = validStates[0] ?? '';
  }

  /** Makes the skins of all states, in their order, beneath everything else. */
  protected preloadSkins(): void {
    let index = 0;
    for (const state of this.validStates) {
      const skin = this.theme.getSkin(this.skinName, state) ?? this.theme.getSkin(this.skinName, this.validStates[0]!);
      if (!skin) continue;
      skin.visible = false;
      this.skins.set(state, this.addChildAt(skin, index++));
      if (index === 1) [this.layoutWidth, this.layoutHeight] = [skin.width, skin.height];
    }
  }

  skin(state: string): Container | undefined {
    return this.skins.get(state);
  }

  get currentState(): string {
    return this.shownState;
  }
  set currentState(state: string) {
    this.shownState = state;
    this.redraw();
  }

  /** Shows the skin of the current state and lays everything out. */
  redraw(): void {
    for (const [state, skin] of this.skins) skin.visible = state === this.shownState;
    this.updateDimensions();
  }

  updateDimensions(): void {
    const {
      x = 0,
      y = 0,
      width,
      height,
    } = this.customHitArea ?? {
      width: this.layoutWidth,
      height: this.layoutHeight,
    };
    if (this.hitArea instanceof PixiRectangle) Object.assign(this.hitArea, { x, y, width, height });
    else this.hitArea = new PixiRectangle(x, y, width, height);
    for (const skin of this.skins.values()) {
      // Not setSize: pictures remember these, so that another texture is stretched to the same size.
      skin.width = this.layoutWidth;
      skin.height = this.layoutHeight;
    }
  }

  override get width(): number {
    return this.layoutWidth * Math.abs(this.scaleX);
  }
  override set width(value: number) {
    this.layoutWidth = value / (Math.abs(this.scaleX) || 1);
    this.updateDimensions();
  }
  override get height(): number {
    return this.layoutHeight * Math.abs(this.scaleY);
  }
  override set height(value: number) {
    this.layoutHeight = value / (Math.abs(this.scaleY) || 1);
    this.updateDimensions();
  }
}
