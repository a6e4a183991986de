import type { ByLanguage, Texts } from '../../../lang/Texts.ts';

export const bossCaptions = {
  ComingBoss: { km: 'មេធំមកដល់ហើយ!', en: 'BOSS IS COMING!', th: 'บอสกำลังมา!' },
  ComingFish: { km: 'ហ្វូងត្រីមកដល់ហើយ!', en: 'FISH ARE COMING!', th: 'ฝูงปลากำลังมา!' },
  RedAlert: { km: 'ប្រយ័ត្ន!', en: 'WARNING!', th: 'ระวัง!' },
  OtherRoomUser: { km: 'អ្នកលេងនៅបន្ទប់ផ្សេង', en: 'A player in another room', th: 'ผู้เล่นห้องอื่น' },
} satisfies Texts;

const names: Record<number, ByLanguage> = {
  51: { km: 'ស្តេចសមុទ្រ', en: 'the king of the reef', th: 'ราชาแห่งปะการัง' },
  52: { km: 'ទេពធីតាព្រះចន្ទ', en: 'the moon fairy', th: 'นางฟ้าพระจันทร์' },
  53: { km: 'នាគខ្មៅ', en: 'the black dragon', th: 'มังกรดำ' },
  54: { km: 'នាគមាស', en: 'the golden dragon', th: 'มังกรทอง' },
  57: { km: 'តាណូអែល', en: 'Santa Claus', th: 'ซานตาคลอส' },
  58: { km: 'ប្រអប់កាដូសំណាង', en: 'the lucky gift box', th: 'กล่องของขวัญนำโชค' },
  59: { km: 'ទេពសំណាង', en: 'the god of luck', th: 'เทพเจ้าแห่งโชคลาภ' },
  101: { km: 'មេឌូសា', en: 'the Medusa', th: 'เมดูซ่า' },
  102: { km: 'មនុស្សសេះ', en: 'the Centaur', th: 'เซนทอร์' },
  103: { km: 'ប៉ូសេដុង', en: 'Poseidon', th: 'โพไซดอน' },
  104: { km: 'នាងមច្ឆា', en: 'the Mermaid', th: 'นางเงือก' },
  105: { km: 'សឺបឺរឺស', en: 'Cerberus', th: 'เซอร์เบอรัส' },
};

/** They follow the killer's name. */
export const bossMessages: Texts = Object.fromEntries(
  Object.entries(names).map(([type, { km, en, th }]) => [
    `UserKillBossMessage.${type}.Message`,
    { km: `បានយកឈ្នះ${km}!`, en: `has beaten ${en}!`, th: `ปราบ${th}ได้แล้ว!` },
  ]),
);
