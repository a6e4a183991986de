import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Base of the content server's resources. */
    PathToResource: string;
    PathToResourceSounds: string;
    PathToResourceBitmapFonts: string;
    /** The app's own files. */
    PathToResourceLocalApp: string;
    /** The active skin's atlases among the app's own files. */
    PathToAtlas: string;
    isSupportWebP?: boolean;
  }
}

/** Where each sort of resource lies; every path ends with a slash. */
export const paths = {
  appAtlases: () => PreLoaderConfig.PathToAtlas,
  appResources: () => `${PreLoaderConfig.PathToResourceLocalApp}resources/`,
  appFonts: () => `${PreLoaderConfig.PathToResourceLocalApp}resources/fonts/`,
  contentAtlases: () => `${PreLoaderConfig.PathToResource}atlas/${PreLoaderConfig.isSupportWebP ? 'webP' : 'png'}/`,
  bitmapFonts: () => PreLoaderConfig.PathToResourceBitmapFonts,
  sounds: () => `${PreLoaderConfig.PathToResourceSounds}sounds/`,
  languages: () => `${PreLoaderConfig.PathToResource}language/`,
};
