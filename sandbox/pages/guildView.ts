import type { Player } from '../Players.ts';
import type { Guild } from '../site/Guilds.ts';
import { dateText } from '../site/say.ts';
import { html } from './html.ts';
import type { Html } from './html.ts';
import type { PageCall } from './Page.ts';
import { field, initial, speak } from './parts.ts';
import { tabs } from './tabs.ts';

/** The first guilds come with a crest, until their leader uploads a picture. */
const crests: Record<string, string> = {
  'golden-naga-1': '/content/images/guild/naga.png',
  'lucky-lotus-2': '/content/images/guild/lotus.png',
};

export function guildPicture({ alias, name, picture }: Guild, id = ''): Html {
  const address = picture || crests[alias];
  return address ? html`<img class="avatar" id="${id}" src="${address}" alt="" />` : initial(name);
}

/** A guild as somebody sees it. */
export interface GuildView {
  call: PageCall;
  guild: Guild;
  player: Player;
  isMaster: boolean;
}

/** What the fragment tells the page's functions about who looks. */
const viewer = ({ guild, player, isMaster }: GuildView): Html =>
  html`'${guild.alias}', '${isMaster ? 1 : 0}', '${guild.members.includes(player) ? 1 : 0}', '1', '0'`;

function memberTable({ call, guild, isMaster }: GuildView): Html {
  const t = speak(call);
  const rows = guild.members.map((member) => {
    const action =
      member === guild.master
        ? html`<span class="gold">${t('leader')}</span>`
        : isMaster
          ? html`<button
              type="button"
              class="btn btn-danger btn-sm"
              onclick="GuildClientWebHelper.KickUser(${member.id})"
            >
              ${t('kick')}
            </button>`
          : '';
    return html`<tr id="trUserInGuild_${member.id}">
      <td>
        ${initial(member.displayName)}
        <a href="javascript:;" onclick="GuildClientWebHelper.GetProfile(${member.id})">${member.displayName}</a>
      </td>
      <td>${t('guild_level', member.level)}</td>
      <td class="text-right">${action}</td>
    </tr>`;
  });
  return html`<table class="table">
    <tbody id="guild__useringuild">
      ${rows}
    </tbody>
  </table>`;
}

export function requestTable({ call, guild }: GuildView): Html {
  const t = speak(call);
  if (guild.waiting.length === 0) return html`<p class="text-center dim">${t('nothing_yet')}</p>`;
  const rows = guild.waiting.map(
    ({ id, displayName }) =>
      html`<tr id="tr_${id}">
        <td>
          <label><input type="checkbox" class="brisa__chk-item" id="ask_${id}" data-value="${id}" /></label>
        </td>
        <td><label for="ask_${id}">${displayName}</label></td>
      </tr>`,
  );
  const button = (kind: 'approve' | 'reject', look: string): Html =>
    html`<button
      type="button"
      class="btn ${look}"
      onclick="GuildClientWebHelper.OnApproveJoin('${guild.alias}', '${kind}')"
    >
      ${t(kind)}
    </button>`;
  return html`<table class="table brisa__table">
      <thead class="brisa__table--thead">
        <tr>
          <th>
            <label><input type="checkbox" class="brisa__chk-all" /></label>
          </th>
          <th>${t('display_name')}</th>
        </tr>
      </thead>
      <tbody class="brisa__table--tbody">
        ${rows}
      </tbody>
    </table>
    <div class="brisa__buttons">${[button('approve', 'btn-primary'), button('reject', 'btn-danger')]}</div>
    <script>
      brisaApp.checkBox();
    </script>`;
}

