import type { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { COLLECTED_NOTES, MonoItemIds } from '../../../../net/protocol/mono.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { tutorialPage } from '../../framework/tutorial/Pager.ts';
import { atlas } from '../atlases.ts';
import { NOTE_MOVIES } from '../reels/ScrollItem.ts';
import { SCATTER } from '../reels/symbols.ts';
import { below, firstFrame, header, MARGIN, picture, plainText, taggedText } from './pageParts.ts';
import { bigSymbolsPage, stakePage, symbolsPage, waysPage } from './symbolPages.ts';

export const PAGE_WIDTH = 1100;
const PAGE_HEIGHT = 632;

const guide = (key: string): string => messageText(`Guide.${key}`);
const guidePicture = (frame: string, x: number, y: number, scale = 1): Sprite =>
  picture(texture(atlas.popup, frame), x, y, scale);

function moneyPage(): Container[] {
  const first = plainText(guide('Page6.Content1'), 140);
  const line = plainText(guide('Page6.Content1NextLine'), below(first));
  const notes = textures(atlas.popup, 'Money')
    .slice(0, COLLECTED_NOTES.length)
    .map((note, index) => picture(note, line.x + line.width + 10 + index * note.width, line.y - 5, 0.8));
  return [header(guide('Page6.Header')), first, line, ...notes, taggedText(guide('Page6.Content2'), below(line))];
}

function wheelPage(): Container[] {
  const prize = (frame: string, y: number, key: string, fontSize: number): Container[] => {
    const sprite = guidePicture(frame, MARGIN, y);
    return [sprite, taggedText(guide(`Page8.${key}`), below(sprite, 0), fontSize)];
  };
  return [
    header(guide('Page8.Header')),
    guidePicture('ReelSpin', 500, 150),
    ...prize('Win1000x', 150, 'ContentRuong', 24),
    ...prize('WinFreeSpin', 250, 'ContentFree', 24),
    ...prize('WinUtilities', 450, 'ContentUtilities', 28),
  ];
}

function handsPage(): Container[] {
  const prize = (frame: string, y: number, key: string): Container[] => {
    const sprite = guidePicture(frame, MARGIN, y);
    return [sprite, plainText(guide(`Page9.${key}`), below(sprite))];
  };
  return [
    header(guide('Page9.Header')),
    guidePicture('ReelUtilities', 500, 150),
    ...prize('ItemDouble', 200, 'ContentX2'),
    ...prize('ItemTriple', 300, 'ContentX3'),
    ...prize('ItemUtilities', 400, 'ContentUtilities'),
  ];
}

function freeSpinsPage(): Container[] {
  const first = taggedText(guide('Page7.Content1'), 140);
  const line = taggedText(guide('Page7.Content1NextLine'), below(first));
  const second = taggedText(guide('Page7.Content2'), below(line));
  const third = taggedText(guide('Page7.Content3'), below(second));
  const notes = Object.values(NOTE_MOVIES)
    .sort()
    .map((movie, index) => {
      const isLarger = movie === NOTE_MOVIES[MonoItemIds.TIEN_500];
      const [frame, x, y] = [firstFrame(atlas.money, movie), line.x + line.width - 10 + 50 * index, line.y - 10];
      return isLarger ? picture(frame, x - 8, y - 7, 0.35) : picture(frame, x, y, 0.3);
    });
  const scatters = [-10, 50, 110].map((y) =>
    picture(firstFrame(atlas.item, `item${SCATTER}Run`), 210, third.y + y, 0.3),
  );
  return [header(guide('Page7.Header')), first, line, ...notes, second, third, ...scatters];
}

function extraReelPage(): Container[] {
  const reel = guidePicture('ReelFree', 570, 150, 0.8);
  const result = guidePicture('WinReelFree', 570, below(reel, 30), 0.8);
  const narrow = { fontSize: 22, width: 450 };
  return [
    header(guide('Page10.Header')),
    reel,
    result,
    plainText(guide('Page10.Content1'), 150, narrow),
    plainText(guide('Page10.Content2'), result.y, narrow),
  ];
}

export function guidePages(): Container[] {
  const pages = {
    page1: waysPage(),
    page2: bigSymbolsPage(),
    page4: symbolsPage(),
    page6: moneyPage(),
    page8: wheelPage(),
    page5: stakePage(),
    page9: handsPage(),
    page7: freeSpinsPage(),
    page10: extraReelPage(),
  };
  return Object.entries(pages).map(([label, children]) => {
    const page = tutorialPage(label, PAGE_WIDTH, PAGE_HEIGHT);
    page.addChild(...children);
    return page;
  });
}
