import type { SiteText } from '../lang/site.ts';
import type { Player } from '../Players.ts';
import type { Guild } from '../site/Guilds.ts';
import { dateText } from '../site/say.ts';
import { siteOf } from '../site/Site.ts';
import { html } from './html.ts';
import type { Html } from './html.ts';
import type { Page, PageCall } from './Page.ts';
import { field, forPlayer, initial, speak, dialogText } from './parts.ts';
import { tabs } from './tabs.ts';

/** Milliseconds until a simulated leader lets a new member in. */
const leaderThinks = 3000;

const guildsOf = ({ portal }: PageCall) => siteOf(portal).guilds;

/** The first guilds come with a crest, until their leader uploads a picture. */
const crests: Record<string, string> = {
  'golden-naga-1': '/content/images/guild/naga.png',
  'lucky-lotus-2': '/content/images/guild/lotus.png',
};

function avatar({ alias, name, picture }: Guild, id = ''): Html {
  const address = picture || crests[alias];
  return address ? html`<img class="avatar" id="${id}" src="${address}" alt="" />` : initial(name);
}

const guildCard = (call: PageCall, guild: Guild): Html =>
  html`<a class="card" href="javascript:;" onclick="GuildClientWebHelper.GetInfoGuildDetail('${guild.alias}')">
    ${avatar(guild)}
    <span class="grow"><b>${guild.name}</b><br /><small class="dim">${guild.slogan}</small></span>
    <small class="dim">${speak(call)('guild_members')}: ${guild.members.length}</small>
    <span class="btn btn-sm">${speak(call)('open')}</span>
  </a>`;

function searchResult(call: PageCall): Html {
  const keyword = (call.query.get('keyword') ?? call.form.get('keyword') ?? '').toLowerCase();
  const found = guildsOf(call).all.filter(({ name }) => name.toLowerCase().includes(keyword));
  if (found.length === 0) return html`<p class="text-center dim">${speak(call)('nothing_yet')}</p>`;
  return html`${found.map((guild) => guildCard(call, guild))}`;
}

/** The overview brings its own frame. */
const overview = forPlayer((call, player) => {
  const t = speak(call);
  const title = dialogText(call, 'GuildTitle');
  const mine = guildsOf(call).of(player);
  const button = mine
    ? html`<button
        type="button"
        class="btn btn-warning"
        onclick="GuildClientWebHelper.GetInfoGuildDetail('${mine.alias}')"
      >
        ${t('guild_mine')}
      </button>`
    : html`<button type="button" class="btn btn-warning" onclick="GuildClientWebHelper.CreateGuild()">
        ${t('guild_create')}
      </button>`;
  return html`<div class="brisa__modal_header">
      <h4 class="brisa__modal_title" data-text="${title}">${title}</h4>
    </div>
    <button type="button" class="brisa__close" data-hide="PopupBrisaGuild" aria-label="Close"></button>
    <div class="brisa__modal_body">
      <form
        class="toolbar"
        data-ajax="true"
        method="post"
        action="/Guild/SearchGuild"
        data-ajax-begin="GuildClientWebHelper.OnBeginSearchGuild"
        data-ajax-success="GuildClientWebHelper.OnSuccessSearchGuild"
      >
        <input class="form-control" type="text" name="keyword" placeholder="${t('search')}…" autocomplete="off" />
        <input type="hidden" name="pageIndex" value="1" />
        <button class="btn btn-primary">${t('search')}</button>
        ${button}
      </form>
      <div id="guild_search">${searchResult(call)}</div>
      <script>
        brisaApp.init();
      </script>
    </div>`;
});

interface View {
  call: PageCall;
  guild: Guild;
  player: Player;
  isMaster: boolean;
}

/** What the fragment tells the page's functions about who looks. */
const viewer = ({ guild, player, isMaster }: View): Html =>
  html`'${guild.alias}', '${isMaster ? 1 : 0}', '${guild.members.includes(player) ? 1 : 0}', '1', '0'`;

