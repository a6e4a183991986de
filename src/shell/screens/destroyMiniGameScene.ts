import { TexturePool } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { gameConfiguration } from '../../core/ConfigurationLayer.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { GameLauncher } from '../../net/launcher/GameLauncher.ts';
import { RoomManager } from '../../net/rooms/RoomManager.ts';
import type { PreLoader } from '../PreLoader.ts';

/** Takes a launched game out of the app: its socket first, its configuration last. */
export function destroyMiniGameScene(preLoader: PreLoader, dropScreens: () => void): void {
  GameLauncher.closeGame();
  AppInfo.stopTimerToUpdateTimePlay();
  preLoader.globalCompoController.hideToastChat();
  preLoader.globalCompoController.destroyCompoInMiniGame();
  dropScreens();
  // The textures of the game's texts and filters have gone back to the pool, which would keep them for good.
  TexturePool.clear();
  AppInfo.gameMovie = undefined;
  RoomManager.clear();
  preLoader.kingReceiveController?.resetReceiveController();
  gameConfiguration.replace({});
  PreLoaderConfig.miniGameConfig = {};
}
