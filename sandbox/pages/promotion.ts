import { inLanguage } from '../lang/Texts.ts';
import type { ByLanguage } from '../lang/Texts.ts';
import { html } from './html.ts';
import type { Page } from './Page.ts';
import { wholePage } from './wholePage.ts';

const texts: Record<string, ByLanguage> = {
  welcome: {
    km: 'អ្នកលេងថ្មីទាំងអស់ទទួលបានកាក់ដំបូងភ្លាមៗពេលចូលលេង។',
    en: 'Every new player gets the first coins right after the sign-in.',
    th: 'ผู้เล่นใหม่ทุกคนได้รับเหรียญแรกทันทีที่เข้าสู่ระบบ',
  },
  fish: {
    km: 'ត្រីកាន់តែពិបាកចាប់ កាន់តែបានកាក់ច្រើន។',
    en: 'The harder a fish is to catch, the more coins it brings.',
    th: 'ปลายิ่งจับยาก ยิ่งได้เหรียญมาก',
  },
  wheel: {
    km: 'បង្វិលកង់ម្ដងដោយឥតគិតថ្លៃរៀងរាល់ថ្ងៃ។',
    en: 'Turn the wheel once a day for free.',
    th: 'หมุนวงล้อฟรีวันละหนึ่งครั้ง',
  },
  vip: {
    km: 'រាល់ការទិញកាក់ផ្ដល់ពិន្ទុ VIP ដល់អ្នក។',
    en: 'Every purchase of coins brings you closer to the next VIP level.',
    th: 'ทุกการซื้อเหรียญพาคุณเข้าใกล้ระดับวีไอพีถัดไป',
  },
};

/** What a banner of the lobby leads to. */
export const promotion: Page = ({ language, query }) => {
  const name = Object.hasOwn(texts, query.get('name') ?? '') ? query.get('name')! : 'welcome';
  const body = html`<img src="/content/banners/${language}/${name}.webp" alt="" />
    <p>${inLanguage(texts[name]!, language)}</p>`;
  return wholePage(language, name, body);
};
