import { GlobalConstants } from '../../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { getKindByGameId } from '../../../net/files/resourceKinds.ts';
import { atlasNameOf, splitPath } from '../../../net/resources/names.ts';
import { ResourceManager } from '../../../net/resources/ResourceManager.ts';
import type { SkeletonKey } from './config.ts';

const cacheKind = () => getKindByGameId(GlobalConstants.TLKMNode);

/** Resolves to the atlas's name, also when it could not be loaded. */
export async function loadAtlas(file: string): Promise<string> {
  const { PathToResource, isSupportWebP } = PreLoaderConfig;
  // Not the folder of the app's other atlases, whose name has a capital P.
  await ResourceManager.loadAtlas([file], `${PathToResource}atlas/${isSupportWebP ? 'webp/' : ''}`, cacheKind());
  return atlasNameOf(splitPath(file).name);
}

/** Resolves to the name for a `SkeletonView`, which shows nothing if the load has failed. */
export async function loadSkeleton(key: SkeletonKey): Promise<string> {
  const { ResourceGameLoadByList, PathToResource, isSupportWebP } = PreLoaderConfig;
  const file = ResourceGameLoadByList?.[key];
  if (!file) return '';
  await ResourceManager.loadSpine([file], `${PathToResource}atlas/${isSupportWebP ? 'webP/' : ''}`, cacheKind());
  return splitPath(file).name;
}
