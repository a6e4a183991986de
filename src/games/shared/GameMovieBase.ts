import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { GameScenePort } from '../../core/ports/games.ts';

/** A controller of a scene, built and released together with it. */
export interface ScenePart {
  initInGame(): void;
  disposeInGame(): void;
}

/**
 * A game's scene: four layers, a background and the controllers that fill them.
 * A game creates its controllers as fields, so they can reach each other before anything is built.
 */
export abstract class GameMovieBase extends Container implements GameScenePort {
  readonly layerBackground = new Container({ label: 'layerBackground' });
  readonly layerComponent = new Container({ label: 'layerComponent' });
  readonly layerEffect = new Container({ label: 'layerEffect' });
  readonly layerPopup = new Container({ label: 'layerPopup' });

  isDisposed = true;

  private _background?: Sprite;

  constructor() {
    super();
    AppInfo.gameMovie = this;
  }

  /** From the bottom to the top. */
  protected get layers(): Container[] {
    return [this.layerBackground, this.layerComponent, this.layerEffect, this.layerPopup];
  }

  /** In the order in which they are built. */
  protected abstract get parts(): ScenePart[];

  protected abstract get background(): Texture;

  init(): void {
    if (!this.isDisposed) return;
    this.isDisposed = false;
    this.addChild(...this.layers);
    this.updateBackground();
    this.build();
  }

  /** Runs once, when the layers and the background are in place. */
  protected build(): void {
    for (const part of this.parts) part.initInGame();
  }

  /** Without a texture the game's usual background comes back. */
  updateBackground(texture = this.background): void {
    this._background ??= this.layerBackground.addChildAt(new Sprite(), 0);
    this._background.texture = texture;
  }

  dispose(): void {
    if (this.destroyed) return;
    this.isDisposed = true;
    for (const part of this.parts) part.disposeInGame();
    this.destroy({ children: true });
    if (AppInfo.gameMovie === this) AppInfo.gameMovie = undefined;
  }
}
