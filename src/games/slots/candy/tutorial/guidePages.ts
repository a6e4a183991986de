import { Container, Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { CandyConstants as C, NO_COLOR } from '../../../../rules/slots/candy/CandyConstants.ts';
import { candyCode } from '../../../../rules/slots/candy/CandyGrid.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { tutorialPage } from '../../framework/tutorial/Pager.ts';
import { candyPicture } from '../board/candyPictures.ts';
import { pony, yellowFace } from '../textStyles.ts';
import { guideText } from './guideTexts.ts';
import type { GuideTextKey } from './guideTexts.ts';

/** A line of candies, by their codes, and what it means. */
type Rule = [text: GuideTextKey, candies: number[]];

const plain = (color: number, count: number): number[] => Array<number>(count).fill(candyCode(color));
const stripe = candyCode(C.COLOR_GREEN, C.TYPE_SOC_NGANG);
const upright = candyCode(C.COLOR_RED, C.TYPE_SOC_DOC);
const block = candyCode(C.COLOR_BLUE, C.TYPE_BLOCK);
const bomb = candyCode(NO_COLOR, C.TYPE_COLOR_BOMB);

const pages: { title: GuideTextKey; rules: Rule[] }[] = [
  {
    title: 'playTitle',
    rules: [
      ['match', plain(C.COLOR_RED, 3)],
      ['cascade', [C.COLOR_BLUE, C.COLOR_YELLOW, C.COLOR_GREEN, C.COLOR_PURPLE].map((color) => candyCode(color))],
      ['pay', plain(C.COLOR_ORANGE, 1)],
    ],
  },
  {
    title: 'specialsTitle',
    rules: [
      ['stripe', [stripe, upright]],
      ['block', [block]],
      ['bomb', [bomb]],
    ],
  },
  {
    title: 'pairsTitle',
    rules: [
      ['cross', [stripe, upright]],
      ['strike', [bomb, block]],
      ['twoBombs', [bomb, bomb]],
    ],
  },
  {
    title: 'extrasTitle',
    rules: [
      ['freeSpins', [stripe, ...plain(C.COLOR_YELLOW, 1), block]],
      ['bonus', [upright, block]],
      ['jackpot', [bomb, bomb, bomb]],
    ],
  },
];

const layout = { titleY: 26, rulesY: 66, gap: 10, margin: 16, picturesWidth: 290, candy: 62 };

export function guidePages(width: number, height: number): Container[] {
  return pages.map(({ title, rules }, index) => {
    const page = tutorialPage(`page${index}`, width, height);
    const style = toTextStyle(yellowFace(34, 2));
    page.addChild(new Text({ text: guideText(title), style, anchor: 0.5, x: width / 2, y: layout.titleY }));
    const step = (height - layout.rulesY) / rules.length;
    rules.forEach((rule, row) => {
      const line = page.addChild(ruleLine(rule, width - 2 * layout.margin, step - layout.gap));
      line.position.set(layout.margin, layout.rulesY + row * step);
    });
    return page;
  });
}

function ruleLine([key, candies]: Rule, width: number, height: number): Container {
  const { picturesWidth, candy, margin } = layout;
  const y = height / 2;
  const pictures = candies.map((code, index) => {
    const x = picturesWidth / 2 + (index - (candies.length - 1) / 2) * candy;
    return new Sprite({ texture: candyPicture(Math.floor(code / 10), code % 10), anchor: 0.5, x, y });
  });
  const text = new Text({
    text: StringUtils.formatString(guideText(key), String(PreLoaderConfig.JumpBet)),
    style: toTextStyle({ ...pony(23), wordWrap: true, wordWrapWidth: width - picturesWidth - margin }),
    anchor: { x: 0, y: 0.5 },
    position: { x: picturesWidth, y },
  });
  return new Container({ children: [Graphics.RoundedRect(0, 0, width, height, 20, 0, 0.3), ...pictures, text] });
}
