import type { Texts } from './Texts.ts';

/** What the chat says to those who write in it. */
export const chatMessages = {
  headerChat: { km: 'ជជែកលេង', en: 'Chat', th: 'แชท' },
  txtNote: { km: 'ចំណាំ', en: 'Note', th: 'หมายเหตุ' },
  MessageOpenChat: { km: 'ចុចប៊ូតុងដើម្បីជជែក', en: 'Tap the button to chat', th: 'แตะปุ่มเพื่อแชท' },
  MessageCloseChat: { km: 'សរសេរនៅទីនេះ...', en: 'Write here...', th: 'พิมพ์ที่นี่...' },
  ViewerCannotChatMessage: {
    km: 'មានតែអ្នកលេងទេដែលអាចជជែកបាន។',
    en: 'Only players can chat here.',
    th: 'เฉพาะผู้เล่นเท่านั้นที่แชทได้',
  },
  NotEnoughMoneyToChatMessage: {
    km: 'អ្នកត្រូវការ {0} កាក់ដើម្បីជជែក។',
    en: 'You need {0} coins to chat.',
    th: 'คุณต้องมี {0} เหรียญจึงจะแชทได้',
  },
  ChatContentIllegal: {
    km: 'សារនេះមិនត្រូវបានអនុញ្ញាតទេ។',
    en: 'These words are not allowed.',
    th: 'ไม่อนุญาตให้ใช้ข้อความนี้',
  },
  SpamChat: { km: 'សូមកុំផ្ញើសារដដែលៗ។', en: 'Please do not repeat yourself.', th: 'กรุณาอย่าส่งข้อความซ้ำ' },
  MessageBlockChatSystem: {
    km: 'អ្នកមិនអាចជជែកបានទេ ដោយសារមានរបាយការណ៍ពីសារឥតបានការ។',
    en: 'You cannot chat after reports of spam.',
    th: 'คุณถูกระงับการแชทเนื่องจากมีรายงานสแปม',
  },
} satisfies Texts;
