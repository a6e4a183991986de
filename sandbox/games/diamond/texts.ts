/*
 * Holds the wording of the diamond game in Khmer, English and Thai, keyed by the names under which
 * the app looks it up. The guide's texts pass through two helpers that shift them with no-break
 * spaces: `across` appends one blank line of a given width, and `aside` indents each line by ten
 * spaces. A width is divided by 5 to get the number of spaces, so 680 gives 136 of them. The
 * counts of bonus turns and free spins are filled in from `tuning.ts` when the module loads.
 */
import type { Texts } from '../../lang/Texts.ts';
import { BONUS_TURNS as turns, FREE_SPINS as spins, MORE_FREE_SPINS as more } from './tuning.ts';

/**
 * The app starts these texts at a place on the left and centres their lines in the longest one. An empty line of this
 * width puts them into the middle of the guide, whatever the language.
 */
const across = (text: string, width: number): string => `${text}\n${'\u00a0'.repeat(width / 5)}`;

/** For texts that the app centres a little left of the guide's middle. */
const aside = (text: string): string => text.replaceAll(/^/gm, '\u00a0'.repeat(10));

/**
 * With `satisfies` the entries are checked against `Texts` while the exact keys stay known to the
 * type checker. Only the counts 3, 8 and 5 for bonus turns, free spins and extra spins follow
 * `tuning.ts`. Other numbers are written out in all three languages and must be edited by hand:
 * the 243 ways are 3 rows to the power of 5 reels, the 15 cells are 5 times 3, and the factors 2,
 * 3 and 5 are those in `wildRates`. Keep `{0}` in each translation, and the space that ends
 * `NotifyAutoFreeSpin`.
 */
