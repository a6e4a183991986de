import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Atlases } from '../../../net/resources/Atlases.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { CompoItem } from './CompoItem.ts';
import { ATLAS } from './ItemPicture.ts';

/** Not every room has bags. */
export function addItemBag(seat: CompoBaseStation): void {
  if (PreLoaderConfig.CompoItemConfig?.enable && Atlases.has(ATLAS))
    seat.compoItem = seat.addChild(new CompoItem(seat));
}
