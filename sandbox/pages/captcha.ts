import type { Random } from '../Random.ts';
import { html } from './html.ts';
import type { Html } from './html.ts';

/** A code that people read more easily than scripts. */
export function captchaImage(code: string, random: Random, width = 124, height = 38): Html {
  const digits = code.split('').map((digit, i) => {
    const x = 14 + i * 25;
    return html`<text x="${x}" y="29" transform="rotate(${random.between(-18, 18)} ${x + 8} 22)">${digit}</text>`;
  });
  return html`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 124 38">
    <rect width="124" height="38" rx="8" fill="#ffe9ad" />
    <path d="M4 30 Q36 4 66 22 T120 8" stroke="#d98b2b" stroke-width="2" fill="none" />
    <g fill="#4b1f9e" font-family="sans-serif" font-size="25" font-weight="900">${digits}</g>
  </svg>`;
}
