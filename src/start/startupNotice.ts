import { getCookie } from '../core/utilities/cookies.ts';
import type { PageSettings } from './pageSettings.ts';

/** Before the configuration has come the app has no texts of its own yet. */
const texts = {
  km: {
    unreachable: 'មិនអាចភ្ជាប់ទៅម៉ាស៊ីនមេបានទេ។ សូមពិនិត្យមើលការតភ្ជាប់របស់អ្នក រួចព្យាយាមម្ដងទៀត។',
    undrawable: 'កម្មវិធីរុករកនេះមិនអាចបង្ហាញហ្គេមបានទេ។ សូមធ្វើបច្ចុប្បន្នភាពវា ឬបើក WebGL នៅក្នុងការកំណត់របស់វា។',
    retry: 'ព្យាយាមម្ដងទៀត',
  },
  en: {
    unreachable: 'The game server cannot be reached. Please check your connection and try again.',
    undrawable: 'This browser cannot show the game. Please update it, or switch on WebGL in its settings.',
    retry: 'Try again',
  },
  th: {
    unreachable: 'ไม่สามารถเชื่อมต่อเซิร์ฟเวอร์ได้ โปรดตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
    undrawable: 'เบราว์เซอร์นี้แสดงเกมไม่ได้ โปรดอัปเดตเบราว์เซอร์ หรือเปิดใช้ WebGL ในการตั้งค่า',
    retry: 'ลองอีกครั้ง',
  },
};

export const startupTexts = (): (typeof texts)['km'] =>
  texts[(getCookie('lang') || 'km') as keyof typeof texts] ?? texts.en;

/** To a request it looks like a lost network when the page's own policy forbids the address. */
const forbidden: string[] = [];
globalThis.addEventListener?.('securitypolicyviolation', ({ effectiveDirective, blockedURI }) => {
  if (effectiveDirective === 'connect-src') forbidden.push(blockedURI);
});

/** Why there is no app yet. Scripts that others put into the page may ask servers that the app doesn't need. */
export function startupProblem({ configuration, portal, api }: PageSettings): string {
  const origins = [configuration, portal, api].map((address) => new URL(address, document.baseURI).origin);
  const needed = forbidden.find((address) => origins.includes(new URL(address, document.baseURI).origin));
  // In English only: players never see it, but whoever sets up the portal.
  if (needed) return `The page's Content-Security-Policy doesn't allow connect-src ${needed}`;
  const canvas = document.createElement('canvas');
  const canDraw = canvas.getContext('webgl2') ?? canvas.getContext('webgl');
  return startupTexts()[canDraw ? 'unreachable' : 'undrawable'];
}

/** A notice of the page itself, for the time in which the canvas can't show any. With `retry` it gets a button. */
export function showStartupNotice(text: string, retry?: () => void): void {
  hideStartupNotice();
  const shown = document.createElement('div');
  shown.id = 'startupNotice';
  shown.setAttribute('role', 'alert');
  const card = shown.appendChild(document.createElement('div'));
  card.appendChild(document.createElement('p')).textContent = text;
  if (retry) {
    const button = card.appendChild(document.createElement('button'));
    button.textContent = startupTexts().retry;
    button.addEventListener('click', () => {
      hideStartupNotice();
      retry();
    });
  }
  document.body.append(shown);
}

export function hideStartupNotice(): void {
  document.getElementById('startupNotice')?.remove();
}
