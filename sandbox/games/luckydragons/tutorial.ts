import type { Texts } from '../../lang/Texts.ts';

/** The rules of the first slot. */
export const luckyDragonsTutorial = {
  TUTORIAL: { km: 'របៀបលេង', en: 'HOW TO PLAY', th: 'วิธีเล่น' },
  ExitTutorial: { km: 'បិទ', en: 'CLOSE', th: 'ปิด' },
  TutorialWildTitle: { km: 'ជំនួស', en: 'WILD', th: 'ไวลด์' },
  TutorialWild: {
    km: 'ជំនួសនិមិត្តសញ្ញាផ្សេងទៀតទាំងអស់នៅលើខ្សែ លើកលែងតែព្រះទ្រព្យ និងនិមិត្តសញ្ញាជេកផត។',
    en: 'Stands for any other symbol on a line, but not for the god of wealth and the jackpot symbol.',
    th: 'ใช้แทนสัญลักษณ์อื่นได้ทุกตัวบนไลน์ ยกเว้นเทพเจ้าแห่งโชคลาภและสัญลักษณ์แจ็กพอต',
  },
  TutorialFreeTitle: { km: 'បង្វិលឥតគិតថ្លៃ', en: 'FREE SPINS', th: 'ฟรีสปิน' },
  TutorialFree: {
    km: 'ព្រះទ្រព្យនៅលើកង់កណ្ដាលទាំងបីផ្ដល់ការបង្វិលឥតគិតថ្លៃ 10 ដង។ ក្នុងពេលនោះ រូបនីមួយៗបន្ថែមមួយដងទៀត។',
    en: 'The god of wealth on all three middle reels brings 10 free spins. Each one that comes during them adds another.',
    th: 'เทพเจ้าแห่งโชคลาภบนวงล้อกลางทั้งสามให้ฟรีสปิน 10 ครั้ง ระหว่างนั้นแต่ละตัวที่ออกเพิ่มให้อีก 1 ครั้ง',
  },
  TutorialJackpotTitle: { km: 'ជេកផត', en: 'JACKPOT', th: 'แจ็กพอต' },
  TutorialJackpot: {
    km: 'និមិត្តសញ្ញាបី ឬច្រើនជាងនេះនៅកន្លែងណាក៏បានឈ្នះជេកផត។ ប្រាក់ភ្នាល់ចាប់ពី {0} លេងយក Mini, {1} យក Minor, {2} យក Major និង {3} យក Grand។',
    en: 'Three or more anywhere win the jackpot. Stakes from {0} play for Mini, from {1} for Minor, from {2} for Major and from {3} for Grand.',
    th: 'สามตัวขึ้นไปที่ใดก็ได้ชนะแจ็กพอต เดิมพันตั้งแต่ {0} ลุ้น Mini, {1} ลุ้น Minor, {2} ลุ้น Major และ {3} ลุ้น Grand',
  },
  TutorialPays: {
    km: 'ចំនួនដែលនិមិត្តសញ្ញាដូចគ្នាបង់ គុណនឹងប្រាក់ភ្នាល់ក្នុងមួយខ្សែ',
    en: 'What equal symbols on a line pay, times the bet of that line',
    th: 'จำนวนที่สัญลักษณ์เหมือนกันจ่าย คูณเดิมพันต่อไลน์',
  },
  TutorialLines: {
    km: 'ការឈ្នះរាប់ពីកង់ឆ្វេងបំផុត នៅលើកង់ជាប់គ្នា',
    en: 'Wins count from the leftmost reel on, on reels next to each other',
    th: 'นับรางวัลจากวงล้อซ้ายสุด บนวงล้อที่ติดกัน',
  },
  TutorialMeterTitle: { km: 'ប្រមូលពិន្ទុ', en: 'COLLECT', th: 'สะสม' },
  TutorialMeter: {
    km: 'នៅពេលសត្វឈ្នះលើខ្សែមួយ សត្វទាំងអស់នៅលើកង់ផ្ដល់ពិន្ទុ។ 100 ពិន្ទុបើកហ្គេមរង្វាន់។',
    en: 'When beasts win on a line, all beasts on the reels bring points. 100 points open the bonus game.',
    th: 'เมื่อสัตว์ชนะบนไลน์ สัตว์ทุกตัวบนวงล้อให้แต้ม ครบ 100 แต้มเปิดเกมโบนัส',
  },
  TutorialPickTitle: { km: 'ជ្រើសរើសកាក់', en: 'PICK COINS', th: 'เลือกเหรียญ' },
  TutorialPick: {
    km: 'បើកកាក់ម្ដងមួយៗ។ កាក់មានប្រាំប្រភេទ បីកាក់ក្នុងមួយប្រភេទ។',
    en: 'Open one coin after the other. There are five kinds, and three coins of each.',
    th: 'เปิดทีละเหรียญ มีห้าชนิด ชนิดละสามเหรียญ',
  },
  TutorialPrizeTitle: { km: 'ឈ្នះរង្វាន់', en: 'WIN THE PRIZE', th: 'รับรางวัล' },
  TutorialPrize: {
    km: 'ប្រភេទដំបូងដែលអ្នករកឃើញគ្រប់ទាំងបីបង់រង្វាន់របស់វា។',
    en: 'The first kind of which you have found all three pays its prize.',
    th: 'ชนิดแรกที่คุณหาครบทั้งสามเหรียญจะจ่ายรางวัลของมัน',
  },
} satisfies Texts;
