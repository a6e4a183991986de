import type { AppPage } from '../../tools/AppPage.ts';

/** Milliseconds in which a tap may be taken for the second one of a double tap. */
const JUST_OPENED = 700;

/** The game may still be connecting; it opens when it has. */
export async function openMiniGame(app: AppPage, icon: string, game: string): Promise<void> {
  await app.page.waitForTimeout(JUST_OPENED);
  await app.tap('miniGameButton');
  await app.tap(icon);
  await app.waitFor(game);
}
