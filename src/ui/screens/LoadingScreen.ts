import { Graphics, Sprite, Text, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { EnterFrameInfo } from '../../core/frames.ts';
import type { SideLoad } from '../../core/ports/shell.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import type { LoadWatcher } from '../../net/resources/ResourceManager.ts';
import { download } from '../../net/resources/ResourceFolder.ts';
import { Picture } from '../../net/resources/Picture.ts';
import { toTextStyle } from '../extensions/text.ts';
import { ScreenBase } from './ScreenBase.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    Icon18PlusConfig: { enable: boolean; position: { x: number; y: number } };
  }
}

const ATLAS = 'AtlasLoadingDefault';
/** The part of the bar that fonts fill, once any has reported. */
const FONT_SHARE = 0.2;
/** The part of the rest that a load beside the general one fills. */
const SIDE_SHARE = 0.25;
const ICON_OFFSET = 20;
/** Far enough to show nothing of the filling. */
const HIDDEN = -1000;

type Load = (watcher: LoadWatcher) => Promise<void>;

/** Shown while resources load: a background, a bar with a riding icon, and whoever asked is called at the end. */
export class LoadingScreen extends ScreenBase {
  protected _background?: Sprite;
  protected _barBG?: Sprite;
  protected _barProgress?: Sprite;
  protected maskProcress?: Graphics;
  protected radiusMaskProcress = 5;
  protected iconProcess?: Sprite;
  protected _percent?: Text;
  protected icon18Plus?: Sprite;
  protected _currentPercent = 0;

  private _percentLoadingFont = 0;
  private _onLoadResourceCompleteFunc?: (() => void) | undefined;
  private _onFail?: (() => void) | undefined;
  /** Counts the loads, so that one that was replaced reports no more. */
  private _load = 0;

  get lblPercent(): Text | undefined {
    return this._percent;
  }

  protected override build(): void {
    this._background = new Sprite();
    this._barBG = new Sprite(texture(ATLAS, 'LoadingBarBGDefault'));
    this._barProgress = new Sprite(texture(ATLAS, 'LoadingBarProgressDefault'));
    const { width, height } = this._barProgress;
    this.maskProcress = new Graphics().roundRect(0, 0, width, height, this.radiusMaskProcress).fill(0xffffff);
    this._barProgress.mask = this.maskProcress;
    this.iconProcess = new Sprite(texture(ATLAS, 'iconProcess'));
    this._percent = new Text({
      text: '0%',
      style: toTextStyle({
        fontFamily: 'Arial',
        fontWeight: 'bold',
        fontSize: 33,
        fill: 0xffffff,
        stroke: 0x000000,
        strokeThickness: 3,
        lineJoin: 'bevel',
      }),
    });
    this.addChild(this._background, this._barBG, this._barProgress, this.maskProcress, this.iconProcess, this._percent);
    const { enable, position } = PreLoaderConfig.Icon18PlusConfig;
    if (enable) {
      this.icon18Plus = this.addChild(new Sprite(texture(ATLAS, 'icon18Plus')));
      this.icon18Plus.position.copyFrom(position);
    }
    this._updateSkin();
    this._updateIconProcess(0);
  }

  /** The lobby's and every screen's resources, at the start of the app. */
  loadResource(onComplete: () => void, onFail: () => void): void {
    this._begin(onComplete, onFail);
    void ResourceManager.loadGeneralAhead();
    ResourceManager.loadResourceLoading()
      .then(() => {
        this.init();
        document.getElementById('loadingSrcCodeBG')?.remove();
        this._onLoadResourceLoadingAndFontComplete();
      })
      .catch((error: unknown) => {
        console.error('The loading screen could not be built', error);
        onFail();
      });
  }

  /** The resources of a game or a fish room. */
  loadResourcesFunny(load: Load, onComplete?: () => void, onFail?: () => void): void {
    this._begin(onComplete, onFail);
    this._run(load);
  }

