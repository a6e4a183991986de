import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { GuidePage, TOP_CENTRE, TOP_RIGHT, wrapped } from '../../lineb/GuidePage.ts';
import { atlas } from '../atlases.ts';
import { footerStyle, numberStyle } from '../textStyles.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** By symbol: what 1, 2, 3 … on a line pay for each coin bet on it. Without it the guide shows only the symbols. */
    ListPayDedOzir?: Record<number, readonly number[]>;
  }
}

export const PAGE = { width: 967, height: 460 };
const MIDDLE = PAGE.width / 2;

const guideText = (key: string): string => messageText(`Tutorial.${key}`);
const white = (): TextStyleRecord => footerStyle(18, 'white');

class DedOzirGuidePage extends GuidePage {
  constructor() {
    super(atlas.popup, PAGE);
    this.addCentred(
      'titlePage1',
      { ...footerStyle(42), fontWeight: 'bold', dropShadow: true, dropShadowDistance: 6, dropShadowAngle: 0.9 },
      -100,
    );
  }

  protected addCentred(key: string, style: TextStyleRecord, top: number): Text {
    return this.addText(guideText(key), { align: 'center', ...style }, MIDDLE, top, TOP_CENTRE);
  }
}

const PAYING_SYMBOLS = [3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14];
const TABLE = { x: 84, y: 25, columns: 4, pitchX: 235, pitchY: 128, pictureSize: 150 };

const payCard = drawnPlate(222, 118, {
  fill: 'rgba(0, 0, 0, 0.3)',
  edge: 'rgba(255, 226, 122, 0.4)',
  radius: 16,
  line: 2,
});

/** The pay table. */
export class DedOzirTutorialFirstPage extends DedOzirGuidePage {
  constructor() {
    super();
    PAYING_SYMBOLS.forEach((symbol, index) => {
      const x = TABLE.x + (index % TABLE.columns) * TABLE.pitchX;
      const y = TABLE.y + Math.floor(index / TABLE.columns) * TABLE.pitchY;
      this.addChild(new Sprite({ texture: payCard(), x: x - 62, y: y - 59 }));
      const [texture] = textures(atlas.itemSpin, `item${symbol}Run`);
      this.addChild(new Sprite({ texture: texture!, anchor: 0.5, x, y, scale: TABLE.pictureSize / texture!.height }));
      const pays = PreLoaderConfig.ListPayDedOzir?.[symbol] ?? [];
      const lines = pays.flatMap((pay, reels) => (pay > 0 ? [`${reels + 1} – ${pay}`] : [])).toReversed();
      this.addText(lines.join('\n'), numberStyle(20), x + 62, y, { x: 0, y: 0.5 });
    });
  }
}

export class DedOzirTutorialSymbolPage extends DedOzirGuidePage {
  constructor() {
    super();
    const body = { ...white(), fontFamily: fontName('fontAzuki') };
    const note = wrapped(body, 265, 'right');
    const wildText = this.addText(guideText('txtWildPage2'), note, 0, -10);
    this.addPicture('ItemWildPageSecond', wildText.width, -30);
    const scatter = this.addPicture('ItemScatterPageSecond', 800, -50);
    this.addText(guideText('txtScatterPage2'), note, scatter.x - 5, -10, TOP_RIGHT);
    this.addCentred('txtContentTilePage2', footerStyle(26), 100);
    const first = this.addText(guideText('txtContent1Page2'), body, 200, 150);
    const icon = this.addPicture('IconPageSecond', first.x + first.width + 10, 135);
    this.addText(guideText('txtContent2Page2'), body, icon.x + icon.width + 10, 150);
    this.addText(guideText('txtContent3Page2'), wrapped(body, 900, 'center'), 200, 170);
  }
}

/** For offers 1 to 3: the right edge of the name, the left edge of the description, and their top. */
const OFFER_ROWS = [
  [280, 340, 75],
  [250, 370, 120],
  [230, 410, 165],
] as const;

export class DedOzirTutorialFreeSpinPage extends DedOzirGuidePage {
  constructor() {
    super();
    this.addCentred('txtContentTilePage3', footerStyle(26), -20);
    this.addCentred('txtContent1Page3', white(), 30);
    this.addPicture('IconArmyPageThird', 240, 70);
    OFFER_ROWS.forEach(([nameX, descriptionX, y], index) => {
      this.addText(guideText(`txtNameFree${index + 1}Page3`), footerStyle(18), nameX, y, TOP_RIGHT);
      this.addText(guideText(`txtDesFree${index + 1}Page3`), white(), descriptionX, y);
    });
    this.addCentred('txtContent2Page3', footerStyle(18), 220);
    const rule = this.addCentred('txtContent3Page3', white(), 260);
    this.addPicture('IconScatterPageThird', rule.x + rule.width / 2 + 5, rule.y).anchor.y = 0.5;
    this.addCentred('txtContent4Page3', white(), 300);
  }
}

export class DedOzirTutorialLinePage extends DedOzirGuidePage {
  constructor() {
    super();
    const text = this.addCentred('txtContent1Page4', wrapped(white(), 650, 'center'), -40);
    const title = this.addCentred('txtContent2Page4', footerStyle(18), text.y + text.height + 70);
    this.addPicture('LinePageFourth', MIDDLE, title.y + title.height + 20).anchor.x = 0.5;
  }
}
