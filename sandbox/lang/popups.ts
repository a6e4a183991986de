import type { Texts } from './Texts.ts';

/** Short captions of buttons and titles. */
export const popupCaptions = {
  BanCa: { km: 'BanCa', en: 'BanCa', th: 'BanCa' },
  Agree: { km: 'យល់ព្រម', en: 'OK', th: 'ตกลง' },
  Cancel: { km: 'បោះបង់', en: 'Cancel', th: 'ยกเลิก' },
  Refresh: { km: 'ផ្ទុកឡើងវិញ', en: 'Refresh', th: 'รีเฟรช' },
  Exit: { km: 'ចាកចេញ', en: 'Exit', th: 'ออก' },
  Close: { km: 'បិទ', en: 'Close', th: 'ปิด' },
  Popup_Notify: { km: 'សេចក្តីជូនដំណឹង', en: 'Notice', th: 'ประกาศ' },
  Popup_Nap: { km: 'ទិញ', en: 'Buy', th: 'ซื้อ' },
  Popup_Setting: { km: 'ការកំណត់', en: 'Settings', th: 'การตั้งค่า' },
  Popup_Language: { km: 'ភាសា', en: 'Language', th: 'ภาษา' },
  Popup_Statistic: { km: 'ស្ថិតិ', en: 'Statistics', th: 'สถิติ' },
  TextLogOut: { km: 'ចាកចេញ', en: 'Sign out', th: 'ออกจากระบบ' },
  Language: { km: 'ភាសា', en: 'Language', th: 'ภาษา' },
  ChangeSetting: {
    km: 'កម្មវិធីនឹងចាប់ផ្ដើមឡើងវិញជាមួយភាសាថ្មី',
    en: 'The app starts again with the new language',
    th: 'แอปจะเริ่มใหม่ด้วยภาษาที่เลือก',
  },
  TitleObtained: { km: 'រង្វាន់ដែលទទួលបាន', en: 'Your rewards', th: 'รางวัลที่ได้รับ' },
  Congratulation: { km: 'សូមអបអរសាទរ', en: 'Congratulations', th: 'ยินดีด้วย' },
  Point: { km: 'ពិន្ទុ', en: 'points', th: 'แต้ม' },
  txtYouGot: { km: 'អ្នកទទួលបាន {0} ពិន្ទុ VIP', en: 'You got {0} VIP points', th: 'คุณได้รับ {0} แต้ม VIP' },
  txtYouNeed: {
    km: 'ត្រូវការ {0} ពិន្ទុទៀតដើម្បីឡើងកម្រិត',
    en: '{0} more points to the next level',
    th: 'อีก {0} แต้มจะถึงระดับถัดไป',
  },
} satisfies Texts;

