import { must, readJson, record, some, text } from '../../net/protocol/json.ts';
import { ownText } from '../ownTexts.ts';
import type { OwnText } from '../ownTexts.ts';
import { isPlainName } from '../checks.ts';
import { setMarkup } from '../markup.ts';
import { pageText } from '../pageText.ts';
import { tellFailure } from '../tellFailure.ts';
import { TrackRegistration } from '../tracking.ts';
import { postForm } from '../web/send.ts';
import { cleanMarkup } from './cleanMarkup.ts';
import { GetAllFormData } from './formData.ts';
import type { FormRecord } from './formData.ts';
import { focusField, refreshCaptcha } from './formFields.ts';
import { notify, Popup } from './Popup.ts';
import { PopupBrisaTiny } from './PopupBrisa.ts';
import { formCredentials } from '../formCredentials.ts';
import { tryLogin } from './login.ts';
import { GetFlashVarBanCa } from './signInHandover.ts';
import { releaseGuard, takeGuard } from './submitGuard.ts';

/** What a form post answers; status -1 is a refusal. */
interface PostReply<Errors> {
  _status: number;
  _errors: Errors;
}

/** `IdError` is the element that shows the text. */
const fieldErrors = some(record({ IdError: must(text), _errors: must(text) }));

interface Fields {
  Username: string;
  DisplayName: string;
  Password: string;
  Captcha: string;
}

/** In the order of their texts, `Validation1` to `Validation9`. */
const refusals: [field: keyof Fields, fails: (fields: Fields) => boolean][] = [
  ['Username', ({ Username }) => !Username],
  ['Username', ({ Username }) => !isPlainName(Username)],
  ['Username', ({ Username }) => Username.includes(' ')],
  ['DisplayName', ({ DisplayName }) => !DisplayName],
  ['DisplayName', ({ DisplayName }) => !isPlainName(DisplayName)],
  ['DisplayName', ({ Username, DisplayName }) => Username === DisplayName],
  ['Password', ({ Password }) => !Password],
  ['Password', ({ Password }) => Password.length < 6],
  ['Captcha', ({ Captcha }) => !Captcha],
];

const readFields = ({ Username, DisplayName, Password, Captcha }: FormRecord): Fields => ({
  Username: String(Username ?? ''),
  DisplayName: String(DisplayName ?? ''),
  Password: String(Password ?? ''),
  Captcha: String(Captcha ?? ''),
});

/** Registers without a form, under a name of the player's choice or the portal's. */
export function submitRegisterInstans(displayName = ''): void {
  if (!takeGuard('FLAG_SubmitRegister')) return;
  postForm<PostReply<string>>(
    '/Home/RegisterInstant',
    { displayname: displayName },
    {
      busy: true,
      onReply: ({ _status, _errors }) => {
        if (_status === -1) return notify(_errors);
        PopupBrisaTiny.Hide();
        GetFlashVarBanCa();
        TrackRegistration('Form');
      },
      onEnd: () => releaseGuard('FLAG_SubmitRegister'),
    },
  );
}

interface Submission<Errors> {
  clearErrors: () => void;
  refuse: (field: keyof Fields, text: OwnText) => void;
  showErrors: (errors: Errors) => void;
  onAccepted: () => void;
}

/** Forms whose last answer was lost. The portal may have made the account all the same. */
const unanswered = new WeakSet<Element>();

/** Always false: the browser's own submission never runs. */
function submit<Errors>(form: Element, submission: Submission<Errors>): false {
  if (!takeGuard('FLAG_SubmitRegister')) return false;
  submission.clearErrors();
  const record = GetAllFormData(form);
  const fields = readFields(record);
  const step = refusals.findIndex(([, fails]) => fails(fields));
  if (step < 0) {
    register(form, record, fields, submission);
  } else {
    submission.refuse(refusals[step]![0], `Validation${step + 1}` as OwnText);
    releaseGuard('FLAG_SubmitRegister');
  }
  return false;
}

function register<Errors>(
  form: Element,
  record: FormRecord,
  { Username: userName, Password: password }: Fields,
  submission: Submission<Errors>,
): void {
  const signIn = (): void => {
    submission.onAccepted();
    formCredentials.keep({ userName, password });
    GetFlashVarBanCa();
  };
  postForm<PostReply<Errors>>('/Home/SubmitRegister', record, {
    busy: true,
    onReply: ({ _status, _errors }) => {
      if (_status !== -1) return signIn();
      submission.showErrors(_errors);
      if (unanswered.has(form)) tryLogin(userName, password, signIn);
    },
    onFail: () => {
      unanswered.add(form);
      tellFailure();
    },
    onEnd: () => {
      refreshCaptcha(form);
      releaseGuard('FLAG_SubmitRegister');
    },
  });
}

/** The form of the plain dialogs, with one line for all refusals. */
export function submitRegister(form: Element): false {
  const show = (text: string): void => setMarkup(form.querySelector('.errorSum'), cleanMarkup(text));
  return submit<string>(form, {
    clearErrors: () => show(''),
    refuse: (field, text) => {
      show(ownText(text));
      focusField(form, field);
    },
    showErrors: show,
    onAccepted: () => {
      Popup.Hide();
      TrackRegistration('Form');
    },
  });
}

const themedFields = {
  Username: 'txtUserName',
  DisplayName: 'txtDisplayname',
  Password: 'txtpass',
  Captcha: 'Captcha',
};

/** The form of the theme, where every field has a line of its own. */
export function submitRegisterBrisa(form: Element): false {
  const show = (lineId: string, text: string): void =>
    setMarkup(form.querySelector(`#${CSS.escape(lineId)}`), cleanMarkup(text));
  return submit<unknown>(form, {
    clearErrors: () => {
      for (const line of form.querySelectorAll('.brisa-txt, [id^="error_register_"]')) line.replaceChildren();
    },
    refuse: (field, text) => {
      show(`error_register_${field}`, pageText(text));
      focusField(form, themedFields[field]);
    },
    showErrors: (errors) => {
      const known = readJson(fieldErrors, errors, '_errors');
      for (const { IdError, _errors } of known) show(IdError, _errors);
      // Under a phone's keyboard only the surroundings of the field in use are seen.
      focusField(form, themedFields[known[0]?.IdError.replace('error_register_', '') as keyof Fields]);
      if (known.length === 0) notify(pageText('NotifiMess3'));
    },
    onAccepted: () => {
      PopupBrisaTiny.Hide();
      TrackRegistration();
    },
  });
}