function memberTable({ call, guild, isMaster }: View): Html {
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

function requestTable({ call, guild }: View): Html {
  const t = speak(call);
  if (guild.waiting.length === 0) return html`<p class="text-center dim">${t('nothing_yet')}</p>`;
  const rows = guild.waiting.map(
    ({ id, displayName }) =>
      html`<tr id="tr_${id}">
        <td><input type="checkbox" class="brisa__chk-item" id="ask_${id}" data-value="${id}" /></td>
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
          <th><input type="checkbox" class="brisa__chk-all" /></th>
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

function commentList(view: View): Html {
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
  const form = html`<div class="toolbar">
    <input class="form-control" type="text" id="ckeditor_txtComment" autocomplete="off" />
    <button type="button" class="btn btn-primary" onclick="GuildClientWebHelper.OnAddComment(${viewer(view)})">
      ${t('post')}
    </button>
  </div>`;
  return html`${guild.members.includes(player) ? form : ''}${comments}`;
}

function settings({ call, guild }: View): Html {
  const t = speak(call);
  const row = (input: Html, onclick: string): Html =>
    html`<div class="toolbar">
      ${input}<button type="button" class="btn btn-primary" onclick="${onclick}">${t('save')}</button>
    </div>`;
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

function detail(view: View): Html {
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
    onclick="GuildClientWebHelper.QuitGuild('${guild.alias}')"
  >
    ${t('quit')}
  </button>`;
  const fanpage = html`<a class="btn" href="${guild.fanpage}" target="_blank" rel="noopener noreferrer">Facebook</a>`;
  return html`<div class="card">
      ${avatar(guild, 'imgAvatarGuild')}
      <span class="grow"><b>${guild.name}</b><br /><small class="dim">${guild.slogan}</small></span>
      ${/^https?:/i.test(guild.fanpage) ? fanpage : ''}
      <button type="button" class="btn" onclick="GuildClientWebHelper.GetPolicy(1, 1)">${t('guild_policy')}</button>
      ${guild.members.includes(player) ? quit : join}
    </div>
    ${tabs([
      { name: 'members', label: t('guild_members'), body: memberTable(view) },
      { name: 'comments', label: t('guild_comments'), body: html`<div id="guild__comment">${commentList(view)}</div>` },
      ...(isMaster ? masterTabs(view) : []),
    ])}`;
}

const masterTabs = (view: View) => [
  {
    name: 'requests',
    label: speak(view.call)('guild_requests'),
    body: html`<div id="userwaitingallow">${requestTable(view)}</div>`,
    // Players may have asked since the page was opened.
    onShow: `AjaxLoadHelper.BoxAllUserJoinGuild(${String(viewer(view))})`,
  },
  { name: 'settings', label: speak(view.call)('guild_settings'), body: settings(view) },
];

/** Pages of one guild; without an alias it is the player's own. */
const ofGuild = (page: (view: View) => unknown): Page =>
  forPlayer((call, player) => {
    const alias = call.query.get('alias') ?? call.form.get('alias');
    const guild = alias ? guildsOf(call).find(alias) : guildsOf(call).of(player);
    if (!guild) return html`<p class="text-center dim">${speak(call)('nothing_yet')}</p>`;
    return page({ call, guild, player, isMaster: guild.master === player });
  });

const answer = ({ call }: Pick<View, 'call'>, Code: number, key: SiteText): object => ({
  Code,
  Message: speak(call)(key),
});

/** Actions that the leader alone may take. */
const forMaster = (action: (view: View) => void): Page =>
  ofGuild((view) => {
    if (!view.isMaster) return answer(view, 1, 'guild_leader_only');
    action(view);
    return answer(view, 0, 'done');
  });

const createForm: Page = (call) => {
  const t = speak(call);
  return html`<form
    data-ajax="true"
    method="post"
    action="/Guild/SubmitCreateGuild"
    data-ajax-begin="GuildClientWebHelper.OnBeginCreateGuildSubmit"
    data-ajax-success="GuildClientWebHelper.SuccessSubmitUpdate"
  >
    ${field({ name: 'name', id: 'txtGuildName', label: t('guild_name') })}
    <div class="error" id="txtErrorGuild"></div>
    <div class="brisa__buttons"><button class="btn btn-primary">${t('guild_create')}</button></div>
  </form>`;
};

const create = forPlayer((call, player) => {
  const guilds = guildsOf(call);
  const name = (call.form.get('name') ?? '').trim();
  const own = guilds.of(player);
  // A form that comes again has lost its answer.
  if (own?.master === player && own.name === name) return answer({ call }, 0, 'guild_created');
  if (own) return answer({ call }, 1, 'guild_has_one');
  if (guilds.all.some((guild) => guild.name === name)) return answer({ call }, 1, 'name_taken');
  guilds.create(name, player);
  return answer({ call }, 0, 'guild_created');
});

const approveOrReject = forMaster(({ call, guild }) => {
  const ids = (call.form.get('ids') ?? '').split(',').map(Number);
  const chosen = guild.waiting.filter(({ id }) => ids.includes(id));
  guild.waiting = guild.waiting.filter((player) => !chosen.includes(player));
  if (call.form.get('buttonType') === 'approve') guildsOf(call).admit(guild, chosen);
});

export const guildPages: Record<string, Page> = {
  '/Guild/IndexNoGuild': overview,
  '/Guild/Index': ofGuild(detail),
  '/Guild/SearchGuild': searchResult,
  '/Guild/CreateGuild': createForm,
  '/Guild/SubmitCreateGuild': create,
  '/Guild/EventDetail': (call) => html`<p>${speak(call)('guild_policy_text')}</p>`,
  '/Guild/GetProfile': ({ portal, query }) => {
    const player = portal.players.get(Number(query.get('userId')));
    return html`<div class="card">
      ${initial(player?.displayName ?? '?')}
      <span class="grow"
        ><b>${player?.displayName ?? ''}</b><br /><small class="dim">ID ${player?.id ?? ''}</small></span
      >
      <span class="badge">VIP ${player?.vip ?? 0}</span>
    </div>`;
  },
  '/Guild/CommentGuild': ofGuild(commentList),
  '/Guild/InfoGuildUserJoin': ofGuild(requestTable),
  '/Guild/CreateCommentGuild': ofGuild((view) => {
    const { call, guild, player } = view;
    if (!guild.members.includes(player)) return answer(view, 1, 'guild_leader_only');
    guildsOf(call).comment(guild, player, call.form.get('txtComment') ?? '');
    return answer(view, 0, 'done');
  }),
  '/Guild/DeleteCommentGuild': ofGuild((view) => {
    const ids = (view.call.form.get('arrCommentId') ?? '').split(',').map(Number);
    const { guild, player, isMaster } = view;
    guild.comments = guild.comments.filter(({ id, author }) => !ids.includes(id) || !(isMaster || author === player));
    return answer(view, 0, 'done');
  }),
  '/Guild/ApproveOrReject': approveOrReject,
  '/Guild/EditSlogan': forMaster(({ call, guild }) => void (guild.slogan = call.form.get('slogan') ?? '')),
  '/Guild/UpdateEditFanpage': forMaster(({ call, guild }) => void (guild.fanpage = call.form.get('fanpage') ?? '')),
  '/Guild/UploadAvatar': forMaster(({ call, guild }) => void (guild.picture = call.form.get('base64') ?? '')),
  '/Guild/KickUser': forMaster(({ call, guild }) => {
    guild.members = guild.members.filter(({ id }) => id !== Number(call.form.get('userId')));
  }),
  '/Guild/JoinGuild': ofGuild((view) => {
    const { call, guild, player } = view;
    if (guildsOf(call).of(player)) return answer(view, 1, 'guild_has_one');
    if (!guild.waiting.includes(player)) guild.waiting.push(player);
    if (siteOf(call.portal).neighbours.includes(guild.master)) {
      const admit = (): void => guildsOf(call).admit(guild, guild.waiting.splice(0));
      setTimeout(admit, leaderThinks).unref();
    }
    return answer(view, 1036, 'guild_joined');
  }),
  '/Guild/QuitGuild': ofGuild((view) => {
    guildsOf(view.call).leave(view.player);
    return answer(view, 1044, 'guild_left');
  }),
};
