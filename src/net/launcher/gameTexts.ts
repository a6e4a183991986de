import { AppInfo } from '../../core/AppInfo.ts';
import { gameConfiguration } from '../../core/ConfigurationLayer.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { TextTable } from '../../core/texts.ts';
import { readJsonFile } from '../../platform/fetchFile.ts';
import { paths } from '../resources/paths.ts';
import { download } from '../resources/ResourceFolder.ts';
import type { GameLaunchConfig } from './GameLaunchConfig.ts';

/** The texts that all games share, with the game's own over them, in the player's language. */
export async function loadGameTexts({ PathLanguage }: GameLaunchConfig): Promise<TextTable> {
  const language = AppInfo.gameSetting.language ?? PreLoaderConfig.DefaultLanguage.language;
  const [common, own] = await Promise.all(['', PathLanguage].map((folder) => loadTable(`${folder}${language.key}`)));
  return { ...common, ...own };
}

async function loadTable(name: string): Promise<TextTable> {
  const file = await download(`${paths.languages()}${name}.json?v=${Date.now()}`);
  const table = await readJsonFile(file, name);
  if (typeof table !== 'object' || table === null || Array.isArray(table)) throw new Error(`No texts: ${name}`);
  return table as TextTable;
}

/** From here until the game is left, the app's configuration is the game's. */
export function applyConfiguration(config: GameLaunchConfig, texts: TextTable): void {
  const { BaccaratGameId, TLKMNode } = GlobalConstants;
  // These two read their texts from a table of their own.
  const table = config.GameID === BaccaratGameId || config.GameID === TLKMNode ? 'Strings' : 'MessagesConfig';
  gameConfiguration.replace({
    [table]: { ...PreLoaderConfig[table], ...texts },
    ...config,
    FontResource: { ...PreLoaderConfig.FontResource, ...config.FontResource },
  });
}
