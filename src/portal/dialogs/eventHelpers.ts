import { ownText } from '../ownTexts.ts';
import { Loading } from '../Loading.ts';
import { page } from '../page.ts';
import { pageText } from '../pageText.ts';
import { announcePage } from '../portalPage.ts';
import type { ApiReply } from '../web/callApi.ts';
import { postForm } from '../web/send.ts';
import { cleanMarkup } from './cleanMarkup.ts';
import { one, setValue, valueOf } from './dom.ts';
import { Popup2 } from './Popup.ts';
import { PopupBrisa2 } from './PopupBrisa.ts';

/** Tells a jackpot winner, once the portal has found one. */
export function EventJackpot(): void {
  postForm<ApiReply<{ Description: string; Id: number } | null>>(
    '/Event/E1606_Jackpot_Check',
    {},
    {
      onReply: ({ Code, Data }) => {
        if (Code !== 1 || !Data) return;
        announcePage('/Event/Jackpot', { content: Data.Description, Id: Data.Id }, (dialogs, fragment) => {
          const title = pageText('NotificationTitle');
          if (page.STYLE_POPUP === 2) dialogs.PopupBrisa3.Show(title, fragment);
          else dialogs.Popup.Show(title, fragment, 0, undefined, undefined, 285);
        });
      },
    },
  );
}

const codeField = '#TextBoxCodeEventSubmitCode';
const captchaField = '#TextBoxCaptchaEventSubmitCode';

function renewCaptcha(): void {
  setValue(captchaField, '');
  const captcha = one<HTMLImageElement>('#ImageCaptchaEventSubmitCode');
  if (captcha) captcha.src = `${captcha.dataset['src']}&v=${Date.now()}`;
}

/** The hooks of the form for gift codes. */
export const EventSubmitCode = {
  OnBegin(): boolean {
    const missing = !valueOf(codeField) ? 'Validation21' : !valueOf(captchaField) ? 'Validation22' : '';
    if (missing) PopupBrisa2.Show(pageText('NotificationTitle'), cleanMarkup(pageText(missing)));
    else Loading.Show();
    return !missing;
  },

  OnComplete(): void {
    Loading.Hide();
  },

  OnSuccess({ code, message }: { code: number; message: string }): void {
    setValue(codeField, '');
    renewCaptcha();
    const notice = !page.IS_BC3D && page.STYLE_POPUP === 2 ? PopupBrisa2 : Popup2;
    notice.Show(pageText('NotificationTitle'), cleanMarkup(message), 320);
    if (code === 1) {
      const done = document.createElement('div');
      done.textContent = ownText('GiftCodeWon');
      one('#ContainerEventSubmitCode .ContainerEventSubmitCode')?.replaceWith(done);
    }
  },
};
