/*
 * Holds the game's words in Khmer, English and Thai, in one table for the game itself and one for
 * its guide. Phrases that occur in several places are constants, so they read the same throughout.
 * `satisfies Texts` checks the shape of both tables while keeping their exact keys. The meter's
 * size is inserted from the tuning values, whereas the other numbers are written out and have to
 * be changed by hand along with the rules they describe.
 */
import type { Texts } from '../../lang/Texts.ts';
import { METER_POINTS } from './tuning.ts';

/**
 * The armies name the three free spin offers, in the order red, green, blue: 20, 10 and 5 spins.
 * The choice and the guide both use these constants, so a new name reaches the two together.
 */
const blue = { km: 'ទ័ពខៀវ', en: 'BLUE ARMY', th: 'ทัพน้ำเงิน' };
const green = { km: 'ទ័ពបៃតង', en: 'GREEN ARMY', th: 'ทัพเขียว' };
const red = { km: 'ទ័ពក្រហម', en: 'RED ARMY', th: 'ทัพแดง' };
/**
 * Serves as a title by itself and is also built into longer texts, after empty lines or as the
 * middle entry of a list, so it has to make sense alone and carry no line breaks.
 */
const freeSpins = { km: 'បង្វិលឥតគិតថ្លៃ', en: 'FREE SPINS', th: 'ฟรีสปิน' };
/**
 * Titles the meter, a waiting room banner and a part of the guide.
 */
const giftGame = { km: 'ហ្គេមកាដូ', en: 'GIFT GAME', th: 'เกมของขวัญ' };
/**
 * Labels both the start of the free spins and the way out of the tutorial.
 */
const play = { km: 'លេង', en: 'PLAY', th: 'เล่น' };

/**
 * `{0}` marks the place of a value and has to stay in each translation, wherever the grammar puts
 * it. Some texts begin or end with a space because a number is joined to them: "Chosen for you in
 * " and " s" would otherwise stick to it. Where a text is a list, its entries are separate lines,
 * so the languages need the same number in the same order.
 */