/** Notices and the popups of table games. A dot leads into a table of its own. */
export const popupMessages = {
  currency: { km: 'កាក់', en: 'Coins', th: 'เหรียญ' },
  DisconnectMessage: {
    km: 'ការតភ្ជាប់ត្រូវបានផ្ដាច់។',
    en: 'The connection was lost.',
    th: 'การเชื่อมต่อหลุด',
  },
  LogoutMessage: { km: 'អ្នកបានចាកចេញហើយ។', en: 'You are signed out.', th: 'คุณออกจากระบบแล้ว' },
  ConfirmLogoutMessage: {
    km: 'តើអ្នកចង់ចាកចេញពីគណនីមែនទេ?',
    en: 'Do you want to sign out?',
    th: 'คุณต้องการออกจากระบบหรือไม่?',
  },
  MaintainDialog: {
    km: 'ម៉ាស៊ីនមេកំពុងថែទាំ។ សូមត្រឡប់មកវិញពេលក្រោយ។',
    en: 'The portal is closed for maintenance. Please come back later.',
    th: 'ระบบกำลังปิดปรับปรุง กรุณากลับมาใหม่ภายหลัง',
  },
  MaintainMessage: {
    km: 'ហ្គេមនឹងបិទដើម្បីថែទាំក្នុងរយៈពេល {0} នាទីទៀត។',
    en: 'The game will be closed for maintenance in {0} minutes.',
    th: 'เกมจะปิดปรับปรุงในอีก {0} นาที',
  },
  NoData: { km: 'មិនទាន់មានទិន្នន័យទេ។', en: 'There is nothing here yet.', th: 'ยังไม่มีข้อมูล' },
  KickUserMessage: {
    km: 'តើអ្នកចង់បណ្តេញ {0} ចេញមែនទេ?',
    en: 'Would you like to kick user {0}?',
    th: 'คุณต้องการเตะ {0} ออกหรือไม่?',
  },
  txtAnswerYes: { km: 'យល់ព្រម', en: 'Yes', th: 'ตกลง' },
  txtAnswerNo: { km: 'មិនយល់ព្រម', en: 'No', th: 'ไม่' },

  txtHeaderUserInfo: { km: 'ព័ត៌មានអ្នកលេង', en: 'PLAYER', th: 'ข้อมูลผู้เล่น' },
  txtLabeLevel: { km: 'កម្រិត', en: 'Level', th: 'เลเวล' },
  txtLabeExp: { km: 'បទពិសោធន៍', en: 'Exp', th: 'ค่าประสบการณ์' },

  txtHeaderCreateBoard: { km: 'បង្កើតតុថ្មី', en: 'NEW TABLE', th: 'สร้างโต๊ะใหม่' },
  lblCreateBoard: { km: 'បង្កើតតុ', en: 'CREATE', th: 'สร้างโต๊ะ' },
  lblClose: { km: 'បិទ', en: 'CLOSE', th: 'ปิด' },
  txtRule: { km: 'ច្បាប់', en: 'Rules', th: 'กติกา' },
  TimeOutTextDefault: { km: '30,30 វិ;20,20 វិ;15,15 វិ', en: '30,30s;20,20s;15,15s', th: '30,30 วิ;20,20 วิ;15,15 วิ' },
  txtSolo: { km: 'លេងទល់ពីរនាក់', en: 'Two players only', th: 'ดวลตัวต่อตัว' },
  txtGopGa: { km: 'តុរួមប្រាក់', en: 'Shared pot', th: 'โต๊ะรวมเงินกองกลาง' },
  txtNoRule: { km: 'គ្មានច្បាប់ពិសេស', en: 'No special rules', th: 'ไม่มีกติกาพิเศษ' },
  lawSolo: { km: 'លេងទល់ពីរនាក់', en: 'Two players only', th: 'ดวลตัวต่อตัว' },
  lawThreeSpades: { km: 'បញ្ចប់ដោយ ៣ ប៊ិច', en: 'Win with the three of spades', th: 'ชนะด้วยสามโพดำ' },
  lawChop: { km: 'កាប់លេខ ២', en: 'Chop the twos', th: 'ตัดไพ่สอง' },

  txtHeaderResult: { km: 'លទ្ធផល', en: 'RESULT', th: 'ผลการเล่น' },
  txtHeaderScore: { km: 'តារាងពិន្ទុ', en: 'SCORES', th: 'ตารางคะแนน' },
  txtPoint: { km: 'ពិន្ទុ', en: 'points', th: 'แต้ม' },
  BetScore: { km: 'លេងយកពិន្ទុ៖ {0}', en: 'Playing for points: {0}', th: 'เล่นแต้ม: {0}' },
  txtConfirmOutGame: {
    km: 'តើអ្នកចង់ចាកចេញពីតុនេះមែនទេ?',
    en: 'Do you want to leave this table?',
    th: 'คุณต้องการออกจากโต๊ะนี้หรือไม่?',
  },
  txtRegisterOutGame: {
    km: 'អ្នកកំពុងលេង។ ចាកចេញពេលចប់ប្រកួតមែនទេ?',
    en: 'You are playing. Leave when the match ends?',
    th: 'คุณกำลังเล่นอยู่ ออกเมื่อจบเกมหรือไม่?',
  },

  cannotPlayMessage: {
    km: 'អ្នកគ្មានសិទ្ធិលេងហ្គេមនេះទេ។',
    en: 'You may not play this game.',
    th: 'คุณไม่มีสิทธิ์เล่นเกมนี้',
  },
  CannotSitDownMessage: {
    km: 'អ្នកមិនមានកាក់គ្រប់គ្រាន់ទេ។<br/>តើចង់ទិញឥឡូវនេះទេ?',
    en: 'You do not have enough coins for this table.<br/>Do you want to buy some now?',
    th: 'คุณมีเหรียญไม่พอสำหรับโต๊ะนี้<br/>ต้องการซื้อตอนนี้หรือไม่?',
  },
  DontHaveEnoughPlayerMessage: { km: 'អ្នកលេងមិនគ្រប់ទេ!', en: 'Not enough players!', th: 'ผู้เล่นไม่พอ!' },
  InviteMessage: {
    km: 'បានផ្ញើការអញ្ជើញទៅ <b>{0}</b> ហើយ។ សូមរង់ចាំ។',
    en: 'Your invitation went to <b>{0}</b>. Please wait for the answer.',
    th: 'ส่งคำเชิญถึง <b>{0}</b> แล้ว กรุณารอคำตอบ',
  },
  InviteListMessage: { km: 'បានផ្ញើការអញ្ជើញហើយ!', en: 'Your invitations were sent!', th: 'ส่งคำเชิญแล้ว!' },
  CannotInvitePlayerMessage: {
    km: 'មិនអាចអញ្ជើញបានទេ!<br/>កាក់របស់ <b>{0}</b> តិចជាង {1} ដងនៃប្រាក់ភ្នាល់។',
    en: 'No invitation!<br/><b>{0}</b> has less than {1} times the bet.',
    th: 'เชิญไม่ได้!<br/><b>{0}</b> มีเหรียญน้อยกว่า {1} เท่าของเดิมพัน',
  },
  CannotInviteMessage: {
    km: 'មិនអាចអញ្ជើញបានទេ!<br/>កាក់របស់អ្នកតិចជាង {0} ដងនៃប្រាក់ភ្នាល់។',
    en: 'No invitation!<br/>You have less than {0} times the bet.',
    th: 'เชิญไม่ได้!<br/>คุณมีเหรียญน้อยกว่า {0} เท่าของเดิมพัน',
  },
  ViewerCannotInviteMessage: {
    km: 'មិនអាចអញ្ជើញបានទេ!<br/>អ្នកមិនទាន់អង្គុយនៅតុទេ។',
    en: 'No invitation!<br/>You are not sitting at a table.',
    th: 'เชิญไม่ได้!<br/>คุณยังไม่ได้นั่งโต๊ะ',
  },
  MakeFriendSentMessage: {
    km: 'បានផ្ញើសំណើមិត្តភាពហើយ',
    en: 'Your friend request was sent',
    th: 'ส่งคำขอเป็นเพื่อนแล้ว',
  },
  AlreadyIsFriendMessage: {
    km: 'អ្នកជាមិត្តជាមួយ <b>{0}</b> រួចហើយ!',
    en: 'You and <b>{0}</b> are friends already!',
    th: 'คุณเป็นเพื่อนกับ <b>{0}</b> อยู่แล้ว!',
  },
  GameLockFeatureTemp: {
    km: 'ហ្គេម {0} មិនទាន់បើកមុខងារនេះទេ!',
    en: 'This is not available in game {0} for now!',
    th: 'เกม {0} ปิดฟังก์ชันนี้ชั่วคราว!',
  },
  CannotGiveItemBarViewerMessage: {
    km: 'អ្នកមើលមិនអាចផ្ញើរបស់ឲ្យបានទេ',
    en: 'Spectators cannot give items',
    th: 'ผู้ชมไม่สามารถมอบของได้',
  },
  ContentPopupInviteJoinBoard: { km: 'អញ្ជើញអ្នកមកលេង', en: 'invites you to a table', th: 'ชวนคุณมาเล่น' },

  txtHeaderWaitingRoom: { km: 'បន្ទប់រង់ចាំ', en: 'WAITING ROOM', th: 'ห้องรอ' },
  txtLabelBtnRuChoi: { km: 'អញ្ជើញ', en: 'Invite', th: 'ชวนเล่น' },
  txtHeaderSupport: { km: 'ជំនួយ', en: 'Support', th: 'ช่วยเหลือ' },

  txtBet: { km: 'ភ្នាល់', en: 'Bet', th: 'เดิมพัน' },
  txtFreeBoard: { km: 'ឥតគិតថ្លៃ', en: 'Free', th: 'ฟรี' },
  key_mim: { km: 'យ៉ាងតិច', en: 'MIN', th: 'ขั้นต่ำ' },
  key_jackpot: { km: 'ជេកផត', en: 'Jackpot', th: 'แจ็กพอต' },
  QuickPlay: { km: 'លេងឥឡូវ', en: 'Play Now', th: 'เล่นเลย' },
  txtCreateBoard: { km: 'បង្កើតតុ', en: 'Create Table', th: 'สร้างโต๊ะ' },
  AutoJoinMessage: { km: 'កំពុងស្វែងរកតុ…', en: 'Looking for a table…', th: 'กำลังหาโต๊ะ…' },
  'Lobby.key_top_jackpot': { km: 'កំពូល ជេកផត', en: 'Top Jackpot', th: 'สุดยอดแจ็กพอต' },
  'Lobby.key_stt': { km: 'ល.រ', en: 'No.', th: 'ที่' },
  'Lobby.key_nick_name': { km: 'ឈ្មោះ', en: 'Player', th: 'ผู้เล่น' },
  'Lobby.key_win_type': { km: 'ប្រភេទឈ្នះ', en: 'Winning hand', th: 'ไพ่ที่ชนะ' },
  'ListEffectWinLose.txtThang13La': { km: 'ឈ្នះ ១៣ សន្លឹក', en: 'Thirteen cards', th: 'ไพ่สิบสามใบ' },
  'ListEffectWinLose.txtToi3Bich': { km: 'បញ្ចប់ដោយ ៣ ប៊ិច', en: 'Three of spades', th: 'สามโพดำ' },
  'ListEffectWinLose.txtTuQuyHai': { km: 'លេខ ២ បួនសន្លឹក', en: 'Four twos', th: 'สองสี่ใบ' },
  'ListEffectWinLose.txtSauDoi': { km: 'ប្រាំមួយគូ', en: 'Six pairs', th: 'หกคู่' },
  'ListEffectWinLose.txtBonBoBa': { km: 'បីសន្លឹកបួនឈុត', en: 'Four triples', th: 'ตองสี่ชุด' },
  'ListEffectWinLose.txtMuoiHaiLaDongChat': { km: '១២ សន្លឹកពណ៌ដូចគ្នា', en: 'Twelve of one suit', th: 'สิบสองใบดอกเดียว' },
  'ListEffectWinLose.txtNamDoiThong': { km: 'ប្រាំគូតគ្នា', en: 'Five pairs in a row', th: 'ห้าคู่เรียง' },
  'ListEffectWinLose.txtSauDoiThong': { km: 'ប្រាំមួយគូតគ្នា', en: 'Six pairs in a row', th: 'หกคู่เรียง' },
  'ListEffectWinLose.txtSanh3Den2': { km: 'តពី ៣ ដល់ ២', en: 'Straight from 3 to 2', th: 'เรียงสามถึงสอง' },
} satisfies Texts;

/** The rows of the settings and what else the language files carry. */
export const popupTexts = {
  key_update_vip: { km: 'ឡើងកម្រិត VIP', en: 'Upgrade VIP', th: 'อัปเกรด VIP' },
  Waves: { km: 'រលក', en: 'Water waves', th: 'คลื่น' },
  'Fish shadows': { km: 'ស្រមោលត្រី', en: 'Fish shadows', th: 'เงาปลา' },
  Bubbles: { km: 'ពពុះទឹក', en: 'Bubbles', th: 'ฟองอากาศ' },
  'Smooth pictures': { km: 'រូបភាពរលូន', en: 'Smooth motion', th: 'ภาพลื่นไหล' },
  Sound: { km: 'សំឡេង', en: 'Sound', th: 'เสียง' },
} satisfies Texts;
