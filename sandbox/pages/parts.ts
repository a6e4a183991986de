import { randomUUID } from 'node:crypto';
import { dialogTexts } from '../lang/dialogs.ts';
import type { SiteText } from '../lang/site.ts';
import { inLanguage } from '../lang/Texts.ts';
import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import { coins, say } from '../site/say.ts';
import { siteOf } from '../site/Site.ts';
import { captchaImage } from './captcha.ts';
import { html, picture } from './html.ts';
import type { Html } from './html.ts';
import type { Page, PageCall } from './Page.ts';

/** The texts of a page in the player's language. */
export const speak =
  ({ language }: PageCall) =>
  (key: SiteText, ...values: (string | number)[]): string =>
    say(language, key, ...values);

/** A title or a refusal, as the app's own dialogs have it. */
export const dialogText = ({ language }: PageCall, key: keyof typeof dialogTexts): string =>
  inLanguage(dialogTexts[key], language);

/** Pages about the player's own things; others are asked to sign in. */
export const forPlayer =
  (page: (call: PageCall, player: Player) => unknown): Page =>
  (call) => {
    const { player } = call.signIn;
    return player ? page(call, player) : html`<p class="text-center">${speak(call)('sign_in_first')}</p>`;
  };

/** A whole dialog, for pages that are shown without one. */
export const dialog = (title: string, body: Html): Html =>
  html`<div class="modal-dialog brisa__modal_dialog brisa__modal_dialog--large">
    <div class="brisa__modal_content">
      <div class="brisa__modal_header"><h4 class="brisa__modal_title" data-text="${title}">${title}</h4></div>
      <button type="button" class="brisa__close" data-dismiss="modal" aria-label="Close"></button>
      <div class="brisa__modal_body">${body}</div>
    </div>
  </div>`;

/** A round sign with the first letter, for players and guilds without a picture. */
export const initial = (name: string): Html => html`<span class="avatar">${name.charAt(0)}</span>`;

/** A round picture at the start of a row. */
export const sign = (name: string): Html => html`<img class="avatar" src="/content/images/${name}.png" alt="" />`;

interface Field {
  name: string;
  label: string;
  type?: string;
  id?: string;
  value?: string;
  className?: string;
  /** The line below the field for what is wrong with it. */
  errorId?: string;
}

export function field({ name, label, type = 'text', id = name, value = '', className = '', errorId }: Field): Html {
  const input = html`<input
    class="form-control ${className}"
    type="${type}"
    name="${name}"
    id="${id}"
    value="${value}"
    autocomplete="off"
  />`;
  const eye = html`<span class="blink" onclick="showpass('${id}', this)"></span>`;
  return html`<div class="form-group">
    <label for="${id}">${label}</label>
    ${type === 'password' ? html`<div class="brisa__password">${input}${eye}</div>` : input}
    ${errorId ? html`<div class="error" id="${errorId}"></div>` : ''}
  </div>`;
}

export const passwordField = (values: Field): Html => field({ ...values, type: 'password' });

interface CaptchaField {
  inputId?: string;
  pictureId?: string;
  errorId?: string;
}

/** A code to type off the picture of that name. */
function codeField(
  call: PageCall,
  name: string,
  { inputId = 'Captcha', pictureId = 'imgRegCaptcha', errorId }: CaptchaField,
): Html {
  const address = `/Home/Captcha?name=${name}`;
  return html`<div class="form-group">
    <label for="${inputId}">${speak(call)('captcha')}</label>
    <div class="brisa__captcha">
      <input class="form-control" type="text" name="Captcha" id="${inputId}" inputmode="numeric" autocomplete="off" />
      <img id="${pictureId}" class="captcha" src="${address}&t=${randomUUID()}" data-src="${address}" alt="" />
    </div>
    ${errorId ? html`<div class="error" id="${errorId}"></div>` : ''}
  </div>`;
}

/** The form says with a hidden field which picture it showed. */
export function captchaField(call: PageCall, place: CaptchaField = {}): Html {
  const name = String(call.portal.random.between(1, 1e9));
  return html`<input type="hidden" name="CaptchaName" value="${name}" />${codeField(call, name, place)}`;
}

/** For forms that send nothing but the code. */
export const playerCaptchaField = (call: PageCall, { id }: Player, inputId: string): Html =>
  codeField(call, `player-${id}`, { inputId });

export const playerCaptchaFits = (portal: Portal, { id }: Player, code: string): boolean =>
  siteOf(portal).captchas.check(`player-${id}`, code);

export const captchaFits = ({ portal, form }: PageCall): boolean =>
  siteOf(portal).captchas.check(form.get('CaptchaName') ?? '', form.get('Captcha') ?? '');

export function captchaPicture({ portal, query }: PageCall): Html {
  return picture(captchaImage(siteOf(portal).captchas.draw(query.get('name') ?? ''), portal.random));
}

/** What the portal's forms answer: -1 is a refusal. */
export const accepted = (message = ''): object => ({ _status: 0, _errors: message, _msg: message });
export const refused = (errors: unknown): object => ({ _status: -1, _errors: errors });

export function playerCard(call: PageCall, player: Player): Html {
  return html`<div class="card">
    ${initial(player.displayName)}
    <span class="grow"><b>${player.displayName}</b><br /><small class="dim">ID ${player.id}</small></span>
    <b class="gold">${coins(call.portal.wallet.balance(player.id))}</b>
  </div>`;
}
