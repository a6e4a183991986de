/*
 * Serves the page that explains to players how to check a round's dice against the MD5 shown
 * beforehand. The route is the same constant that the game's settings link to.
 */
import { inLanguage } from '../../lang/Texts.ts';
import { html } from '../../pages/html.ts';
import type { Page } from '../../pages/Page.ts';
import { DIGEST_GUIDE } from './config.ts';

const guide = {
  km: 'លទ្ធផលត្រូវបានកំណត់មុនពេលភ្នាល់។ KEY ចាប់ផ្ដើមដោយគ្រាប់ឡុកឡាក់ទាំងបី ហើយ MD5 របស់វាត្រូវបានបង្ហាញតាំងពីដើមជុំ។ ក្រោយជុំ សូមគណនា MD5 នៃ KEY ហើយប្រៀបធៀប។',
  en: 'The dice are fixed before betting opens. The KEY begins with the three dice, and its MD5 is shown from the start of the round. After the round, compute the MD5 of the KEY and compare the two.',
  th: 'ผลลูกเต๋าถูกกำหนดก่อนเปิดรับเดิมพัน KEY ขึ้นต้นด้วยแต้มลูกเต๋าทั้งสาม และแสดง MD5 ตั้งแต่เริ่มรอบ เมื่อจบรอบ ให้คำนวณ MD5 ของ KEY แล้วเปรียบเทียบกัน',
};

export const taiXiuPages: Record<string, Page> = {
  // The request's language selects the text, so a new language needs an entry in the guide above.
  [DIGEST_GUIDE]: ({ language }) =>
    html`<h2>MD5</h2>
      <p>${inLanguage(guide, language)}</p>`,
};
