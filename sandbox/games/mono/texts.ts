/*
 * Holds the words that the game shows, in Khmer, English and Thai: labels, win messages,
 * countdowns and the pages of the guide. Most entries go through `inAll`, which turns three
 * strings into one record with a key for each language. Two guide texts take their numbers from
 * `PICKS` and `HAND_START`, so they follow the tuning. Counts written out in words, such as the
 * three BONUS symbols that turn the number reel, do not, and must be edited by hand in all three
 * languages when the rules change.
 */
import type { Texts } from '../../lang/Texts.ts';
import { HAND_START, PICKS } from './tuning.ts';

/** Leaves room for the symbols that the guide draws into a text. */
const INDENT = ' '.repeat(30);

/**
 * The order of the arguments is Khmer, English, Thai. All three are plain strings, so the compiler
 * cannot notice two that are swapped. Because each is required, a new text cannot leave out a
 * language. An entry that needs a list for each language, such as `TitleFreeSpin` with its two
 * lines, is written out as an object instead.
 */
const inAll = (km: string, en: string, th: string) => ({ km, en, th });

/**
 * The keys are looked up by name, so renaming one needs the same change wherever it is read.
 * Placeholders such as `{0}` and `{1}` are numbered by value and not by place: `MessageFreeSpin`
 * shows `{1}`, the number of spins, before `{0}`, the win. A translation may therefore reorder
 * them but must keep their numbers. The countdown texts end in a space on purpose, since the time
 * follows them. Keep the `<a>` and `<b>` pairs closed, and keep the line breaks and the
 * non-breaking spaces, which are part of the layout. `satisfies` checks the shape against `Texts`
 * and still leaves the exact keys in the type.
 */
