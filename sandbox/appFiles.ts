import type { GameResources } from '../src/net/resources/gameResources.ts';
import type { MiniGameLists } from '../src/net/resources/miniGameResources.ts';
import { artFile } from './art/index.ts';
import { heavyFont, jackpotFont } from './config/pageFont.ts';
import { mergeConfig } from './config/ConfigPart.ts';
import type { ConfigRecord } from './config/ConfigPart.ts';
import { miniConfigParts, preLoaderConfigParts } from './config/index.ts';
import { bossAtlases } from './games/fish/bosses/bossAtlases.ts';
import { defaultSkin } from './games/minigames/config.ts';
import { tienLenSounds } from './games/tienlen/art/sounds.ts';
import { contentFile } from './http/contentFile.ts';
import { languages } from './lang/Texts.ts';
import { Portal } from './Portal.ts';

interface AppFile {
  path: string;
  body: Uint8Array;
}

interface Resources {
  ResourceLanguageDefine: { Atlas: string[] };
  ResourcesExternal: { Atlas: string[] };
  ResourceLoading: { Atlas: string[] };
  ResourceGeneral: { Atlas: string[] };
  /** The one game whose atlases come with the app. */
  tlkmNodeConfig: { ResourceGameApp: { Atlas: string[] } };
}

const atlases = 'resources/ombrel/atlas/';

/** What the app needs whatever a portal's configuration lists. */
const ownAtlases = ['AtlasOwn.json', 'AtlasMapOcean.json', 'AtlasIndianOwn.json'].map(
  (file) => `resources/own/${file}`,
);

/** A fish room's own list names files among the app's. */
const fishRoomAtlases = Object.values(bossAtlases).flatMap((files) => files.map((file) => `${atlases}fish/${file}`));

const ownSounds = Object.keys(tienLenSounds).map((name) => `resources/own/tienlen/${name}.mp3`);

const page = [
  'Content/Images/LoadingBG.webp',
  'Content/Images/LoadingBarProgressDefault.png',
  ...languages.map((key) => `Content/scripts/languages/${key[0]!.toUpperCase()}${key.slice(1)}.json`),
  `${atlases}LoadingBG.webp`,
  `resources/fonts/${jackpotFont.src}`,
  `resources/fonts/${heavyFont.src}`,
];

/** The pictures, sounds and texts that a built app brings along; the content server has the rest. */
export async function appFiles(): Promise<AppFile[]> {
  const portal = new Portal();
  const skin = skinAtlases(mergeConfig(preLoaderConfigParts, portal.addresses)).map((file) => atlases + file);
  const descriptions = [
    ...skin,
    ...ownAtlases,
    ...fishRoomAtlases,
    ...new Set([...miniAtlases(), ...miniAtlases([defaultSkin])]),
  ];
  const pictures = await Promise.all(descriptions.map(pictureOf));
  const paths = [...page, ...ownSounds, ...descriptions, ...pictures.flat()];
  const files = await Promise.all(paths.map(async (path) => ({ path, body: (await contentFile(portal, path))?.body })));
  return files.flatMap(({ path, body }) => (body ? [{ path, body }] : []));
}

/** The atlases that the app reads from its skin's folder: those of the start, and those that the games share. */
function skinAtlases(config: ConfigRecord): string[] {
  const { ResourceLoading, ResourceGeneral, tlkmNodeConfig } = config as unknown as Resources;
  const ofGames = Object.values(config).map((section) => (section as Partial<GameResources> | null)?.ResourceGeneral);
  const lists = [ResourceLoading, ResourceGeneral, tlkmNodeConfig.ResourceGameApp, ...ofGames];
  return [...new Set(lists.flatMap((list) => list?.Atlas ?? []))];
}

/** Paints what the first screens show before the page asks for it, in the order of their coming. */
export async function paintFirstScreens(): Promise<void> {
  const config = mergeConfig(preLoaderConfigParts, new Portal().addresses) as unknown as Resources;
  const { ResourceLanguageDefine, ResourceLoading, ResourceGeneral, ResourcesExternal } = config;
  const atlasNames = [ResourceLanguageDefine, ResourceLoading, ResourceGeneral, ResourcesExternal].flatMap(
    ({ Atlas }) => Atlas,
  );
  await Promise.all(['LoadingBG.webp', ...atlasNames, 'AtlasOwn.json', ...miniAtlases()].map(artFile));
}

/** The mini games' lists name files among the app's own. */
function miniAtlases(parts = miniConfigParts): string[] {
  const lists = Object.values(mergeConfig(parts, new Portal().addresses)) as MiniGameLists[];
  const entries = lists.flatMap(({ Atlas = [], Extension }) => [...Atlas, ...(Extension?.Atlas ?? [])]);
  return [...entries, 'own/minigames/AtlasMiniGamesOwn.json'].map((entry) => `resources/${entry}`);
}

async function pictureOf(description: string): Promise<string[]> {
  const file = await artFile(description);
  if (!file) return [];
  const { meta } = JSON.parse(new TextDecoder().decode(file.body)) as { meta: { image: string } };
  return [description.slice(0, description.lastIndexOf('/') + 1) + meta.image];
}
