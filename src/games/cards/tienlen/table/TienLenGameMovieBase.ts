/*
 * Stacks the table's layers and supplies what the scene needs around its game logic: a dark
 * overlay that can catch clicks, a shake of the whole picture, and access to controllers that live
 * on the root. The scene registers itself as the current one in `AppInfo` when it is built and
 * withdraws when it is disposed of.
 */
import { gsap } from 'gsap';
import { RoughEase } from 'gsap/EasePack';
import { Container, Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { GameScenePort } from '../../../../core/ports/games.ts';
import { root } from '../game.ts';
import type { TienLenRequestController } from '../net/TienLenRequestController.ts';
import type { TienLenPopupController } from '../popups/TienLenPopupController.ts';
import type { TienLenSoundController } from '../TienLenSoundController.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

// The shake names its ease in a string, which gsap can resolve only once the plugin is registered.
gsap.registerPlugin(RoughEase);

const OVERLAY_ALPHA = 0.6;

/** The table's layers, its overlay and its shaking. Three of its controllers are the root's, shared with the lobby. */
export class TienLenGameMovieBase extends TienLenCompo implements GameScenePort {
  /**
   * The order of these fields is the drawing order, from back to front. Layers with event mode
   * `none` let clicks through to what lies below.
   */
  readonly layerBackground = this.addChild(new Container({ label: 'layerBackground', eventMode: 'none' }));
  readonly layerComponent = this.addChild(new Container({ label: 'layerComponent' }));
  readonly layerOverlay = this.addChild(new Container({ label: 'layerOverlay' }));
  readonly layerEffect = this.addChild(new Container({ label: 'layerEffect', eventMode: 'none' }));
  readonly layerComponentHigher = this.addChild(new Container({ label: 'layerComponentHigher' }));
  readonly overlayGame = this.layerOverlay.addChild(new Container({ label: 'overlayGame', visible: false }));

  private _shake?: gsap.core.Tween;

  constructor() {
    super({ label: 'tienLenTable' });
    AppInfo.gameMovie = this;
    const { appRealWidth: width, appRealHeight: height } = AppInfo;
    // The darkness sits on the sprite, so the container's alpha scales it: 0.5 there gives 0.3 in
    // all.
    this.overlayGame.addChild(new Sprite({ texture: Texture.WHITE, tint: 0, alpha: OVERLAY_ALPHA, width, height }));
    this.overlayGame.interactive = true;
  }

  get requestController(): TienLenRequestController {
    return root().requestController;
  }

  get soundController(): TienLenSoundController {
    return root().soundController;
  }

  get popupController(): TienLenPopupController {
    return root().popupController;
  }

  strongVibration(): void {
    this._vibrate(2, 0.4, { strength: 2, points: 100 });
  }

  slightVibration(): void {
    this._vibrate(1, 0.2, { strength: 10, points: 1 });
  }

  override dispose(): void {
    super.dispose();
    // A newer scene may have registered already and must not be removed.
    if (AppInfo.gameMovie === this) AppInfo.gameMovie = undefined;
  }

  protected _stopVibration(): void {
    this._shake?.kill();
    // A killed tween leaves the scene where it was, so the position is put back by hand.
    this.position.set(0);
  }

  private _vibrate(reach: number, duration: number, roughness: { strength: number; points: number }): void {
    // Ends a running shake, so two tweens do not pull at the same position.
    this._stopVibration();
    const ease = `rough({strength: ${roughness.strength}, points: ${roughness.points}, template: none, randomize: false, clamp: true})`;
    // The tween ends at the full reach, for example 2 pixels off in both directions; stopping on
    // completion brings the scene back to 0.
    const to = { x: reach, y: reach, duration, ease, onComplete: () => this._stopVibration() };
    this._shake = gsap.fromTo(this, { x: -reach, y: -reach }, to);
  }
}
