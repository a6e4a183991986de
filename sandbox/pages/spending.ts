import type { Player } from '../Players.ts';
import { siteOf } from '../site/Site.ts';
import { html, script } from './html.ts';
import type { Html } from './html.ts';
import type { PageCall } from './Page.ts';
import { speak } from './parts.ts';

/** The answer to a form that spends coins: 0 is refused, 1 is done, 2 asks the player to agree. */
interface Outcome {
  Code: 0 | 1 | 2;
  Message: string;
  Data?: number;
  Unread?: number;
}

/** What the function below finds in the page. */
declare const Language: Record<'NotificationTitle' | 'Ok' | 'Cancel', string>;
declare const Popup2: { Show(title: string, text: string): void };
declare const PopupBrisaConfirm: {
  YesNo(title: string, text: string, yes: string, no: string, onYes: () => void): void;
};
declare const ClientHtmlGameHelper: {
  updateCoin(balance: number): void;
  updateNoReadMessageCount(count: number): void;
};

/** Runs in the page. */
function showOutcome({ Code, Message, Data = 0, Unread = 0 }: Outcome): void {
  const form = document.querySelector<HTMLFormElement>('form.asksFirst');
  if (Code === 2) {
    PopupBrisaConfirm.YesNo(Language.NotificationTitle, Message, Language.Ok, Language.Cancel, () => {
      const agreed = form!.querySelector<HTMLInputElement>('[name="agreed"]')!;
      agreed.value = Message;
      form!.requestSubmit();
      agreed.value = '';
    });
    return;
  }
  Popup2.Show(Language.NotificationTitle, Message);
  if (Code !== 1) return;
  form?.reset();
  ClientHtmlGameHelper.updateCoin(Data);
  ClientHtmlGameHelper.updateNoReadMessageCount(Unread);
}

/** The form of a page that spends coins. */
export const spendingForm = (action: string, content: Html): Html =>
  html`<form class="asksFirst" data-ajax="true" method="post" action="${action}" data-ajax-success="showOutcome">
      ${content}
      <input type="hidden" name="agreed" />
    </form>
    ${script({ showOutcome })}`;

/** Takes the coins and delivers. */
export function carryOut(
  call: PageCall,
  player: Player,
  { price, deliver, done }: { price: number; deliver: () => void; done: string },
): Outcome {
  const { portal } = call;
  if (!portal.wallet.take(player.id, price)) return { Code: 0, Message: speak(call)('too_few_coins') };
  deliver();
  return {
    Code: 1,
    Message: done,
    Data: portal.masterBalance(player.id),
    Unread: siteOf(portal).mails.unread(player.id),
  };
}
