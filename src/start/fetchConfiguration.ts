import { Configs } from '../core/Configs.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { fetchFile, readJsonFile } from '../platform/fetchFile.ts';
import { pause } from '../platform/pause.ts';

/** Fills both configuration objects. Rejects when either file can't be had or is no record. */
export async function fetchConfiguration(folder: string, startTime: number): Promise<void> {
  const [app, miniGames] = await Promise.all([
    fetchRecord(`${folder}PreLoaderConfig.json?version=${startTime}`),
    fetchRecord(`${folder}mini/GeneralConfig.json?version=${startTime}`),
  ]);
  Object.assign(PreLoaderConfig, app, { isSupportWebP: true });
  Object.assign(Configs, miniGames);
}

async function fetchRecord(address: string): Promise<object> {
  const reply = await fetchFile(address).catch(async (error: unknown) => {
    // Only now does the browser tell whether the page's own policy has forbidden it.
    await pause(0);
    throw error;
  });
  if (!reply.ok) throw new Error(`${address}: ${reply.status}`);
  const value = await readJsonFile(reply, address);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new Error(`${address}: no record`);
  return value;
}
