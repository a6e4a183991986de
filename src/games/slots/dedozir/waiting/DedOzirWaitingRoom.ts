import { gsap } from 'gsap';
import { Container, Graphics, Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import type { WaitingRoom } from '../../framework/parts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { addCaption, popupPictures, SilentButton } from '../../lineb/bar/buttons.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { titleStyle } from '../textStyles.ts';
import type { BannerBase } from './BannerBase.ts';
import { BlueBanner } from './BlueBanner.ts';
import { DedOzirWaitingFlag, PLAIN_FLAG_SCALE } from './DedOzirWaitingFlag.ts';
import { GreenBanner } from './GreenBanner.ts';
import { RedBanner } from './RedBanner.ts';

const [IDBLUE, IDGREEN, IDRED] = [1, 2, 3];
const BANNER_X = -20;
const SWITCH_SECONDS = 0.8;

/** Covers the game when it opens, with three demonstrations that take turns. Any tap beside the flags closes it. */
export class DedOzirWaitingRoom extends SlotCompo implements WaitingRoom {
  /** The id of the banner that is shown. */
  checkBanner = IDBLUE;

  private _panel!: Sprite;
  private _banners: BannerBase[] = [];
  private _flags: DedOzirWaitingFlag[] = [];
  private _isSwitching = false;

  protected build(): void {
    const { appRealWidth, appRealHeight } = AppInfo;
    this.addChild(makeShade(SHADE_ALPHA, () => this.onClickGoToGame())).cursor = 'pointer';
    const panel = (this._panel = this.addChild(
      new Sprite({ texture: texture(atlas.background, 'contentWaitingRoom'), eventMode: 'none' }),
    ));
    panel.position.set((appRealWidth - panel.width) / 2, (appRealHeight - panel.height) / 2);

    const group = this.addChild(new Container({ x: panel.x, y: panel.y }));
    group.mask = this.addChild(
      new Graphics().rect(panel.x + 10, panel.y, panel.width - 20, panel.height - 10).fill(0xffffff),
    );
    this._banners = [new BlueBanner(), new GreenBanner(), new RedBanner()].map((banner) => addCompo(group, banner));
    for (const banner of this._banners) banner.eventMode = 'none';
    this._flags = [IDBLUE, IDGREEN, IDRED].map((id) => group.addChild(this._makeFlag(id)));

    const button = this.addChild(
      new SilentButton(popupPictures(atlas.button, 'BtnPlay'), 'btnPlay', () => this.onClickGoToGame()),
    );
    button.position.set((appRealWidth - button.upSprite.width) / 2, appRealHeight - 10 - button.upSprite.height);
    addCaption(button, messageText('txtStartGame'), titleStyle(32));
    this.showBannerFirst();
  }

  private _makeFlag(id: number): DedOzirWaitingFlag {
    const flag = new DedOzirWaitingFlag(id);
    const { x, y, width, height } = this._panel;
    const half = flag.cloth.width / 2;
    const xs = [x + half * PLAIN_FLAG_SCALE + 20, AppInfo.appRealWidth / 2 - half + 20, width - half - 50];
    flag.position.set(xs[id - 1], y + height - (id === IDRED ? 65 : 70));
    flag.interactButtonMode = true;
    flag.mouseclick = () => this.onMouseClick(id);
    return flag;
  }

  /** Starts again at the blue banner. */
  showBannerFirst(): void {
    this._stop();
    this.checkBanner = IDBLUE;
    const banner = this._bannerOf(IDBLUE);
    this._slideIn(IDBLUE, banner.width - 150, 0.5);
  }

  /** Switches to a banner, by a tap on its flag or at the end of a script. During a switch it does nothing. */
  onMouseClick(id: number): void {
    if (this._isSwitching || id === this.checkBanner) return;
    this._isSwitching = true;
    const [old, next] = [this._bannerOf(this.checkBanner), this._bannerOf(id)];
    const out = { x: this._panel.x - 100 - old.width, duration: SWITCH_SECONDS, ease: 'back.in(2)' };
    gsap.to(old, { ...out, overwrite: true, onComplete: () => old.rest() });
    this._slideIn(id, this._panel.x + 150 + next.width, SWITCH_SECONDS);
  }

  private _slideIn(id: number, fromX: number, duration: number): void {
    for (const flag of this._flags) flag.changeColor(flag.id === id);
    const banner = this._bannerOf(id);
    banner.visible = true;
    const onComplete = (): void => {
      this._isSwitching = false;
      this.checkBanner = id;
      banner.play(() => this.onMouseClick(id === IDRED ? IDBLUE : id + 1));
    };
    gsap.fromTo(banner, { x: fromX }, { x: BANNER_X, duration, ease: 'power4.in', onComplete });
  }

  onClickGoToGame(): void {
    this.visible = false;
    this._stop();
    game().displayController.goOnByItself();
  }

  private _stop(): void {
    this._isSwitching = false;
    for (const part of [...this._banners, ...this._flags]) part.rest();
  }

  private _bannerOf(id: number): BannerBase {
    return this._banners[id - 1]!;
  }
}
