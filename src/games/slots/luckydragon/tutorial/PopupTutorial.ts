/*
 * Builds the four pages of the tutorial and describes the frame around them. The base class takes
 * pictures, styles and captions from look, and the pages from makePages. The pages on pays and
 * lines come from functions of their own; the other two are put together here as cards from
 * symbols, texts and the jackpot stakes of the board.
 */
import type { Container, Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { PagedTutorialBase } from '../../framework/tutorial/PagedTutorialBase.ts';
import type { TutorialLook } from '../../framework/tutorial/PagedTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { symbols } from '../symbols.ts';
import { captionHoverStyle, captionStyle, numberStyle } from '../textStyles.ts';
import { cardsPage } from './cardsPage.ts';
import { linesPage } from './linesPage.ts';
import { paysPage } from './paysPage.ts';

/**
 * Names no pressed or disabled picture, just the normal and the hover one.
 */
const pictures = (up: string, hover: string): ButtonPictures => ({ atlas: atlas.button, up, hover });
/**
 * The first frame stands for the whole movie: symbol 4 is taken from item4Run. The atlas must hold
 * at least one frame under that name.
 */
const picture = (symbol: number): Texture => textures(atlas.item, `item${symbol}Run`)[0]!;

export class PopupTutorial extends PagedTutorialBase {
  protected get look(): TutorialLook {
    return {
      background: texture(atlas.background, 'BackgroundTutorial'),
      title: numberStyle(50),
      exit: pictures('BtnExitTutorialEnable', 'BtnExitTutorialHover'),
      exitCaption: { text: messageText('ExitTutorial'), normal: captionStyle(32), hover: captionHoverStyle(32) },
      next: pictures('BtnNextTutorialUp', 'BtnNextTutorialHover'),
      back: pictures('BtnBackTutorialUp', 'BtnBackTutorialHover'),
      page: { x: 11, y: 70 },
    };
  }

  protected makePages(): Container[] {
    // The order of this array is the order of the pages.
    return [this.symbolsPage(), paysPage(), linesPage(), this.bonusPage()];
  }

  private symbolsPage(): Container {
    const { gameBoard } = game();
    // Each configured stake is converted by the board and then formatted as coins. The results go
    // into the message as separate arguments in the order of the configuration, so its
    // placeholders have to follow that order.
    const stakes = gameBoard.listCoinJackpotConfig.map((stake) => Coin(gameBoard.setBetRate(stake)));
    const jackpot = StringUtils.formatString(messageText('TutorialJackpot'), ...stakes);
    return cardsPage('symbols', [
      { pictures: [picture(symbols.wild)], title: messageText('TutorialWildTitle'), text: messageText('TutorialWild') },
      {
        pictures: [picture(symbols.scatter)],
        title: messageText('TutorialFreeTitle'),
        text: messageText('TutorialFree'),
      },
      { pictures: [picture(symbols.jackpot)], title: messageText('TutorialJackpotTitle'), text: jackpot },
    ]);
  }

  private bonusPage(): Container {
    // Both slices show at most three pictures, the first of the list and of the atlas. As picture
    // goes straight to map, a second parameter added to it would receive the index.
    return cardsPage('bonus', [
      {
        pictures: symbols.beasts.slice(0, 3).map(picture),
        title: messageText('TutorialMeterTitle'),
        text: messageText('TutorialMeter'),
      },
      {
        pictures: [texture(atlas.bonusGame, 'CoinNormal')],
        title: messageText('TutorialPickTitle'),
        text: messageText('TutorialPick'),
      },
      {
        pictures: textures(atlas.bonusGame, 'ItemsCoin').slice(0, 3),
        title: messageText('TutorialPrizeTitle'),
        text: messageText('TutorialPrize'),
      },
    ]);
  }
}
