import { messageText } from '../../../../core/texts.ts';
import { indianSymbols } from '../../../../rules/slots/columnChoice.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { proseStyle, TutorialPage, widthOf } from './TutorialPage.ts';

const textsOf = (key: string, count: number): string[] =>
  Array.from({ length: count }, (_, index) => messageText(`${key}.${index}`));

const paragraphStyle = (width: number): TextStyleRecord => ({ ...proseStyle(32, width), lineHeight: 40 });

/** Spaces that leave room for a picture in a line of text. */
function gapFor(pictureWidth: number, style: TextStyleRecord): string {
  const underscore = Math.max(1, widthOf('_'.repeat(10), style) / 10);
  return ' '.repeat(Math.floor(pictureWidth / underscore) + 1);
}

export class IndianTutorialSymbolsPage extends TutorialPage {
  constructor() {
    super({ label: 'itemTutorial1' });
    this.addPicture('ListItemBig', 70, 110);
    this.addPicture('ListItemSmall', 25, 255);
    const wild = this.addSymbol(indianSymbols.wilds[0]!, -25, 325);
    const scatter = this.addSymbol(indianSymbols.scatter, 500, 350);
    this.addTagged('ContentWildTutorial1', proseStyle(24), wild.x + wild.width - 100, 430);
    this.addTagged('ContentScatterTutorial1', proseStyle(24), scatter.x + scatter.width - 70, 430);
  }
}

export class IndianTutorialScatterPage extends TutorialPage {
  constructor() {
    super({ label: 'itemTutorial2' });
    const style = { ...proseStyle(32), lineHeight: 33 };
    const column = (key: string, x: number) => this.addText(textsOf(key, 3).join('\n\n'), style, x, 150);
    const left = column('TxtContentScatter1', 95);
    const symbolX = left.x + left.width - 10;
    const [first] = [110, 175, 240].map((y) => this.addSymbol(indianSymbols.scatter, symbolX, y, 0.4));
    column('TxtContentScatter2', symbolX + first!.width - 10);
    this.addTagged('ContentTut2', proseStyle(30, 900), 95, 350);
  }
}

export class IndianTutorialLinesPage extends TutorialPage {
  constructor() {
    super({ label: 'itemTutorial3' });
    this.addTagged('ContentTut3', proseStyle(25, 900), 80, 140, { fontSize: 30 });
    this.addPicture('ListLinePay', 50, 225);
  }
}

export class IndianTutorialJackpotPage extends TutorialPage {
  constructor() {
    super({ label: 'itemTutorial4' });
    this.addTagged('ContentBonus1', proseStyle(28), 95, 130);
    this.addPicture('Jackpot', 95, 350);
  }
}

/** Two paragraphs with a picture inside a line of each. */
export class IndianTutorialBonusBoardPage extends TutorialPage {
  constructor() {
    super({ label: 'itemTutorial5' });
    const [x, y, style] = [150, 150, paragraphStyle(800)];
    const [before = '', after] = textsOf('ContentBonus3', 2);
    const items = this.addPicture('ListItemBonus', x + widthOf(before, style), y - 10);
    const first = this.addText(`${before}${gapFor(items.width, style)}${after}`, style, x, y);

    const secondY = y + first.height + 20;
    const [lineAbove, start = '', end] = textsOf('ContentBonus4', 3);
    const arrows = this.addPicture('ListArrowBonus', x + widthOf(start, style), secondY + 30);
    this.addText(`${lineAbove}${start}${gapFor(arrows.width, style)}${end}`, style, x, secondY);
  }
}

/** The prizes of the board, row by row. */
const REWARDS = [
  { frame: 'TuTruong', text: 'ContentRewardChief' },
  { frame: 'Scatter', text: 'ContentRewardScatter' },
  { frame: 'RateThree', text: 'ContentRewardRate3' },
  { frame: 'RateFive', text: 'ContentRewardRate5' },
];

export class IndianTutorialBonusRewardPage extends TutorialPage {
  constructor() {
    super({ label: 'itemTutorial6' });
    const [x, y, style] = [80, 150, paragraphStyle(850)];
    const lines = textsOf('ContentBonusEnd', 2);
    this.addPicture('ListReward', x + widthOf(lines[0]!, style), y - 15);
    const top = y + this.addText(lines.join('\n'), style, x, y).height + 20;
    REWARDS.forEach(({ frame, text }, index) => {
      const picture = this.addPicture(frame, x + (index % 2) * 500, top + Math.floor(index / 2) * 90);
      const label = this.addText(messageText(text), proseStyle(32, 410), picture.x + picture.width + 10, 0);
      label.y = picture.y + (picture.height - label.height) / 2;
    });
  }
}
