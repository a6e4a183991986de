import { Container, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { PagedTutorialBase } from '../../parts/tutorial/PagedTutorialBase.ts';
import type { TutorialLook } from '../../parts/tutorial/PagedTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { cookies } from '../textStyles.ts';
import { guidePages } from './guidePages.ts';

/** The page area is this much smaller than the plate. */
const margins = { width: 190, height: 150 };

/** A yellow text with a dark pink copy `depth` pixels below and to the right of it. */
function shadowedText(key: string, size: number, position: PointData, depth: number): Container {
  const layer = (fill: string, at: number): Text =>
    new Text({ text: messageText(key), style: toTextStyle({ ...cookies(size), fill }), anchor: 0.5, x: at, y: at });
  return new Container({ position, eventMode: 'none', children: [layer('#af0040', depth), layer('#f8cf18', 0)] });
}

/** The rules, on four pages. */
export class PopupTutorial extends PagedTutorialBase {
  protected get look(): TutorialLook {
    const background = texture(atlas.background, 'BackgroundTutorial');
    const button = (up: string) => ({ atlas: atlas.button, up });
    return {
      background,
      exit: button('btnExitTutorial'),
      next: button('BtnNextTutorialUp'),
      back: button('BtnBackTutorialUp'),
      page: { x: margins.width / 2, y: margins.height / 2, ...this._pageSize(background) },
    };
  }

  override initBackGround(): void {
    super.initBackGround();
    const header = this.addChild(new Container({ x: this.look.background.width / 2, y: -10 }));
    header.addChild(new Sprite({ texture: texture(atlas.popup, 'TitlePopupTutorial'), anchor: 0.5 }));
    header.addChild(shadowedText('titleTutorial', 40, { x: 0, y: 20 }, 2));
  }

  protected makePages(): Container[] {
    const { width, height } = this._pageSize(this.look.background);
    return guidePages(width, height);
  }

  protected override placeButtons(plate: Texture): void {
    const { btnExit } = this;
    const { width, height } = btnExit;
    btnExit.position.set((plate.width - width) / 2 - 3, plate.height - height / 2 - 10);
    btnExit.addChild(shadowedText('ExitTutorial', 36, { x: width / 2, y: height / 2 }, 4));
    this.btnNext.position.set(1055, 250);
    this.btnBack.position.set(30, 250);
  }

  private _pageSize({ width, height }: Texture): { width: number; height: number } {
    return { width: width - margins.width, height: height - margins.height };
  }
}
