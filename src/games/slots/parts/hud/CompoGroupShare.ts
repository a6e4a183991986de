import { gsap } from 'gsap';
import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { stage } from '../../../../ui/stage.ts';
import { keepClear } from '../../../../ui/widgets/keepClear.ts';
import { MovieButton } from '../../../../ui/widgets/MovieButton.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { shareEntries, shareLink } from '../../framework/hud/share.ts';
import type { ShareKind } from '../../framework/hud/share.ts';

/** Where the fan begins, in radians, by the number of its buttons. */
const begins = [0, 1.6, 0.78, 0.53, 0.4, 0.3];
const radius = 100;
const seconds = 0.5;

const names: Record<ShareKind, string> = { facebook: 'btnShareFB', messenger: 'btnShareMS' };

export type ShareFrames = [up: string, hover: string, down: string, disable?: string];

/** One button that opens into a fan of share buttons below it. */
export class CompoGroupShare extends SlotCompo {
  isShow = false;
  private _main!: MovieButton;
  private readonly _fan = new Container({ label: 'groupButton' });
  private readonly _buttons: { view: MovieButton; toX: number; toY: number }[] = [];
  /** Closes the fan of a phone; a mouse only has to leave it. */
  private readonly _outside = new Sprite({ texture: Texture.WHITE, alpha: 0, visible: false, label: 'outside' });

  /** With the atlas of the game's buttons. */
  constructor(private readonly _atlas: string) {
    super();
  }

  protected build(): void {
    this._main = this._makeButton('btnMain');
    this.addChild(this._outside, this._fan, this._main);
    this.drawGroupButton();
    if (stage.isMobilePage) this._buildForTouch();
    else this._buildForMouse();
  }

  drawGroupButton(): void {
    for (const { kind, link } of shareEntries()) {
      // The mini games' button may stand where the fan opens.
      const view = keepClear(this._makeButton(kind));
      view.visible = false;
      view.callBackMouseClick = () => shareLink(kind, link);
      this._buttons.push({ view, toX: 0, toY: 0 });
      this._fan.addChild(view);
    }
    this.drawItem();
  }

  /** Gives each button its place in the open fan. */
  drawItem(): void {
    const { length } = this._buttons;
    this._buttons.forEach((button, index) => {
      const angle = (Math.PI / length) * index + begins[length]!;
      button.toX = radius * Math.cos(angle);
      button.toY = radius * Math.sin(angle);
    });
  }

  /** Games whose atlas has other names for these pictures override it. */
  protected framesOf(button: ShareKind | 'btnMain'): ShareFrames {
    if (button === 'btnMain') return ['btnMainEnableUp', 'btnMainEnableHover', 'btnMainDisable'];
    return [`${names[button]}Enable`, `${names[button]}EnableHover`, `${names[button]}Disable`];
  }

  private _makeButton(name: ShareKind | 'btnMain'): MovieButton {
    const [up, hover, down, disable = down] = this.framesOf(name);
    const pictures = (frame: string): Texture[] => [texture(this._atlas, frame)];
    return new MovieButton(pictures(up), pictures(hover), pictures(down), pictures(disable), name);
  }

  private _buildForTouch(): void {
    this._outside.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    this._outside.eventMode = 'static';
    this._outside.mouseclick = () => this.hide();
    this._main.callBackMouseClick = () => this.onClickOverLay();
  }

  private _buildForMouse(): void {
    this._main.callBackMouseHover = () => this.show();
    this._fan.eventMode = 'static';
    this._fan.on('pointerleave', () => this.hide());
  }

  /** On a phone, after it has been put into its place. */
  updateOverLay(): void {
    this._outside.position.set(-this.x, -this.y);
  }

  onClickOverLay(): void {
    if (this.isShow) this.hide();
    else this.show();
  }

  override show(): void {
    if (this.isShow || !this._buttons.length) return;
    this.isShow = true;
    this._outside.visible = stage.isMobilePage;
    // The fan overlaps the main button, so the hover isn't lost on the way to it. A finger has to reach what is beneath.
    const { width, height } = this._main;
    if (!stage.isMobilePage) this._fan.hitArea = new Rectangle(-radius, 0, 2 * radius + width, radius + height);
    this.addChild(this._fan);
    for (const { view, toX, toY } of this._buttons) {
      view.visible = true;
      view.eventMode = 'none';
      gsap.killTweensOf(view);
      gsap.to(view, { x: toX, duration: seconds, ease: 'power1.in' });
      gsap.to(view, {
        y: toY,
        scaleX: 1,
        scaleY: 1,
        duration: seconds,
        ease: 'none',
        onComplete: () => (view.eventMode = 'auto'),
      });
    }
  }

  override hide(): void {
    if (!this.isShow) return;
    this.isShow = false;
    this._outside.visible = false;
    this._fan.hitArea = null;
    this.addChild(this._main);
    for (const { view } of this._buttons) {
      gsap.killTweensOf(view);
      gsap.to(view, { x: 0, y: 0, duration: seconds, onComplete: () => (view.visible = false) });
    }
  }

  disableButton(): void {
    this.hide();
    this._main.movie.textures = this._main.disableTexture;
    this._main.movie.eventMode = 'none';
  }

  /** Stays shut while spins go on by themselves. */
  enableButton(): void {
    if (slot().gameBoard.isFreeSpin) return;
    this._main.movie.textures = this._main.upTexture;
    this._main.movie.eventMode = 'static';
  }
}
