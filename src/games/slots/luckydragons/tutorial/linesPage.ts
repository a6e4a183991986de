import { Container, Graphics, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { lineColor } from '../lines/paylineGraphic.ts';
import { tutorialPage } from '../../parts/tutorial/PagedTutorialBase.ts';
import { numberStyle } from '../textStyles.ts';
import { pageMargin, pageSize, proseStyle } from './styles.ts';
import { rulesText } from './texts.ts';

const perRow = 10;
const top = 46;
const cell = { width: 14, height: 14, rows: 4 };

/** A small diagram of every payline. */
export function linesPage(): Container {
  const page = tutorialPage('lines', pageSize.width, pageSize.height);
  const note = new Text({ text: rulesText('lines'), style: toTextStyle(proseStyle(20, 1100)), anchor: 0.5 });
  note.position.set(pageSize.width / 2, 26);
  page.addChild(note);
  const { Line: lines } = PreLoaderConfig;
  const pitch = {
    x: (pageSize.width - 2 * pageMargin) / perRow,
    y: (pageSize.height - top) / Math.ceil(lines.length / perRow),
  };
  lines.forEach((rows, index) => {
    const view = page.addChild(smallLine(index + 1, rows));
    view.position.set(pageMargin + (index % perRow) * pitch.x + 4, top + Math.floor(index / perRow) * pitch.y);
  });
  return page;
}

function smallLine(id: number, rows: readonly number[]): Container {
  const number = new Text({ text: id, style: toTextStyle({ ...numberStyle(16), strokeThickness: 3 }), anchor: 0.5 });
  number.position.set(12, (cell.height * cell.rows) / 2);
  const grid = new Graphics({ x: 27 });
  const { width, height } = cell;
  rows.forEach((chosen, reel) => {
    for (let row = 1; row <= cell.rows; row++) {
      grid.roundRect(reel * width, (row - 1) * height, width - 2, height - 2, 3);
      grid.fill(row === chosen ? lineColor(id) : { color: 0xffffff, alpha: 0.16 });
    }
  });
  return new Container({ children: [number, grid] });
}
