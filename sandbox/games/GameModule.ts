import type { ApiMethod } from '../api/ApiMethod.ts';
import type { AtlasTable, Frames } from '../art/frames.ts';
import type { SkeletonTable } from '../art/skeletons/Skeleton.ts';
import type { ConfigPart } from '../config/ConfigPart.ts';
import type { Control } from '../control/index.ts';
import type { Game } from '../gameServer/Game.ts';
import type { Texts } from '../lang/Texts.ts';
import type { Page } from '../pages/Page.ts';

/** A game's pictures. They must all be reachable from its `art/index.ts`, whose hash is their cache key. */
export interface GameArt {
  /** The configuration lists them with the game's folder: "goldenfang/AtlasBackGround.json". */
  atlases?: AtlasTable;
  skeletons?: SkeletonTable;
  /** Single pictures by the end of their path, without the extension. */
  pictures?: Frames;
}

/** The whole server side of one game. */
export interface GameModule {
  /** The game's folder, here and in art URLs. */
  name: string;
  /** Its rooms on the JSON game server. A game with a socket of its own is listed in `sockets/index.ts`. */
  server?: Game;
  /** Its methods of the web API. */
  api?: Record<string, ApiMethod>;
  /** Its pages of the portal's site, by path. */
  pages?: Record<string, Page>;
  config?: ConfigPart[];
  miniConfig?: ConfigPart[];
  /** Language files by served folder, such as "content/language/luckydragons/". */
  texts?: Record<string, Texts[]>;
  /** Added to the configuration's `ListTextConfig`. */
  captions?: Texts[];
  /** Added to the configuration's `MessagesConfig`. */
  messages?: Texts[];
  controls?: Record<string, Control>;
  art?: GameArt;
}
