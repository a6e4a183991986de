import type { Container } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { EnterFrameInfo } from '../core/frames.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import type { SlotGameMovieBase } from '../games/slots/framework/SlotGameMovieBase.ts';
import { getConfigMiniGame } from '../net/launcher/GameLaunchConfig.ts';
import { loadGameTexts } from '../net/launcher/gameTexts.ts';
import { loadResourceMiniGame } from '../net/resources/gameResources.ts';
import { environment } from '../shell/state/environment.ts';
import type { Entries } from './Entries.ts';
import { onLayers } from './entries/overlays.ts';

/** Makes entries that open a slot's whole scene without a server, and then show something in it. */
export function slotScene<Scene extends SlotGameMovieBase>(
  gameId: number,
  load: () => Promise<{ Game: new () => Scene }>,
) {
  async function open(place: Container): Promise<Scene> {
    const config = getConfigMiniGame(gameId)!;
    const texts = await loadGameTexts(config);
    await loadResourceMiniGame(config);
    const MessagesConfig = { ...PreLoaderConfig.MessagesConfig, ...texts };
    Object.assign(PreLoaderConfig, config, { MessagesConfig, CompoChat: { visible: false } });
    AppInfo.checkLanguageToCurrentLanguage = (name) => environment.checkLanguageToCurrentLanguage(name);
    const { Game } = await load();
    const scene = place.addChildAt(new Game(), 0);
    place.position.set(0, 0);
    scene.init();
    EnterFrameInfo.startEventEnterFrame();
    return scene;
  }

  return (show: (scene: Scene) => void): Entries[string] =>
    (place) =>
      onLayers(() => void open(place).then(show))(place);
}