export const diamondTexts = {
  betCoin: { km: 'កម្រិតភ្នាល់', en: 'BET', th: 'เดิมพัน' },
  ResetValue: {
    km: 'អ្នកមិនមាន {0} គ្រប់គ្រាន់សម្រាប់ការភ្នាល់នេះទេ។',
    en: 'You do not have enough {0} for this bet.',
    th: 'คุณมี {0} ไม่พอสำหรับเดิมพันนี้',
  },
  txtStartFreeSpin: {
    km: ['អបអរសាទរ!', 'បង្វិលឥតគិតថ្លៃ'],
    en: ['CONGRATULATIONS!', 'FREE SPINS'],
    th: ['ยินดีด้วย!', 'ฟรีสปิน'],
  },
  txtEndFreeSpin: { km: ['អ្នកឈ្នះ'], en: ['YOU HAVE WON'], th: ['คุณชนะ'] },
  NotifyAutoFreeSpin: { km: 'ចាប់ផ្ដើមបង្វិលឥតគិតថ្លៃក្នុង ', en: 'Free spins start in ', th: 'ฟรีสปินจะเริ่มใน ' },
  key_remain_spin_bonus: { km: 'ការបង្វិលនៅសល់', en: 'SPINS LEFT', th: 'สปินที่เหลือ' },
  titleTutorial: { km: 'របៀបលេង', en: 'HOW TO PLAY', th: 'วิธีเล่น' },
  exit: { km: 'បិទ', en: 'CLOSE', th: 'ปิด' },

  'Guide.Page1.Content1': {
    km: across('WILD ជំនួសនិមិត្តសញ្ញាដែលបង់ប្រាក់ទាំងអស់។\nវាអាចរាលពេញរង្វិល ហើយគុណការឈ្នះនឹង 2, 3 ឬ 5។', 680),
    en: across(
      'WILD stands for every paying symbol. It may slide over its whole reel\nand multiply the win by 2, 3 or 5.',
      680,
    ),
    th: across('WILD ใช้แทนสัญลักษณ์ที่จ่ายรางวัลได้ทุกตัว\nอาจขยายเต็มวงล้อและคูณรางวัล 2, 3 หรือ 5 เท่า', 680),
  },
  'Guide.Page1.Content2': {
    km: across('និមិត្តសញ្ញាដូចគ្នាលើរង្វិលជាប់គ្នា 3, 4 ឬ 5 ចាប់ពីឆ្វេង ឈ្នះនៅជួរណាក៏បាន៖', 780),
    en: across('Equal symbols on 3, 4 or 5 neighbouring reels from the left pay in any row:', 780),
    th: across('สัญลักษณ์เหมือนกันบนวงล้อติดกัน 3, 4 หรือ 5 วงจากซ้าย จ่ายรางวัลในทุกแถว:', 780),
  },
  'Guide.Page1.Content3': {
    km: across('243 វិធីឈ្នះ', 220),
    en: across('243 WAYS TO WIN', 220),
    th: across('243 วิธีชนะ', 220),
  },
  'Guide.Page1.Content4': {
    km: aside('ការឈ្នះ = តម្លៃក្នុងតារាង × កម្រិតភ្នាល់ × ចំនួនវិធី។\nJACKPOT 3 ឈ្នះជេកផតដែលកំពុងភ្លឺ។'),
    en: aside(
      'A win is the value in the table × your bet × the number of ways.\nThree JACKPOT symbols win the lit jackpot.',
    ),
    th: aside('รางวัล = ค่าในตาราง × เดิมพัน × จำนวนวิธี\nสัญลักษณ์ JACKPOT 3 ตัวชนะแจ็กพอตที่สว่างอยู่'),
  },
  'Guide.Page2.Content1': {
    km: aside(`បេះដូង 3 ឬច្រើនជាងនេះក្នុងជួរតែមួយ បើកល្បែងប្រាក់រង្វាន់ជាមួយការបង្វិល ${turns} ដង។\nពួកវារំកិលចូលគ្នា ហើយត្រូវបានចាក់សោ។`),
    en: aside(
      `Three or more hearts in one row open the heart bonus with ${turns} spins.\nThey move together and are locked.`,
    ),
    th: aside(`หัวใจ 3 ดวงขึ้นไปในแถวเดียวกันจะเปิดโบนัสหัวใจพร้อม ${turns} สปิน\nหัวใจจะเลื่อนเข้าหากันและถูกล็อก`),
  },
  'Guide.Page2.Content2': {
    km: across(`បេះដូងថ្មីនីមួយៗត្រូវបានចាក់សោ ហើយការបង្វិលត្រឡប់ទៅ ${turns} វិញ។\nនៅចុងបញ្ចប់ អ្នកឈ្នះផលបូកនៃបេះដូងទាំងអស់។`, 825),
    en: across(
      `Each new heart is locked too and puts the spins back to ${turns}.\nAt the end you win the sum of all hearts.`,
      825,
    ),
    th: across(`หัวใจดวงใหม่จะถูกล็อกและรีเซ็ตสปินเป็น ${turns}\nเมื่อจบคุณจะได้รับผลรวมของหัวใจทั้งหมด`, 825),
  },
  'Guide.Page3.Content1': {
    km: across('បេះដូងនៅជួរផ្សេងៗគ្នាមិនបើកល្បែងប្រាក់រង្វាន់ទេ ហើយមិនបង់ប្រាក់ដោយខ្លួនឯងទេ។', 825),
    en: across('Hearts in different rows do not open the bonus,\nand outside the bonus a heart pays nothing.', 825),
    th: across('หัวใจที่อยู่คนละแถวจะไม่เปิดโบนัส และนอกโบนัสหัวใจไม่จ่ายรางวัล', 825),
  },
  'Guide.Page3.Content2': {
    km: across('ល្បែងប្រាក់រង្វាន់បញ្ចប់នៅពេលអស់ការបង្វិល ឬនៅពេលក្រឡាទាំង 15 មានបេះដូង។', 825),
    en: across('The bonus ends when no spin is left, or when all 15 cells hold a heart.', 825),
    th: across('โบนัสจะจบเมื่อสปินหมด หรือเมื่อทั้ง 15 ช่องมีหัวใจ', 825),
  },
  'Guide.Page4.Content1': {
    km: `និមិត្តសញ្ញា FREE 3 ឬច្រើនជាងនេះ ផ្ដល់ការបង្វិលឥតគិតថ្លៃ ${spins} ដង។`,
    en: `Three or more FREE symbols anywhere win ${spins} free spins.`,
    th: `สัญลักษณ์ FREE 3 ตัวขึ้นไปที่ใดก็ได้ รับ ${spins} ฟรีสปิน`,
  },
  'Guide.Page4.Content2': {
    km: `\n\n\nក្នុងការបង្វិលឥតគិតថ្លៃ WILD នីមួយៗរាលពេញរង្វិល ហើយគុណការឈ្នះ។\n\nនិមិត្តសញ្ញា FREE 3 ទៀត បន្ថែម ${more} ដង។\n\nការបង្វិលឥតគិតថ្លៃប្រើការភ្នាល់ដែលបានឈ្នះវា។`,
    en: `\n\n\nIn free spins every WILD fills its reel and multiplies the win.\n\nThree more FREE symbols add ${more} spins.\n\nFree spins play the bet that won them.`,
    th: `\n\n\nในฟรีสปิน WILD ทุกตัวจะขยายเต็มวงล้อและคูณรางวัล\n\nสัญลักษณ์ FREE อีก 3 ตัว เพิ่ม ${more} สปิน\n\nฟรีสปินใช้เดิมพันเดียวกับที่ชนะมา`,
  },
} satisfies Texts;
