import { inChosenLanguage } from '../../../core/inChosenLanguage.ts';

/** No server has these texts, so the app brings them. */
const ownTexts = {
  tryAgain: {
    km: 'មានបញ្ហា។ សូមព្យាយាមម្ដងទៀត។',
    en: 'Something went wrong. Please try again.',
    th: 'เกิดข้อผิดพลาด กรุณาลองอีกครั้ง',
  },
  waysTitle: { km: 'វិធីឈ្នះ', en: 'WAYS TO WIN', th: 'วิธีชนะ' },
  ways: {
    km: 'និមិត្តសញ្ញាដូចគ្នាលើរង្វិលជាប់គ្នា 3, 4 ឬ 5 ចាប់ពីឆ្វេង ឈ្នះនៅជួរណាក៏បាន។',
    en: 'Equal symbols on 3, 4 or 5 neighbouring reels from the left pay in any row. Each way through them pays.',
    th: 'สัญลักษณ์เหมือนกันบนวงล้อติดกัน 3, 4 หรือ 5 วงจากซ้าย จ่ายรางวัลในทุกแถว',
  },
  wild: {
    km: 'WILD ជំនួសនិមិត្តសញ្ញាដែលបង់ប្រាក់ទាំងអស់។',
    en: 'WILD stands for every paying symbol.',
    th: 'WILD ใช้แทนสัญลักษณ์ที่จ่ายรางวัลได้ทุกตัว',
  },
  scatter: {
    km: 'និមិត្តសញ្ញា BONUS បី បើកកង់រង្វាន់។',
    en: 'Three BONUS symbols open the wheel.',
    th: 'สัญลักษณ์ BONUS สามตัวเปิดวงล้อโบนัส',
  },
  bigTitle: { km: 'និមិត្តសញ្ញាធំ', en: 'BIG SYMBOLS', th: 'สัญลักษณ์ใหญ่' },
  big: {
    km: 'រាល់ជួរដែលវាគ្របដណ្ដប់ រាប់ជានិមិត្តសញ្ញាមួយ។',
    en: 'Every row that a big symbol covers counts as one symbol.',
    th: 'ทุกแถวที่สัญลักษณ์ใหญ่ครอบคลุมนับเป็นหนึ่งสัญลักษณ์',
  },
  paysTitle: { km: 'និមិត្តសញ្ញា', en: 'SYMBOLS', th: 'สัญลักษณ์' },
  pays: {
    km: 'កាក់សម្រាប់វិធីនីមួយៗ នៅប្រាក់ភ្នាល់ {0}។',
    en: 'Coins for each way at a stake of {0}.',
    th: 'เหรียญต่อหนึ่งวิธี ที่เดิมพัน {0}',
  },
  betTitle: { km: 'ប្រាក់ភ្នាល់ និង Jackpot', en: 'STAKE AND JACKPOTS', th: 'เดิมพันและแจ็กพอต' },
  bet: {
    km: 'ការបង្វិលមួយមានតម្លៃ កម្រិត × ជួរ × 2។ ការឈ្នះកើនតាមប្រាក់ភ្នាល់។',
    en: 'A spin costs level × rows × 2. All wins grow with the stake.',
    th: 'หนึ่งสปินมีราคา ระดับ × แถว × 2 รางวัลเพิ่มตามเดิมพัน',
  },
  jackpot: {
    km: 'និមិត្តសញ្ញា JACKPOT បី ឈ្នះ Jackpot ដែលកំពុងភ្លឺ។',
    en: 'Three JACKPOT symbols win the jackpot that your stake lights.',
    th: 'สัญลักษณ์ JACKPOT สามตัวชนะแจ็กพอตที่สว่างอยู่',
  },
};

export type OwnTextKey = keyof typeof ownTexts;

export const ownText = (key: OwnTextKey): string => inChosenLanguage(ownTexts[key]);
