import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { TextTable } from '../../core/texts.ts';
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
  const table: unknown = JSON.parse(await file.text());
  if (typeof table !== 'object' || table === null || Array.isArray(table)) throw new Error(`No texts: ${name}`);
  return table as TextTable;
}

/** Baccarat and the card game on its own server read their texts from a table of their own. */
export function mergeGameTexts(gameId: number, texts: TextTable): void {
  const { BaccaratGameId, TLKMNode } = GlobalConstants;
  const table = gameId === BaccaratGameId || gameId === TLKMNode ? 'Strings' : 'MessagesConfig';
  PreLoaderConfig[table] = { ...PreLoaderConfig[table], ...texts };
}
