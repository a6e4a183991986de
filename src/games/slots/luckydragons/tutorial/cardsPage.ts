import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { fitBox, fitWidth, toTextStyle } from '../../../../ui/extensions/text.ts';
import { tutorialPage } from '../../parts/tutorial/PagedTutorialBase.ts';
import { numberStyle } from '../textStyles.ts';
import { makePlate, pageMargin, pageSize, proseStyle } from './styles.ts';

export interface TutorialCard {
  pictures: Texture[];
  title: string;
  text: string;
}

const CARD = { width: 344, height: 388 };
const pictureHeight = 130;
const margin = 22;
const PROSE_Y = 202;

/** A page of cards side by side, each with pictures, a title and a text. */
export function cardsPage(label: string, cards: TutorialCard[]): Container {
  const page = tutorialPage(label, pageSize.width, pageSize.height);
  const pitch = (pageSize.width - 2 * pageMargin) / cards.length;
  cards.forEach((card, index) => {
    const view = page.addChild(makeCard(card));
    view.position.set(pageMargin + (index + 0.5) * pitch - CARD.width / 2, pageMargin);
  });
  return page;
}

function makeCard({ pictures, title, text }: TutorialCard): Container {
  const { width, height } = CARD;
  const heading = new Text({ text: title, style: toTextStyle(numberStyle(28)), anchor: 0.5, x: width / 2, y: 178 });
  fitWidth(heading, width - 2 * margin);
  const prose = new Text({ text, style: toTextStyle(proseStyle(21, width - 2 * margin)), anchor: { x: 0.5, y: 0 } });
  prose.position.set(width / 2, PROSE_Y);
  fitBox(prose, Infinity, height - PROSE_Y - margin / 2);
  return new Container({ children: [makePlate(width, height), ...row(pictures, width), heading, prose] });
}

/** Lays the pictures in a row, as large as the card allows. */
function row(pictures: Texture[], width: number): Sprite[] {
  const whole = pictures.reduce((sum, picture) => sum + picture.width, 0);
  const tallest = Math.max(...pictures.map(({ height }) => height));
  const scale = Math.min(pictureHeight / tallest, (width - 2 * margin) / whole);
  let x = (width - whole * scale) / 2;
  return pictures.map((picture) => {
    const sprite = new Sprite({ texture: picture, scale, anchor: { x: 0, y: 0.5 }, y: 20 + pictureHeight / 2 });
    sprite.x = x;
    x += picture.width * scale;
    return sprite;
  });
}
