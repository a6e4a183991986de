import { inLanguage } from '../lang/Texts.ts';
import type { ByLanguage } from '../lang/Texts.ts';
import { html } from './html.ts';
import type { Page } from './Page.ts';
import { wholePage } from './wholePage.ts';

const page =
  (title: ByLanguage, text: ByLanguage): Page =>
  ({ language }) =>
    wholePage(
      language,
      inLanguage(title, language),
      html`<h1>${inLanguage(title, language)}</h1>
        <p>${inLanguage(text, language)}</p>`,
    );

/** What every portal has to tell, each on a page of its own. */
export const rulePages: Record<string, Page> = {
  '/privacy-policy': page(
    { km: 'គោលការណ៍ឯកជនភាព', en: 'Privacy policy', th: 'นโยบายความเป็นส่วนตัว' },
    {
      km: 'វិបផតថលនេះរក្សាទុកអ្នកលេង និងកាក់តែក្នុងអង្គចងចាំប៉ុណ្ណោះ។ អ្វីៗទាំងអស់បាត់នៅពេលវាឈប់។',
      en: 'This portal keeps players and coins in memory only. Everything is gone when it stops.',
      th: 'พอร์ทัลนี้เก็บข้อมูลผู้เล่นและเหรียญไว้ในหน่วยความจำเท่านั้น ทุกอย่างจะหายไปเมื่อปิดระบบ',
    },
  ),
  '/policy': page(
    { km: 'ច្បាប់', en: 'Rules', th: 'กฎ' },
    {
      km: 'គណនីមួយសម្រាប់មនុស្សម្នាក់។ សូមគោរពអ្នកលេងដទៃ។',
      en: 'One account for each person. Please be kind to the other players.',
      th: 'หนึ่งบัญชีต่อหนึ่งคน โปรดสุภาพกับผู้เล่นคนอื่น',
    },
  ),
  '/cookie-policy': page(
    { km: 'ខូគី', en: 'Cookies', th: 'คุกกี้' },
    {
      km: 'ខូគីចងចាំភាសារបស់អ្នក និងថាអ្នកបានចូលគណនី។',
      en: 'Cookies remember your language and that you are signed in.',
      th: 'คุกกี้จดจำภาษาและการเข้าสู่ระบบของคุณ',
    },
  ),
  '/terms-service': page(
    { km: 'លក្ខខណ្ឌប្រើប្រាស់', en: 'Terms of service', th: 'ข้อกำหนดการใช้งาน' },
    {
      km: 'កាក់សម្រាប់លេងនៅលើវិបផតថលនេះ។',
      en: 'The coins are for playing on this portal.',
      th: 'เหรียญใช้สำหรับเล่นบนพอร์ทัลนี้',
    },
  ),
};
