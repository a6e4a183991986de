import type { Texts } from '../../../lang/Texts.ts';

export const fishMessages = {
  BackToLobbyMessage: {
    km: 'តើអ្នកចង់ត្រឡប់ទៅសាលធំវិញមែនទេ?',
    en: 'Do you want to go back to the lobby?',
    th: 'คุณต้องการกลับไปที่ล็อบบี้หรือไม่?',
  },
  RoomFullToPlay: {
    km: 'បន្ទប់នេះពេញហើយ។ សូមសាកល្បងម្ដងទៀតពេលក្រោយ។',
    en: 'This room is full. Please try again later.',
    th: 'ห้องนี้เต็มแล้ว กรุณาลองใหม่ภายหลัง',
  },
  LostRoomMessage: {
    km: 'ការតភ្ជាប់បានដាច់ ដូច្នេះអ្នកត្រូវចាកចេញពីបន្ទប់។ កាក់របស់អ្នកនៅគ្រប់ចំនួន។',
    en: 'The connection was lost, so you had to leave the room. Your coins are safe.',
    th: 'การเชื่อมต่อหลุด คุณจึงต้องออกจากห้อง เหรียญของคุณยังอยู่ครบ',
  },
  NotEnoughCoinToFire: {
    km: 'អ្នកមិនមានកាក់គ្រប់គ្រាន់សម្រាប់បាញ់ទេ។ តើចង់ទិញឥឡូវនេះទេ?',
    en: 'You do not have enough coins for a shot. Do you want to buy some now?',
    th: 'คุณมีเหรียญไม่พอยิง ต้องการซื้อตอนนี้หรือไม่?',
  },
  LockFishToolTip: {
    km: 'ចុចលើត្រីដែលចង់តាមបាញ់',
    en: 'Tap the fish to aim at',
    th: 'แตะปลาที่ต้องการเล็ง',
  },
  NotActiveMessage: {
    km: 'អ្នកមិនបានលេងមួយរយៈហើយ។ អ្នកនឹងចាកចេញក្នុង {0} វិនាទីទៀត។',
    en: 'You have not played for a while. You will leave the room in {0} seconds.',
    th: 'คุณไม่ได้เล่นมาสักพักแล้ว จะออกจากห้องใน {0} วินาที',
  },
  EndTimeToExitView: {
    km: 'អ្នកមិនមានកាក់សម្រាប់លេងទេ។ អ្នកនឹងចាកចេញក្នុង {0} វិនាទីទៀត។',
    en: 'You have no coins left to play with. You will leave the room in {0} seconds.',
    th: 'คุณไม่มีเหรียญสำหรับเล่นแล้ว จะออกจากห้องใน {0} วินาที',
  },
} satisfies Texts;

export const fishCaptions = {
  Popup_Statistic: { km: 'ត្រីដែលចាប់បាន', en: 'Your catch', th: 'ปลาที่จับได้' },
  Popup_FactorFish: { km: 'រង្វាន់តាមត្រី', en: 'What fish pay', th: 'อัตราจ่ายของปลา' },
  Fish: { km: 'ត្រី', en: 'Fish', th: 'ปลา' },
  Boss: { km: 'មេធំ', en: 'Bosses', th: 'บอส' },
  Exit: { km: 'ចាកចេញ', en: 'Leave', th: 'ออก' },
  FishCoin: { km: 'កាក់ពីត្រី', en: 'Won from fish', th: 'เหรียญจากปลา' },
  TotalGem: { km: 'ត្បូង', en: 'Gems', th: 'อัญมณี' },
} satisfies Texts;
