import { gsap } from 'gsap';
import { Rectangle } from 'pixi.js';
import type { Container, Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { PagedTutorialBase } from '../../parts/tutorial/PagedTutorialBase.ts';
import type { TutorialLook } from '../../parts/tutorial/PagedTutorialBase.ts';
import { atlas } from '../atlases.ts';
import { buttonPictures, lettering } from '../looks.ts';
import { guidePages, PAGE_WIDTH } from './guidePages.ts';

/** From an arrow's middle: the pictures are too small for a finger, and the exit button begins 40 px away. */
const ARROW_REACH = 32;
const PULSE = { scaleX: 1.1, scaleY: 1.1, duration: 0.5, ease: 'none', yoyo: true, repeat: -1 };

/** The guide: nine pages, and two arrows that pulse while they lead somewhere. */
export class PopupTutorial extends PagedTutorialBase {
  protected get look(): TutorialLook {
    const background = texture(atlas.background, 'BackgroundTutorial');
    const size = { width: background.width - 26, height: background.height - 95 };
    const arrow = { ...buttonPictures('BtnNextTutorial'), disable: 'BtnNextTutorialDisable' };
    const caption = lettering('fontHanzel', 30);
    return {
      background,
      title: lettering('fontHanzel', 40, '#ffe27a'),
      titleKey: 'titleTutorial',
      titleY: 60,
      exit: { atlas: atlas.button, up: 'BtnExitTutorial' },
      exitCaption: { text: messageText('ExitTutorial'), normal: caption, hover: caption },
      next: arrow,
      back: arrow,
      page: { x: 0, y: 0, ...size, window: { x: 13, y: 0, ...size }, pageWidth: PAGE_WIDTH },
    };
  }

  protected makePages(): Container[] {
    return guidePages();
  }

  protected override placeButtons({ width, height }: Texture): void {
    const { btnExit, btnBack, btnNext } = this;
    const exitWidth = btnExit.upSprite.width;
    btnExit.position.set((width - exitWidth) / 2 - 3, height - 85);
    btnExit.labelName!.y += 2;
    btnNext.position.set(btnExit.x + exitWidth + 40, btnExit.y + 30);
    btnBack.position.set(btnExit.x - 40, btnExit.y + 30);
    btnBack.rotation = Math.PI;
    for (const arrow of [btnBack, btnNext]) {
      const { width: w, height: h } = arrow.upSprite;
      arrow.pivot.set(w / 2, h / 2);
      arrow.hitArea = new Rectangle(0, 0, w, h).pad(Math.max(0, ARROW_REACH - w / 2));
    }
  }

  protected override updateButtons(page: number): void {
    super.updateButtons(page);
    for (const arrow of [this.btnBack, this.btnNext]) {
      if (arrow.enabled) this.effectTweenButtonNext(arrow);
      else this.stopTweenButtonNext(arrow);
    }
  }

  effectTweenButtonNext(arrow: Container): void {
    this.stopTweenButtonNext(arrow);
    gsap.to(arrow, PULSE);
  }

  stopTweenButtonNext(arrow: Container): void {
    gsap.killTweensOf(arrow);
    arrow.scale.set(1);
  }
}
