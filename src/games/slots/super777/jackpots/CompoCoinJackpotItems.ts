import { texture } from '../../../../net/resources/Atlases.ts';
import type { ItemJackpotLook } from '../../parts/jackpots/ItemJackpot.ts';
import { CompoCoinJackpotItems as CompoCoinJackpotItemsBase } from '../../parts/jackpots/CompoCoinJackpotItems.ts';
import { BubbleTooltip } from '../../framework/jackpots/JackpotTooltip.ts';
import { atlas } from '../atlases.ts';

/** Mini first. Minor's amount ends before the tab of others' wins, whose middle stands 62 px right of the plate's. */
const PLATES = [
  { frame: 'BgMini', x: 283, y: 108 },
  { frame: 'BgMinor', x: 1004, y: 110, amountWidth: 100 },
  { frame: 'BgMaJor', x: 438, y: 106 },
  { frame: 'BgGrand', x: 844, y: 100 },
];

export class CompoCoinJackpotItems extends CompoCoinJackpotItemsBase {
  protected readonly font = 'Super777CoinJackpot';
  protected readonly plates: ItemJackpotLook[] = PLATES.map(({ frame, ...place }) => ({
    amountWidth: 148,
    ...place,
    lit: texture(atlas.button, frame),
    plain: texture(atlas.button, `${frame}Disable`),
  }));

  protected override makeTooltip(): BubbleTooltip {
    return new BubbleTooltip();
  }
}
