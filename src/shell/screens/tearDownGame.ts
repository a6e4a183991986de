import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { stopAllTweens } from '../../core/tweens.ts';
import { GameLauncher } from '../../net/launcher/GameLauncher.ts';
import type { PreLoader } from '../PreLoader.ts';
import { restoreConfiguration } from '../../core/gameConfiguration.ts';

/** True from the moment a game begins to load until it is torn down, whatever screen is shown. */
export function isGameOpen(): boolean {
  return PreLoaderConfig.miniGameConfig?.GameID !== undefined;
}

/** Takes a launched game out of the app: its socket first, its configuration last. */
export function tearDownGame(preLoader: PreLoader, dropScreens: () => void): void {
  GameLauncher.closeGame();
  stopAllTweens();
  preLoader.globalCompoController.hideToastChat();
  preLoader.globalCompoController.destroyCompoInMiniGame();
  dropScreens();
  restoreConfiguration();
  PreLoaderConfig.miniGameConfig = {};
}
