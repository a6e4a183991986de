import { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { MultiStyleText } from '../../../../ui/extensions/MultiStyleText.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { atlas } from '../atlases.ts';
import { symbolFrames, symbols } from '../symbols.ts';

/** Colours of the words for wild, scatter, bonus symbol and free spins, by their tag. */
const TAGS = { w: { fill: '#ffd23a' }, sc: { fill: '#7dff8a' }, bn: { fill: '#ff9ad0' }, fr: { fill: '#7fd4ff' } };

const picture = (frame: string, x: number, y: number): Sprite =>
  new Sprite({ texture: texture(atlas.tutorial, frame), x, y });
const symbol = (id: number, x: number, y: number): Sprite => new Sprite({ texture: symbolFrames(id)[0]!, x, y });
const rightOf = ({ x, width }: Container): number => x + width;

function words(key: string, x: number, y: number, align: 'left' | 'center' = 'left'): MultiStyleText {
  const plain = { fontFamily: fontName('fontAzuki'), fontSize: 24, fill: '#ffffff', align };
  const text = new MultiStyleText(messageText(key), { ...TAGS, default: plain });
  text.anchor.set(align === 'center' ? 0.5 : 0);
  text.position.set(x, y);
  return text;
}

export class ThanTaiTutorialSymbolsPage extends Container {
  constructor() {
    super();
    const boy = this.addChild(picture('itemBoy', 200, 20));
    const girl = this.addChild(picture('itemGirl', rightOf(boy) + 100, 20));
    const flower = this.addChild(picture('itemHoa', rightOf(girl) + 100, 40));
    this.addChild(picture('itemQuat', rightOf(flower) + 100, 40));
    const wild = this.addChild(symbol(symbols.wild, 50, 190));
    const scatter = this.addChild(symbol(symbols.scatter, 500, 190));
    this.addChild(
      words('ContentWildTutorial1', rightOf(wild) - 25, 225),
      words('ContentScatterTutorial1', rightOf(scatter) - 25, 225),
      words('ContentBottomTut1', 600, 360, 'center'),
    );
  }
}

export class ThanTaiTutorialPayoutPage extends Container {
  constructor() {
    super();
    this.addChild(picture('listTraThuong', 100, 20), words('ContentTut2', 100, 170), picture('GameScreen', 680, 165));
  }
}

export class ThanTaiTutorialLinesPage extends Container {
  constructor() {
    super();
    this.addChild(words('ContentTut3', 550, 30, 'center'), picture('ListLine', 250, 70));
  }
}

export class ThanTaiTutorialBonusPage extends Container {
  constructor() {
    super();
    this.addChild(picture('BonusScreen', 700, 200));
    const bonus = this.addChild(symbol(symbols.bonus, 50, -50));
    this.addChild(words('ContentBonus1', rightOf(bonus) - 20, 50), words('ContentBonus2', 80, 200));
  }
}
