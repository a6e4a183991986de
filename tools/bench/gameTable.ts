import { basename } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Plugin } from 'vite';
import type { GameBench } from './GameBench.ts';
import { measureGame } from './measureGame.ts';

const LIMITS = { drawCalls: 60, textureMegabytes: 128, scriptKilobytes: 100 };
const COLUMNS = ['game', 'ms a frame', 'draw calls', 'textures MB', 'script KB'];
const COLUMN_WIDTH = 14;

const files = import.meta.glob<GameBench>('./games/*.ts', { eager: true, import: 'bench' });

/** All games that the bench can play, by name. */
export const gameBenches = new Map(Object.entries(files).map(([path, bench]) => [basename(path, '.ts'), bench]));

/** Learns the compressed size of each chunk while the app is built. */
export class ChunkSizes {
  private readonly _chunks: { modules: string[]; bytes: number }[] = [];

  readonly plugin: Plugin = {
    name: 'chunk-sizes',
    generateBundle: (_options, bundle) => {
      for (const file of Object.values(bundle)) {
        if (file.type === 'chunk') this._chunks.push({ modules: file.moduleIds, bytes: gzipSync(file.code).length });
      }
    },
  };

  /** Of all chunks that hold code from this folder. */
  kilobytes(folder: string): number {
    const own = this._chunks.filter(({ modules }) => modules.some((id) => id.includes(`/${folder}`)));
    return own.reduce((sum, { bytes }) => sum + bytes, 0) / 1000;
  }
}

export interface TableRun {
  appFolder: string;
  chunks: ChunkSizes;
  /** Milliseconds of script a frame in the full fish room, which no game may exceed. */
  fishRoomTime: number;
  visits: number;
}

const printRow = (cells: string[]): void =>
  console.log(
    cells
      .map((cell) => cell.padEnd(COLUMN_WIDTH))
      .join('')
      .trimEnd(),
  );

const cell = (value: number, limit: number, digits = 0): string =>
  value.toFixed(digits) + (value > limit ? ' OVER' : '');

/** Prints one row for each game, as soon as it is measured. */
export async function printGameTable(
  names: string[],
  { appFolder, chunks, fishRoomTime, visits }: TableRun,
): Promise<void> {
  printRow([...COLUMNS, `more alive after ${visits} visits`]);
  printRow(['limit', fishRoomTime.toFixed(2), ...Object.values(LIMITS).map(String), 'nothing']);
  for (const name of names) {
    const game = gameBenches.get(name)!;
    try {
      const figures = await measureGame(appFolder, game, visits);
      printRow([
        name,
        cell(figures.scriptTime, fishRoomTime, 2),
        cell(figures.drawCalls, LIMITS.drawCalls),
        cell(figures.textureMegabytes, LIMITS.textureMegabytes),
        cell(chunks.kilobytes(game.folder), LIMITS.scriptKilobytes),
        figures.growth.join(', ') || 'nothing',
      ]);
      if (game.note) printRow(['', game.note()]);
    } catch (error) {
      printRow([name, `could not be played: ${error instanceof Error ? error.message : String(error)}`]);
    }
  }
}
