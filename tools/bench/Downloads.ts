import { gzipSync } from 'node:zlib';
import type { Page, Response } from 'playwright';

interface Download {
  path: string;
  bytes: number;
  /** Milliseconds since 1970. */
  start: number;
}

/** What a page downloads, compressed as real servers send it. */
export class Downloads {
  private readonly _all: Promise<Download>[] = [];

  constructor(page: Page) {
    page.on('response', (response) => {
      const path = new URL(response.url()).pathname;
      // A real phone has these itself.
      if (/^\/(sandbox\/|cordova\.js|__cdvfile)/.test(path)) return;
      const start = response.request().timing().startTime;
      this._all.push(sizeOf(response, path).then((bytes) => ({ path, bytes, start })));
    });
  }

  /** Those that began between two moments. */
  async between(from: number, until: number): Promise<Download[]> {
    const all = await Promise.all(this._all);
    return all.filter(({ start }) => start >= from && start < until);
  }
}

async function sizeOf(response: Response, path: string): Promise<number> {
  const sent = async (): Promise<number> => (await response.request().sizes()).responseBodySize;
  if (/\.(png|jpg|webp|mp3|woff2)$/.test(path)) return sent();
  // The browser keeps no body of what goes into the phone's file cache.
  return response.body().then((body) => gzipSync(body).length, sent);
}

export const sumOfBytes = (downloads: readonly Download[]): number =>
  downloads.reduce((sum, { bytes }) => sum + bytes, 0);
