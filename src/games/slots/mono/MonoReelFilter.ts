import { Rectangle } from 'pixi.js';
import type { Container, Filter } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { createBulgeFilter } from '../../shared/createBulgeFilter.ts';
import type { SlotPart } from '../framework/parts.ts';

/** The one bulge filter that curves the wheel and both number reels. */
export class MonoReelFilter implements SlotPart {
  private _filter?: Filter | undefined;

  initInGame(): void {
    this._filter = createBulgeFilter({ radius: 550, strength: 0.2, padding: 100 });
  }

  disposeInGame(): void {
    this._filter?.destroy();
  }

  /** `container` stands still at `stageX`; the strip moves inside it. */
  addFilterBonusSpin(container: Container, stageX: number): void {
    this._curve(container, 380 - stageX, 550);
  }

  addFilterExtraFreeSpin(container: Container, stageX: number): void {
    this._curve(container, 825 - stageX, 400);
  }

  private _curve(container: Container, x: number, width: number): void {
    if (!this._filter) return;
    container.filters = [this._filter];
    container.filterArea = new Rectangle(x, 0, width, AppInfo.appRealHeight);
  }
}
