import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type {} from '../../net/resources/FontLoader.ts';

/** The family of a font of the configuration; Arial when the configuration doesn't have it. */
export function fontName(key: string): string {
  return PreLoaderConfig.FontResource?.[key]?.name ?? 'Arial';
}
