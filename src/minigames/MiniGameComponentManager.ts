import type { Container, PointData } from 'pixi.js';
import { Configs } from '../core/Configs.ts';
import { Graphics } from '../ui/extensions/Graphics.ts';
import { MiniGameListMenu } from './menu/MiniGameListMenu.ts';
import type { ConnectRequest, MiniGameMain } from './MiniGameMain.ts';
import { MiniGameManager } from './MiniGameManager.ts';
import { GENERAL_ATLAS, MiniGameResources } from './MiniGameResources.ts';
import { MiniGameState } from './MiniGameState.ts';

const FIRST_PLACE = { x: 80, y: 80 };
const MOVE_SECONDS = 1;

/** Owns what the layer shows, from the bottom: the veil, the floating button with its list, and the games. */
export class MiniGameComponentManager {
  readonly compoContainerGame: MiniGameManager;

  private _menu?: MiniGameListMenu;
  /** The host's last request for the button, applied when its pictures have loaded. */
  private _buttonRequest?: () => void;

  constructor(readonly preloader: MiniGameMain) {
    const overlay = Configs.GeneralConfig.EnabledOverlayGames?.length ? this._addOverlay() : undefined;
    this.compoContainerGame = preloader.layerCompo.addChild(new MiniGameManager(preloader, overlay));
  }

  get compoListMiniGame(): MiniGameListMenu {
    return (this._menu ??= this._addMenu());
  }

  connectToSever(request: ConnectRequest): void {
    if (Configs.GeneralConfig.EnabledGames.includes(request.gameId)) this.preloader.getConfigResourceGame(request);
    else this.preloader.finishRequest(request);
  }

  loadResourcesGame(request: ConnectRequest): void {
    const { preloader } = this;
    const { gameId, onLoginSuccess } = request;
    const onProgress = (percent: number): void => this.updatePercentLoadGame(gameId, percent);
    preloader.resourceLoader.loadResourcesGame(gameId, request, onProgress, () => {
      if (preloader.finishRequest(request)) this.compoContainerGame.connectGame(gameId, onLoginSuccess);
      preloader.callBackLoadComplete();
    });
  }

  /** Only the game that the player waits for shows its progress; nothing would take it off another icon. */
  updatePercentLoadGame(gameId: number, percent: number): void {
    if (this.compoContainerGame.loadingId === gameId) this._menu?.updatePercentLoadGame(gameId, percent);
  }

  hidePercentLoading(): void {
    this._menu?.hideLoading();
  }

  showButtonMiniGame(position: PointData): void {
    this._buttonRequest = () => this.compoListMiniGame.showButton(position);
    this.checkShowHideButtonMain();
  }

  hideButtonMiniGame(hideGames: boolean): void {
    this._buttonRequest = () => {
      this._menu?.hide();
      if (hideGames) this.compoContainerGame.hideAllMiniGame();
    };
    this.checkShowHideButtonMain();
  }

  checkShowHideButtonMain(): void {
    if (this._hasResources) this._buttonRequest?.();
  }

  moveButtonMiniGame(position: PointData): void {
    this._menu?.moveTo(position, MOVE_SECONDS);
  }

  showButtonAnimation(): void {
    if (this._hasResources) this.compoListMiniGame.showButtonAnimation();
  }

  private get _hasResources(): boolean {
    const isLoaded = this.preloader.resourceLoader.gameIdHasLoaded.has(Configs.ResourceConfig.GAME.GENERAL);
    return isLoaded && MiniGameResources.Atlas.has(GENERAL_ATLAS);
  }

  private _addOverlay(): Container {
    const overlay = Graphics.Overlay(MiniGameState.screenWidth, MiniGameState.screenHeight);
    Object.assign(overlay, { label: 'miniVeil', visible: false, interactive: true });
    overlay.pointerTap(() => this.compoContainerGame.hideAllMiniGame());
    return this.preloader.layerCompo.addChild(overlay);
  }

  private _addMenu(): MiniGameListMenu {
    const { layerCompo, draggableManager } = this.preloader;
    const games = this.compoContainerGame;
    const menu = layerCompo.addChildAt(new MiniGameListMenu(games), layerCompo.getChildIndex(games));
    menu.position.copyFrom(FIRST_PLACE);
    menu.onIcon.add((gameId) => games.showHideGameById(gameId));
    draggableManager.setDraggable(menu);
    return menu;
  }
}
