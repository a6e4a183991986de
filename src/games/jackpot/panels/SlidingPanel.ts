import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import { ScrollList } from '../../shared/ScrollList.ts';
import { makeBackdrop, SHADE_ALPHA } from '../../slots/framework/shade.ts';
import { JackpotCompo } from '../JackpotCompo.ts';

export const PANEL_ATLAS = 'AtlasJackpotTopUser';
export const LIST_SIZE = { width: 830, height: 432 };

const BACKGROUND_Y = 190;
const SLIDE_SECONDS = 0.5;

/** The frame of both panels: a shade, a background with a scrolling list and a close button, sliding in from the left. */
export abstract class SlidingPanel extends JackpotCompo {
  protected background!: Sprite;
  protected list!: ScrollList;
  protected btnClose!: TextureButton;
  private _overlay!: Sprite;

  protected build(): void {
    this.visible = false;
    this._overlay = this.addChild(makeBackdrop(SHADE_ALPHA));
    this._overlay.mouseclick = () => this.hide();
    this.background = this.addChild(
      new Sprite({ texture: texture(PANEL_ATLAS, 'Background'), y: BACKGROUND_Y, eventMode: 'static' }),
    );
    this.background.setXToCenterScreen();
    const [x, y] = [this.background.x + 54, BACKGROUND_Y + 15];
    const thumb = { texture: texture('AtlasJackpotGeneral', 'ScrollThumb'), x: 1, width: 16, height: 209 };
    const bar = { x: x + LIST_SIZE.width + 2, y: y + 1, track: texture('AtlasJackpotGeneral', 'ScrollBar'), thumb };
    this.list = this.addChild(new ScrollList({ x, y, ...LIST_SIZE, bar }));
    const look = (state: string) => texture('AtlasJackpotButton', `btnClose_${state}`);
    this.btnClose = this.addChild(new TextureButton(look('UP'), look('HOVER'), look('DOWN'), 'btnClose'));
    this.btnClose.x = this.background.x + this.background.width;
    this.btnClose.mouseclick = () => this.hide();
  }

  override show(): void {
    this.visible = this._overlay.visible = true;
    gsap.fromTo(
      this,
      { x: -AppInfo.appRealWidth },
      { x: 0, duration: SLIDE_SECONDS, ease: 'back.out(1)', overwrite: true },
    );
  }

  override hide(): void {
    this._overlay.visible = false;
    const onComplete = (): void => void (this.visible = false);
    gsap.to(this, {
      x: AppInfo.appRealWidth,
      duration: SLIDE_SECONDS,
      ease: 'back.in(1)',
      overwrite: true,
      onComplete,
    });
  }

  updateScrollBar(): void {
    this.list.updateScrollBar();
  }
}
