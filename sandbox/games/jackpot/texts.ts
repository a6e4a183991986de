/*
 * Holds the jackpot game's wording in Khmer, English and Thai: the texts shown in the game, keyed
 * by name, and the refusals of the server. The rules are put together when the module loads, with
 * the picks, the VIP levels and the coins per tier taken from the game's own rules. The prompts
 * for choosing a tier are generated from the tier names and spread into the same table. The note
 * about the next ticket is written once and serves both the rules and the board.
 */
import { tierNames } from '../../../src/net/protocol/jackpot.ts';
import type { Texts } from '../../lang/Texts.ts';
import { COINS_PER_TIER, tiers } from './rules.ts';

/**
 * Built as pairs of key and text, so a name added to `tierNames` gets its prompt in all three
 * languages without a change here.
 */
const confirmations: Texts = Object.fromEntries(
  tierNames.map((name) => {
    // Only the shown word is put in capitals. For a tier named `Major`, the English prompt would
    // read "Use one ticket for MAJOR?".
    const tier = name.toUpperCase();
    const text = {
      km: `ប្រើសំបុត្រមួយ លេងយក ${tier}?`,
      en: `Use one ticket for ${tier}?`,
      th: `ใช้ตั๋ว 1 ใบเพื่อลุ้น ${tier}?`,
    };
    // The key keeps the name exactly as `tierNames` spells it, as in
    // `SelectedItemConfirm.itemMajor` for `Major`. Respelling a tier there therefore renames its
    // key as well.
    return [`SelectedItemConfirm.item${name}`, text];
  }),
);

/** One line of the rules for each tier. */
const tierLines = (line: (name: string, picks: number, vip: number) => string): string =>
  tiers.map(({ picks, vip }, i) => `     • ${line(tierNames[i]!.toUpperCase(), picks, vip)}`).join('\n');

/** The board takes no more taps until the game is opened anew. */
const nextTicket = {
  km: 'ដើម្បីលេងសំបុត្របន្ទាប់ សូមបើកហ្គេមម្ដងទៀត',
  en: 'To play your next ticket, reopen the game',
  th: 'หากต้องการใช้ตั๋วใบต่อไป ให้เข้าเกมอีกครั้ง',
};

/** Begins with empty lines, as the text lies close under the frame. */
const rules = {
  km: `

របៀបទទួលបានសំបុត្រ
អ្នកលេងថ្មីទទួលបានសំបុត្រ 3។ រាល់ការទិញកាក់ ផ្ដល់សំបុត្រ 1 បន្ថែម។

របៀបលេង
ជ្រើសរើស Jackpot មួយ រួចរកកាក់ទាំង ${COINS_PER_TIER} របស់វា ដើម្បីឈ្នះ។ ការបើកកាក់ដំបូង ប្រើសំបុត្រមួយ។
${tierLines((name, picks, vip) => `${name}: បើកបាន ${picks} ដង${vip ? ` ចាប់ពី VIP ${vip}` : ''}`)}

${nextTicket.km}។

រង្វាន់
ប្រាក់រង្វាន់ចូលសមតុល្យរបស់អ្នកភ្លាមៗ។ MAJOR និង GRAND ក៏ផ្ដល់ការបង្វិលកង់សំណាងផងដែរ។`,
  en: `

GETTING TICKETS
You start with 3 tickets. Each purchase of coins brings one more.

PLAYING
Choose a jackpot and find all ${COINS_PER_TIER} of its coins. Your first pick spends the ticket.
${tierLines((name, picks, vip) => `${name}: ${picks} picks${vip ? `, from VIP ${vip}` : ''}`)}

${nextTicket.en}.

PRIZES
The pot is yours at once. MAJOR and GRAND also bring turns on the lucky wheel.`,
  th: `

วิธีรับตั๋ว
ผู้เล่นใหม่ได้รับตั๋ว 3 ใบ และได้ตั๋วเพิ่ม 1 ใบทุกครั้งที่ซื้อเหรียญ

วิธีเล่น
เลือกแจ็กพอต แล้วหาเหรียญของแจ็กพอตนั้นให้ครบ ${COINS_PER_TIER} เหรียญ การเปิดครั้งแรกใช้ตั๋ว 1 ใบ
${tierLines((name, picks, vip) => `${name}: เปิดได้ ${picks} ครั้ง${vip ? ` ตั้งแต่ VIP ${vip}` : ''}`)}

${nextTicket.th}

รางวัล
เงินรางวัลเข้ายอดเงินของคุณทันที MAJOR และ GRAND ยังได้รับสิทธิ์หมุนวงล้อนำโชคด้วย`,
};

