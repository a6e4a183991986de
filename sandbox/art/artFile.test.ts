import { AtlasAttachmentLoader, SkeletonJson, TextureAtlas } from '@esotericsoftware/spine-pixi-v8';
import { loadImage } from '@napi-rs/canvas';
import sharp from 'sharp';
import { describe, expect, it } from 'vitest';
import { atlases, skeletons } from './catalogue.ts';
import { artFile } from './index.ts';
import { text as words } from './kit/text.ts';
import type { Place } from './packFrames.ts';
import { packFrames } from './packFrames.ts';
import { painted } from './painted.ts';
import { surface } from './surface.ts';

const text = async (path: string): Promise<string> => Buffer.from((await artFile(path))!.body).toString();
const sizeOf = async (path: string): Promise<[number, number]> => {
  const image = await loadImage(Buffer.from((await artFile(path))!.body));
  return [image.width, image.height];
};

const apart = (a: Place, b: Place): boolean => a.x + a.w < b.x || b.x + b.w < a.x || a.y + a.h < b.y || b.y + b.h < a.y;

describe('artFile', () => {
  it('answers an atlas whose page has the size and the frames of its json', async () => {
    const json = JSON.parse(await text('/resources/ombrel/atlas/AtlasLoadingDefault.json?v=1')) as {
      frames: Record<string, { frame: { w: number; h: number } }>;
      meta: { image: string; size: { w: number; h: number } };
    };
    expect(json.frames['LoadingBarProgressDefault.png']!.frame).toMatchObject({ w: 659, h: 28 });
    expect(await sizeOf(`/content/atlas/webP/${json.meta.image}`)).toEqual([json.meta.size.w, json.meta.size.h]);
  });

  it('answers pages and skeletons in WebP, and in PNG to phones that ask in the other folder', async () => {
    const start = async (path: string): Promise<string> =>
      Buffer.from((await artFile(path))!.body).toString('latin1', 0, 16);
    for (const [folder, format, sign] of [
      ['/content/atlas/webP', 'webp', 'WEBP'],
      ['/content/atlas/png', 'png', 'PNG'],
    ] as const) {
      const { meta } = JSON.parse(await text(`${folder}/AtlasLoadingDefault.json`)) as { meta: { image: string } };
      expect(meta.image).toBe(`AtlasLoadingDefault.${format}`);
      expect(await start(`${folder}/${meta.image}`)).toContain(sign);
      const [page] = (await text(`${folder}/AtlasFlagTouBones.atlas`)).split('\n');
      expect(page).toBe(`AtlasFlagTouBones.${format}`);
      expect(await start(`${folder}/${page}`)).toContain(sign);
    }
  });

  it('sends pages in WebP that look like those in PNG', async () => {
    const pixels = async (path: string): Promise<Buffer> =>
      sharp((await artFile(path))!.body)
        .flatten({ background: '#123a5c' })
        .raw()
        .toBuffer();
    // Buttons, and what glows.
    for (const atlas of ['AtlasButton', 'AtlasEffects']) {
      const [webp, png] = [await pixels(`/webP/${atlas}.webp`), await pixels(`/png/${atlas}.png`)];
      const difference = png.reduce((sum, value, at) => sum + Math.abs(value - webp[at]!), 0) / png.length;
      expect(difference, atlas).toBeLessThan(4);
    }
  });

  it('sends the halves of a table without a dark edge where they meet', async () => {
    const atlas = '/resources/own/minigames/AtlasMiniGamesOwn';
    const { frames } = JSON.parse(await text(`${atlas}.json`)) as { frames: Record<string, { frame: Place }> };
    const { x, y, w, h } = frames['bgPokerOmbrel.png']!.frame;
    const page = sharp((await artFile(`${atlas}.webp`))!.body);
    const brightness = async (column: number): Promise<number> => {
      const part = await page
        .clone()
        .extract({ left: x + column, top: y + 100, width: 1, height: h - 150 })
        .toBuffer();
      return (await sharp(part).stats()).channels[1]!.mean;
    };
    expect(await brightness(w - 1)).toBeGreaterThan((await brightness(w - 8)) - 4);
  });

  it('finds a single picture by the end of its path, whatever the case of its folders', async () => {
    expect(await sizeOf('/Content/Images/LoadingBG.webp')).toEqual([1280, 720]);
    expect(await sizeOf('/content/icons/Style/EN/fish.webp')).toEqual([274, 215]);
    expect((await artFile('/content/icons/style/km/fish.webp'))!.body).not.toEqual(
      (await artFile('/content/icons/style/en/fish.webp'))!.body,
    );
  });

  it('answers a bitmap font and its page, and a sound', async () => {
    const font = await text('/content/bitmapfonts/CoinWinOwner.fnt');
    const [, width, height] = /scaleW="(\d+)" scaleH="(\d+)"/.exec(font)!;
    expect(font).toContain('<char id="48"');
    expect(await sizeOf('/content/bitmapfonts/CoinWinOwner.webp')).toEqual([Number(width), Number(height)]);
    const sound = await artFile('/content/sounds/ButtonClick.mp3');
    // The first frame of an MP3, with the sound's length.
    expect(Buffer.from(sound!.body).toString('latin1', 13, 17)).toBe('Xing');
  });

  it("takes no game's name for the kind of its sounds", async () => {
    const stops = ['GoldenFang', 'LuckyDragons', 'Super777', 'IndianSlot'].map(async (game) => {
      const { body } = (await artFile(`/content/sounds/${game}_Scroll_End.mp3`))!;
      return Buffer.from(body).toString('base64');
    });
    expect(new Set(await Promise.all(stops)).size).toBe(1);
  });

  it("serves a game's atlas only from its folder, and a shared one from any", async () => {
    expect(await text('/content/atlas/goldenfang/AtlasGoldenFangEffect.json')).toContain(
      '"AtlasGoldenFangEffect.webp"',
    );
    expect(await artFile('/content/atlas/thantai/AtlasGoldenFangEffect.json')).toBeUndefined();
    expect(await artFile('/content/atlas/AtlasGoldenFangEffect.json')).toBeUndefined();
    expect(await artFile('/content/atlas/thantai/AtlasLoadingDefault.json')).toBeDefined();
  });

  it('has nothing for names that nobody drew', async () => {
    for (const path of ['/a/AtlasNobody.json', '/a/nobody.png', '/a/toString.json', '/a/']) {
      expect(await artFile(path), path).toBeUndefined();
    }
  });
});

