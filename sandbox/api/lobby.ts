import { toLanguage } from '../site/Localized.ts';
import { Refusal } from './ApiMethod.ts';
import type { ApiMethods } from './ApiMethod.ts';

const banners = ['welcome', 'fish', 'wheel', 'vip'];

export const lobbyApi = {
  GetListBannerByGameID: ({ envelope }) =>
    banners.map((name, index) => ({
      ID: index + 1,
      Image: `/content/banners/${toLanguage(envelope['Lang'])}/${name}.webp`,
      Link: `/promotion?name=${name}`,
    })),
  /** All games of this portal run inside the app. */
  GetLinkMiniGameByGameID: () => {
    throw new Refusal(0, 'This game is closed');
  },
} satisfies ApiMethods;
