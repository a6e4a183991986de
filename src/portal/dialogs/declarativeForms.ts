import { Markup, setMarkup } from '../markup.ts';
import { callPage } from '../pageFunctions.ts';
import { isPortalAddress } from '../portalPage.ts';
import { send } from '../web/send.ts';

/**
 * Sends the forms that a page marks with `data-ajax` without leaving the page. They name the functions to call before
 * sending (false keeps the form here), with the answer, and at the end.
 */
export function sendDeclaredForms(): void {
  document.addEventListener('submit', (event) => {
    const form = event.target;
    if (!(form instanceof HTMLFormElement) || form.dataset['ajax'] !== 'true') return;
    event.preventDefault();
    if (callHook(form, 'ajaxBegin') !== false) sendForm(form);
  });
}

const callHook = (form: HTMLFormElement, hook: string, ...values: unknown[]): unknown =>
  form.dataset[hook] ? callPage(form.dataset[hook], ...values) : undefined;

function sendForm(form: HTMLFormElement): void {
  const address = form.getAttribute('action') ?? '';
  if (!isPortalAddress(address)) {
    console.error(`not an address of the portal: ${address}`);
    return;
  }
  const fields = new URLSearchParams(
    [...new FormData(form)].map(([name, value]) => [name, typeof value === 'string' ? value : value.name]),
  );
  const isGet = (form.dataset['ajaxMethod'] ?? form.method).toLowerCase() === 'get';
  void send(isGet ? `${address}?${fields}` : address, isGet ? {} : { method: 'POST', body: fields }, readAnswer, {
    onReply: (answer) => {
      if (answer instanceof Markup && form.dataset['ajaxUpdate']) {
        setMarkup(document.querySelector(form.dataset['ajaxUpdate']), answer);
      }
      callHook(form, 'ajaxSuccess', answer);
    },
    onFail: () => callHook(form, 'ajaxFailure'),
    onEnd: () => callHook(form, 'ajaxComplete'),
  });
}

/** A page of the portal, or the record of a JSON answer. */
async function readAnswer(response: Response): Promise<unknown> {
  if (!isPortalAddress(response.url)) throw new Error('the form led away from the portal');
  if (response.headers.get('Content-Type')?.includes('json')) return response.json();
  return new Markup(await response.text());
}
