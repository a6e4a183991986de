/*
 * Holds the words of the game in Khmer, English and Thai, keyed by the name under which each text
 * is looked up. The number of free spins is inserted from the rules, so the guide follows a change
 * there. Other facts are written out by hand in all three languages, such as the three scatters
 * that start the free spins, and have to be edited together with the rules.
 */
import type { Texts } from '../../lang/Texts.ts';
import { FREE_SPINS as spins } from './rules.ts';

const collect = { km: 'ទទួលយក', en: 'COLLECT', th: 'รับรางวัล' };

/**
 * Spaces at the start or end of a text are deliberate parts of it: 'Free spins start in ' and ' s'
 * are pieces that leave room for a value beside them. Trimming them would run the words together.
 * A `\n` sets a line break by hand, so a longer translation may need its break moved. `satisfies`
 * checks the shape of the entries but keeps the exact keys in the type.
 */
export const goldenFangTexts = {
  betCoin: { km: 'ភ្នាល់', en: 'BET', th: 'เดิมพัน' },
  txtLine: { km: ' វិធី', en: '-WAY WIN', th: ' ทาง' },
  txtCurrentChoice: { km: 'ជម្រើសរបស់អ្នក', en: 'YOUR CHOICE', th: 'ตัวเลือกของคุณ' },
  txtChoiceAll: { km: 'ទាំងអស់', en: 'ALL UP', th: 'ทั้งหมด' },
  Text_Second: { km: ' វិនាទី', en: ' s', th: ' วินาที' },
  TimerAutoFreeSpin: { km: 'ចាប់ផ្ដើមបង្វិលឥតគិតថ្លៃក្នុង ', en: 'Free spins start in ', th: 'ฟรีสปินจะเริ่มใน ' },
  'FreeSpin.ContentHeader': { km: 'បង្វិលឥតគិតថ្លៃ', en: 'FREE SPINS', th: 'ฟรีสปิน' },
  'FreeSpin.ContentFirst': { km: 'ប្រមូលនាគចូលក្នុងគោម', en: 'Collect dragons in the lantern', th: 'สะสมมังกรไว้ในโคมไฟ' },
  'FreeSpin.ContentSecond': { km: 'សម្រាប់ការបង្វិលនាគ!', en: 'for the dragon spin!', th: 'เพื่อสปินมังกร!' },
  'FreeSpin.LabelBtnSpin': { km: 'ចាប់ផ្ដើម', en: 'START', th: 'เริ่ม' },
  BtnCollectLabel: collect,
  BigWin: { km: 'ឈ្នះធំ', en: 'BIG WIN', th: 'ชนะใหญ่' },
  txtWinBonus: { km: 'អ្នកឈ្នះ', en: 'YOU WIN', th: 'คุณชนะ' },

  exit: { km: 'បិទ', en: 'CLOSE', th: 'ปิด' },
  titleTutorial: { km: 'របៀបលេង', en: 'HOW TO PLAY', th: 'วิธีเล่น' },
  contentWild: {
    km: 'ជំនួសគ្រប់រូប នៅរង្វិល 2 ដល់ 5',
    en: 'Stands for any symbol on reels 2 to 5.',
    th: 'แทนทุกสัญลักษณ์บนวงล้อ 2 ถึง 5',
  },
  contentScatter: {
    km: `បង់គ្រប់ទីកន្លែង។\n3 ឡើងទៅ ឈ្នះ\nបង្វិលឥតគិតថ្លៃ ${spins} ដង\n(មិនរាប់ WILD)`,
    en: `Pays anywhere. Three or more (without WILD) win ${spins} free spins.`,
    th: `จ่ายทุกตำแหน่ง 3 ตัวขึ้นไป (ไม่นับ WILD) รับ ${spins} ฟรีสปิน`,
  },
  contentTutWin: {
    km: 'រូបដូចគ្នាលើរង្វិលជាប់គ្នា 3 ឡើងទៅ ចាប់ពីឆ្វេង ឈ្នះនៅជួរណាក៏បាន។ ភ្នាល់លើរូបកាន់តែខ្ពស់ រូបកាន់តែល្អ។',
    en: 'Equal symbols on three or more reels from the left win in any row. A higher symbol bet brings in better symbols.',
    th: 'สัญลักษณ์เหมือนกัน 3 วงล้อขึ้นไปจากซ้ายชนะได้ทุกแถว ยิ่งเดิมพันสูงยิ่งได้สัญลักษณ์ที่ดีขึ้น',
  },
  txtDragonSpin: { km: 'ការបង្វិលនាគ', en: 'DRAGON SPIN', th: 'สปินมังกร' },
  txtDuringFree: { km: 'ពេលបង្វិលឥតគិតថ្លៃ រាល់ ', en: 'During free spins every ', th: 'ระหว่างฟรีสปิน ทุก ' },
  txtLantern: { km: 'នឹងហោះចូលក្នុងគោម ', en: 'flies into the lantern ', th: 'จะบินเข้าโคมไฟ ' },
  txtDescBanner2: {
    km: 'បន្ទាប់ពីការបង្វិលឥតគិតថ្លៃចុងក្រោយ\nនាគទាំងអស់ត្រឡប់មកវិញ សម្រាប់ការបង្វិលមួយទៀត។',
    en: 'After the last free spin all collected dragons\nreturn to the reels for one more spin.',
    th: 'หลังฟรีสปินครั้งสุดท้าย มังกรที่สะสมไว้ทั้งหมด\nจะกลับสู่วงล้อเพื่อหมุนอีกหนึ่งครั้ง',
  },
  txtHeaderTut2: { km: 'ហ្គេមរង្វាន់', en: 'BONUS GAME', th: 'เกมโบนัส' },
  txtDescBanner1: {
    km: 'ការបង្វិលឥតគិតថ្លៃមានតែរូបតម្លៃខ្ពស់ និងនាគប៉ុណ្ណោះ។',
    en: 'Free spins have only high symbols and dragons.',
    th: 'ฟรีสปินมีเฉพาะสัญลักษณ์ค่าสูงและมังกรเท่านั้น',
  },
} satisfies Texts;
