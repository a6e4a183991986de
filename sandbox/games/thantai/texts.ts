/*
 * Holds the game's words in Khmer, English and Thai, in two groups: labels and messages for the
 * reels, waiting room and peach game, and the longer pages that explain the rules. Both leave here
 * as one list. The number of free spins is filled in from SERIES_LENGTH when the module loads, so
 * it follows the rules by itself. Other figures are typed into the sentences and have to be
 * changed by hand in all three languages.
 */
import type { Texts } from '../../lang/Texts.ts';
import { SERIES_LENGTH } from './pays.ts';

/**
 * Lists have the same parts in the same order in every language: txtEndFreeSpin holds the heading
 * for a win, the one for no win, and the line with the count. A text that ends in a space, such as
 * 'Free spins start in ', is the beginning of a sentence, and without the space the next word or
 * number would stick to it. Keep {0} in each translation, as the value takes its place. The 500 in
 * txtDescBanner2 is the highest rate of the last stage in stageRates.
 */
const gameTexts = {
  ResetValue: {
    km: 'អ្នកមិនមាន {0} គ្រប់គ្រាន់ទេ។ ការភ្នាល់ត្រឡប់ទៅកម្រិតទាបបំផុត។',
    en: 'You do not have enough {0}. The bet goes back to the smallest.',
    th: 'คุณมี {0} ไม่พอ เดิมพันจะกลับไปที่ขั้นต่ำสุด',
  },
  NotifyAutoFreeSpin: { km: 'ការបង្វិលឥតគិតថ្លៃចាប់ផ្ដើមក្នុង ', en: 'Free spins start in ', th: 'ฟรีสปินจะเริ่มใน ' },
  txtStartFreeSpin: {
    km: ['ទេពនៃទ្រព្យប្រទានឱ្យអ្នក', 'បង្វិលឥតគិតថ្លៃ'],
    en: ['THE GOD GIVES YOU', 'FREE SPINS'],
    th: ['เทพเจ้ามอบให้คุณ', 'ฟรีสปิน'],
  },
  txtEndFreeSpin: {
    km: ['អ្នកបានឈ្នះ', 'សំណាងល្អលើកក្រោយ', 'ក្នុងការបង្វិលឥតគិតថ្លៃ {0} ដង'],
    en: ['YOU HAVE WON', 'BETTER LUCK NEXT TIME', 'IN {0} FREE SPINS'],
    th: ['คุณได้รับ', 'ขอให้โชคดีครั้งหน้า', 'จากฟรีสปิน {0} ครั้ง'],
  },

  // The waiting room
  PlayNow: { km: 'លេង', en: 'PLAY', th: 'เล่นเลย' },
  txtTitle: { km: ['បង្វិលឥតគិតថ្លៃ', 'ហ្គេមរង្វាន់'], en: ['FREE SPINS', 'BONUS GAME'], th: ['ฟรีสปิน', 'เกมโบนัส'] },
  txtDescBanner1: {
    km: `គោម ៣ ឬច្រើនជាងនេះ\nផ្ដល់ការបង្វិលឥតគិតថ្លៃ\n${SERIES_LENGTH} ដង!`,
    en: `Three or more lanterns\nanywhere give you\n${SERIES_LENGTH} free spins!`,
    th: `โคมไฟ 3 อันขึ้นไป\nที่ตำแหน่งใดก็ได้\nรับฟรีสปิน ${SERIES_LENGTH} ครั้ง!`,
  },
  txtDescBanner2: {
    km: 'ផ្លែប៉េស ៣ ឈ្នះរហូតដល់\n៥០០ ដងនៃការភ្នាល់!',
    en: '3 peaches win up to\n500 times your stake!',
    th: 'ลูกท้อ 3 ผล ลุ้นรับสูงสุด\n500 เท่าของเดิมพัน!',
  },

  // The peach game
  txtRoundBonus: { km: 'ដំណាក់កាល', en: 'STAGE', th: 'ด่าน' },
  txtTotalBonus: { km: 'ភ្នាល់', en: 'STAKE', th: 'เดิมพัน' },
  txtBetRateBonus: { km: 'មេគុណ', en: 'RATE', th: 'ตัวคูณ' },
  txtWinBonus: { km: 'ឈ្នះ', en: 'WIN', th: 'ชนะ' },
  MessageAutoPlayMiniGame: {
    km: 'ផ្លែប៉េសនឹងត្រូវបេះដោយស្វ័យប្រវត្តិក្នុង ',
    en: 'Peaches will be picked for you in ',
    th: 'ระบบจะเก็บลูกท้อให้คุณใน ',
  },
  MessageEndMiniGame: { km: 'ត្រឡប់ទៅកង់វិញក្នុង ', en: 'Back to the reels in ', th: 'กลับสู่วงล้อใน ' },
} satisfies Texts;

/** The app centres the lines' text a little left of the panel's middle. */
const ASIDE = '\u00a0'.repeat(16);

