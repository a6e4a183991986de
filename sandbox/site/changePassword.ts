import { dialogTexts } from '../lang/dialogs.ts';
import { inLanguage } from '../lang/Texts.ts';
import type { Language } from '../lang/Texts.ts';
import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import { say } from './say.ts';
import { siteOf } from './Site.ts';

/** Returns the error, or undefined when the password has been changed. */
export function changePassword(
  portal: Portal,
  player: Player,
  language: Language,
  before: string,
  after: string,
): string | undefined {
  if (player.guest) return say(language, 'guest_hint');
  if (after.length < 6) return inLanguage(dialogTexts.Validation8, language);
  return siteOf(portal).accounts.changePassword(player, before, after) ? undefined : say(language, 'password_wrong');
}
