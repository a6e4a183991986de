import { MiniGameState } from './MiniGameState.ts';

/** Texts that no operator's language file has, so they come with the app. */
const TEXTS = {
  history: { en: 'History', km: 'ប្រវត្តិ', th: 'ประวัติ' },
  statistics: { en: 'Statistics', km: 'ស្ថិតិ', th: 'สถิติ' },
  rank: { en: 'Top winners', km: 'អ្នកឈ្នះកំពូល', th: 'อันดับผู้ชนะ' },
  guide: { en: 'How to play', km: 'របៀបលេង', th: 'วิธีเล่น' },
  round: { en: 'Round', km: 'ជុំ', th: 'รอบ' },
  player: { en: 'Player', km: 'អ្នកលេង', th: 'ผู้เล่น' },
  bet: { en: 'Bet', km: 'ភ្នាល់', th: 'เดิมพัน' },
  won: { en: 'Won', km: 'ឈ្នះ', th: 'ชนะ' },
  returned: { en: 'Returned', km: 'សងវិញ', th: 'คืนเงิน' },
  dice: { en: 'Dice', km: 'គ្រាប់ឡុកឡាក់', th: 'ลูกเต๋า' },
  empty: { en: 'Nothing here yet', km: 'មិនទាន់មានអ្វីទេ', th: 'ยังไม่มีข้อมูล' },
  offline: {
    en: 'Not connected. Open the game again.',
    km: 'មិនបានភ្ជាប់ទេ។ សូមបើកហ្គេមម្តងទៀត។',
    th: 'ไม่ได้เชื่อมต่อ โปรดเปิดเกมอีกครั้ง',
  },
  connecting: { en: 'Connecting again…', km: 'កំពុងភ្ជាប់ឡើងវិញ…', th: 'กำลังเชื่อมต่อใหม่…' },
  taiXiuGuide: {
    en: `Three dice are thrown in every round. A sum from 3 to 10 is small, from 11 to 18 big.

Tap the field of one side and choose an amount; the plus button repeats it. You bet on one side in a round.

Before the throw the two sides are made equal. What the other side does not match is given back. A win brings about as much as was matched.`,
    km: `រាល់ជុំ គេបោះគ្រាប់ឡុកឡាក់បី។ ផលបូកពី 3 ដល់ 10 គឺតូច ពី 11 ដល់ 18 គឺធំ។

ចុចប្រអប់នៃភាគីមួយ ហើយជ្រើសចំនួន។ ប៊ូតុងបូកភ្នាល់ចំនួននោះម្តងទៀត។ ក្នុងមួយជុំ អ្នកភ្នាល់បានតែម្ខាង។

មុនពេលបោះ ភាគីទាំងពីរត្រូវធ្វើឱ្យស្មើគ្នា។ ចំនួនដែលលើសនឹងត្រូវសងវិញ។ អ្នកឈ្នះទទួលបានប្រហែលស្មើនឹងចំនួនដែលបានភ្នាល់ស្មើគ្នា។`,
    th: `ทุกรอบจะทอยลูกเต๋าสามลูก ผลรวม 3 ถึง 10 คือต่ำ 11 ถึง 18 คือสูง

แตะช่องของฝั่งหนึ่งแล้วเลือกจำนวน ปุ่มบวกจะเดิมพันซ้ำ ในหนึ่งรอบเดิมพันได้ฝั่งเดียว

ก่อนทอย ยอดของทั้งสองฝั่งจะถูกปรับให้เท่ากัน ส่วนที่เกินจะคืนให้ ผู้ชนะได้เพิ่มประมาณเท่ากับยอดที่จับคู่กัน`,
  },
  pokerGuide: {
    en: 'Each spin deals five cards. These hands win, the highest first:',
    km: 'រាល់ការបង្វិលចែកបៀប្រាំសន្លឹក។ ដៃទាំងនេះឈ្នះ ពីធំទៅតូច៖',
    th: 'การหมุนแต่ละครั้งแจกไพ่ห้าใบ มือที่ชนะเรียงจากสูงไปต่ำ:',
  },
};

export type OwnTextKey = keyof typeof TEXTS;

export const ownText = (key: OwnTextKey): string => TEXTS[key][MiniGameState.language];
