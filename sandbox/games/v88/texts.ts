import type { Texts } from '../../lang/Texts.ts';

export const v88Texts = {
  betCoin: { km: 'ភ្នាល់', en: 'BET', th: 'เดิมพัน' },
  stake: { km: 'ភ្នាល់សរុប', en: 'STAKE', th: 'เดิมพันรวม' },
  currentChoice: { km: 'ជម្រើស', en: 'PICK', th: 'ตัวเลือก' },
  OnTurboSpin: { km: 'បើកល្បឿនលឿន', en: 'Turbo is on', th: 'เปิดเทอร์โบ' },
  OffTurboSpin: { km: 'បិទល្បឿនលឿន', en: 'Turbo is off', th: 'ปิดเทอร์โบ' },
  NotifyFreeGame: { km: 'បង្វិលឥតគិតថ្លៃ {0} ដង', en: '{0} FREE SPINS', th: 'ฟรีสปิน {0} ครั้ง' },

  exit: { km: 'បិទ', en: 'CLOSE', th: 'ปิด' },
  contentWild: {
    km: 'ជំនួសគ្រប់រូប នៅរង្វិល 2 ដល់ 5 និងបន្ថែមកាក់ក្នុងចាន',
    en: 'Stands for any symbol on reels 2 to 5 and adds bonus money.',
    th: 'แทนทุกสัญลักษณ์ บนวงล้อ 2 ถึง 5 และเติมเหรียญลงชาม',
  },
  contentScatter: {
    km: 'គងលើរង្វិល 3, 4 ឬ 5 ដំបូង ឈ្នះ 5, 10 ឬ 50 ដងឥតគិតថ្លៃ',
    en: 'Gongs on the first 3, 4 or 5 reels win 5, 10 or 50 free spins.',
    th: 'ฆ้องบน 3, 4 หรือ 5 วงล้อแรก รับ 5, 10 หรือ 50 ฟรีสปิน',
  },
  contentTutWin: {
    km: 'រូបដូចគ្នាលើរង្វិលជាប់គ្នា 3 ឡើងទៅ ចាប់ពីឆ្វេង ឈ្នះនៅជួរណាក៏បាន។ ភ្នាល់កាន់តែខ្ពស់ រូបកាន់តែល្អ។',
    en: 'Equal symbols on three or more reels from the left win in any row. A higher bet item brings in better symbols.',
    th: 'สัญลักษณ์เหมือนกัน 3 วงล้อขึ้นไปจากซ้ายชนะได้ทุกแถว ยิ่งเดิมพันสูงยิ่งได้สัญลักษณ์ที่ดีขึ้น',
  },

  MessageAutoPlayMiniGame: {
    km: 'កាក់នឹងត្រូវបើកដោយស្វ័យប្រវត្តិក្នុង {0} វិនាទី',
    en: 'Coins will be picked for you in {0} s',
    th: 'ระบบจะเลือกเหรียญให้คุณใน {0} วินาที',
  },
  'BonusGame.txtPopupNotify': { km: 'អបអរសាទរ! អ្នកបានឈ្នះ', en: 'Congratulations, you win', th: 'ยินดีด้วย คุณชนะ' },
  'BonusGame.txtRow1Tutorial': {
    km: 'រាល់ WILD ក្នុងការបង្វិលដែលបង់ប្រាក់ បន្ថែមប្រាក់រង្វាន់ទៅក្នុងចាន។',
    en: 'Each wild of a paid spin adds to the bonus money in the bowl.',
    th: 'ไวลด์แต่ละตัวในการหมุนปกติจะเพิ่มเงินโบนัสในชาม',
  },
  'BonusGame.txtRow2Tutorial': {
    km: 'គងនីមួយៗបន្ថែមមួយពិន្ទុ។ ពេលពិន្ទុពេញ ហ្គេមរង្វាន់នឹងបើក។',
    en: 'Each gong adds a point. A full meter opens the bonus game.',
    th: 'ฆ้องแต่ละใบเพิ่มหนึ่งแต้ม เมื่อแต้มเต็มจะเปิดเกมโบนัส',
  },
  'BonusGame.txtRow3Tutorial': {
    km: 'បើកកាក់រហូតដល់ឃើញដូចគ្នា 3។ អ្នកឈ្នះប្រាក់រង្វាន់គុណនឹងអត្រារបស់វា។',
    en: 'Pick coins until three are alike. You win the bonus money times their rate.',
    th: 'เลือกเหรียญจนได้เหมือนกัน 3 เหรียญ รับเงินโบนัสคูณตามอัตรา',
  },
} satisfies Texts;
