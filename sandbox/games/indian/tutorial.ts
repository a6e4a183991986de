/*
 * Supplies the wording of the help pages in Khmer, English and Thai. Free spins and board
 * multiples are read from the pay tables, so these figures follow the rules when they change,
 * while numbers written out in sentences, such as "three or more", have to be edited by hand.
 * Small helpers add the spaces that line the text up with the pictures drawn for the same pages.
 */
import type { Texts } from '../../lang/Texts.ts';
import { boardRates, FREE_SPINS_ON_BOARD, seriesLengths } from './pays.ts';

/** The app measures a picture's gap in underscores and fills it with spaces, which are narrower in the page's font. */
const pad = (spaces: number): string => ' '.repeat(spaces);

/**
 * Takes a symbol's id, not its multiple: `rate(2)` reads "Collected coins × 3", because symbol 2
 * pays threefold. An id without an entry in `boardRates` would show "undefined".
 */
const rate = (symbol: number) => ({
  km: `កាក់សន្សំ × ${boardRates[symbol]}`,
  en: `Collected coins × ${boardRates[symbol]}`,
  th: `ยอดสะสม × ${boardRates[symbol]}`,
});
/** Moves the scatter page's lines, which begin at the left, to the middle as one block, and its table by itself. */
const INDENT = '\u00a0'.repeat(9);
/**
 * The table is indented apart from the sentences, which use 9 spaces.
 */
const TABLE_INDENT = '\u00a0'.repeat(30);
/**
 * The order has to match `seriesLengths`, whose spins form the table's other column: 3 × stands
 * beside 8, 4 × beside 12 and 5 × beside 20. One list serves all languages, as it has no words to
 * translate.
 */
const scatterCounts = ['3 ×', '4 ×', '5 ×'].map((count) => TABLE_INDENT + count);
/** The text begins where the wild's ribbon ends. */
const besideWild = (...lines: string[]): string => lines.map((line) => `\u00a0\u00a0${line}`).join('\n');

/**
 * Short tags mark the coloured words, and each one must be closed within its text. Texts given as
 * lists are cut into pieces around the inline pictures, so each language needs the same number of
 * pieces in the same order. The gap from `pad(18)` begins the piece after the words that lead up
 * to a picture, and line breaks are placed by hand for each language. `ContentRewardRate3` and
 * `ContentRewardRate5` are named after the multiple, so they take symbols 2 and 3, which match the
 * pictures `RateThree` and `RateFive`.
 */
