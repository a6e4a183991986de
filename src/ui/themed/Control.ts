import { Rectangle } from 'pixi.js';
import type { Container } from 'pixi.js';
import { Sized } from './Sized.ts';
import { Theme } from './Theme.ts';

type HitBox = Partial<Pick<Rectangle, 'x' | 'y'>> & Pick<Rectangle, 'width' | 'height'>;

/** A control that shows one skin for each of its states, laid out to the control's size. */
export class Control extends Sized {
  private _hitBox?: HitBox;
  private _shownState = '';
  private readonly _skins = new Map<string, Container>();

  constructor(
    private _currentTheme: Theme = Theme.global,
    readonly skinName: string = '',
    readonly validStates: readonly string[] = [],
  ) {
    super();
    this.preloadSkins();
    this.currentState = validStates[0] ?? '';
  }

  /** A new theme replaces the skins and keeps the size. */
  get theme(): Theme {
    return this._currentTheme;
  }
  set theme(theme: Theme) {
    const { layoutWidth, layoutHeight } = this;
    this._currentTheme = theme;
    for (const skin of this._skins.values()) skin.destroy({ children: true });
    this._skins.clear();
    this.preloadSkins();
    Object.assign(this, { layoutWidth, layoutHeight });
    this.redraw();
  }

  /** Replaces the whole control as the area that answers the pointer. */
  get customHitArea(): HitBox | undefined {
    return this._hitBox;
  }
  set customHitArea(area: HitBox | undefined) {
    this._hitBox = area;
    this.updateDimensions();
  }

  /** Makes the skins of all states, in their order, beneath everything else. */
  protected preloadSkins(): void {
    let index = 0;
    for (const state of this.validStates) {
      const skin = this.theme.getSkin(this.skinName, state) ?? this.theme.getSkin(this.skinName, this.validStates[0]!);
      if (!skin) continue;
      skin.visible = false;
      this._skins.set(state, this.addChildAt(skin, index++));
      if (index === 1) [this.layoutWidth, this.layoutHeight] = [skin.width, skin.height];
    }
  }

  skin(state: string): Container | undefined {
    return this._skins.get(state);
  }

  get currentState(): string {
    return this._shownState;
  }
  set currentState(state: string) {
    this._shownState = state;
    this.redraw();
  }

  /** Shows the skin of the current state and lays everything out. */
  redraw(): void {
    for (const [state, skin] of this._skins) skin.visible = state === this._shownState;
    this.updateDimensions();
  }

  override updateDimensions(): void {
    super.updateDimensions();
    const area = this._hitBox;
    if (area instanceof Rectangle) this.hitArea = area;
    else if (area) this.hitArea = new Rectangle(area.x, area.y, area.width, area.height);
    for (const skin of this._skins.values()) {
      // Not setSize: pictures remember these, so that another texture is stretched to the same size.
      skin.width = this.layoutWidth;
      skin.height = this.layoutHeight;
    }
  }
}
