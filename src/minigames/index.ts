import { Configs } from '../core/Configs.ts';
import { MiniGameMain } from './MiniGameMain.ts';
import { MiniGameState } from './MiniGameState.ts';

const ONE_PIXEL_WEBP = 'data:image/webp;base64,UklGRiIAAABXRUJQVlA4IBYAAAAwAQCdASoBAAEADsD+JaQAA3AAAAAA';

function probeWebp(): Promise<boolean> {
  return new Promise((resolve) => {
    const image = new Image();
    image.onload = () => resolve(image.width > 0 && image.height > 0);
    image.onerror = () => resolve(false);
    image.src = ONE_PIXEL_WEBP;
  });
}

/** Announces the bundle to its host, unless no game is enabled. */
export async function startMiniGames(): Promise<void> {
  if (Configs.GeneralConfig.EnabledGames.length === 0) return;
  MiniGameState.isSupportWebp = await probeWebp();
  document.dispatchEvent(new CustomEvent('minigameready', { detail: { mainClass: MiniGameMain } }));
}
