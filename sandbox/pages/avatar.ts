import type { ArtFile } from '../art/index.ts';
import { lobbyMessages } from '../lang/lobby.ts';
import { inLanguage } from '../lang/Texts.ts';
import type { Portal } from '../Portal.ts';
import { speak } from './parts.ts';
import type { Page } from './Page.ts';

const uploads = new WeakMap<Portal, Map<string, ArtFile>>();

const uploadsOf = (portal: Portal): Map<string, ArtFile> => {
  const known = uploads.get(portal) ?? new Map<string, ArtFile>();
  uploads.set(portal, known);
  return known;
};

/** A player's own picture, as the content server has it. */
export const uploadedPicture = (portal: Portal, path: string): ArtFile | undefined => uploadsOf(portal).get(path);

/** Takes a picture as a data address. Each gets an address of its own, so that no cache shows an old one. */
export const uploadAvatar: Page = (call) => {
  const { portal, signIn, form } = call;
  const { player } = signIn;
  const [, type, ending, data] =
    /^data:(image\/(png|jpeg|webp));base64,([\w+/=]+)$/.exec(form.get('dataFile') ?? '') ?? [];
  if (!player || form.get('userID') !== String(player.id)) return { code: 2, message: speak(call)('sign_in_first') };
  if (!type || !data) return { code: 3, message: inLanguage(lobbyMessages.FileType, call.language) };
  const pictures = uploadsOf(portal);
  const path = `content/avatar/player${player.id}-${pictures.size + 1}.${ending === 'jpeg' ? 'jpg' : 'png'}`;
  pictures.set(path, { body: Buffer.from(data, 'base64'), type });
  player.avatar = `/${path}`;
  return { code: 1, message: '', link: player.avatar };
};
