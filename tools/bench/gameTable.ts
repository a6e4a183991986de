import { basename } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright';
import type { Plugin } from 'vite';
import type { GameBench } from './GameBench.ts';
import { measureGame } from './measureGame.ts';

const LIMITS = { drawCalls: 60, textureMegabytes: 128, scriptKilobytes: 100 };
/** Megabytes that a first visit loads before the game can be played. */
const FIRST_VISIT = 2.5;
const COLUMNS = ['game', 'ms a frame', 'fish room', 'draw calls', 'textures MB', 'script KB', 'first visit MB'];
const COLUMN_WIDTH = 16;

const files = import.meta.glob<GameBench>('./games/*.ts', { eager: true, import: 'bench' });

/** All games that the bench can play, by name. */
export const gameBenches = new Map(Object.entries(files).map(([path, bench]) => [basename(path, '.ts'), bench]));

interface Chunk {
  modules: string[];
  bytes: number;
  /** Chunks that it can't do without. */
  imports: string[];
}

/** Learns the compressed size of each chunk while the app is built. */
export class ChunkSizes {
  private readonly _chunks = new Map<string, Chunk>();

  readonly plugin: Plugin = {
    name: 'chunk-sizes',
    generateBundle: (_options, bundle) => {
      for (const file of Object.values(bundle)) {
        if (file.type !== 'chunk') continue;
        const { fileName, moduleIds: modules, imports, code } = file;
        this._chunks.set(fileName, { modules, imports, bytes: gzipSync(code).length });
      }
    },
  };

  /** Of the chunks that hold code from a game's folder: those that it opens with, and those that it loads later. */
  kilobytes(folder: string): { first: number; later: number } {
    const holds = ({ modules }: Chunk, path: string): boolean => modules.some((id) => id.includes(`/${path}`));
    const own = [...this._chunks].filter(([, chunk]) => holds(chunk, folder));
    const first = new Set(own.filter(([, chunk]) => holds(chunk, `${folder}index.ts`)).map(([name]) => name));
    // Grows while it is walked through.
    for (const name of first) for (const needed of this._chunks.get(name)?.imports ?? []) first.add(needed);
    const sum = (isFirst: boolean): number =>
      own.filter(([name]) => first.has(name) === isFirst).reduce((bytes, [, chunk]) => bytes + chunk.bytes, 0) / 1000;
    return { first: sum(true), later: sum(false) };
  }
}

export interface TableRun {
  appFolder: string;
  chunks: ChunkSizes;
  /** A full one. No game may take more script a frame. */
  openFishRoom: () => Promise<Page>;
  visits: number;
}

const printRow = (cells: string[]): void =>
  console.log(
    cells
      .map((cell) => cell.padEnd(COLUMN_WIDTH))
      .join('')
      .trimEnd(),
  );

/** Compares what is printed. */
export const cell = (value: number, limit: number, digits = 0): string =>
  value.toFixed(digits) + (Number(value.toFixed(digits)) > Number(limit.toFixed(digits)) ? ' OVER' : '');

/** The limit is for what a game needs before it opens. */
const loadCell = ({ first, later }: { first: number; later: number }, limit: number, digits = 0): string =>
  cell(first, limit, digits) + (later > 0 ? ` +${later.toFixed(digits)}` : '');

/** Prints one row for each game, as soon as it is measured. */
export async function printGameTable(
  names: string[],
  { appFolder, chunks, openFishRoom, visits }: TableRun,
): Promise<void> {
  printRow([...COLUMNS, `more alive after ${visits} visits`]);
  printRow(['limit', 'fish room', '', ...Object.values(LIMITS).map(String), FIRST_VISIT.toFixed(1), 'nothing']);
  for (const name of names) {
    const game = gameBenches.get(name)!;
    try {
      const figures = await measureGame(appFolder, game, visits, openFishRoom);
      printRow([
        name,
        cell(figures.scriptTime, figures.fishRoomTime, 2),
        figures.fishRoomTime.toFixed(2),
        cell(figures.drawCalls, LIMITS.drawCalls),
        cell(figures.textureMegabytes, LIMITS.textureMegabytes),
        loadCell(chunks.kilobytes(game.folder), LIMITS.scriptKilobytes),
        loadCell(figures.download, game.megabytes ?? FIRST_VISIT, 1),
        figures.growth.join(', ') || 'nothing',
      ]);
      if (game.note) printRow(['', game.note()]);
    } catch (error) {
      printRow([name, `could not be played: ${error instanceof Error ? error.message : String(error)}`]);
    }
  }
}