export const tutorialTexts = {
  titleTutorial: { km: 'របៀបលេង', en: 'HOW TO PLAY', th: 'วิธีเล่น' },
  ExitTutorial: { km: 'បិទ', en: 'CLOSE', th: 'ปิด' },
  ContentWildTutorial1: {
    km: besideWild('<w>WILD</w> ជំនួសគ្រប់រូបខាងលើ។', 'លេខគឺជាចំនួនដងនៃកម្រិតភ្នាល់', 'សម្រាប់ផ្លូវនីមួយៗ។'),
    en: besideWild('<w>WILD</w> stands for every symbol', 'above. The figures are bets', 'won for each way.'),
    th: besideWild('<w>WILD</w> แทนได้ทุกสัญลักษณ์ด้านบน', 'ตัวเลขคือจำนวนเท่าของเดิมพัน', 'ต่อหนึ่งทาง'),
  },
  // Their picture hangs lower than the wild one's.
  ContentScatterTutorial1: {
    km: '\n<sc>SCATTER</sc> ៣ ឬច្រើន\nផ្ដល់<fr>ការបង្វិល\nឥតគិតថ្លៃ</fr>',
    en: '\nThree or more\n<sc>SCATTERS</sc> win\n<fr>free spins</fr>.',
    th: '\n<sc>SCATTER</sc> 3 ตัวขึ้นไป\nได้รับ<fr>ฟรีสปิน</fr>',
  },
  TxtContentScatter1: { km: scatterCounts, en: scatterCounts, th: scatterCounts },
  TxtContentScatter2: {
    km: seriesLengths.map((spins) => `បង្វិលឥតគិតថ្លៃ ${spins} ដង`),
    en: seriesLengths.map((spins) => `${spins} free spins`),
    th: seriesLengths.map((spins) => `ฟรีสปิน ${spins} ครั้ง`),
  },
  ContentTut2: {
    km: `${INDENT}<sc>SCATTER</sc> រាប់តែក្នុងក្រឡាដែលមិនងងឹតប៉ុណ្ណោះ។\n\n${INDENT}<fr>ការបង្វិលឥតគិតថ្លៃ</fr>ប្រើការភ្នាល់ដែលបានឈ្នះវា។\n\n${INDENT}ក្នុងពេលនោះ <sc>SCATTER</sc> នីមួយៗបន្ថែមការបង្វិលមួយដង។`,
    en: `${INDENT}<sc>SCATTERS</sc> count in every cell that is not shaded.\n\n${INDENT}<fr>Free spins</fr> play the bet that won them.\n\n${INDENT}During them, each <sc>SCATTER</sc> adds one more spin.`,
    th: `${INDENT}<sc>SCATTER</sc> นับเฉพาะช่องที่ไม่ถูกแรเงา\n\n${INDENT}<fr>ฟรีสปิน</fr>ใช้เดิมพันเดียวกับรอบที่ได้มา\n\n${INDENT}ระหว่างฟรีสปิน <sc>SCATTER</sc> แต่ละตัวเพิ่มอีกหนึ่งครั้ง`,
  },
  ContentTut3: {
    km: '<w>ជួរឈរ</w>ដែលបានជ្រើសរាប់ទាំងបីជួរ ឯជួរឈរផ្សេងរាប់តែជួរកណ្ដាល។\nរូបដូចគ្នាលើកង់ជាប់គ្នា ៣ ឬច្រើនពីឆ្វេង នឹងឈ្នះ។',
    en: 'Chosen <w>columns</w> count in all rows, the others in the middle row.\nEqual symbols on three or more reels from the left win.',
    th: '<w>คอลัมน์</w>ที่เลือกนับทุกแถว คอลัมน์อื่นนับเฉพาะแถวกลาง\nสัญลักษณ์เหมือนกัน 3 วงล้อขึ้นไปจากซ้ายจะชนะ',
  },
  ContentBonus1: {
    km: 'រូប <bn>JACKPOT</bn> ៣ ឬច្រើន នៅកន្លែងណាក៏បាន ឈ្នះ Jackpot ដែលភ្លឺ។\n\nការភ្នាល់កាន់តែខ្ពស់ Jackpot កាន់តែធំ៖ <w>MINI, MINOR, MAJOR, GRAND</w>',
    en: 'Three or more <bn>JACKPOT</bn> symbols anywhere win the lit jackpot.\n\nHigher stakes play for <w>MINI, MINOR, MAJOR</w> and <w>GRAND</w>.',
    th: 'สัญลักษณ์ <bn>JACKPOT</bn> 3 ตัวขึ้นไปที่ตำแหน่งใดก็ได้ ชนะแจ็กพอตที่สว่างอยู่\n\nเดิมพันสูงขึ้นลุ้น <w>MINI, MINOR, MAJOR</w> และ <w>GRAND</w>',
  },
  ContentBonus3: {
    km: ['រូប ៣ ឬច្រើនក្នុងចំណោម ', `${pad(18)}\nបំពេញរង្វាស់។ ពេលពេញ ហ្គេមរង្វាន់ចាប់ផ្ដើម។`],
    en: ['Three or more of ', `${pad(18)}fill the\nmeter. A full meter opens the bonus game.`],
    th: ['3 ตัวขึ้นไปจาก ', `${pad(18)}จะเติมมิเตอร์\nเมื่อมิเตอร์เต็ม เกมโบนัสจะเริ่มขึ้น`],
  },
  ContentBonus4: {
    km: ['ជ្រើសបៀមួយក្នុងចំណោមបីសន្លឹក។\n', 'ព្រួញ ', `${pad(18)}រំកិលកូនអុកមួយក្រឡា។\nព្រួញដែលនាំចេញពីក្ដារ បញ្ចប់ហ្គេម។`],
    en: [
      'Pick one of three cards.\n',
      'Its arrow ',
      `${pad(18)}moves the token.\nAn arrow off the board ends the game.`,
    ],
    th: ['เลือกไพ่หนึ่งจากสามใบ\n', 'ลูกศร ', `${pad(18)}จะเลื่อนตัวเดินหนึ่งช่อง\nลูกศรที่พาออกนอกกระดานจะจบเกม`],
  },
  ContentBonusEnd: {
    km: ['កាក់សន្សំ × 1 សម្រាប់ ', 'ក្រឡានីមួយៗផ្ដល់រង្វាន់តែម្ដង។ រូបទាំងនេះផ្ដល់ច្រើនជាង៖'],
    en: ['The collected coins are paid for ', 'Each cell pays once. These pay more:'],
    th: ['รับยอดสะสม × 1 จาก ', 'แต่ละช่องจ่ายครั้งเดียว สัญลักษณ์เหล่านี้จ่ายมากกว่า:'],
  },
  ContentRewardChief: rate(1),
  ContentRewardRate3: rate(2),
  ContentRewardRate5: rate(3),
  ContentRewardScatter: {
    km: `បង្វិលឥតគិតថ្លៃ ${FREE_SPINS_ON_BOARD} ដង`,
    en: `${FREE_SPINS_ON_BOARD} free spins`,
    th: `ฟรีสปิน ${FREE_SPINS_ON_BOARD} ครั้ง`,
  },
} satisfies Texts;
