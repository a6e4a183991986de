import type { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { Pager } from '../../framework/tutorial/Pager.ts';
import { popupPictures } from '../../lineb/bar/buttons.ts';
import { SlidingTutorialBase } from '../../lineb/SlidingTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { titleStyle } from '../textStyles.ts';
import {
  DedOzirTutorialFirstPage,
  DedOzirTutorialFreeSpinPage,
  DedOzirTutorialLinePage,
  DedOzirTutorialSymbolPage,
  PAGE,
} from './pages.ts';

const PAGE_GAP = 50;
const ARROW = {
  atlas: atlas.popup,
  up: 'BtnNextUp',
  hover: 'BtnNextHover',
  down: 'BtnNextDown',
  disable: 'BtnNextDisable',
};

/** Its background takes no taps, so a tap beside the pages reaches the popup stack's shade and closes it. */
export class PopupTutorial extends SlidingTutorialBase {
  protected build(): void {
    this.y = -AppInfo.appRealHeight;
    this.addChild(centredSprite(texture(atlas.background, 'BGGuide'), POPUP_CENTRE.x, POPUP_CENTRE.y)).eventMode =
      'none';
    this.pager = this.addChild(
      new Pager({ x: 100, y: 110, width: 1067, height: 450, pageWidth: PAGE.width + PAGE_GAP }),
    );
    this.pager.onTurn = (page) => this.updateButtons(page);
    this.addPageButtons(ARROW, ARROW);
    this.btnBack.position.set(410, 622);
    // The arrow's picture points to the left.
    this.btnNext.scale.x = -1;
    this.btnNext.position.set(796 + this.btnNext.upSprite.width, 622);
    this.addExitButton(popupPictures(atlas.button, 'BtnPlay'), messageText('ExitTutorial'), titleStyle(40));
  }

  protected makePages(): Container[] {
    const pages = [
      new DedOzirTutorialFirstPage(),
      new DedOzirTutorialSymbolPage(),
      new DedOzirTutorialFreeSpinPage(),
      new DedOzirTutorialLinePage(),
    ];
    for (const page of pages) page.pivot.set(-PAGE_GAP, -100);
    return pages;
  }

  protected override onHidden(): void {
    const { popupController } = game();
    // Off the stack first, or the spin button beneath would wait for another second tap.
    popupController.checkPopupShow(this);
    popupController.onHidePopup(this);
  }
}
