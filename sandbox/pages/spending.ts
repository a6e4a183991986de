import { randomUUID } from 'node:crypto';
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

/** Runs in the page. Every outcome begins a new order, so an order that comes again has lost its answer. */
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
  for (const order of document.querySelectorAll<HTMLInputElement>('[name="order"]')) order.value += '.';
  Popup2.Show(Language.NotificationTitle, Message);
  if (Code !== 1) return;
  form?.reset();
  ClientHtmlGameHelper.updateCoin(Data);
  ClientHtmlGameHelper.updateNoReadMessageCount(Unread);
}

export const outcomeScript = (): Html => script({ showOutcome });

export const orderField = (): Html => html`<input type="hidden" name="order" value="${randomUUID()}" />`;

/** Whether the player's last order is this very one, or another one of the same thing. */
export function lastOrder({ form }: PageCall, player: Player, what: string): 'this' | 'alike' | undefined {
  const last = String(player.notes['lastOrder']);
  if (last === `${form.get('order')} ${what}`) return 'this';
  return last.endsWith(` ${what}`) ? 'alike' : undefined;
}

/** Takes the coins and delivers, once for each order of the same thing. */
export function carryOut(
  call: PageCall,
  player: Player,
  { what, price, deliver, done }: { what: string; price: number; deliver: () => void; done: string },
): Outcome {
  const { portal, form } = call;
  const order = `${form.get('order') ?? randomUUID()} ${what}`;
  if (player.notes['lastOrder'] !== order) {
    if (!portal.wallet.take(player.id, price)) return { Code: 0, Message: speak(call)('too_few_coins') };
    player.notes['lastOrder'] = order;
    deliver();
  }
  return {
    Code: 1,
    Message: done,
    Data: portal.masterBalance(player.id),
    Unread: siteOf(portal).mails.unread(player.id),
  };
}
