import { Sprite, Text } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { outline, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { tutorialPage } from '../../framework/tutorial/Pager.ts';
import { atlas } from '../atlases.ts';
import { speaks } from '../speaks.ts';
import { SCATTER } from '../reels/reelLook.ts';

export const PAGE_WIDTH = 1100;
const PAGE_HEIGHT = 632;
const GAP = 10;

type TextPlace = PointData & { anchor?: PointData | number };

const style = (fontSize: number, wordWrapWidth?: number): TextStyleRecord => ({
  fontFamily: 'Arial',
  fontSize,
  fontWeight: 'bold',
  fill: 'white',
  align: 'center',
  ...(wordWrapWidth && { wordWrap: true, wordWrapWidth }),
});

/** On a phone, Khmer letters that are any smaller can't be read. */
const note = style(18, 830);

/** `key` lies below `Guide` in the messages. A missing text leaves its place empty. */
const guideText = (key: string, look: TextStyleRecord, place: TextPlace): Text =>
  new Text({ text: messageText(`Guide.${key}`, ''), style: toTextStyle(look), ...place });

function centredPicture(frame: string, y: number): Sprite {
  const picture = texture(atlas.popup, frame);
  return new Sprite({ texture: picture, x: (PAGE_WIDTH - picture.width) / 2, y });
}

const paysPage = (): Container[] => [
  centredPicture('PageOne', 150),
  guideText('Page1.Content1', note, { x: 230, y: 168 }),
  guideText('Page1.Content2', note, { x: 180, y: 235 }),
  guideText('Page1.Content3', style(20), { x: 460, y: 470 }),
  guideText('Page1.Content4', note, { x: 555, y: 528, anchor: 0.5 }),
];

/** A picture of locked hearts between two texts. */
function heartsPage(page: string, frame: string, place: TextPlace): Container[] {
  const above = guideText(`${page}.Content1`, note, place);
  const picture = centredPicture(speaks('key_language_vietnam') ? `${frame}_en` : frame, above.y + above.height + GAP);
  return [above, picture, guideText(`${page}.Content2`, note, { x: 150, y: picture.y + picture.height + GAP })];
}

function scatterPage(): Container[] {
  const symbol = new Sprite({ texture: textures(atlas.item, `item${SCATTER}Run`)[0]!, x: 150, y: 120, scale: 0.5 });
  return [
    symbol,
    guideText('Page4.Content1', { ...style(32, 650), align: 'left' }, { x: symbol.x + symbol.width, y: 150 }),
    guideText(
      'Page4.Content2',
      { ...style(26, 850), ...outline('#000000', 2) },
      { x: 150, y: symbol.y + symbol.height },
    ),
  ];
}

export function guidePages(): Container[] {
  const contents = [
    paysPage(),
    heartsPage('Page2', 'GroupLock', { x: 540, y: 148, anchor: { x: 0.5, y: 0 } }),
    heartsPage('Page3', 'GroupLockNoWin', { x: 150, y: 140 }),
    scatterPage(),
  ];
  return contents.map((children, index) => {
    const page = tutorialPage(`page${index + 1}`, PAGE_WIDTH, PAGE_HEIGHT);
    page.addChild(...children);
    return page;
  });
}