export const dedOzirTexts = {
  // Words whose low letters neither leave the spin button nor touch the line count
  txtBtnSpin: { km: 'វិល', en: 'SPIN', th: 'สปิน' },
  txtLine: { km: 'ចំនួនខ្សែ', en: 'LINES', th: 'ไลน์' },
  txtBetCoin: { km: 'ភ្នាល់', en: 'BET', th: 'เดิมพัน' },
  txtCoinWin: { km: 'ឈ្នះ', en: 'WIN', th: 'ชนะ' },
  txtBalance: { km: 'សមតុល្យ', en: 'BALANCE', th: 'ยอดเงิน' },
  TextSecond: { km: ' វិនាទី', en: ' s', th: ' วินาที' },
  NotEnoughtMinMoney: {
    km: 'កាក់មិនគ្រប់សម្រាប់ការភ្នាល់នេះទេ។ ការភ្នាល់តូចបំផុតគឺ {0}។ តើអ្នកចង់បញ្ចូលកាក់ទេ?',
    en: 'You do not have enough coins for this bet. The smallest bet is {0}. Would you like to buy some?',
    th: 'เหรียญไม่พอสำหรับเดิมพันนี้ เดิมพันขั้นต่ำคือ {0} ต้องการเติมเหรียญไหม?',
  },

  // The gift game
  txtTichLuy: giftGame,
  txtHeaderBonusGame: { km: 'ជ្រើសរើសកាដូមួយ', en: 'PICK A GIFT', th: 'เลือกของขวัญหนึ่งกล่อง' },
  TimerAutoOpenMiniGame: {
    km: 'កាដូនឹងបើកដោយស្វ័យប្រវត្តិក្នុង {0} វិនាទី',
    en: 'A gift is picked for you in {0} seconds',
    th: 'ระบบจะเลือกของขวัญให้ใน {0} วินาที',
  },

  // Free spins
  txtHeaderFreeSpin: { km: 'ជ្រើសរើសកងទ័ពរបស់អ្នក', en: 'CHOOSE YOUR ARMY', th: 'เลือกกองทัพของคุณ' },
  txtWar1: red,
  txtWar2: green,
  txtWar3: blue,
  // Leading empty lines move a centred text clear of the picture or number above it.
  txtDescFreeSpin: { km: `\n\n${freeSpins.km}`, en: `\n\n${freeSpins.en}`, th: `\n\n${freeSpins.th}` },
  txtSYMBOL_DES: { km: 'WILD នៅរង្វិល 2 ដល់ 5', en: 'WILD on reels 2 to 5', th: 'WILD บนวงล้อ 2 ถึง 5' },
  txtStartGame: play,
  TotalAutoChooseFreeSpinType: { km: 'ជ្រើសដោយស្វ័យប្រវត្តិក្នុង ', en: 'Chosen for you in ', th: 'เลือกอัตโนมัติใน ' },
  txtStartFreeSpin: {
    km: ['អបអរសាទរ!', freeSpins.km, 'ចុចដើម្បីបន្ត'],
    en: ['CONGRATULATIONS!', freeSpins.en, 'Tap to continue'],
    th: ['ยินดีด้วย!', freeSpins.th, 'แตะเพื่อไปต่อ'],
  },
  txtEndFreeSpin: {
    km: ['អបអរសាទរ!', 'អ្នកឈ្នះ', 'ក្នុងការបង្វិល {0} ដង', 'សំណាងល្អលើកក្រោយ!'],
    en: ['CONGRATULATIONS!', 'YOU HAVE WON', 'IN {0} FREE SPINS', 'BETTER LUCK NEXT TIME!'],
    th: ['ยินดีด้วย!', 'คุณชนะ', 'จากฟรีสปิน {0} ครั้ง', 'ขอให้โชคดีครั้งหน้า!'],
  },

  // The waiting room
  txtWaitingRoomWar1: giftGame,
  txtWaitingRoomWar2: { km: 'វីរបុរសយក្ស', en: 'GIANT HEROES', th: 'ฮีโร่ยักษ์' },
  txtWaitingRoomWar3: freeSpins,
  txtDes0Waiting1: {
    km: `\n\nប្រមូលវីរបុរស ${METER_POINTS} ដើម្បីបើកហ្គេមកាដូ`,
    en: `\n\nCollect ${METER_POINTS} heroes for the gift game`,
    th: `\n\nสะสมฮีโร่ ${METER_POINTS} ตัวเพื่อเปิดเกมของขวัญ`,
  },
  txtDes1Waiting1: {
    km: 'ជ្រើសកាដូមួយ ដើម្បីគុណកាក់ដែលបានប្រមូល',
    en: 'Pick a gift to multiply the coins you have collected',
    th: 'เลือกของขวัญเพื่อคูณเหรียญที่สะสมไว้',
  },
  txtDesBannerGreen: {
    km: '\n\nវីរបុរសដែលឈ្នះ រួមគ្នាជាវីរបុរសយក្ស',
    en: '\n\nWinning heroes merge into one giant hero',
    th: '\n\nฮีโร่ที่ชนะจะรวมกันเป็นฮีโร่ยักษ์',
  },
  txtDesBannerRed: {
    km: '\n\nក្នុងការបង្វិលឥតគិតថ្លៃ វីរបុរសក្លាយជា WILD',
    en: '\n\nIn free spins your heroes turn WILD',
    th: '\n\nในฟรีสปิน ฮีโร่จะกลายเป็น WILD',
  },
  ExitTutorial: play,
} satisfies Texts;

/** The app centres a text's lines in the longest one. As an empty last line, this puts them into the page's middle. */
const ACROSS = `\n${'\u00a0'.repeat(145)}`;

/**
 * Much of this restates the rules and has to follow them: wilds from the second reel on, three or
 * more luck symbols anywhere for free spins, a point for each hero in a paid spin, and no pay
 * below three equal symbols. The eight gifts stand for the length of COVER_VALUES and the 25 lines
 * for that of LINES. Line breaks belong to the layout, as they move a text down its page or split
 * it to fit. "Free spins have no" is left open in all three languages, so it should not be
 * completed in one alone.
 */
