/*
 * Builds the look, pages and button row of a paged tutorial popup and hands them to
 * PagedTutorialBase. Every position in the look is worked out from the background texture, so
 * frame and page window follow that picture. The pages come from guidePages, and
 * updateListInfoBonus later rewrites the multipliers on one of them in place, without building the
 * pages again.
 */
import type { Container, Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { threeLooks } from '../../framework/bar/SlotButton.ts';
import { PagedTutorialBase } from '../../parts/tutorial/PagedTutorialBase.ts';
import type { TutorialLook } from '../../parts/tutorial/PagedTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { alberta, GOLD } from '../looks.ts';
import { guidePages, PAGE_WIDTH, showMultipliers } from './guidePages.ts';

const BUTTON_GAP = 10;

export class PopupTutorial extends PagedTutorialBase {
  protected get look(): TutorialLook {
    const background = texture(atlas.background, 'BackgroundTutorial');
    const [width, height] = [background.width - 133, background.height - 188];
    // The window is 20 pixels taller than the page: a background 700 high gives a page of 512 and
    // a window of 532.
    const window = { x: 65, y: 85, width, height: height + 20 };
    return {
      background,
      title: alberta(40, { fill: GOLD }),
      titleKey: 'titleTutorial',
      titleY: 60,
      exit: threeLooks(atlas.button, 'BtnExitTutorial', 'Enable'),
      exitCaption: { text: messageText('ExitTutorial'), normal: alberta(30), hover: alberta(30) },
      next: { ...threeLooks(atlas.button, 'BtnNextTutorial'), disable: 'BtnNextTutorialDisable' },
      back: { ...threeLooks(atlas.button, 'BtnBackTutorial'), disable: 'BtnBackTutorialDisable' },
      page: { x: 10, y: 0, width, height, window, pageWidth: PAGE_WIDTH },
    };
  }

  updateListInfoBonus(): void {
    // The label comes from guidePages, which numbers its builders from 1, so moving the bonus page
    // there means changing it here.
    const page = this.pager.getChildByLabel('page3', true);
    if (page) showMultipliers(page, 'x');
  }

  protected makePages(): Container[] {
    return guidePages();
  }

  protected override placeButtons({ width, height }: Texture): void {
    const { btnExit, btnBack, btnNext } = this;
    // The exit button goes first, because the other two take their place from its x and width.
    btnExit.position.set((width - btnExit.width) / 2 - 3, height - 70);
    btnNext.position.set(btnExit.x + btnExit.width + BUTTON_GAP, btnExit.y);
    btnBack.position.set(btnExit.x - BUTTON_GAP - btnBack.width, btnExit.y);
  }
}
