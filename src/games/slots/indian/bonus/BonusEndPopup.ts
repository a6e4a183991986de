import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { makeShade } from '../../framework/shade.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { popupStyle } from '../textStyles.ts';

/** Header, middle line and footer. */
const LINES = [
  { y: -80, size: 40 },
  { y: 0, size: 58 },
  { y: 100, size: 40 },
];
const GROW = { scaleX: 1, scaleY: 1, duration: 1, ease: 'back.out(1.5)' };
const STAGGER_SECONDS = 0.25;

/** The three lines for what was won; an empty one is left out. `coins` is the shown amount, or '' for none. */
function endTexts(coins: string, freeSpins: number): string[] {
  const [header, spins, footer] = [0, 1, 2].map((line) => messageText(`txtEndBonusGame.${line}`)) as [
    string,
    string,
    string,
  ];
  if (coins && freeSpins > 0) return [`${header} ${coins}`, StringUtils.formatString(spins, freeSpins), footer];
  if (coins) return [header, coins, footer];
  if (freeSpins > 0) return [header, `${freeSpins}${messageText('TxtFreeSpin')}`, footer];
  return ['', messageText('TxtNotWin'), ''];
}

/** Shows what the bonus game has won. It has no button: a count-down ends it. */
export class BonusEndPopup extends Container {
  /** `coins` is a server amount. */
  constructor(coins: number, freeSpins: number) {
    super({ label: 'popupEndBonus' });
    const plate = new Container({ ...POPUP_CENTRE, scale: 0.1, eventMode: 'none' });
    this.addChild(makeShade(), plate);
    plate.addChild(new Sprite({ texture: texture(atlas.background, 'BackgroundFreeSprin'), anchor: 0.5 }));
    const texts = endTexts(coins > 0 ? Coin(game().gameBoard.setBetRate(coins)) : '', freeSpins);
    const lines = LINES.flatMap(({ y, size }, index) =>
      texts[index] ? [plate.addChild(centredText(texts[index], popupStyle(size), 0, y))] : [],
    );
    for (const line of lines) line.scale.set(0);
    for (const [index, piece] of [plate, ...lines].entries()) {
      gsap.to(piece, { ...GROW, delay: index * STAGGER_SECONDS });
    }
  }
}
