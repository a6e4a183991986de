/*
 * Draws the page of what the symbols pay: a grid of cells with a note below. Each cell shows the
 * symbol beside its pays for five, four and three equal ones. The pays come from an optional table
 * in the configuration; where an entry is missing the amount stays blank and the page is still
 * built.
 */
import { Container, Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { tutorialPage } from '../../framework/tutorial/PagedTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { symbols } from '../symbols.ts';
import { numberStyle } from '../textStyles.ts';
import { pageMargin, pageSize, proseStyle } from './styles.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** What 1 to 5 equal symbols pay for each coin on the line, by the symbol's number. */
    ListPayLuckyDragons?: Record<number, number[]>;
  }
}

const perRow = 5;
const rowHeight = 178;

export function paysPage(): Container {
  const page = tutorialPage('pays', pageSize.width, pageSize.height);
  // Both margins come off first: (1127 - 28) / 5 gives columns of 219.8.
  const pitch = (pageSize.width - 2 * pageMargin) / perRow;
  [symbols.dragon, ...symbols.beasts, ...symbols.plain].forEach((symbol, index) => {
    const cell = page.addChild(makeCell(symbol));
    // Index 6 falls in the second column of the second row, which begins at x 233.8 and y 192; the
    // cell is then centred across its column.
    const x = pageMargin + (index % perRow) * pitch + (pitch - cell.width) / 2;
    cell.position.set(x, pageMargin + Math.floor(index / perRow) * rowHeight);
  });
  const note = new Text({ text: messageText('TutorialPays'), style: toTextStyle(proseStyle(20, 1100)), anchor: 0.5 });
  note.position.set(pageSize.width / 2, 390);
  page.addChild(note);
  return page;
}

function makeCell(symbol: number): Container {
  const plate = new Sprite(texture(atlas.background, 'TutorialCell'));
  const picture = new Sprite({ texture: textures(atlas.item, `item${symbol}Run`)[0]!, anchor: 0.5 });
  // Fits the picture into a square of 104 without ever enlarging it: 130 wide and 208 high gives a
  // scale of 0.5.
  picture.scale.set(Math.min(1, 104 / picture.height, 104 / picture.width));
  picture.position.set(54, plate.height / 2);
  const pays = PreLoaderConfig.ListPayLuckyDragons?.[symbol] ?? [];
  const lines = [5, 4, 3].map((count, index) => {
    // The three lines lie 44 above the middle of the plate, on it and 44 below.
    const place = { y: plate.height / 2 + (index - 1) * 44, anchor: { x: 0, y: 0.5 } };
    const text = new Text({ text: `${count} ×`, x: 100, style: toTextStyle(proseStyle(18, 80)), ...place });
    // The list starts at one symbol, so the pay for five is at index 4.
    const amount = new Text({ text: pays[count - 1] ?? '', x: 129, style: toTextStyle(numberStyle(24)), ...place });
    return [text, amount];
  });
  return new Container({ children: [plate, picture, ...lines.flat()] });
}
