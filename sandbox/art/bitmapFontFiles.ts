import type { ArtFile } from './ArtFile.ts';
import { cached } from './diskCache.ts';
import { encode } from './encode.ts';
import { frame } from './frames.ts';
import type { Frames } from './frames.ts';
import type { Stops } from './kit/paint.ts';
import { setFont, text } from './kit/text.ts';
import { renderAtlas } from './renderAtlas.ts';
import { sourceHash } from './sources.ts';
import { surface } from './surface.ts';

/** Letters are drawn this high; the app scales them. */
const SIZE = 64;
const EDGE = 7;
/** Fonts for tight places declare a larger size than they are drawn at, so that their letters come out smaller. */
const DECLARED_SIZES: Record<string, number> = {
  Super777CoinJackpot: 88,
  DedOzirSlotNumberFree: 88,
  TienLenKhmerCoinWin: 104,
};
/** Free room under the letters, in fonts whose numbers must stand above their middle. */
const ROOM_BELOW: Record<string, number> = {
  DedOzirSlotNumberFree: 34,
  DedOzirSlotNumberFreeButton: 10,
  FontDiamond: 10,
};
const LETTERS = ` 0123456789.,:;+-=*/%$()!?'"&#×÷ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz`;
/** Fonts that hold nothing but amounts. */
const AMOUNT_FONTS = ['CoinWinOwner', 'CoinWinOther'];
const AMOUNT_LETTERS = '0123456789.,+';

interface FontLook {
  fill: Stops;
  stroke: string;
}

/** The look follows from the font's name, so that every font that a game lists exists. */
const LOOKS: [RegExp, FontLook][] = [
  // Light, because the app dims every jackpot that isn't played for.
  [/JackpotCoinLow/, { fill: ['#ffffff', '#fffbe0', '#fff0b0'], stroke: '#1c0a30' }],
  [
    /lose|other|low|silver/i,
    { fill: ['#ffffff', '#dfe6f5', [0.5, '#aab6d4'], [0.56, '#8390b5'], '#e2e9fa'], stroke: '#1c2440' },
  ],
  [
    /red|dragon|hot/i,
    { fill: ['#fff0c8', '#ff9a5a', [0.5, '#f0402a'], [0.56, '#c8162a'], '#ff7a4a'], stroke: '#4a0410' },
  ],
  [
    /diamond|blue|ice/i,
    { fill: ['#ffffff', '#b8f0ff', [0.5, '#4ac8ff'], [0.56, '#1f8ae0'], '#8ae0ff'], stroke: '#0a2454' },
  ],
  [
    /green|notify/i,
    { fill: ['#fbffd8', '#c8f57a', [0.5, '#5ecb3a'], [0.56, '#2f9a24'], '#a0e85a'], stroke: '#0f3a0c' },
  ],
  [/./, { fill: ['#fffde0', '#ffec8a', [0.5, '#ffcf33'], [0.56, '#f7a512'], '#ffdc63'], stroke: '#4f1d00' }],
];

const escaped = (value: string): string => value.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

function letterFrames(letters: string, look: FontLook): { frames: Frames; advances: Map<string, number> } {
  const measure = surface(1, 1).getContext('2d');
  setFont(measure, SIZE, 900);
  const frames: Frames = {};
  const advances = new Map<string, number>();
  for (const letter of letters) {
    const width = measure.measureText(letter).width;
    advances.set(letter, Math.round(width + 2));
    frames[letter.codePointAt(0)!] = frame(
      Math.ceil(width) + 2 * EDGE,
      Math.ceil(SIZE * 1.16) + 2 * EDGE,
      text(letter, { size: SIZE, weight: 900, fill: look.fill, stroke: look.stroke, strokeWidth: 0.13 }),
    );
  }
  return { frames, advances };
}

async function makeFont(name: string): Promise<Record<string, Uint8Array>> {
  const look = LOOKS.find(([pattern]) => pattern.test(name))![1];
  const { frames, advances } = letterFrames(AMOUNT_FONTS.includes(name) ? AMOUNT_LETTERS : LETTERS, look);
  const page = renderAtlas(frames);
  const chars = page.places.map((place) => {
    const letter = String.fromCodePoint(Number(place.name));
    const sizes = `x="${place.x}" y="${place.y}" width="${place.w}" height="${place.h}"`;
    return `<char id="${place.name}" ${sizes} xoffset="${-EDGE}" yoffset="${-EDGE}" xadvance="${advances.get(letter)}" page="0" chnl="15"/>`;
  });
  const room = ROOM_BELOW[name] ?? 0;
  const lineHeight = Math.ceil(SIZE * 1.16) + room;
  const xml = `<?xml version="1.0"?>
<font>
<info face="${escaped(name)}" size="${DECLARED_SIZES[name] ?? SIZE}" bold="1" italic="0" charset="" unicode="1" stretchH="100" smooth="1" aa="1" padding="0,0,0,0" spacing="0,0"/>
<common lineHeight="${lineHeight}" base="${Math.ceil(SIZE * 0.93) + room}" scaleW="${page.w}" scaleH="${page.h}" pages="1" packed="0"/>
<pages><page id="0" file="${escaped(name)}.webp"/></pages>
<chars count="${chars.length}">
${chars.join('\n')}
</chars>
</font>
`;
  return { [`${name}.fnt`]: Buffer.from(xml), [`${name}.webp`]: await encode(page.canvas, 'webp') };
}

/** A bitmap font, or its page out of the fonts' folder: elsewhere a picture of that name is something else. */
export async function bitmapFontFile(path: string): Promise<ArtFile | undefined> {
  const [, folder, name, extension] = /^(.*?)([\w -]+)\.(fnt|webp)$/.exec(path) ?? [];
  if (!name || (extension === 'webp' && !/font/i.test(folder!))) return undefined;
  const files = await cached([`${name}.fnt`, `${name}.webp`], sourceHash('art/bitmapFontFiles.ts'), async () =>
    makeFont(name),
  );
  return { body: files[`${name}.${extension}`]!, type: extension === 'fnt' ? 'text/xml' : 'image/webp' };
}
