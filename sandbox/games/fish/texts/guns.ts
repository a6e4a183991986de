import type { Texts } from '../../../lang/Texts.ts';

export const gunCaptions = {
  NotifyLockFishInLightning: {
    km: 'សូមជ្រើសរើសត្រីសម្រាប់រន្ទះជាមុនសិន',
    en: 'Choose a fish for your lightning first',
    th: 'เลือกปลาสำหรับสายฟ้าก่อน',
  },
  ExpX2: { km: 'ពិសោធន៍ x2', en: 'Double exp', th: 'EXP x2' },
  Freeze: { km: 'បង្កក', en: 'Freeze', th: 'แช่แข็ง' },
} satisfies Texts;

export const gunMessages: Texts = {
  GunBossExpired: {
    km: 'កាំភ្លើងមេរបស់អ្នកអស់គ្រាប់ហើយ',
    en: 'Your boss gun has run out of bullets',
    th: 'ปืนบอสของคุณหมดกระสุนแล้ว',
  },
};
