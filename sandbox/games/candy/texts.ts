import type { Texts } from '../../lang/Texts.ts';

export const candyTexts = {
  betCoin: { km: 'កម្រិតភ្នាល់', en: 'BET', th: 'เดิมพัน' },
  TotalCoinPlay: { km: 'ភ្នាល់សរុប', en: 'TOTAL BET', th: 'เดิมพันรวม' },
  // The word stands so low that a Thai vowel below the line would leave the screen.
  txtBtnSpin: { km: 'បង្វិល', en: 'SPIN', th: 'สปิน' },
  NoteAutoSpin: { km: 'សង្កត់ដើម្បីបង្វិលអូតូ', en: 'Hold for auto', th: 'กดค้างเพื่อออโต้' },
  NoteAutoStopSpin: { km: 'ចុចដើម្បីបញ្ឈប់', en: 'Tap to stop', th: 'แตะเพื่อหยุด' },
  WarningUpBet: {
    km: 'ការបង្វិលនីមួយៗនឹងចំណាយច្រើនជាងមុន។ តើអ្នកចង់បង្កើនការភ្នាល់ទេ?',
    en: 'Each spin will cost more. Do you want to raise your bet?',
    th: 'การหมุนแต่ละครั้งจะใช้เหรียญมากขึ้น ต้องการเพิ่มเดิมพันไหม?',
  },
  txtStartFreeSpin: {
    km: ['អបអរសាទរ!', 'បង្វិលឥតគិតថ្លៃ'],
    en: ['CONGRATULATIONS!', 'FREE SPINS'],
    th: ['ยินดีด้วย!', 'ฟรีสปิน'],
  },
  NotifyAutoFreeSpin: { km: 'ចាប់ផ្ដើមបង្វិលឥតគិតថ្លៃក្នុង ', en: 'Free spins start in ', th: 'ฟรีสปินจะเริ่มใน ' },
  titleTutorial: { km: 'របៀបលេង', en: 'HOW TO PLAY', th: 'วิธีเล่น' },
  ExitTutorial: { km: 'បិទ', en: 'CLOSE', th: 'ปิด' },
} satisfies Texts;
