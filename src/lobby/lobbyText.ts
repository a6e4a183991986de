import { inChosenLanguage } from '../core/inChosenLanguage.ts';
import type { ByLanguage } from '../core/inChosenLanguage.ts';
import { languageText } from '../core/texts.ts';

const texts: Partial<Record<string, ByLanguage>> = {
  key_text_login_account: { km: 'ចូលដោយគណនី', en: 'Sign in with an account', th: 'เข้าสู่ระบบด้วยบัญชี' },
  key_exchange: { km: 'ប្ដូររង្វាន់', en: 'Exchange', th: 'แลกรางวัล' },
  key_room_ocean: { km: 'មហាសមុទ្រ', en: 'Seven Seas', th: 'มหาสมุทร' },
  key_room_3d: { km: 'បាញ់ត្រី 3D', en: 'Fish 3D', th: 'ยิงปลา 3D' },
  key_RoomMedusa: { km: 'មេឌូសា', en: 'Medusa', th: 'เมดูซ่า' },
  key_RoomCentaur: { km: 'សេនថ័រ', en: 'Centaur', th: 'เซนทอร์' },
  key_RoomLifeOfPi: { km: 'ខ្លាសមុទ្រ', en: 'Sea Tiger', th: 'เสือทะเล' },
  key_RoomCerberus: { km: 'ស៊ែបឺរ៉ូស', en: 'Cerberus', th: 'เซอร์เบอรัส' },
  key_daily_bonus: { km: 'រង្វាន់ប្រចាំថ្ងៃ', en: 'Daily gift', th: 'ของขวัญรายวัน' },
  key_day: { km: 'ថ្ងៃទី', en: 'Day', th: 'วันที่' },
  key_richest_players: {
    km: 'អ្នកលេងដែលមានកាក់ច្រើនជាងគេ',
    en: 'Richest players',
    th: 'ผู้เล่นที่มีเหรียญมากที่สุด',
  },
  key_room_min: { km: 'ចាប់ពី {0} កាក់', en: 'From {0} coins', th: 'ตั้งแต่ {0} เหรียญ' },
  RoomClosedMessage: {
    km: 'បន្ទប់នេះមិនទាន់បើកទេ។ សូមព្យាយាមម្ដងទៀតពេលក្រោយ។',
    en: 'This room is not open yet. Please try again later.',
    th: 'ห้องนี้ยังไม่เปิด กรุณาลองใหม่ภายหลัง',
  },
};

/** A text that portals need not have: the language file's when it has the key, else the app's own wording. */
export function lobbyText(key: string): string {
  const own = texts[key];
  return languageText(key, own ? inChosenLanguage(own) : '');
}
