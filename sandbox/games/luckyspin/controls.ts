import { configureGame, playersOf } from '../../control/helpers.ts';
import type { Control } from '../../control/index.ts';
import { Wheel } from './Wheel.ts';

/** The ids of the product's skin and of the default one. */
const SKINS = { product: 1, default: 2 };

/**
 * Results are ordered with `{ do: "outcome", game: "-1", outcome: … }`: a slot's id, "giftCode", "miss", "refuse",
 * "uncollected", "noMatch" or "noItems".
 */
export const luckySpinControls = {
  /** `{ do: "wheelTurns", turns: 0 }`, for one `userId` or for everybody. */
  wheelTurns({ userId, turns }, portal) {
    for (const player of playersOf(portal, userId)) Wheel.of(portal, player).turns = Number(turns);
  },
  /** From the next page load on: `{ do: "wheelMode", choice: true, event: true, defaultSkin: true, service: true }`. */
  wheelMode: ({ choice, event, defaultSkin, service }, portal) =>
    configureGame(portal, 'luckySpinConfig', {
      isEnableBetting: Boolean(choice),
      eventDetail: { web: { isShow: Boolean(event) } },
      isUseWS: Boolean(service),
      Skin: {
        UseSkinId: defaultSkin ? SKINS.default : SKINS.product,
        Ombrel: { ID: SKINS.product, PathToResource: 'ombrel/' },
      },
    }),
} satisfies Record<string, Control>;
