import type { TierName } from '../../../../src/net/protocol/jackpot.ts';
import type { Draw } from '../../../art/frames.ts';
import { coin } from '../../../art/kit/coins.ts';
import { dark, light } from '../../../art/kit/color.ts';
import { layers, within } from '../../../art/kit/combine.ts';
import { gem } from '../../../art/kit/gems.ts';
import type { GemCut } from '../../../art/kit/gems.ts';

type Hex = `#${string}`;

export const TIER_LOOKS: Record<TierName, { color: Hex; cut: GemCut }> = {
  Grand: { color: '#e32636', cut: 'diamond' },
  Major: { color: '#a23cf0', cut: 'octagon' },
  Minor: { color: '#1f8ae8', cut: 'hexagon' },
  Mini: { color: '#2fb344', cut: 'emerald' },
};

export const tierGem = (tier: TierName): Draw => gem(TIER_LOOKS[tier].color, TIER_LOOKS[tier].cut);

/** A gold coin with the tier's colour and stone. */
export function tierCoin(tier: TierName): Draw {
  const { color } = TIER_LOOKS[tier];
  const face = [dark(color, 0.15), dark(color, 0.5), dark(color, 0.75)] as const;
  const stone = gem(light(color, 0.15) as Hex, TIER_LOOKS[tier].cut);
  return layers(coin(0, { face, stamp: 'star' }), within(0.19, 0.19, 0.62, 0.62, stone));
}
