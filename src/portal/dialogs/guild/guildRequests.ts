import type { Markup } from '../../markup.ts';
import { pageText } from '../../pageText.ts';
import { loadPage, openPage, withQuery } from '../../portalPage.ts';
import { postForm } from '../../web/send.ts';
import type { Hooks } from '../../web/send.ts';
import { askPlayer } from '../Confirm.ts';
import { notify } from '../Popup.ts';

/** What a guild action answers; `Code` 0 is done, unless the action has a code of its own. */
export interface GuildReply {
  Code: number;
  Message: string;
}

const address = (action: string): string => `/Guild/${action}`;

export function guildPage(
  action: string,
  query: Record<string, string | number>,
  onReply: (fragment: Markup) => void,
): void {
  loadPage(withQuery(address(action), query), { busy: true, onReply });
}

/** The same for a dialog of its own, unless the player has asked for another page meanwhile. */
export function openGuildPage(
  action: string,
  query: Record<string, string | number>,
  show: (fragment: Markup) => void,
): void {
  openPage(address(action), query, (_dialogs, fragment) => show(fragment));
}

/** Reloads one box of the shown page; a failure is silent. */
export function guildBox(action: string, fields: Record<string, string>, hooks: Hooks<Markup>): void {
  loadPage(address(action), hooks, fields);
}

export function guildAction(
  action: string,
  fields: object,
  onReply: (reply: GuildReply) => void,
  hooks: Pick<Hooks<GuildReply>, 'busy' | 'timeout' | 'onFail' | 'onEnd'> = {},
): void {
  postForm<GuildReply>(address(action), fields, { busy: true, once: true, onReply, ...hooks });
}

/** One of the page texts, in the small notice. */
export const say = (key: string): void => notify(pageText(key));

/** The question is one of the page texts, too. */
export const ask = (key: string, onYes: () => void): void => askPlayer(key && pageText(key), onYes);
