/*
 * A full-screen copy of the big road that writes the winning point into each mark. It receives
 * every result even while hidden, so it is up to date the moment it is shown. The grid adds the
 * mark first and then places the number on the spot the base class has recorded.
 */
import { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { stringText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { colourOf } from '../../../../rules/baccarat/roads.ts';
import { keepClear } from '../../../../ui/widgets/keepClear.ts';
import { makeShade } from '../../../../ui/widgets/makeShade.ts';
import { font, makeButton, makeText, TablePart } from '../parts.ts';
import { BigRoadGrid, MAIN_GRID } from './grids.ts';
import { INK } from './marks.ts';

/** The big road with the winning point in each mark. */
class PointsRoadGrid extends BigRoadGrid {
  /**
   * The numbers have a container of their own, so they can be removed together without touching
   * the grid's other children.
   */
  private readonly _points = this.addChild(new Container());

  constructor() {
    super({ ...MAIN_GRID, cell: 45 });
  }

  addResult(resultIds: readonly number[], winningPoint: number): void {
    this.updateRoad(resultIds);
    const colour = colourOf(resultIds);
    // Without a winner there is no new mark to write on, so no number is added.
    if (!colour || !this._lastSpot) return;
    const { x, y } = this._lastSpot;
    this._points.addChild(
      makeText(String(winningPoint), { fontSize: 22, fontWeight: 'bold', fill: INK[colour] }, { x, y }),
    );
  }

  override cleanUIRoad(): void {
    super.cleanUIRoad();
    // removeChildren only detaches the texts; destroying them frees their resources.
    for (const point of this._points.removeChildren()) point.destroy();
  }
}

/** The big road across the whole screen. A tap anywhere closes it. */
export class BigRoadFullView extends TablePart {
  private readonly _grid = new PointsRoadGrid();

  constructor() {
    super({ label: 'bigRoadFull', visible: false, eventMode: 'static' });
    const grid = this._grid;
    // Centres the grid on the real size of the screen. The title and the close button are then
    // placed from the grid.
    grid.position.set((AppInfo.appRealWidth - grid.width) / 2, (AppInfo.appRealHeight - grid.height) / 2);
    const y = grid.y - 35;
    const style = { fontFamily: font('MyriadPro'), fontSize: 36 };
    const title = makeText(stringText('key_title_road_map').toUpperCase(), style, { x: AppInfo.appRealWidth / 2, y });
    const face = texture('AtlasPopupStyleOmbrel', 'btnCloseSimple');
    const close = makeButton({ name: 'btnCloseRoad', face, x: grid.x + grid.width - face.width / 2, y }, () =>
      this.hide(),
    );
    this.addChild(keepClear(makeShade(0.85, 'veil')), grid, title, close);
    // The close button lies inside this view, so one tap may call hide twice. The second call
    // changes nothing.
    this.pointerTap(() => this.hide());
  }

  updateRoad(resultIds: readonly number[], winningPoint: number): void {
    this._grid.addResult(resultIds, winningPoint);
  }

  cleanUIRoad(): void {
    this._grid.cleanUIRoad();
  }

  show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }
}