it('writes in the letters of every language', () => {
  for (const title of ['FISH HUNTER', 'បាញ់ត្រី', 'ยิงปลา']) {
    const ctx = surface(200, 40).getContext('2d');
    words(title)(ctx, 200, 40);
    const [, , width] = painted(ctx.getImageData(0, 0, 200, 40));
    expect(width, title).toBeGreaterThan(20);
  }
});

it('packs the frames of every atlas on one page without touching', () => {
  const names = atlases.map(({ id }) => id);
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
  for (const { id: name, recipe: frames } of atlases) {
    const { w, h, places } = packFrames(frames);
    // Names may share a picture.
    const own = [...new Map(places.map((place) => [frames[place.name], place])).values()];
    const misplaced = own.filter(
      (place, i) =>
        place.x + place.w >= w || place.y + place.h >= h || own.some((other, k) => k < i && !apart(other, place)),
    );
    expect(misplaced, name).toEqual([]);
  }
});

it('writes skeletons that the runtime reads', async () => {
  for (const { id: name, recipe: skeleton } of skeletons) {
    const atlas = new TextureAtlas(await text(`/x/${name}.atlas`));
    const data = new SkeletonJson(new AtlasAttachmentLoader(atlas)).readSkeletonData(await text(`/x/${name}.json`));
    expect(data.animations.map((animation) => animation.name)).toEqual(Object.keys(skeleton.animations));
    expect(data.animations.every((animation) => animation.duration > 0)).toBe(true);
  }
});
