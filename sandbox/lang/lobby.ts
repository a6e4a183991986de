import type { Texts } from './Texts.ts';

/** The texts on the lobby itself. */
export const lobbyTexts = {
  key_exchange: { km: 'ប្ដូររង្វាន់', en: 'Exchange', th: 'แลกรางวัล' },
  key_coming_soon: { km: 'មកដល់ឆាប់ៗ', en: 'Coming soon', th: 'เร็วๆ นี้' },
  key_deposit: { km: 'ទិញកាក់', en: 'Buy coins', th: 'ซื้อเหรียญ' },
  key_history: { km: 'ប្រវត្តិ', en: 'History', th: 'ประวัติ' },
  key_guide: { km: 'របៀបលេង', en: 'How to play', th: 'วิธีเล่น' },
  key_lucky_spin: { km: 'កង់សំណាង', en: 'Lucky wheel', th: 'วงล้อนำโชค' },
  key_room_normal: { km: 'បន្ទប់ធម្មតា', en: 'Coral Reef', th: 'ห้องธรรมดา' },
  key_room_vip: { km: 'បន្ទប់ វីអាយភី', en: 'VIP Lagoon', th: 'ห้องวีไอพี' },
  key_room_ocean: { km: 'មហាសមុទ្រ', en: 'Seven Seas', th: 'มหาสมุทร' },
  key_room_3d: { km: 'បាញ់ត្រី 3D', en: 'Fish 3D', th: 'ยิงปลา 3D' },
  key_RoomMedusa: { km: 'មេឌូសា', en: 'Medusa', th: 'เมดูซ่า' },
  key_RoomCentaur: { km: 'សេនថ័រ', en: 'Centaur', th: 'เซนทอร์' },
  key_RoomLifeOfPi: { km: 'ខ្លាសមុទ្រ', en: 'Sea Tiger', th: 'เสือทะเล' },
  key_RoomCerberus: { km: 'ស៊ែបឺរ៉ូស', en: 'Cerberus', th: 'เซอร์เบอรัส' },
  key_daily_bonus: { km: 'រង្វាន់ប្រចាំថ្ងៃ', en: 'Daily gift', th: 'ของขวัญรายวัน' },
  key_day: { km: 'ថ្ងៃទី', en: 'Day', th: 'วันที่' },
  key_room_min: { km: 'ចាប់ពី {0} កាក់', en: 'From {0} coins', th: 'ตั้งแต่ {0} เหรียญ' },
} satisfies Texts;

/** Captions that the player's own popup and the rooms use. */
export const lobbyCaptions = {
  Popup_UserInfo: { km: 'ព័ត៌មានអ្នកលេង', en: 'Player', th: 'ข้อมูลผู้เล่น' },
  Popup_HistoryCoin: { km: 'ប្រវត្តិកាក់', en: 'Coin history', th: 'ประวัติเหรียญ' },
  DisplayName: { km: 'ឈ្មោះ', en: 'Name', th: 'ชื่อ' },
  ID: { km: 'លេខសម្គាល់', en: 'ID', th: 'ไอดี' },
  Lock: { km: 'បន្ទប់នេះបិទ', en: 'Closed for now', th: 'ปิดชั่วคราว' },
} satisfies Texts;

export const lobbyMessages = {
  NotEnoughCoinToJoin: {
    km: 'អ្នកមិនមានកាក់គ្រប់គ្រាន់សម្រាប់បន្ទប់នេះទេ។',
    en: 'You do not have enough coins for this room.',
    th: 'คุณมีเหรียญไม่พอสำหรับห้องนี้',
  },
  RoomClosedMessage: {
    km: 'បន្ទប់នេះមិនទាន់បើកទេ។ សូមព្យាយាមម្ដងទៀតពេលក្រោយ។',
    en: 'This room is not open yet. Please try again later.',
    th: 'ห้องนี้ยังไม่เปิด กรุณาลองใหม่ภายหลัง',
  },
  FileType: { km: 'ឯកសារនេះមិនមែនជារូបភាពទេ។', en: 'This file is not a picture.', th: 'ไฟล์นี้ไม่ใช่รูปภาพ' },
  FileSize: { km: 'រូបភាពធំពេក។', en: 'This picture is too large.', th: 'รูปภาพใหญ่เกินไป' },
  FileName: { km: 'ឈ្មោះឯកសារវែងពេក។', en: 'The name of this file is too long.', th: 'ชื่อไฟล์ยาวเกินไป' },
  LoginOtherSessionMessage: {
    km: 'គណនីរបស់អ្នកត្រូវបានបើកនៅឧបករណ៍ផ្សេង។',
    en: 'Your account was opened on another device.',
    th: 'บัญชีของคุณถูกเปิดบนอุปกรณ์อื่น',
  },
  'ListGameName.TIENLENKHMER': { km: 'ទៀនលេន', en: 'Tien Len', th: 'เตียนเลน' },
  key_sale: { km: 'ទិញ', en: 'Buy', th: 'ซื้อ' },
} satisfies Texts;
