import { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { GameScenePort } from '../../../core/ports/games.ts';
import type { GlobalCompoControllerPort } from '../../../core/ports/lobby.ts';
import type { PopUpControllerPort } from '../../../core/ports/popups.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { loadLateRoomPictures } from '../../../net/resources/fishRooms.ts';
import { unloadLatePictures } from '../../../net/resources/LatePicture.ts';
import { SocketController } from '../../../net/sockets/SocketController.ts';
import { BuiltCompo } from '../../../ui/widgets/BuiltCompo.ts';
import { Flock } from '../../../ui/particles/Flock.ts';
import { loadGreatBosses } from '../fish/bosses/bossRecords.ts';
import { FishShadow } from '../fish/FishShadow.ts';
import { FishReceiveController } from '../receive/FishReceiveController.ts';
import { UserOnlineList } from '../receive/UserOnlineList.ts';
import { FishRequestController } from '../request/FishRequestController.ts';
import { FishSoundController } from '../sound/FishSoundController.ts';
import { Delays } from './Delays.ts';
import { DisplayController } from './DisplayController.ts';
import { FishGameBoard } from './FishGameBoard.ts';
import { InputGate } from './InputGate.ts';
import { SceneShake, STRONG } from './SceneShake.ts';
import type { Shake } from './SceneShake.ts';
import type { Seats } from './Seats.ts';

/** Seconds. */
const LONGEST_GOODBYE = 5;

/**
 * A fish room. It exists from the moment its server is known; `init` opens it once the server has let the player in.
 * All layers have the stage's origin, so a place in one is the same place in all.
 */
export class BanCa extends BuiltCompo implements GameScenePort {
  readonly socketController = new SocketController();
  readonly requestController = new FishRequestController(this.socketController);
  readonly receiveController = new FishReceiveController(this);
  readonly players = new UserOnlineList();

  readonly layerBackground = new Container({ label: 'layerBackground', eventMode: 'none' });
  readonly layerFishShadow = new FishShadow('layerFishShadow');
  /** Bosses, and small fish that can be tapped; presses on it fire. */
  readonly layerFish = new Container({ label: 'layerFish' });
  /** All other fish. */
  readonly shoal = new Flock('shoal');
  readonly shots = new Flock('shots');
  /** Seats and buttons. */
  readonly layerComponent = new Container({ label: 'layerComponent', isRenderGroup: true });
  readonly layerEffect = new Container({ label: 'layerEffect', sortableChildren: true });

  readonly soundController = new FishSoundController();
  // Both belong to an open room only.
  declare gameBoard: FishGameBoard;
  declare displayController: DisplayController;
  /** Blocks all input while any holder requests it. */
  readonly inputGate = new InputGate(AppInfo.preLoader);

  private readonly _delays = new Delays();
  private readonly _shake = new SceneShake(this, this.layerBackground);

  protected override build(): void {
    this.name = 'fishRoom';
    // Those that the lobby has shown.
    unloadLatePictures();
    const { layerBackground, layerFishShadow, layerFish, shoal, shots, layerComponent, layerEffect } = this;
    layerFish.addChild(shoal);
    const water = new Container({ label: 'water', isRenderGroup: true });
    water.addChild(layerBackground, layerFishShadow, layerFish, shots);
    this.addChild(water, layerComponent, layerEffect);
    this.gameBoard = new FishGameBoard();
    this.displayController = new DisplayController(this);
    this.displayController.initInGame();
    if (!AppInfo.GameInfo.tournamentRoom) this.soundController.playlist.start();
    // What fails is asked for again when a boss comes.
    loadGreatBosses().catch(() => undefined);
    void loadLateRoomPictures(() => !this._isDisposed);
  }

  get popupController(): PopUpControllerPort {
    return AppInfo.preLoader.popUpController;
  }
  get componentController(): GlobalCompoControllerPort {
    return AppInfo.preLoader.globalCompoController;
  }

  /** False until the server has let the player in. */
  get isOpen(): boolean {
    return this.displayController !== undefined;
  }

  get seats(): Seats {
    return this.displayController.seats;
  }
  /** My seat's number; −1 while I have none. */
  get mySeat(): number {
    return this.seats.myBaseStation?.basePosition ?? -1;
  }
  /** Nets open where bullets hit. */
  get showBubbles(): boolean {
    const isOn = PreLoaderConfig.GameSettingConfig?.listSetting['enableBubbleBullet']?.defaultValue ?? true;
    return isOn && this.displayController.quality.showsExtras;
  }

  /** Does something later, unless its owner or the room has gone by then. */
  after(seconds: number, action: () => void, owner: object = this): gsap.core.Tween {
    return this._delays.after(seconds, action, owner);
  }
  /** Cancels an owner's pending calls; call it when the owner is disposed. */
  stopDelays(owner: object): void {
    this._delays.stop(owner);
  }

  /** Asks the server to let the player go. The room closes when it agrees, or soon without that. */
  leave(): void {
    this.requestController.userUp();
    this.after(LONGEST_GOODBYE, () => AppInfo.outGameFishing());
  }

  strongVibration(): void {
    this.shake(STRONG);
  }
  shake(shake: Shake): void {
    this._shake.shake(shake);
  }

  override dispose(): void {
    if (this._isDisposed) return;
    super.dispose();
    this.soundController.dispose();
    this.displayController.disposeInGame();
    this._delays.dispose();
    this._shake.dispose();
    this.inputGate.dispose();
    this.players.resetListUsers();
    // However the player left, no more messages may arrive.
    this.socketController.closeAllSocket();
    this.destroy({ children: true });
    unloadLatePictures();
  }
}
