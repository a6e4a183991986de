import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import { questionAtlases } from './askForQuestion.ts';
import { CompoLanguage } from './CompoLanguage.ts';

/** Asks the player at the very first start, before anything else is shown. */
export async function initCompoLanguage(): Promise<LanguageOption> {
  await ResourceManager.loadAtlas(questionAtlases());
  const chooser = AppInfo.preLoader.layerScreen.addChild(new CompoLanguage());
  chooser.init();
  let chosen: LanguageOption | undefined;
  void ResourceManager.loadGeneralAhead(() => !chosen);
  chosen = await new Promise<LanguageOption>((resolve) => (chooser.callBackClick = resolve));
  chooser.destroy({ children: true });
  return chosen;
}