/** These texts are not wrapped by the app, so they carry their own line breaks. */
const rulesTexts = {
  titleTutorial: { km: 'របៀបលេង', en: 'HOW TO PLAY', th: 'วิธีเล่น' },
  ExitTutorial: { km: 'បិទ', en: 'CLOSE', th: 'ปิด' },
  ContentWildTutorial1: {
    km: '<w>WILD</w> ជំនួសគ្រប់រូប\nលើកលែង <sc>FREE</sc>, BONUS\nនិង JACKPOT',
    en: '<w>WILD</w> stands for every\nsymbol except <sc>FREE</sc>,\nBONUS and JACKPOT.',
    th: '<w>WILD</w> แทนได้ทุกสัญลักษณ์\nยกเว้น <sc>FREE</sc>, BONUS\nและ JACKPOT',
  },
  ContentScatterTutorial1: {
    km: `<sc>FREE</sc> ៣ ឬច្រើនជាងនេះ នៅទីណាក៏បាន\nផ្ដល់ <fr>ការបង្វិលឥតគិតថ្លៃ ${SERIES_LENGTH} ដង</fr>\nទោះក្នុងពេលបង្វិលឥតគិតថ្លៃក៏ដោយ`,
    en: `Three or more <sc>FREE</sc> anywhere\ngive <fr>${SERIES_LENGTH} free spins</fr>, also during\nfree spins.`,
    th: `<sc>FREE</sc> 3 อันขึ้นไปที่ตำแหน่งใดก็ได้\nรับ <fr>ฟรีสปิน ${SERIES_LENGTH} ครั้ง</fr>\nแม้อยู่ระหว่างฟรีสปิน`,
  },
  ContentBottomTut1: {
    km: 'រូប JACKPOT ៣ ឈ្នះ Jackpot ដែលកំពុងភ្លឺ',
    en: 'Three JACKPOT symbols win the jackpot that your stake has lit.',
    th: 'สัญลักษณ์ JACKPOT 3 อัน ชนะแจ็กพอตที่สว่างอยู่',
  },
  ContentTut2: {
    km: 'តារាងបង្ហាញរង្វាន់សម្រាប់រូបដូចគ្នា ៣, ៤ និង ៥\nពីឆ្វេង គុណនឹងការភ្នាល់ក្នុងមួយខ្សែ។\n\nក្រោយឈ្នះម្ដងៗ កង់រំកិលទៅស្ដាំ\nហើយកង់ថ្មីបង្វិលដោយឥតគិតថ្លៃ\nរហូតដល់លែងឈ្នះ។',
    en: 'The table shows what 3, 4 and 5 equal symbols\nfrom the left pay, times the line bet.\n\nAfter every win the reels move one place to the\nright, and a new first reel turns for free.\nThis goes on until nothing is won.',
    th: 'ตารางแสดงรางวัลของสัญลักษณ์เดียวกัน 3, 4 และ 5 อัน\nจากซ้าย คูณด้วยเดิมพันต่อไลน์\n\nทุกครั้งที่ชนะ วงล้อจะเลื่อนไปทางขวา\nและวงล้อใหม่จะหมุนให้ฟรี\nจนกว่าจะไม่ชนะอีก',
  },
  ContentTut3: {
    km: `${ASIDE}លេងពី ៥ ដល់ ៣០ ខ្សែ។ ខ្សែនីមួយៗផ្ដល់រង្វាន់ខ្ពស់បំផុតរបស់វា។`,
    en: `${ASIDE}Play 5 to 30 lines. Each line pays its highest win.`,
    th: `${ASIDE}เล่นได้ 5 ถึง 30 ไลน์ แต่ละไลน์จ่ายรางวัลสูงสุดของไลน์นั้น`,
  },
  ContentBonus1: {
    km: '<bn>BONUS</bn> ៣ ឬច្រើនជាងនេះ នៅទីណាក៏បាន បើកសួនប៉េស។\n<w>WILD</w> មិនជំនួសវាទេ។',
    en: 'Three or more <bn>BONUS</bn> anywhere open the peach garden.\n<w>WILD</w> does not stand for them.',
    th: '<bn>BONUS</bn> 3 อันขึ้นไปที่ตำแหน่งใดก็ได้ จะเปิดสวนลูกท้อ\n<w>WILD</w> ใช้แทนไม่ได้',
  },
  ContentBonus2: {
    km: 'ផ្លែប៉េសនីមួយៗលាក់លេខ ឬព្រួញ។\n<fr>ព្រួញពីរ</fr> នាំអ្នកឡើងទៅដំណាក់កាល\nដែលមានលេខធំជាង។\n<w>លេខដូចគ្នាមួយគូដំបូង</w> បញ្ចប់ហ្គេម\nហើយគុណនឹងការភ្នាល់របស់អ្នក។',
    en: 'Each peach hides a number or an arrow.\n<fr>Two arrows</fr> lift you to the next stage,\nwhere the numbers are higher.\nThe <w>first pair</w> of equal numbers ends the game\nand multiplies your stake.',
    th: 'ลูกท้อแต่ละผลซ่อนตัวเลขหรือลูกศร\n<fr>ลูกศรสองอัน</fr> พาคุณขึ้นด่านถัดไป\nซึ่งมีตัวเลขสูงกว่า\n<w>ตัวเลขคู่แรก</w> ที่ตรงกันจะจบเกม\nและคูณกับเดิมพันของคุณ',
  },
} satisfies Texts;

/**
 * The two groups share no key, so their order does not matter; a key added to both would make it
 * count. When editing the rules, keep each opening tag and its closing tag in all three languages.
 * Their figures come from several places: three symbols is FEATURE_COUNT, and 5 to 30 lines are
 * the ends of lineCounts. The pages also describe how dealBoard moves the reels to the right after
 * a win, so a change there has to be told here too.
 */
export const thanTaiTexts: Texts[] = [gameTexts, rulesTexts];