export const monoTexts = {
  betCoin: inAll('កម្រិត', 'LEVEL', 'ระดับ'),
  txtCurrency: inAll('កាក់', 'coins', 'เหรียญ'),
  TextTooltipBetAll: inAll(
    'កម្រិតខ្ពស់បំផុត៖ {1} {2} ជាមួយជួរទាំង {0}',
    'Highest level: {1} {2}, with all {0} rows',
    'ระดับสูงสุด: {1} {2} ครบทั้ง {0} แถว',
  ),
  key_reset_money_change_bet: inAll(
    'តម្លៃនៃការបង្វិលនីមួយៗនឹងផ្លាស់ប្ដូរ។ តើអ្នកចង់ប្ដូរកម្រិតភ្នាល់ទេ?',
    'Each spin will cost a different amount. Do you want to change the bet level?',
    'ค่าใช้จ่ายต่อการหมุนจะเปลี่ยนไป ต้องการเปลี่ยนระดับเดิมพันไหม?',
  ),
  MessageWinWhenHideNotify: inAll('ឈ្នះ {0} {1}', 'won {0} {1}', 'ชนะ {0} {1}'),

  txtNormalWin: inAll('ឈ្នះធំ', 'BIG WIN', 'ชนะรางวัลใหญ่'),
  txtBigWin: inAll('ឈ្នះមហាសាល', 'MEGA WIN', 'ชนะมหาศาล'),
  txtWinBonus: inAll('ប្រាក់រង្វាន់', 'BONUS', 'โบนัส'),
  ConfigEffectWinBonusSpin: inAll('កង់ផ្ដល់ជូន\n{0}', 'THE WHEEL PAYS\n{0}', 'วงล้อจ่าย\n{0}'),
  MessageWinUtilitiesBonus: inAll('លោកតាផ្ដល់ជូន\n{0}', 'THE OLD MAN PAYS\n{0}', 'คุณตาจ่าย\n{0}'),
  MessageFreeSpin: inAll('បង្វិល {1} ដង ឈ្នះ\n{0}', 'FREE SPINS: {1}\nWIN: {0}', 'ฟรีสปิน {1} ครั้ง ชนะ\n{0}'),

  txtItemBonusInfo: inAll('ក្រដាស', 'Notes', 'ธนบัตร'),
  txtTotalBonusInfo: inAll('សរុប', 'Saved', 'สะสม'),
  MessageAutoPlayBonusSpin: inAll('កង់នឹងវិលក្នុង ', 'The wheel turns in ', 'วงล้อจะหมุนใน '),
  MessageAutoOffBonusSpin: inAll('កង់នឹងបិទក្នុង ', 'The wheel closes in ', 'วงล้อจะปิดใน '),

  txtChooseHand: inAll('ជ្រើស', 'PICK', 'เลือก'),
  txtSpinOnBonusHand: inAll('បង្វិល', 'SPIN', 'หมุน'),
  txtCollectOnBonusHand: inAll('ទទួល', 'COLLECT', 'รับรางวัล'),
  txtCollectX2OnBonusHand: inAll('ទទួល ×2', 'COLLECT ×2', 'รับรางวัล ×2'),
  txtCoinWinUtilities: inAll('ឈ្នះ', 'WIN', 'ชนะ'),
  txtCoinUserUtilities: inAll('សមតុល្យ', 'BALANCE', 'ยอดเงิน'),
  txtCoinBetUtilities: inAll('កម្រិត', 'LEVEL', 'ระดับ'),
  MessageChooseBonus: inAll('ជ្រើសដៃដោយស្វ័យប្រវត្តិក្នុង ', 'A hand is picked in ', 'เลือกมืออัตโนมัติใน '),

  TitleFreeSpin: {
    km: ['បង្វិលឥតគិតថ្លៃ', 'ជ្រើសកាតមួយ'],
    en: ['FREE SPINS', 'PICK A CARD'],
    th: ['ฟรีสปิน', 'เลือกการ์ดหนึ่งใบ'],
  },
  txtRemainSpin: inAll('នៅសល់', 'SPINS LEFT', 'สปินที่เหลือ'),
  txtNumberSpinRemain: inAll('ការបង្វិលបន្ថែម', 'EXTRA SPINS', 'สปินพิเศษ'),
  MessageAutoChooseItemFree: inAll('ជ្រើសកាតដោយស្វ័យប្រវត្តិក្នុង ', 'A card is picked in ', 'เลือกการ์ดอัตโนมัติใน '),

  titleTutorial: inAll('របៀបលេង', 'HOW TO PLAY', 'วิธีเล่น'),
  ExitTutorial: inAll('បិទ', 'CLOSE', 'ปิด'),
  'Guide.Page6.Header': inAll('ក្រដាសប្រាក់', 'BANKNOTES', 'ธนบัตร'),
  'Guide.Page6.Content1': inAll(
    'ក្រដាសប្រាក់អាចធ្លាក់លើនិមិត្តសញ្ញាក្នុងការបង្វិលធម្មតា។',
    'In paid spins, banknotes may land on the symbols.',
    'ในสปินปกติ ธนบัตรอาจตกลงบนสัญลักษณ์',
  ),
  'Guide.Page6.Content1NextLine': inAll('ប្រមូលប្រាំប្រភេទ៖', 'Five kinds are collected:', 'สะสมได้ห้าชนิด:'),
  'Guide.Page6.Content2': inAll(
    'ក្រដាស <a>100</a> មានតម្លៃស្មើប្រាក់ភ្នាល់មួយ។ ពួកវារង់ចាំ <b>កង់</b> នៅរបារខាងក្រោម។',
    'A note of <a>100</a> is worth one stake. The notes wait in the bar below the reels until the <b>wheel</b> turns, which empties it.',
    'ธนบัตร <a>100</a> มีค่าเท่าเดิมพันหนึ่งครั้ง และจะรออยู่ในแถบด้านล่างจนกว่า <b>วงล้อ</b> จะหมุน',
  ),
  'Guide.Page7.Header': inAll('បង្វិលឥតគិតថ្លៃ', 'FREE SPINS', 'ฟรีสปิน'),
  'Guide.Page7.Content1': inAll(
    'មកពី <b>កង់</b> ឬពី BONUS បួន ពេលភ្នាល់ខ្ពស់បំផុត។\nជ្រើស <a>កាតមួយ</a> ក្នុងចំណោមប្រាំ មុនការបង្វិលនីមួយៗ។',
    'They come from the <b>wheel</b>, and at the highest stake from four BONUS symbols.\nPick <a>one card</a> of five before each free spin.',
    'ได้จาก <b>วงล้อ</b> หรือ BONUS สี่ตัวเมื่อเดิมพันสูงสุด\nเลือก <a>การ์ดหนึ่งใบ</a> จากห้าใบก่อนฟรีสปินแต่ละครั้ง',
  ),
  'Guide.Page7.Content1NextLine': inAll(
    'វាលាក់មួយក្នុងចំណោម៖\u00a0\u00a0\u00a0',
    'It hides one of these:\u00a0\u00a0\u00a0',
    'ใต้การ์ดมีหนึ่งในนี้:\u00a0\u00a0\u00a0',
  ),
  'Guide.Page7.Content2': inAll(
    'ក្រដាសនោះធ្លាក់លើរង្វិល ហើយសន្លឹកនីមួយៗ <b>បង់ភ្លាម</b>។',
    'That note lands on the reels, and each one <b>pays at once</b>.',
    'ธนบัตรนั้นจะตกลงบนวงล้อ และทุกใบ <b>จ่ายทันที</b>',
  ),
  'Guide.Page7.Content3': inAll(
    `<a>បី</a>\n\n${INDENT}នាំមករង្វិលលេខសម្រាប់ការបង្វិលបន្ថែម។`,
    `<a>Three</a>\n\n${INDENT}bring the number reel with its extra spins.`,
    `<a>สาม</a>\n\n${INDENT}เปิดวงล้อตัวเลขเพื่อรับสปินพิเศษ`,
  ),
  'Guide.Page8.Header': inAll('កង់រង្វាន់', 'THE WHEEL', 'วงล้อโบนัส'),
  'Guide.Page8.ContentRuong': inAll(
    '<a>ប្រាក់ទាំងអស់</a> ដែលបានប្រមូល',
    '<a>All</a> the collected money',
    '<a>เงินทั้งหมด</a> ที่สะสมไว้',
  ),
  'Guide.Page8.ContentFree': inAll(
    `បង្វិលឥតគិតថ្លៃ <a>${PICKS}</a> ដង\nជាមួយកាត`,
    `<a>${PICKS} free spins</a>,\neach with a card`,
    `ฟรีสปิน <a>${PICKS}</a> ครั้ง\nพร้อมการ์ด`,
  ),
  'Guide.Page8.ContentUtilities': inAll(
    `ដៃលោកតា ចាប់ពី <a>×${HAND_START}</a>`,
    `The old man, from <a>${HAND_START}</a> stakes`,
    `มือคุณตา เริ่มที่ <a>×${HAND_START}</a>`,
  ),
  'Guide.Page9.Header': inAll('ដៃលោកតា', "THE OLD MAN'S HANDS", 'มือของคุณตา'),
  'Guide.Page9.ContentX2': inAll('គុណការឈ្នះនឹងពីរ', 'Doubles the win', 'รางวัลคูณสอง'),
  'Guide.Page9.ContentX3': inAll('គុណការឈ្នះនឹងបី', 'Triples the win', 'รางวัลคูณสาม'),
  'Guide.Page9.ContentUtilities': inAll(
    'បន្ថែមចំនួនរបស់វា។\nជ្រើសរហូតដល់បាន «ទទួល»។',
    'Adds its amount.\nPick until a hand collects.',
    'เพิ่มตามจำนวนที่แสดง\nเลือกจนกว่าจะได้รับรางวัล',
  ),
  'Guide.Page10.Header': inAll('រង្វិលលេខ', 'THE NUMBER REEL', 'วงล้อตัวเลข'),
  'Guide.Page10.Content1': inAll(
    'និមិត្តសញ្ញា BONUS បីក្នុងការបង្វិលឥតគិតថ្លៃ បង្វិលរង្វិលលេខ។',
    'Three BONUS symbols in a free spin turn the number reel.',
    'สัญลักษณ์ BONUS สามตัวในฟรีสปินจะหมุนวงล้อตัวเลข',
  ),
  'Guide.Page10.Content2': inAll(
    'លេខនោះជាចំនួនបង្វិលបន្ថែម ដោយប្រើកាតចុងក្រោយ។',
    'Its number is your extra spins. They keep the note of your last card.',
    'ตัวเลขคือจำนวนสปินพิเศษ โดยใช้ธนบัตรจากการ์ดใบล่าสุด',
  ),
} satisfies Texts;
