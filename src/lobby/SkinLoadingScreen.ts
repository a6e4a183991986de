import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { texture } from '../net/resources/Atlases.ts';
import { LoadingScreen } from '../ui/screens/LoadingScreen.ts';
import { keepClear } from '../ui/widgets/keepClear.ts';

const BAR_Y = 580;
/** Shows from the start, so that an empty bar isn't taken for a broken one. */
const STUB = 10;
const TURN_SECONDS = 5;

/** The app's own loading screen: a centred bar with a glowing icon on its front edge. */
export class SkinLoadingScreen extends LoadingScreen {
  private _progressGroup?: Container;
  private _iconGroup?: Container;
  private _glow?: Sprite;

  override dispose(): void {
    if (this._glow) gsap.killTweensOf(this._glow);
    this._progressGroup = this._iconGroup = this._glow = undefined;
    super.dispose();
  }

  protected override _updateSkin(): void {
    const { _barBG: frame, _barProgress: bar, maskProcress: mask, iconProcess: icon, _percent: percent } = this;
    if (!frame || !bar || !mask || !icon || !percent) return;
    this._loadBackground();
    percent.visible = false;
    // The filling lies in the middle of its frame.
    bar.position.set((frame.width - bar.texture.width) / 2, (frame.height - bar.texture.height) / 2);
    mask.y = bar.y;
    icon.anchor.set(0.5);
    icon.position.set(0, 0);
    this._glow = new Sprite({ texture: texture('AtlasLoadingDefault', 'effectProcess'), anchor: 0.5 });
    this._iconGroup = new Container({ y: frame.height / 2, children: [icon, this._glow] });
    const x = (AppInfo.appRealWidth - frame.width) / 2;
    this._progressGroup = keepClear(
      new Container({ x, y: BAR_Y, children: [frame, bar, mask, this._iconGroup] }),
      true,
    );
    this.addChild(this._progressGroup);
    const turn = gsap.to(this._glow, { rotation: Math.PI * 2, duration: TURN_SECONDS, ease: 'none', repeat: -1 });
    this.on('visibleChanged', (isSeen) => void turn.paused(!isSeen));
  }

  protected override _updateIconProcess(progress: number): void {
    this._currentPercent = Math.min(progress, 1);
    const { _barProgress: bar, maskProcress: mask, _iconGroup: icon } = this;
    if (!bar || !mask || !icon) return;
    const way = bar.texture.width - STUB;
    mask.x = bar.x - way + way * this._currentPercent;
    icon.x = mask.x + mask.width;
  }

  /** The mini games' resources load together with the general ones. */
  protected override _onLoadResourceLoadingAndFontComplete(): void {
    AppInfo.preLoader.attachMiniGame((resources) => super._onLoadResourceLoadingAndFontComplete(resources));
  }
}
