import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    PathToSingleTexture: string;
    PathToSingleTextureV2: string;
    PathToSingleTextureV3: string;
    /** Ending of the app's own pictures. */
    ExtendtionSupport: string;
  }
}

/** Where the active skin's pictures lie among the app's own files. */
export function setupSupportPath(): void {
  const { UseSkinId, ...skins } = PreLoaderConfig.Skin;
  const skin = Object.values(skins).find(({ ID }) => ID === UseSkinId);
  const atlases = `${PreLoaderConfig.PathToResourceLocalApp}resources/${skin?.PathToResource ?? ''}atlas/`;
  PreLoaderConfig.PathToAtlas = atlases;
  PreLoaderConfig.PathToSingleTexture = `${atlases}textures/`;
  PreLoaderConfig.PathToSingleTextureV2 = `${atlases}texturesv2/`;
  PreLoaderConfig.PathToSingleTextureV3 = `${atlases}texturesv3/`;
  PreLoaderConfig.ExtendtionSupport = PreLoaderConfig.isSupportWebP ? '.webp' : '.png';
}
