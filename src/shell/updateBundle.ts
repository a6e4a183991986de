import { saveInfoDevice } from '../core/utilities/deviceLog.ts';
import { getCookie } from '../core/utilities/cookies.ts';
import { reloadPage } from '../core/utilities/reloadPage.ts';
import { hasNetwork } from '../core/utilities/whenOnline.ts';
import { platform } from '../platform/Platform.ts';
import type { UpdateStatus } from '../platform/Platform.ts';

/** After any of these there is nothing more to wait for. */
const finals: UpdateStatus[] = ['upToDate', 'ignored', 'installed', 'error'];
/** A silent update service must not block the start for longer than this. */
const LONGEST_SILENCE = 30_000;

/**
 * Brings the app's own bundle up to date. An update that takes too long counts from the next start, since a restart
 * could end a game. Without a network the start ends here, with a notice that begins anew.
 */
export async function updateBundle(): Promise<void> {
  if (!hasNetwork()) return waitForNetwork();
  saveInfoDevice('Checking for an update');
  saveInfoDevice(JSON.stringify(platform.device));
  const { update } = platform;
  if (!update) return;
  await new Promise<void>((resolve) => {
    let silence = 0;
    let isStarting = true;
    const goOn = (): void => {
      isStarting = false;
      resolve();
    };
    const expectNews = (): void => {
      clearTimeout(silence);
      silence = window.setTimeout(goOn, LONGEST_SILENCE);
    };
    const onStatus = (status: UpdateStatus, code: number): void => {
      saveInfoDevice(`Update status ${code}`);
      expectNews();
      if (status === 'downloading') showProgress();
      if (!finals.includes(status)) return;
      saveInfoDevice('onErrorUpdatedBundle');
      clearTimeout(silence);
      if (status === 'installed' && isStarting) update.restart();
      goOn();
    };
    expectNews();
    update.sync(onStatus, (received, total) => {
      expectNews();
      drawProgress(total > 0 ? received / total : 0);
    });
    saveInfoDevice('The update check is running');
  });
}

function waitForNetwork(): Promise<never> {
  platform.alert('Please check the connection!', 'No network connection', () => void reloadPage());
  platform.network.onOnline(() => void reloadPage());
  return new Promise(() => undefined);
}

function showProgress(): void {
  const box = document.getElementById('updateProgress');
  const line = box?.querySelector('p');
  if (!box || !line) return;
  line.textContent = getCookie('lang') === 'km' ? 'កំពុងពិនិត្យមើលការតភ្ជាប់បណ្តាញ ... ' : 'Checking network connections ...';
  box.style.display = 'flex';
  drawProgress(0);
}

function drawProgress(part: number): void {
  const bar = document.querySelector<HTMLElement>('#updateProgress img');
  if (bar) bar.style.clipPath = `inset(0 ${(1 - part) * 100}% 0 0)`;
}