  /** Leaves the bar empty until the next report. */
  resetPosition(): void {
    if (this.maskProcress) this.maskProcress.x = HIDDEN;
  }

  override dispose(): void {
    super.dispose();
    const picture = this._background?.texture;
    for (const child of this.removeChildren()) child.destroy();
    picture?.destroy(true);
    this._background = this._barBG = this._barProgress = this.iconProcess = this.icon18Plus = undefined;
    this.maskProcress = undefined;
    this._percent = undefined;
  }

  /** For variants: called when all parts are there. */
  protected _updateSkin(): void {}

  /** Variants may have something to wait for before the general load begins, and something to load beside it. */
  protected _onLoadResourceLoadingAndFontComplete(side?: SideLoad): void {
    EnterFrameInfo.startEventEnterFrame();
    this._run((watcher) => (side ? loadGeneralWith(side, watcher) : ResourceManager.loadResourceGeneral(watcher)));
  }

  protected _loadBackground(address = defaultBackground()): void {
    download(address)
      .then((file) => Picture.decode(file))
      .then((source) => {
        if (!this._background) return source.destroy();
        this._background.texture = new Texture({ source });
        // The page showed the same picture until now.
        document.getElementById('gameContainer')?.style.setProperty('background', 'none');
      })
      .catch((error: unknown) => console.warn('No loading background', error));
  }

  protected _updateIconProcess(progress: number): void {
    this._currentPercent = Math.min(progress, 1);
    if (!this._barBG || !this._barProgress || !this.maskProcress || !this.iconProcess || !this._percent) return;
    // Sums of fractions can be slightly above the whole number.
    this._percent.text = `${Math.ceil(this._currentPercent * 100 - 1e-6)}%`;
    const { width } = this._barProgress;
    this.maskProcress.x = this._barBG.x - width + width * this._currentPercent;
    this.iconProcess.x = this._barBG.x - ICON_OFFSET + width * this._currentPercent;
  }

  private _begin(onComplete?: () => void, onFail?: () => void): void {
    this._load++;
    this._onLoadResourceCompleteFunc = onComplete;
    this._onFail = onFail;
    this._percentLoadingFont = 0;
    this._updateIconProcess(0);
  }

  private _run(work: Load): void {
    const load = this._load;
    const report = (progress: () => number): void => {
      if (load === this._load) this._updateIconProcess(progress());
    };
    void work({
      onFonts: (done, total) =>
        report(() => {
          this._percentLoadingFont = FONT_SHARE;
          return (done / total) * FONT_SHARE;
        }),
      onProgress: (percent) =>
        report(() => this._percentLoadingFont + (percent / 100) * (1 - this._percentLoadingFont)),
    })
      .then(
        () => this._onLoadResourceCompleteFunc,
        (error: unknown) => {
          console.error('Loading failed', error);
          return this._onFail;
        },
      )
      .then((end) => load === this._load && end?.());
  }
}

async function loadGeneralWith(side: SideLoad, watcher: LoadWatcher): Promise<void> {
  // The general load reports only after its fonts, and until then the bar is theirs.
  const percents: { general?: number; side: number } = { side: 0 };
  const progressOf = (part: keyof typeof percents) => (percent: number) => {
    percents[part] = percent;
    if (percents.general === undefined) return;
    watcher.onProgress?.(percents.general * (1 - SIDE_SHARE) + percents.side * SIDE_SHARE);
  };
  await Promise.all([
    ResourceManager.loadResourceGeneral({ ...watcher, onProgress: progressOf('general') }),
    side(progressOf('side')).then(() => progressOf('side')(100)),
  ]);
}

function defaultBackground(): string {
  const { PathToAtlas, isSupportWebP } = PreLoaderConfig;
  return `${PathToAtlas}LoadingBG${isSupportWebP ? '.webp' : '.jpg'}${globalThis.resourceUrlArgs ?? ''}`;
}
