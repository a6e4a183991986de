import type { OwnText } from '../ownTexts.ts';
import { ownText } from '../ownTexts.ts';
import { IsEmail } from '../checks.ts';
import { UserInfoClientWebHelper } from '../features/UserInfoClientWebHelper.ts';
import { html, setMarkup } from '../markup.ts';
import { page } from '../page.ts';
import { pageText } from '../pageText.ts';
import { postForm } from '../web/send.ts';
import { brisaApp } from './brisaApp.ts';
import { cleanMarkup } from './cleanMarkup.ts';
import { GetAllFormData } from './formData.ts';
import type { FormRecord } from './formData.ts';
import { focusField, refreshCaptcha } from './formFields.ts';
import { notify } from './Popup.ts';
import { PopupBrisa3, PopupBrisaTiny } from './PopupBrisa.ts';
import { releaseGuard, takeGuard } from './submitGuard.ts';

interface Check {
  fails: (form: Record<string, string>) => boolean;
  /** A key of the page texts. */
  text: string;
  /** Names of the field that gets the cursor. */
  focus: string[];
}

const firstFailure = <C extends Check>(checks: C[], form: FormRecord): C | undefined =>
  checks.find(({ fails }) => fails(form as Record<string, string>));

const passwordChecks: Check[] = [
  { fails: ({ OldPass }) => !OldPass, text: 'Validation17', focus: ['OldPass'] },
  { fails: ({ NewPass }) => !NewPass, text: 'Validation18', focus: [] },
  { fails: ({ NewPass = '' }) => NewPass.length < 6, text: 'Validation8', focus: ['NewPass'] },
];

export function ChangePass(form: Element): false {
  if (!takeGuard('FLAG_ChangePass')) return false;
  const record = GetAllFormData(form);
  const failure = firstFailure(passwordChecks, record);
  if (failure) {
    notify(pageText(failure.text));
    if (failure.focus.length) focusField(form, ...failure.focus);
    releaseGuard('FLAG_ChangePass');
  } else if ([2, 4].includes(page.STYLE_POPUP)) {
    UserInfoClientWebHelper.UpdatePass(String(record['OldPass']), String(record['NewPass']), ({ Code, Message }) => {
      if (Code === 1) PopupBrisaTiny.Hide();
      notify(Message);
    });
    releaseGuard('FLAG_ChangePass');
  } else {
    postPassword(record);
  }
  return false;
}

function postPassword(record: FormRecord): void {
  postForm<{ _status: number; _errors: string }>('/Account/ChangePass', record, {
    busy: true,
    once: true,
    onReply: ({ _status, _errors }) => {
      notify(_status === -1 ? _errors : pageText('Validation20'));
      if (_status === -1) return;
      for (const input of document.querySelectorAll<HTMLInputElement>(
        '.changepass .form-control, #changepass .form-control',
      ))
        input.value = '';
    },
    onEnd: () => releaseGuard('FLAG_ChangePass'),
  });
}

const contactChecks: (Check & { text: OwnText })[] = [
  { fails: ({ Email }) => !Email, text: 'Validation16', focus: [] },
  { fails: ({ Email = '' }) => !IsEmail(Email), text: 'EmailWrong', focus: [] },
  { fails: ({ Phone }) => !Phone, text: 'Validation15', focus: [] },
  { fails: ({ Phone = '' }) => !/^0\d{9,10}$/.test(Phone), text: 'PhoneWrong', focus: [] },
];

/** The older profile form: e-mail and phone. */
export function UpdateInfo(form: Element): false {
  if (!takeGuard('FLAG_UpdateInfo')) return false;
  const record = GetAllFormData(form);
  const failure = firstFailure(contactChecks, record);
  if (failure) {
    notify(ownText(failure.text));
    releaseGuard('FLAG_UpdateInfo');
    return false;
  }
  postForm<{ _status: number; _errors?: string[]; _msg: string }>('/Account/SubmitEditProfile', record, {
    busy: true,
    once: true,
    onReply: ({ _status, _errors, _msg }) => notify(_status === -1 ? _errors?.[0] : _msg),
    onFail: () => notify(pageText('NotifiMess4')),
    onEnd: () => releaseGuard('FLAG_UpdateInfo'),
  });
  return false;
}

const profileChecks: Check[] = [
  { fails: ({ FullName }) => !FullName, text: 'Validation10', focus: ['txtFullName'] },
  { fails: ({ Address }) => !Address, text: 'Validation11', focus: ['txtAddress'] },
  { fails: ({ CMND }) => !CMND, text: 'Validation12', focus: ['txtCMND'] },
  { fails: ({ CMND = '' }) => !/^\d{9,15}$/.test(CMND), text: 'Validation13', focus: ['txtCMND'] },
  { fails: ({ CMNDFrom }) => !CMNDFrom, text: 'Validation14', focus: ['txtCMNDFrom'] },
  { fails: ({ Phone }) => !Phone, text: 'Validation15', focus: ['txtPhone'] },
  { fails: ({ PrivateEmail = '' }) => !IsEmail(PrivateEmail), text: 'Validation16', focus: ['txtEmail'] },
  { fails: ({ Captcha }) => !Captcha, text: 'Validation9', focus: ['Captcha'] },
];

interface ProfileReply {
  _status: number;
  _errors: string;
  response?: { Code: number; Message: string; Data: string | number };
}

/** The themed profile form. */
export function submitUpdateInfoUserBrisa(form: Element): false {
  const show = (text: string): void =>
    setMarkup(form.querySelector('.brisa-txt'), text ? cleanMarkup(text) : html`${'\u00a0'}`);
  show('');
  const record = GetAllFormData(form);
  const failure = firstFailure(profileChecks, record);
  if (failure) {
    show(pageText(failure.text));
    focusField(form, ...failure.focus);
    return false;
  }
  postForm<ProfileReply>('/Home/SubmitUpdateInfoUserBrisa', record, {
    busy: true,
    once: true,
    onReply: (reply) => {
      refreshCaptcha(form);
      restoreDates(form, record);
      const { Message = '', Data } = reply.response ?? {};
      const Code = Number(reply.response?.Code);
      if (reply._status === -1) show(reply._errors);
      else if (Code === 2) show(Message);
      else {
        if (Code === 1) acceptProfile(Message, Number(Data));
        PopupBrisa3.Hide();
      }
    },
  });
  return false;
}

function restoreDates(form: Element, record: FormRecord): void {
  for (const name of ['DateOfBirth', 'CMNDCreateDate']) {
    const input = form.querySelector<HTMLInputElement>(`#txt${name}`);
    if (input) input.value = String(record[name] ?? '');
  }
  brisaApp.datePicker();
}

function acceptProfile(message: string, coins: number): void {
  page.IS_UPDATE_PROFILE = true;
  notify(message, pageText('UpdateInfoTitle'));
  // The thanks for a complete profile: the new balance.
  if (coins > 0) page.ClientHtmlGameHelper?.updateCoin(coins);
}
