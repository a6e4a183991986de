import { Container, Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { fitBox, toTextStyle } from '../../../../ui/extensions/text.ts';
import { tutorialPage } from '../../parts/tutorial/PagedTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { LIST_THAN_THU_ID, symbols } from '../symbols.ts';
import { numberStyle } from '../textStyles.ts';
import { makePlate, pageMargin, pageSize, proseStyle } from './styles.ts';
import { rulesText } from './texts.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** By symbol, the pay of 1 to 5 equal ones as a multiple of the line's bet. Without it the rules show no figures. */
    ListPayLuckyDragons?: Record<number, number[]>;
  }
}

const PER_ROW = 5;
const CELL = { width: 204, height: 166, pitchY: 178 };

/** The paying symbols, the most valuable first. */
export function paysPage(): Container {
  const page = tutorialPage('pays', pageSize.width, pageSize.height);
  const pitch = (pageSize.width - 2 * pageMargin) / PER_ROW;
  [symbols.dragon, ...LIST_THAN_THU_ID, ...symbols.plain].forEach((symbol, index) => {
    const x = pageMargin + (index % PER_ROW) * pitch + (pitch - CELL.width) / 2;
    page.addChild(makeCell(symbol)).position.set(x, pageMargin + Math.floor(index / PER_ROW) * CELL.pitchY);
  });
  const text = rulesText(PreLoaderConfig.ListPayLuckyDragons ? 'pays' : 'symbols');
  const note = page.addChild(new Text({ text, style: toTextStyle(proseStyle(20, 1100)), anchor: 0.5 }));
  note.position.set(pageSize.width / 2, 386);
  return page;
}

function makeCell(symbol: number): Container {
  const pays = PreLoaderConfig.ListPayLuckyDragons?.[symbol] ?? [];
  const counts = [5, 4, 3].filter((count) => pays[count - 1]);
  const picture = new Sprite({ texture: textures(atlas.item, `item${symbol}Run`)[0]!, anchor: 0.5 });
  const room = counts.length > 0 ? 104 : 150;
  fitBox(picture, room, room);
  picture.position.set(counts.length > 0 ? 54 : CELL.width / 2, CELL.height / 2);
  const figures = counts.flatMap((count, index) => {
    const place = { y: CELL.height / 2 + (index - (counts.length - 1) / 2) * 44, anchor: { x: 0, y: 0.5 } };
    return [
      new Text({ text: `${count} ×`, x: 100, style: toTextStyle(proseStyle(18, 80)), ...place }),
      new Text({ text: pays[count - 1]!, x: 129, style: toTextStyle(numberStyle(24)), ...place }),
    ];
  });
  return new Container({ children: [makePlate(CELL.width, CELL.height), picture, ...figures] });
}
