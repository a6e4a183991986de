import { Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { tutorialPage } from '../../framework/tutorial/Pager.ts';
import { makePager } from '../popups/makePager.ts';
import { popupPicture, V88PopupBase } from '../popups/V88PopupBase.ts';
import { V88TutorialPage } from '../popups/V88TutorialPage.ts';

/** The symbols and how they win, on one page. */
export class PopupTutorial extends V88PopupBase {
  protected makeContent(): Container[] {
    const bgLeft = new Sprite(popupPicture('BgLeft'));
    const bgRight = new Sprite({ texture: popupPicture('BgRight'), x: bgLeft.width });
    const page = tutorialPage('itemTutorial', AppInfo.appRealWidth, AppInfo.appRealHeight);
    // The pager sets the page's x.
    page.addChild(new V88TutorialPage()).y = 100;
    const pager = makePager();
    pager.addPages([page]);
    return [bgLeft, bgRight, pager];
  }
}
