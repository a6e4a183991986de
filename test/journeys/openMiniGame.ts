import type { AppPage } from '../../tools/AppPage.ts';

/** The game may still be connecting; it opens when it has. */
export async function openMiniGame(app: AppPage, icon: string, game: string): Promise<void> {
  await app.openGame(icon);
  await app.waitFor(game);
}
