import type { Localized } from './Localized.ts';

export interface SiteEvent {
  id: number;
  title: Localized;
  summary: Localized;
  text: Localized;
  /** Days from today. */
  inDays: number;
}

export const siteEvents: SiteEvent[] = [
  {
    id: 101,
    inDays: 0,
    title: { km: 'ម៉ោងមាស', en: 'Golden hour', th: 'ชั่วโมงทอง' },
    summary: {
      km: 'រៀងរាល់ល្ងាច ម៉ោង ៨ ដល់ ៩ ឈ្នះបានទ្វេដង។',
      en: 'Every evening from 8 to 9 all dragon wins count twice.',
      th: 'ทุกเย็น 2 ถึง 3 ทุ่ม ชนะมังกรได้สองเท่า',
    },
    text: {
      km: '<p>ចូលលេងហ្គេមនាគចន្លោះម៉ោង ៨ ដល់ ៩ យប់ រង្វាន់របស់អ្នកនឹងទ្វេដង។</p>',
      en: '<p>Play a dragon game between 8 and 9 in the evening and <b>every win counts twice</b>. The extra coins arrive at once.</p>',
      th: '<p>เล่นเกมมังกรระหว่าง 2 ถึง 3 ทุ่ม <b>ทุกชัยชนะนับสองเท่า</b></p>',
    },
  },
  {
    id: 102,
    inDays: 3,
    title: { km: 'ព្រឹត្តិការណ៍ប្រមាញ់ត្រី', en: 'Great fishing weekend', th: 'สุดสัปดาห์ล่าปลา' },
    summary: {
      km: 'ចាប់ត្រីធំជាងគេ ហើយឈ្នះ ១០ លានកាក់។',
      en: 'Catch the biggest fish and win ten million coins.',
      th: 'จับปลาตัวใหญ่ที่สุด รับ 10 ล้านเหรียญ',
    },
    text: {
      km: '<p>អ្នកលេងដែលចាប់បានត្រីធំបំផុតទទួលបាន ១០.០០០.០០០ កាក់។</p>',
      en: '<p>The three players with the biggest catch share 10.000.000 coins. Boss fish count three times.</p>',
      th: '<p>ผู้เล่นสามคนที่จับปลาได้ใหญ่ที่สุดแบ่งรางวัล 10.000.000 เหรียญ</p>',
    },
  },
  {
    id: 103,
    inDays: 9,
    title: { km: 'ថ្ងៃក្រុម', en: 'Guild day', th: 'วันกิลด์' },
    summary: {
      km: 'លេងជាមួយក្រុមរបស់អ្នក ហើយទទួលរង្វាន់រួមគ្នា។',
      en: 'Play with your guild and share the prize.',
      th: 'เล่นกับกิลด์ของคุณและแบ่งรางวัลกัน',
    },
    text: {
      km: '<p>ក្រុមដែលឈ្នះច្រើនជាងគេទទួលបានរង្វាន់សម្រាប់សមាជិកទាំងអស់។</p>',
      en: '<p>The guild that wins most on this day gets a prize for every member.</p>',
      th: '<p>กิลด์ที่ชนะมากที่สุดจะได้รับรางวัลสำหรับสมาชิกทุกคน</p>',
    },
  },
];

export function dayOf({ inDays }: SiteEvent): Date {
  const day = new Date();
  day.setDate(day.getDate() + inDays);
  return day;
}

/** Coins for a code; each player may use it once. */
export const giftCodes: Record<string, number> = { WELCOME: 50_000, GOLDENNAGA: 200_000 };
