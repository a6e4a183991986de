import type { Container, Texture } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { PagedTutorialBase } from '../../parts/tutorial/PagedTutorialBase.ts';
import type { TutorialLook } from '../../parts/tutorial/PagedTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { LIST_THAN_THU_ID, symbols } from '../symbols.ts';
import { captionHoverStyle, captionStyle } from '../textStyles.ts';
import { cardsPage } from './cardsPage.ts';
import { linesPage } from './linesPage.ts';
import { paysPage } from './paysPage.ts';
import { rulesText } from './texts.ts';

const pictures = (up: string, hover: string): ButtonPictures => ({ atlas: atlas.button, up, hover });
const picture = (symbol: number): Texture => textures(atlas.item, `item${symbol}Run`)[0]!;

export class PopupTutorial extends PagedTutorialBase {
  protected override readonly clicksWhenClosed = true;

  constructor(owner: PopupOwner) {
    // It reaches beyond the stage's right edge, so a tap between the panel and that edge doesn't close it.
    super(owner, 1280, 500);
  }

  protected get look(): TutorialLook {
    return {
      background: texture(atlas.background, 'BackgroundTutorial'),
      title: captionStyle(50),
      exit: pictures('BtnExitTutorialEnable', 'BtnExitTutorialHover'),
      exitCaption: { text: messageText('ExitTutorial'), normal: captionStyle(32), hover: captionHoverStyle(32) },
      next: pictures('BtnNextTutorialUp', 'BtnNextTutorialHover'),
      back: pictures('BtnBackTutorialUp', 'BtnBackTutorialHover'),
      page: { x: 11, y: 70, ease: 'power2.out' },
    };
  }

  protected makePages(): Container[] {
    return [this._symbolsPage(), paysPage(), linesPage(), this._bonusPage()];
  }

  private _symbolsPage(): Container {
    const { gameBoard } = game();
    const stakes = gameBoard.listCoinJackpotConfig.map((stake) => Coin(gameBoard.setBetRate(stake)));
    const stakesText = stakes.length > 0 ? StringUtils.formatString(rulesText('jackpotStakes'), ...stakes) : '';
    const jackpot = `${rulesText('jackpot')} ${stakesText}`.trim();
    return cardsPage('symbols', [
      { pictures: [picture(symbols.wild)], title: rulesText('wildTitle'), text: rulesText('wild') },
      {
        pictures: [picture(symbols.scatter)],
        title: rulesText('freeTitle'),
        text: rulesText('free'),
      },
      { pictures: [picture(symbols.jackpot)], title: rulesText('jackpotTitle'), text: jackpot },
    ]);
  }

  private _bonusPage(): Container {
    return cardsPage('bonus', [
      {
        pictures: LIST_THAN_THU_ID.slice(0, 3).map(picture),
        title: rulesText('meterTitle'),
        text: rulesText('meter'),
      },
      {
        pictures: [texture(atlas.bonusGame, 'CoinNormal')],
        title: rulesText('pickTitle'),
        text: rulesText('pick'),
      },
      {
        pictures: textures(atlas.bonusGame, 'ItemsCoin').slice(0, 3),
        title: rulesText('prizeTitle'),
        text: rulesText('prize'),
      },
    ]);
  }
}
