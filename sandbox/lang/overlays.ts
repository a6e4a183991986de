import type { Texts } from './Texts.ts';

/** The tournament, in the lobby and in the fish rooms. */
export const overlayTexts = {
  key_lobby_BINHDAN: { km: 'បន្ទប់ធម្មតា', en: 'Open room', th: 'ห้องทั่วไป' },
  key_lobby_DAIGIA: { km: 'បន្ទប់ វីអាយភី', en: 'VIP room', th: 'ห้องวีไอพี' },
  key_play_now: { km: 'លេងឥឡូវ', en: 'Play now', th: 'เล่นเลย' },
  key_join: { km: 'ចូលរួម', en: 'Join', th: 'เข้าร่วม' },
  key_txt_rank: { km: 'កំពូល', en: 'Rank', th: 'อันดับ' },
  key_first_prize: { km: 'រង្វាន់ទី ១', en: 'First prize', th: 'รางวัลที่ 1' },
  key_top_prize: { km: 'រង្វាន់ទី ១៖ ', en: 'Top 1: ', th: 'ที่ 1: ' },
  key_connect_tour: {
    km: 'ការប្រកួតចាប់ផ្ដើមហើយ!',
    en: 'The tournament begins!',
    th: 'ทัวร์นาเมนต์เริ่มแล้ว!',
  },
  key_tour_registered: { km: 'អ្នកបានចុះឈ្មោះហើយ', en: 'You have registered already', th: 'คุณลงทะเบียนแล้ว' },
  key_looking_for_partner: { km: ' កំពុងរកដៃគូ', en: ' is looking for a partner', th: ' กำลังหาเพื่อนร่วมทีม' },
} satisfies Texts;

export const overlayCaptions = {
  Receive: { km: 'ទទួល', en: 'Collect', th: 'รับ' },
  LevelUp: { km: 'ឡើងកម្រិត', en: 'Level up', th: 'เลื่อนระดับ' },
} satisfies Texts;

export const overlayMessages = {
  txtHeaderDisconnect: { km: 'ការតភ្ជាប់', en: 'Connection', th: 'การเชื่อมต่อ' },
  ReconnectMessage: { km: 'កំពុងតភ្ជាប់ឡើងវិញ', en: 'Connecting again', th: 'กำลังเชื่อมต่อใหม่' },
  UserIdleMessage: {
    km: 'អ្នកមិនបានធ្វើអ្វីយូរពេក ការតភ្ជាប់ត្រូវបានបិទ។ សូមផ្ទុកឡើងវិញ។',
    en: 'You were away for a long time, so the connection was closed. Please refresh.',
    th: 'คุณไม่ได้ใช้งานนานเกินไป การเชื่อมต่อจึงถูกปิด กรุณารีเฟรช',
  },
  TotalAutoOffBigWin: { km: 'បិទដោយស្វ័យប្រវត្តិក្នុង', en: 'Closes in', th: 'ปิดอัตโนมัติใน' },
  Seconds: { km: 'វិនាទី', en: 'seconds', th: 'วินาที' },
} satisfies Texts;
