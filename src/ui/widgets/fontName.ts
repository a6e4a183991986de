import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type {} from '../../net/resources/FontLoader.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The phone's own font family. */
    DefaultMobileFont?: string;
  }
}

/** The family of a font of the configuration; Arial when the configuration doesn't have it. */
export function fontName(key: string): string {
  return PreLoaderConfig.FontResource?.[key]?.name ?? 'Arial';
}

/** A title's font brings its own heavy letters; what stands in for a missing one has to be bold. */
export function titleFont(key: string): { fontFamily: string; fontWeight: 'normal' | 'bold' } {
  const isThere = !!PreLoaderConfig.FontResource?.[key];
  return { fontFamily: fontName(key), fontWeight: isThere ? 'normal' : 'bold' };
}

/** For bold texts: the phone's own family in the app, the portal's in a browser. */
export function boldFontName(): string {
  return (AppInfo.isRunInApp && PreLoaderConfig.DefaultMobileFont) || fontName('OpenSansBold');
}
