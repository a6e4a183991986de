import type { ReplyOf } from '../../net/protocol/webApi.ts';
import { ownText } from '../ownTexts.ts';
import { formCredentials, noCaptcha } from '../formCredentials.ts';
import { html, setMarkup } from '../markup.ts';
import type { Markup } from '../markup.ts';
import { page } from '../page.ts';
import { pageText } from '../pageText.ts';
import { callApi } from '../web/callApi.ts';
import type { ApiReply } from '../web/callApi.ts';
import { WebHelperCalls } from '../web/WebHelperCalls.ts';
import { cleanMarkup } from './cleanMarkup.ts';
import { all, focusOn, named, one, valueOf } from './dom.ts';
import { Modal } from './Modal.ts';
import { PopupLogin } from './pageDialogs.ts';
import { Popup } from './Popup.ts';
import { PopupBrisaTiny } from './PopupBrisa.ts';
import { ProcessCheatBackByParameter } from './returnAddress.ts';
import { GetFlashVarBanCa } from './signInHandover.ts';

type LoginResult = ReplyOf<'HomeLogin'>;

const show = (lines: string, text: Markup | string): void => {
  for (const line of all(lines)) setMarkup(line, html`${text}`);
};

export function HomeLogin(userName: string, password: string, captcha: number | string, flashCookie: string): void {
  formCredentials.keep({ userName, password });
  askLogin({ UserName: userName, Password: password, Captcha: captcha, FlashCookie: flashCookie }, ProcessLogin, () =>
    showLoginErrors(html`${cleanMarkup(pageText('NotifiMess3'))}`),
  );
}

function askLogin(Data: object, onReply: (reply: ApiReply<LoginResult>) => void, onFail: () => void): void {
  callApi({ MethodName: 'HomeLogin', Data }, { busy: true, onReply, onFail });
}

/** Signs in where the account exists; otherwise nothing happens. */
export function tryLogin(UserName: string, Password: string, onSignedIn: () => void): void {
  const onReply = ({ Code, Data }: ApiReply<LoginResult>): void => {
    if (Code === 1 && Data.IsSuccess) onSignedIn();
  };
  askLogin({ UserName, Password, Captcha: noCaptcha, FlashCookie: '' }, onReply, () => undefined);
}

/** Whichever of the sign-in forms is on the page says what was wrong. */
function showLoginErrors(errors: Markup): void {
  formCredentials.keep(undefined);
  show('#modalPopup .errorSum, #formPopupLogin .errorSum, .fr-login .brisa-txt, #fr-login .brisa-txt', errors);
}

export function ProcessLogin({ Code, Data }: ApiReply<LoginResult>): void {
  if (Code !== 1) {
    showLoginErrors(cleanMarkup(pageText('NotifiMess3')));
  } else if (!Data.IsSuccess) {
    const errors = Data.ErrorList.length ? Data.ErrorList : [pageText('NotifiMess3')];
    showLoginErrors(html`${errors.map((text) => html`<div>${cleanMarkup(text)}</div>`)}`);
  } else {
    const dialog = one('#fr-login')?.closest('.brisa__modal');
    if (dialog) Modal.of(dialog.id).close();
    Popup.Hide();
    PopupBrisaTiny.Hide();
    PopupLogin.Hide();
    // A sign-in started by another feature of the page continues there, not in the lobby.
    if (ProcessCheatBackByParameter() || page.TypeShowPopupLogin !== '') return formCredentials.keep(undefined);
    GetFlashVarBanCa();
    WebHelperCalls.PopupUserShowAward();
  }
}

/** False, with a text and the cursor at the field, when one of the two is empty. */
function isFilled(form: string, lines: string, userText: string, passwordText: string): boolean {
  const [user, password] = [`${form} input[name="Username"]`, `${form} input[name="Password"]`];
  if (!valueOf(user)) {
    show(lines, cleanMarkup(userText));
    focusOn(user);
    return false;
  }
  show(lines, '');
  if (valueOf(password)) return true;
  show(lines, cleanMarkup(passwordText));
  focusOn(password);
  return false;
}

export const ValidateLogin = (): boolean =>
  isFilled('#modalPopup .login', '#modalPopup .errorSum', ownText('Validation1'), ownText('Validation7'));

/** Where the web session has ended, the portal may send the form in place of any page. */
const themedForm = (): string => (one('#brisa__md_tiny #fr-login') ? '#brisa__md_tiny #fr-login' : '#fr-login');

export const ValidateLoginBrisa = (): boolean =>
  isFilled(
    themedForm(),
    '#brisa__md_tiny .brisa-txt, #fr-login .brisa-txt',
    pageText('Validation1'),
    pageText('Validation7'),
  );

/** This form reports both fields at once, with the texts that its inputs carry. */
export function ValidatePopupLogin(): boolean {
  const fields = ['Username', 'Password'].map((name) => ({
    name,
    input: document.querySelector<HTMLInputElement>(`#formPopupLogin input[name="${name}"]`),
  }));
  for (const { name, input } of fields) {
    show(`#formPopupLogin ${named(`error${name}`)}`, input?.value ? '' : (input?.dataset['valRequired'] ?? ''));
  }
  const empty = fields.find(({ input }) => !input?.value);
  // The last refusal must not stand until the new answer.
  if (!empty) show('#formPopupLogin .errorSum', '');
  empty?.input?.focus();
  return !empty;
}

/**
 * Submitted forms are sent by script; the browser's own submission never runs. Blanks at the ends are left out as in a
 * registration: a phone's keyboard adds one behind what it completes.
 */
function submit(isValid: () => boolean, form: string): false {
  if (isValid()) {
    const field = (name: string): string => valueOf(`${form} input[name="${name}"]`).trim();
    HomeLogin(field('Username'), field('Password'), noCaptcha, field('FlashCookie'));
  }
  return false;
}

export const formLoginPartial = (): false => submit(ValidateLogin, '#modalPopup #fr-login');
export const formLoginPartialBrisa = (): false => submit(ValidateLoginBrisa, themedForm());
export const submitPopupLogin = (): false => submit(ValidatePopupLogin, '#formPopupLogin');
