import { BitmapFontManager, TextStyle } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { loadBitmapFont } from './bitmapFonts.ts';
import type { ResourceFolder } from './ResourceFolder.ts';

const FONT = `info face=Numbers size=20
common lineHeight=20 base=16 pages=1
page id=0 file="numbers.png"
char id=48 x=0 y=0 width=8 height=16 xoffset=0 yoffset=0 xadvance=10 page=0
char id=46 x=8 y=0 width=2 height=16 xoffset=0 yoffset=0 xadvance=3 page=0`;

const folderWith = (font: string): ResourceFolder => ({ read: async () => new Blob([font]) });

test('a font without the configured separator leaves a gap between thousands', async () => {
  PreLoaderConfig.DefaultSeperateCoin = '\u2009';
  vi.stubGlobal('createImageBitmap', async () => ({ width: 64, height: 64, close: () => undefined }));
  const release = await loadBitmapFont(folderWith(FONT), 'numbers.fnt', 'numbers', () => undefined);
  const width = (text: string): number =>
    BitmapFontManager.measureText(text, new TextStyle({ fontFamily: 'numbers', fontSize: 20 })).width;
  expect(width('0\u2009000')).toBeGreaterThan(width('0000'));
  release();
});

test("a font whose size is written as negative stands upright, and one that can't be read is named", async () => {
  const load = (font: string) => loadBitmapFont(folderWith(font), 'upright.fnt', 'upright', () => undefined);
  const release = await load(FONT.replace('size=20', 'size=-20'));
  const { scale } = BitmapFontManager.measureText('0', new TextStyle({ fontFamily: 'upright', fontSize: 40 }));
  expect(scale).toBe(2);
  release();
  await expect(load('{ "pages": [] }')).rejects.toThrow('upright.fnt');
});
