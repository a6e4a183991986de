import { GetInfoGuild } from '../../guildOverview.ts';
import { Loading } from '../../Loading.ts';
import { appendMarkup, setMarkup } from '../../markup.ts';
import type { Markup } from '../../markup.ts';
import { pageText } from '../../pageText.ts';
import { loadPage } from '../../portalPage.ts';
import { all, one, setValue, showAll } from '../dom.ts';
import { closable } from '../closable.ts';
import {
  PopupBrisaGuild,
  PopupBrisaGuildDetail,
  PopupBrisaPolicy,
  PopupBrisaProfileUser,
  PopupBrisaSm,
} from '../PopupBrisa.ts';
import type { ThemedModal } from '../ThemedModal.ts';
import { guildPage, openGuildPage } from './guildRequests.ts';

const showIn =
  (modal: ThemedModal, title: string) =>
  (fragment: Markup): void =>
    modal.Show(pageText(title), fragment);

/** Success hook of a list's form: the new rows take the place of the old ones. */
const replaceList =
  (listId: string) =>
  (fragment: Markup): void => {
    Loading.Hide();
    setMarkup(one(`#${listId}`), fragment);
  };

const eventList = 0;

const showGuild = showIn(PopupBrisaGuildDetail, 'GuildDetailTitle');

/** Shows a guild's page anew after a change. What the player is writing there stays. */
export function renewGuild(alias: string): void {
  const drafts = all<HTMLInputElement>(`${PopupBrisaGuildDetail.md} :is(input:not([type="file"]), textarea)`)
    .filter(({ id, value, defaultValue }) => id && value !== defaultValue)
    .map(({ id, value }) => [`#${CSS.escape(id)}`, value] as const);
  guildPage('Index', { alias }, (fragment) => {
    showGuild(fragment);
    for (const [field, value] of drafts) setValue(field, value);
  });
}

/** The overview lies open below a guild's page, and tells whose guild it is and how many members it has. */
export function renewOverview(): void {
  const overview = one(`${PopupBrisaGuild.md}.modal-in .brisa__modal_content-custombind`);
  if (!overview) return;
  guildPage('IndexNoGuild', {}, (fragment) => setMarkup(overview, closable(pageText('GuildTitle'), fragment)));
}

/** The pages of a guild, and the lists inside them. */
export const guildPages = {
  GetInfoGuild,

  GetInfoGuildDetail: (alias: string): void => openGuildPage('Index', { alias }, showGuild),

  CreateGuild: (): void => openGuildPage('CreateGuild', {}, showIn(PopupBrisaSm, 'CreateGuildTitle')),

  GetProfile: (userId: number): void =>
    openGuildPage('GetProfile', { userId }, showIn(PopupBrisaProfileUser, 'InformationTitle')),

  GetPolicy: (articleId: number, typeEvent: number): void =>
    openGuildPage('EventDetail', { articleId, typeEvent }, showIn(PopupBrisaPolicy, 'PolicyGuildTitle')),

  /** An event opens in place of the list of events, a policy in a dialog of its own. */
  GetEventDetail(articleId: number, typeEvent: number): void {
    if (Number(typeEvent) !== eventList) return guildPages.GetPolicy(articleId, typeEvent);
    guildPage('EventDetail', { articleId, typeEvent }, (fragment) => {
      showAll('#tblGuildAllEvent', false);
      appendMarkup(one('#guildAllEvent'), fragment);
    });
  },

  BackEventAll(): void {
    const table = one('#tblGuildAllEvent');
    if (table) Object.assign(table, { hidden: false }).style.display = 'table';
    one('#guildEventDetail')?.remove();
  },

  /** Further pages of a search grow the list. */
  SearchGuild(keyword: string, pageSize: number, pageIndex: number, guildFactionId: number | string): void {
    guildPage('SearchGuild', { keyword, pageSize, pageIndex, guildFactionId }, (fragment) =>
      appendMarkup(one('#guild_search'), fragment),
    );
  },

  OnBeginSearchGuild: (): void => Loading.Show(),
  OnSuccessSearchGuild: replaceList('guild_search'),
  OnSuccessMemberInGuild: replaceList('guild__useringuild'),

  GetReportGuild(address: string, data: Record<string, string>): void {
    loadPage(address, { busy: true, onReply: (fragment) => setMarkup(one('#content_script_chart'), fragment) }, data);
  },
};
