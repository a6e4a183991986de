import type { Container } from 'pixi.js';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { TablePart } from '../parts.ts';

export const ROAD_ATLAS = 'AtlasBaccaratRoadMap';
export const PANEL = { width: 480, height: 342, gap: 5, colour: 0x1c0b26 };

/** One of the road map's two panels. */
export class RoadPanelBase extends TablePart {
  readonly bg = this.addChild(
    Graphics.RoundedRect(0, 0, PANEL.width, PANEL.height, 10, PANEL.colour, 0.94, 2, 0xc9962e),
  );

  /** Centres the grids one under the other and returns the y below them. */
  protected _stackGrids(...grids: Container[]): number {
    let y = 50;
    for (const grid of grids) {
      this.addChild(grid).position.set((PANEL.width - grid.width) / 2, y);
      y += grid.height + PANEL.gap;
    }
    return y;
  }
}