export function commentList(view: GuildView): Html {
  const { call, guild, player, isMaster } = view;
  const t = speak(call);
  const comments = guild.comments.map(({ id, author, text, date }) => {
    const mayDelete = isMaster || author === player;
    return html`<div class="card" id="rowcomment_${id}">
      <span class="grow"
        ><b class="gold">${author.displayName}</b> <small class="dim">${dateText(date)}</small><br />${text}</span
      >
      ${
        mayDelete
          ? html`<button
              type="button"
              class="btn btn-danger btn-sm"
              onclick="GuildClientWebHelper.OnDeleteComment('${guild.alias}', '${id}')"
            >
              ${t('delete')}
            </button>`
          : ''
      }
    </div>`;
  });
  const form = html`<form class="toolbar" onsubmit="GuildClientWebHelper.OnAddComment(${viewer(view)}); return false">
    <input class="form-control" type="text" id="ckeditor_txtComment" autocomplete="off" />
    <button class="btn btn-primary">${t('post')}</button>
  </form>`;
  return html`${guild.members.includes(player) ? form : ''}${comments}`;
}

function settings({ call, guild }: GuildView): Html {
  const t = speak(call);
  const row = (input: Html, save: string): Html =>
    html`<form class="toolbar" onsubmit="${save}; return false">
      ${input}<button class="btn btn-primary">${t('save')}</button>
    </form>`;
  return html`${row(
      field({ name: 'slogan', id: 'txtSloganGuild', label: t('guild_slogan'), value: guild.slogan }),
      `GuildClientWebHelper.UpdateSlogan('${guild.alias}')`,
    )}
    ${row(
      field({ name: 'fanpage', id: 'txtLinkFanpage', label: 'Facebook', value: guild.fanpage }),
      'GuildClientWebHelper.UpdateFanpage()',
    )}
    <label class="btn"
      >${t('guild_picture')}
      <input type="file" accept="image/*" hidden onchange="GuildClientWebHelper.ChangeAvatarGuild(this)" />
    </label>`;
}

export function guildDetail(view: GuildView): Html {
  const { call, guild, player, isMaster } = view;
  const t = speak(call);
  const join = html`<button
    type="button"
    class="btn btn-primary"
    id="btnjoinguild"
    onclick="GuildClientWebHelper.JoinGuild('${guild.alias}')"
  >
    ${t('join')}
  </button>`;
  const quit = html`<button
    type="button"
    class="btn btn-danger"
    onclick="PopupBrisaConfirm.YesNo(
      Language.NotificationTitle,
      Language.NotifiMess11,
      Language.Ok,
      Language.Cancel,
      () => GuildClientWebHelper.QuitGuild('${guild.alias}'),
    )"
  >
    ${t('quit')}
  </button>`;
  const fanpage = html`<a class="btn" href="${guild.fanpage}" target="_blank" rel="noopener noreferrer">Facebook</a>`;
  return html`<div class="card">
      ${guildPicture(guild, 'imgAvatarGuild')}
      <span class="grow"><b>${guild.name}</b><br /><small class="dim">${guild.slogan}</small></span>
      ${/^https?:/i.test(guild.fanpage) ? fanpage : ''}
      <button type="button" class="btn" onclick="GuildClientWebHelper.GetPolicy(1, 1)">${t('guild_policy')}</button>
      ${guild.members.includes(player) ? quit : join}
    </div>
    ${tabs([
      { name: 'members', label: t('guild_members'), body: memberTable(view) },
      {
        name: 'comments',
        label: t('guild_comments'),
        body: html`<div id="guild__comment">${commentList(view)}</div>`,
        // Others have written since the page was opened.
        onShow: `AjaxLoadHelper.BoxAllCommentGuild(${String(viewer(view))})`,
      },
      ...(isMaster ? masterTabs(view) : []),
    ])}`;
}

const masterTabs = (view: GuildView) => [
  {
    name: 'requests',
    label: speak(view.call)('guild_requests'),
    body: html`<div id="userwaitingallow">${requestTable(view)}</div>`,
    // Players may have asked since the page was opened.
    onShow: `AjaxLoadHelper.BoxAllUserJoinGuild(${String(viewer(view))})`,
  },
  { name: 'settings', label: speak(view.call)('guild_settings'), body: settings(view) },
];
