import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { SkinName } from '../config.ts';

type SkinIds = Partial<Record<SkinName, { ID: number }>>;

const findSkin = (names: SkinName[], skins: SkinIds, id: number | undefined): SkinName | undefined =>
  names.find((name) => id !== undefined && skins[name]?.ID === id);

export function skinInUse(): SkinName | undefined {
  const { TLSkin, Skin } = PreLoaderConfig;
  if (TLSkin?.isUseSkinGame) return findSkin(['Vendral', 'Ombrel', 'Tavix'], TLSkin, TLSkin.UseSkin) ?? 'Vendral';
  return findSkin(['Vendral', 'Ombrel'], Skin, Skin.UseSkinId);
}
