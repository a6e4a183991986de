import type { Texts } from '../../../lang/Texts.ts';

export const gunCaptions = {
  NotifyLockFishInLightning: {
    km: 'សូមជ្រើសរើសត្រីសម្រាប់រន្ទះជាមុនសិន',
    en: 'Choose a fish for your lightning first',
    th: 'เลือกปลาสำหรับสายฟ้าก่อน',
  },
  ChooseTarget: {
    km: 'សូមជ្រើសរើសគោលដៅ',
    en: 'Choose your target',
    th: 'เลือกเป้าหมาย',
  },
} satisfies Texts;

/** What skills and the special shots of boss guns do, shown beside them. */
const notes: Record<number, Texts[string]> = {
  101: { km: 'បាញ់ត្រីឱ្យក្លាយជាថ្ម', en: 'Turns fish to stone', th: 'ยิงปลาให้กลายเป็นหิน' },
  102: { km: 'គ្រាប់ផ្ទុះស្វែងរកត្រី', en: 'A shell whose pieces find fish', th: 'กระสุนแตกตัวตามหาปลา' },
  103: { km: 'រន្ទះលោតពីត្រីមួយទៅត្រីមួយ', en: 'Lightning leaps from fish to fish', th: 'สายฟ้ากระโดดจากปลาสู่ปลา' },
  104: { km: 'រលកតន្ត្រីធ្វើឱ្យត្រីយឺត', en: 'A song that slows fish down', th: 'เสียงเพลงทำให้ปลาช้าลง' },
  105: { km: 'កាំបិតភ្លើងកាត់ត្រី', en: 'A burning blade', th: 'ใบมีดเพลิง' },
  106: { km: 'ខ្សែរន្ទះចាប់ត្រីមួយ', en: 'An arc that never misses', th: 'สายฟ้าที่ไม่เคยพลาด' },
  6: { km: 'មេឌូសាធ្វើឱ្យត្រីក្លាយជាថ្ម', en: 'Medusa turns fish to stone', th: 'เมดูซ่าสาปปลาให้เป็นหิน' },
  201: { km: 'ចុចដើម្បីបាញ់ឡាស៊ែរ', en: 'Tap to fire the laser', th: 'แตะเพื่อยิงเลเซอร์' },
  202: { km: 'ចុចដើម្បីបាញ់រលកសំឡេង', en: 'Tap to send the sound wave', th: 'แตะเพื่อปล่อยคลื่นเสียง' },
  203: { km: 'ចុចកន្លែងដែលត្រូវគប់គ្រាប់បែក', en: 'Tap where the bomb shall fall', th: 'แตะจุดที่จะขว้างระเบิด' },
  204: { km: 'ចុចដើម្បីបាញ់ទ័រពីឡា', en: 'Tap to launch the torpedo', th: 'แตะเพื่อยิงตอร์ปิโด' },
  205: { km: 'ចុចត្រីដើម្បីបាញ់រន្ទះ', en: 'Tap a fish to strike it', th: 'แตะปลาเพื่อปล่อยสายฟ้า' },
  208: { km: 'ហាដេសចាប់ត្រីឱ្យអ្នក', en: 'Hades catches fish for you', th: 'ฮาเดสจับปลาให้คุณ' },
  209: { km: 'បុរសព្រះចន្ទចាប់ត្រីឱ្យអ្នក', en: 'The man in the moon catches fish for you', th: 'ชายแห่งดวงจันทร์จับปลาให้คุณ' },
  107: { km: 'គ្រាប់ភ្លើង ៥ ក្នុងពេលតែមួយ', en: 'Five fireballs at once', th: 'ลูกไฟ 5 ลูกในครั้งเดียว' },
};

export const gunMessages: Texts = {
  ...Object.fromEntries(Object.entries(notes).map(([gun, text]) => [`GunBossNote.${gun}`, text])),
  GunBossExpired: {
    km: 'កាំភ្លើងមេរបស់អ្នកអស់គ្រាប់ហើយ',
    en: 'Your boss gun has run out of bullets',
    th: 'ปืนบอสของคุณหมดกระสุนแล้ว',
  },
};
