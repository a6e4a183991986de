import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { whiteStyle } from '../textStyles.ts';

const ROWS = [
  { y: 360, key: 'txtRow1Tutorial', icons: ['BgStar', 'BgWild'] },
  { y: 420, key: 'txtRow2Tutorial', icons: ['BgStar', 'BgNumber'] },
  { y: 510, key: 'txtRow3Tutorial', icons: ['BgStar'] },
];
const ROW = { x: 110, width: 1060, gap: 12 };
const LEFT_MIDDLE = { x: 0, y: 0.5 };

const picture = (name: string): Texture => texture(atlas.bonusBackground, name);

/** Icons side by side, and then a text. */
class V88BonusTutorialRow extends Container {
  constructor(text: string, icons: Texture[]) {
    super();
    let x = 0;
    for (const icon of icons) x += this.addChild(new Sprite({ texture: icon, anchor: LEFT_MIDDLE, x })).width + ROW.gap;
    const style = toTextStyle({ ...whiteStyle(22), wordWrap: true, breakWords: true, wordWrapWidth: ROW.width - x });
    this.addChild(new Text({ text, style, anchor: LEFT_MIDDLE, x }));
  }
}

/** The rules of the bonus game, over the whole stage. */
export class V88BonusTutorialPanel extends Container {
  constructor() {
    super();
    this.addChild(
      new Sprite(picture('BgTutorial')),
      centredSprite(picture('TitleTutorial'), 640, 70),
      centredSprite(picture('SymbolTutorial'), 640, 155),
    );
    for (const { y, key, icons } of ROWS) {
      this.addChild(new V88BonusTutorialRow(messageText(`BonusGame.${key}`), icons.map(picture))).position.set(
        ROW.x,
        y,
      );
    }
  }
}
