import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { GameScenePort } from '../../../core/ports/games.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { SlotPart } from './parts.ts';
import type { SlotBoardBase } from './SlotBoardBase.ts';
import type { SlotComponentsBase } from './SlotComponentsBase.ts';
import type { SlotDisplayBase } from './SlotDisplayBase.ts';
import type { SlotPopupsBase } from './SlotPopupsBase.ts';
import type { SlotReceiveBase } from './SlotReceiveBase.ts';
import type { SlotRequestBase } from './SlotRequestBase.ts';
import type { SlotSoundBase } from './SlotSoundBase.ts';

/**
 * A slot's scene: its layers and the six members through which everything in the game finds everything else.
 * A game makes the members as fields, so they are there before anything is built.
 */
export abstract class SlotGameMovieBase extends Container implements GameScenePort {
  readonly layerBackground = new Container({ label: 'layerBackground' });
  readonly layerComponent = new Container({ label: 'layerComponent' });
  readonly layerEffect = new Container({ label: 'layerEffect' });
  readonly layerPopup = new Container({ label: 'layerPopup' });

  abstract readonly gameBoard: SlotBoardBase;
  abstract readonly soundController: SlotSoundBase;
  abstract readonly requestController: SlotRequestBase;
  abstract readonly popupController: SlotPopupsBase;
  abstract readonly componentController: SlotComponentsBase;
  abstract readonly displayController: SlotDisplayBase;

  isDisposed = true;

  private _background?: Sprite;
  private _matchId?: Text;

  constructor() {
    super();
    AppInfo.gameMovie = this;
  }

  /** From the bottom to the top. */
  protected get layers(): Container[] {
    return [this.layerBackground, this.layerComponent, this.layerEffect, this.layerPopup];
  }

  /** In the order in which they are built. */
  protected get parts(): SlotPart[] {
    return [this.soundController, this.componentController, this.displayController, this.popupController];
  }

  protected abstract get background(): Texture;

  init(): void {
    if (!this.isDisposed) return;
    this.isDisposed = false;
    this.addChild(...this.layers);
    this.updateBackground();
    this.gameBoard.initInGame();
    for (const part of this.parts) part.initInGame();
    this.receiveController?.catchUp();
  }

  /** Without a picture the game's usual one comes back. */
  updateBackground(texture = this.background): void {
    this._background ??= this.layerBackground.addChildAt(new Sprite(), 0);
    this._background.texture = texture;
  }

  updateMatchId(id: number): void {
    this._matchId ??= this.layerBackground.addChild(
      new Text({
        x: 12,
        y: 105,
        style: toTextStyle({ fill: 'yellow', fontSize: 20, dropShadow: true, dropShadowDistance: 2 }),
      }),
    );
    this._matchId.text = `#${id}`;
  }

  get receiveController(): SlotReceiveBase | undefined {
    return AppInfo.preLoader.kingReceiveController?.receiveController as SlotReceiveBase | undefined;
  }

  dispose(): void {
    if (this.destroyed) return;
    this.isDisposed = true;
    for (const part of this.parts) part.disposeInGame();
    this.destroy({ children: true });
    if (AppInfo.gameMovie === this) AppInfo.gameMovie = undefined;
  }
}
