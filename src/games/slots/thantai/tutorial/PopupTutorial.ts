import type { Container, Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { PagedTutorialBase, tutorialPage } from '../../parts/tutorial/PagedTutorialBase.ts';
import type { TutorialLook } from '../../parts/tutorial/PagedTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { captionStyle } from '../textStyles.ts';
import * as pages from './pages.ts';

const PAGE = { x: 38, y: 105, margins: 75 };

const pictures = (up: string, hover: string): ButtonPictures => ({ atlas: atlas.button, up, hover });

/** The rules. Every number in them comes from the pictures and the language file. */
export class PopupTutorial extends PagedTutorialBase {
  protected override readonly clicksWhenClosed = true;

  protected get look(): TutorialLook {
    const background = texture(atlas.bg, 'BackgroundTutorial');
    const [width, caption] = [background.width - PAGE.margins, captionStyle(32)];
    return {
      background,
      title: { ...captionStyle(50), stroke: '#c01010', strokeThickness: 5 },
      titleKey: 'titleTutorial',
      titleY: 90,
      exit: { ...pictures('BtnExitTutorialEnable', 'BtnExitTutorialHover'), down: 'BtnExitTutorialDown' },
      exitCaption: { text: messageText('ExitTutorial'), normal: caption },
      next: pictures('BtnNextTutorialUp', 'BtnNextTutorialHover'),
      back: pictures('BtnBackTutorialUp', 'BtnBackTutorialHover'),
      page: { x: PAGE.x, y: PAGE.y, width, pageWidth: width, ease: 'power2.out' },
    };
  }

  protected makePages(): Container[] {
    const { background } = this.look;
    return [
      new pages.ThanTaiTutorialSymbolsPage(),
      new pages.ThanTaiTutorialPayoutPage(),
      new pages.ThanTaiTutorialLinesPage(),
      new pages.ThanTaiTutorialBonusPage(),
    ].map((content, index) => {
      const page = tutorialPage(
        `itemTutorial${index + 1}`,
        background.width - PAGE.margins,
        background.height - PAGE.y,
      );
      page.addChild(content);
      return page;
    });
  }

  protected override placeButtons({ width, height }: Texture): void {
    const { btnExit, btnBack, btnNext } = this;
    btnExit.position.set((width - btnExit.width) / 2, height - 40 - btnExit.height);
    btnExit.labelName!.y += 5;
    btnNext.position.set(btnExit.x + btnExit.width + 20, btnExit.y);
    btnBack.position.set(btnExit.x - 20 - btnBack.width, btnExit.y + 5);
  }
}
