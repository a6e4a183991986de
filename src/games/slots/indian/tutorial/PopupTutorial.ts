import type { Container, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { PagedTutorialBase, tutorialPage } from '../../parts/tutorial/PagedTutorialBase.ts';
import type { TutorialLook } from '../../parts/tutorial/PagedTutorialBase.ts';
import { atlas, buttonPictures } from '../atlases.ts';
import { bold, outlined } from '../textStyles.ts';
import * as pages from './pages.ts';

const PAGE_MARGIN = 95;
const BUTTON_GAP = 20;
/** The back button and the exit button's word stand this much lower than the rest. */
const LOWER = 5;

const arrow = (name: string) => ({ atlas: atlas.button, up: `${name}Up`, hover: `${name}Hover` });

export class PopupTutorial extends PagedTutorialBase {
  protected override readonly clicksWhenClosed = true;

  protected get look(): TutorialLook {
    const background = texture(atlas.scene, 'BackgroundTutorial');
    const width = background.width - 2 * PAGE_MARGIN;
    const word = bold('fontKimberley', 32);
    return {
      background,
      title: { ...outlined('fontKimberley', 60, '#be2704', 5), fill: ['#ffffff', '#feffa9', '#fdff48', '#ffb02e'] },
      titleKey: 'titleTutorial',
      titleY: 75,
      exit: buttonPictures('BtnExitTutorial', 'Enable'),
      exitCaption: { text: messageText('ExitTutorial'), normal: word },
      next: arrow('BtnNextTutorial'),
      back: arrow('BtnBackTutorial'),
      page: { x: PAGE_MARGIN, y: 0, width, height: background.height, pageWidth: width, ease: 'power2.out' },
      updatesButtonsAtOnce: true,
    };
  }

  protected makePages(): Container[] {
    return [
      new pages.IndianTutorialSymbolsPage(),
      new pages.IndianTutorialScatterPage(),
      new pages.IndianTutorialLinesPage(),
      new pages.IndianTutorialJackpotPage(),
      new pages.IndianTutorialBonusBoardPage(),
      new pages.IndianTutorialBonusRewardPage(),
    ].map((content) => {
      const { width = 0, height = 0 } = this.look.page;
      const page = tutorialPage('page', width, height);
      page.addChild(content);
      return page;
    });
  }

  /** The buttons hang below the panel. */
  protected override placeButtons({ width, height }: Texture): void {
    const { btnExit, btnBack, btnNext } = this;
    btnExit.position.set((width - btnExit.width) / 2, height);
    btnNext.position.set(btnExit.x + btnExit.width + BUTTON_GAP, height);
    btnBack.position.set(btnExit.x - BUTTON_GAP - btnBack.width, height + LOWER);
    if (btnExit.labelName) btnExit.labelName.y += LOWER;
  }

  override setToCenterScreen(): void {
    super.setToCenterScreen();
    this.y = (AppInfo.appRealHeight - this.btnExit.y - this.btnExit.height) / 2;
  }
}
