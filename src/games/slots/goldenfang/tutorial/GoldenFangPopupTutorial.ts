import { Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { makeBackdrop } from '../../framework/shade.ts';
import { Pager } from '../../framework/tutorial/Pager.ts';
import { SlidingTutorialBase } from '../../lineb/SlidingTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { titleStyle } from '../textStyles.ts';
import { GoldenFangTutorialDragonPage, GoldenFangTutorialSymbolPage, PAGE } from './pages.ts';

const ARROW_MARGIN = 20;

const arrow = (name: string): ButtonPictures => ({
  atlas: atlas.popup,
  up: `${name}Up`,
  hover: `${name}Hover`,
  disable: `${name}Disabled`,
});

export class GoldenFangPopupTutorial extends SlidingTutorialBase {
  protected build(): void {
    const background = this.addChild(makeBackdrop(texture(atlas.background, 'BGGuide')));
    background.mouseclick = () => this.hide();
    this.pager = this.addChild(new Pager({ x: 130, y: 38, ...PAGE, pageWidth: PAGE.width }));
    this.pager.onSettled = (page) => this.updateButtons(page);
    this.addChild(
      new Sprite({ texture: texture(atlas.background, 'BorderBGGuide'), x: 128, y: 28, eventMode: 'none' }),
    );

    this.addPageButtons(arrow('BtnBack'), arrow('BtnNext'));
    const { width, height } = this.btnNext.upSprite;
    const y = (AppInfo.appRealHeight - height) / 2;
    this.btnBack.position.set(ARROW_MARGIN, y);
    this.btnNext.position.set(AppInfo.appRealWidth - ARROW_MARGIN - width, y);
    const exit = { atlas: atlas.popup, up: 'BtnExitUp', hover: 'BtnExitHover', down: 'BtnExitDown' };
    this.addExitButton(exit, messageText('exit'), titleStyle(22));
  }

  protected makePages(): Container[] {
    return [new GoldenFangTutorialSymbolPage(), new GoldenFangTutorialDragonPage()];
  }
}
