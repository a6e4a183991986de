import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { MovieClip } from '../../../ui/extensions/MovieClip.ts';

/** Guns and bullets cast a shadow in tournaments only. It lies behind them, in the same container. */
export function tournamentShadow(movie: MovieClip): Sprite | undefined {
  if (!AppInfo.GameInfo.tournamentRoom) return undefined;
  const shadow = new Sprite({ texture: movie.texture, tint: 0, alpha: 0.5 });
  shadow.anchor.copyFrom(movie.anchor);
  const { x, y } = PreLoaderConfig.ConfigPointFishShadow ?? { x: 0, y: 0 };
  shadow.position.set(x, y);
  return movie.parent?.addChildAt(shadow, 0);
}