/**
 * Numbers in braces are places for values and must stand in all three languages, though their
 * order in the sentence may differ. In the winner's message {0} is the tier and {3} the turns on
 * the wheel. The 3 in the title and in the hint with the icon is written out, so it does not
 * follow `COINS_PER_TIER`. Names with a dot are single flat keys, not nested tables. `satisfies`
 * checks the languages but keeps the key names in the type; the confirmations come last and would
 * replace an equal key.
 */
export const jackpotTexts = {
  MainTitleJackpot: {
    km: 'រកកាក់ <hl>3</hl> ដូចគ្នា ដើម្បីឈ្នះ <hl>JACKPOT</hl>',
    en: 'Find <hl>3</hl> matching coins to win the <hl>JACKPOT</hl>',
    th: 'หาเหรียญเหมือนกัน <hl>3</hl> เหรียญ รับ <hl>JACKPOT</hl>',
  },
  txtGuideStartGame: {
    km: 'ជ្រើសរើស Jackpot\nដែលអ្នកចង់លេង',
    en: 'Choose the jackpot to play for',
    th: 'เลือกแจ็กพอต\nที่ต้องการลุ้น',
  },
  TxtTurnOnCoin: { km: 'នៅបើកបាន {0} ដងទៀត', en: 'Picks left: {0}', th: 'เปิดได้อีก {0} ครั้ง' },
  TxtTurnOffCoin: nextTicket,
  ContentWinNumberSpin: {
    km: 'អ្នកឈ្នះ Jackpot {0}: {1} {2} និងការបង្វិលកង់សំណាង {3} ដង!',
    en: 'You won the {0} jackpot: {1} {2} and {3} turns on the lucky wheel!',
    th: 'คุณได้รับแจ็กพอต {0}: {1} {2} และสิทธิ์หมุนวงล้อ {3} ครั้ง!',
  },
  txtHeaderTopUser: { km: 'អ្នកឈ្នះ', en: 'TOP WINNERS', th: 'ผู้ชนะ' },
  txtTopRecently: { km: 'ថ្មីៗ', en: 'RECENT', th: 'ล่าสุด' },
  txtTopMonth: { km: 'ខែនេះ', en: 'THIS MONTH', th: 'เดือนนี้' },
  'ContentGetJackpot.title': { km: 'របៀបឈ្នះ Jackpot', en: 'HOW TO WIN', th: 'วิธีรับแจ็กพอต' },
  'ContentGetJackpot.content': rules,
  'MessagesConfig.NotifyWinJackpot': {
    km: 'រក <icon> ឱ្យបាន 3 ដើម្បីឈ្នះ',
    en: 'Find three <icon> to win',
    th: 'หา <icon> ให้ครบ 3 เหรียญ',
  },
  'MessagesConfig.NotifyUserlose': { km: 'សំណាងល្អលើកក្រោយ', en: 'NOT THIS TIME', th: 'โชคดีครั้งหน้า' },
  'MessagesConfig.NotifyNotHaveTurnJackpot': {
    km: 'អ្នកមិនមានសំបុត្រ Jackpot ទេ។ រាល់ការទិញកាក់ ផ្ដល់សំបុត្រមួយ។',
    en: 'You have no jackpot ticket. Each purchase of coins brings one.',
    th: 'คุณไม่มีตั๋วแจ็กพอต ซื้อเหรียญทุกครั้งรับตั๋ว 1 ใบ',
  },
  ...confirmations,
} satisfies Texts;

/** The server's own messages. */
export const refusals = {
  noTicket: { km: 'អ្នកមិនមានសំបុត្រដែលកំពុងលេងទេ។', en: 'You have no ticket in play.', th: 'คุณไม่มีตั๋วที่กำลังเล่น' },
  wrongTicket: { km: 'សំបុត្រនេះមិនត្រឹមត្រូវទេ។', en: 'This ticket is not valid.', th: 'ตั๋วนี้ไม่ถูกต้อง' },
  noTier: { km: 'សូមជ្រើសរើស Jackpot ជាមុនសិន។', en: 'Choose a jackpot first.', th: 'กรุณาเลือกแจ็กพอตก่อน' },
  tierLocked: { km: 'Jackpot នេះមិនបើកសម្រាប់អ្នកទេ។', en: 'This jackpot is not open to you.', th: 'แจ็กพอตนี้ยังไม่เปิดให้คุณ' },
  tierFixed: {
    km: 'មិនអាចប្ដូរ Jackpot បន្ទាប់ពីបើកកាក់ទេ។',
    en: 'The jackpot cannot be changed after the first pick.',
    th: 'เปลี่ยนแจ็กพอตหลังเปิดเหรียญแล้วไม่ได้',
  },
  wrongCoin: { km: 'មិនអាចបើកកាក់នេះបានទេ។', en: 'This coin cannot be turned.', th: 'เปิดเหรียญนี้ไม่ได้' },
} satisfies Texts;