export const guideTexts = {
  'Tutorial.titlePage1': { km: 'របៀបលេង', en: 'HOW TO PLAY', th: 'วิธีเล่น' },
  'Tutorial.txtWildPage2': {
    km: 'WILD ជំនួសគ្រប់រូបដែលបង់ប្រាក់ នៅរង្វិល 2 ដល់ 5។',
    en: 'WILD appears on reels 2 to 5 and stands for every symbol that pays.',
    th: 'WILD ปรากฏบนวงล้อ 2 ถึง 5 และใช้แทนทุกสัญลักษณ์ที่จ่ายรางวัล',
  },
  'Tutorial.txtScatterPage2': {
    km: 'LUCK 3 ឬច្រើនជាងនេះ ឈ្នះការបង្វិលឥតគិតថ្លៃ។',
    en: 'Three or more LUCK anywhere win free spins.',
    th: 'LUCK 3 ตัวขึ้นไปที่ใดก็ได้ รับฟรีสปิน',
  },
  'Tutorial.txtContentTilePage2': giftGame,
  'Tutorial.txtContent1Page2': {
    km: '\nក្នុងការបង្វិលដែលបង់ប្រាក់\nវីរបុរសនីមួយៗ',
    en: '\nIn a paid spin\nevery hero',
    th: '\nในสปินปกติ\nฮีโร่ทุกตัว',
  },
  'Tutorial.txtContent2Page2': {
    km: '\nបន្ថែមមួយពិន្ទុ\nនិងកាក់។',
    en: '\nadds a point and coins\nto the meter.',
    th: '\nจะเพิ่มแต้มและ\nเหรียญให้มาตรวัด',
  },
  'Tutorial.txtContent3Page2': {
    km: `\n\n\n\nនៅ ${METER_POINTS} ពិន្ទុ អ្នកជ្រើសកាដូមួយក្នុងចំណោម 8។\nអ្នកឈ្នះកាក់ដែលបានប្រមូល គុណនឹងតម្លៃរបស់វា។${ACROSS}`,
    en: `\n\n\n\nAt ${METER_POINTS} points you pick one of eight gifts, and win the collected\ncoins times the value that it hides.${ACROSS}`,
    th: `\n\n\n\nเมื่อครบ ${METER_POINTS} แต้ม เลือกของขวัญหนึ่งในแปดกล่อง\nแล้วรับเหรียญที่สะสมคูณด้วยค่าในกล่อง${ACROSS}`,
  },
  'Tutorial.txtContentTilePage3': freeSpins,
  'Tutorial.txtContent1Page3': {
    km: 'ការបង្វិលកាន់តែតិច វីរបុរសក្លាយជា WILD កាន់តែច្រើន។',
    en: 'The fewer spins you choose, the more heroes turn wild.',
    th: 'ยิ่งเลือกสปินน้อย ฮีโร่ยิ่งกลายเป็น WILD มากขึ้น',
  },
  'Tutorial.txtNameFree1Page3': red,
  'Tutorial.txtNameFree2Page3': green,
  'Tutorial.txtNameFree3Page3': blue,
  'Tutorial.txtDesFree1Page3': {
    km: '20 ដង វីរបុរស 1 ជា WILD',
    en: '20 free spins with one wild hero',
    th: '20 ฟรีสปิน ฮีโร่ WILD 1 ตัว',
  },
  'Tutorial.txtDesFree2Page3': {
    km: '10 ដង វីរបុរស 2 ជា WILD',
    en: '10 free spins with two wild heroes',
    th: '10 ฟรีสปิน ฮีโร่ WILD 2 ตัว',
  },
  'Tutorial.txtDesFree3Page3': {
    km: '5 ដង វីរបុរស 3 ជា WILD',
    en: '5 free spins with three wild heroes',
    th: '5 ฟรีสปิน ฮีโร่ WILD 3 ตัว',
  },
  'Tutorial.txtContent2Page3': {
    km: 'វីរបុរសក្លាយជា WILD តែនៅរង្វិល 2 ដល់ 5។',
    en: 'Heroes turn wild on reels 2 to 5 only.',
    th: 'ฮีโร่กลายเป็น WILD เฉพาะวงล้อ 2 ถึง 5',
  },
  'Tutorial.txtContent3Page3': { km: 'ការបង្វិលឥតគិតថ្លៃមិនមាន', en: 'Free spins have no', th: 'ในฟรีสปินจะไม่มี' },
  'Tutorial.txtContent4Page3': {
    km: 'ការបង្វិលឥតគិតថ្លៃប្រើការភ្នាល់ និងខ្សែដែលបានឈ្នះវា។',
    en: 'They play the bet and the lines that won them.',
    th: 'ฟรีสปินใช้เดิมพันและไลน์เดียวกับสปินที่ชนะ',
  },
  'Tutorial.txtContent1Page4': {
    km: 'រូបដូចគ្នា 3 ឡើងទៅ ចាប់ពីឆ្វេង ឈ្នះតម្លៃក្នុងតារាង គុណនឹងការភ្នាល់។',
    en: 'Three or more equal symbols from the left pay their value times the bet.',
    th: 'สัญลักษณ์เหมือนกัน 3 ตัวขึ้นไปจากซ้าย จ่ายตามตารางคูณเดิมพัน',
  },
  'Tutorial.txtContent2Page4': { km: 'ខ្សែទាំង 25', en: 'THE 25 LINES', th: 'ทั้ง 25 ไลน์' },
} satisfies Texts;
