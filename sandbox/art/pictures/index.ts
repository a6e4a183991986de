import type { Frames } from '../frames.ts';
import { gameIcons } from './gameIcons.ts';
import { lobbyBanners } from './lobbyBanners.ts';
import { pagePictures } from './pagePictures.ts';
import { players } from './players.ts';
import { sitePictures } from './sitePictures.ts';

/**
 * Single pictures by the end of their path without the extension ("avatar/default"), in tables by the name of their
 * file in this folder (without ".ts").
 */
export const pictures: Record<string, Frames> = { gameIcons, lobbyBanners, pagePictures, players, sitePictures };
