/*
 * Runs the portal's page helpers in a browser and records what the steps change. A visit puts
 * replies into `visit.answers`, keyed by the address or name that asks for them, then calls a
 * helper through callPage or uses a control on the page. Replies have to be in place before the
 * step that needs them, and can be swapped between steps. Some visits use elements or replies that
 * an earlier visit of the same group left behind, so the order within a group matters.
 */
import { Markup } from '../../src/portal/markup.ts';
import { page } from '../../src/portal/page.ts';
import { callPage } from '../../src/portal/pageFunctions.ts';
import { PageRecorder, visitPages } from './PageRecorder.ts';

// Pages of an operator's own, with the parts that the helpers fill and the controls that they answer.

const showPage = (visit: PageRecorder, title: string, content: string): Promise<void> =>
  visit.step(`show ${title}`, () => visit.dialogs.Popup.Show(title, new Markup(content), 640));

/**
 * The label is the call as it would be typed: `call(visit, 'OpenProfile', 41)` is recorded as
 * `OpenProfile(41)`. JSON.stringify gives undefined for a function or undefined, and such a value
 * leaves an empty place between the commas.
 */
const call = (visit: PageRecorder, name: string, ...values: unknown[]): Promise<void> =>
  visit.step(`${name}(${values.map((value) => JSON.stringify(value) ?? '').join(', ')})`, () =>
    callPage(name, ...values),
  );

const mail = (number: number, Title: string, Message: string): object => ({
  Title,
  Message,
  ProfileLink: `/u/${number}`,
  SenderNickName: `Player ${number}`,
  DateSent: `${number}.5.`,
});

visitPages(
  'mails, exchanged cards and the box of the player fill the pages that hold them',
  () => PageRecorder.start(),
  {
    async 'a page of mails lists them page by page, and counts the unread ones'(visit) {
      const { answers } = visit;
      answers['/Account/Profile'] = `<div class="tbInbox hidden"><b class="inboxcount" style="display: none"></b></div>
    <div class="canhan-inbox"><ul class="dvinbox"></ul></div><div class="markpaging"></div>`;
      const mails = [
        mail(1, 'Hello', 'A <b>gift</b> waits'),
        mail(2, '', 'Short'),
        mail(3, '', `${'long '.repeat(20)}end`),
      ];
      for (const [player, TotalItem, NotAlreadyReadCount] of [
        [41, 57, 4],
        [42, 23, 0],
      ] as const) {
        answers['Inbox'] = { Code: 1, Data: { TotalItem, NotAlreadyReadCount, ListItem: mails } };
        await call(visit, 'OpenProfile', player);
        await visit.tapAll('.dvinbox li:nth-child(1) .more', '.dvinbox li:nth-child(3) .more');
        // Swapped in after the first page is drawn, so whatever the paging controls fetch is a
        // single mail from `Player 41` or `Player 42`, a sender that none of the first three mails
        // has.
        answers['Inbox'] = {
          Code: 1,
          Data: { TotalItem, NotAlreadyReadCount, ListItem: [mail(player, 'Older', 'x')] },
        };
        await visit.tapAll('3', 'Previous', 'Next');
      }
      answers['Inbox'] = { Code: 1, Data: { TotalItem: 0, NotAlreadyReadCount: 0, ListItem: [] } };
      await call(visit, 'OpenProfile');
      await call(visit, 'UpdateAlreadyRead');
    },
    async 'exchanged cards are listed by month, with more on demand'(visit) {
      const { answers } = visit;
      await showPage(
        visit,
        'Cards',
        '<p class="box-nickname"></p><p id="info_user"></p><table><tbody id="cards"></tbody></table>',
      );
      // The last argument is script text and not a function. For the first month it reads
      // `moreCards('5/2026', ##start##)`, and the marker has to become a number before the text
      // can run.
      const more = (date: string, start: number, replace: boolean): unknown =>
        callPage(
          'logExchangeCard',
          date,
          start,
          2,
          document.getElementById('cards'),
          replace,
          `moreCards('${date}', ##start##)`,
        );
      // Script text in a link sees only globals, so the function is put on globalThis under the
      // name that the text uses. It passes false for `replace`, as further cards join the rows
      // already there, while the first call for a month passes true.
      Object.assign(globalThis, { moreCards: (date: string, start: number) => more(date, start, false) });
      const card = (Index: number): object => ({
        Index,
        Nick: `Nick ${Index}`,
        Amount: `${Index}0.000`,
        Date: `${Index}/5`,
      });
      for (const date of ['5/2026', '4/2026']) {
        answers['GetLogExchangeCard'] = { Code: 1, Data: [card(6), card(7)] };
        await visit.step(`cards of ${date}`, () => more(date, 6, true));
        answers['GetLogExchangeCard'] = { Code: 1, Data: [card(8)] };
        await visit.tap('#trloadmore a');
      }
    },
    async 'the page tells who plays, in which guild'(visit) {
      const { answers } = visit;
      for (const [IsAuthenticated, NickName, AssName] of [
        [true, 'Dara', 'Nagas'],
        [true, 'Sok', ''],
        [false, 'Nobody', ''],
      ] as const) {
        answers['LoadNickNameNav'] = {
          Code: 1,
          Data: { IsAuthenticated, NickName, ProfileLink: `/u/${NickName}`, AssName, AssLink: '/guild/9' },
        };
        await call(visit, 'LoadNickNameNav');
      }
      await call(visit, 'CreateHtmlUser', { Nickname: 'Dara', Mtk: 1001, AvatarLink: '/a/7.png', GoldFormat: '2.500' });
      // `#info_user` stands on the Cards page that the visit before this one showed, so the two
      // have to stay in this order.
      await visit.tap('#info_user img');
    },
  },
);

/**
 * The results of the imports are not used. They fill the module cache, so that a later import of
 * the same modules has nothing left to load while steps are recorded.
 */
const withCalendar = async (): Promise<PageRecorder> => {
  // What is loaded on demand would come at a time of its own.
  await Promise.all([import('mustache'), import('../../src/portal/dialogs/eventCalendar.ts')]);
  return PageRecorder.start();
};

visitPages('events, their calendar and the banners follow the player', withCalendar, {
  async 'both boxes of the event page show their coins'(visit) {
    const { answers } = visit;
    // The replies hold only Name and Coin, so `formatXu` and `round` have to be added by the code
    // that renders. Mustache leaves out a section whose key is missing, and the coins would then
    // not show at all.
    const template = '<i>{{Name}} {{#formatXu}}{{Coin}}{{/formatXu}} {{#round}}{{Coin}}{{/round}}</i>';
    await showPage(
      visit,
      'Events',
      `<script type="text/template" id="Template-BoxEvent">${template}</script>
    <div id="box-event-left"></div><div id="box-event-right"></div><div id="ContainerCalendar"></div>`,
    );
    answers['/Event/GetEventBoxLeft'] = { Name: 'Left', Coin: 1234567 };
    answers['/Event/GetEventBoxRight'] = { Name: 'Right', Coin: 89999 };
    await visit.step('load the boxes', () => visit.dialogs.loadEventBoxes());
  },
  async 'the calendar shows the events by month, week and day'(visit) {
    const { answers } = visit;
    // An event with an hour, one over several days, and one in the following month without a link.
    // FullCalendar takes the end of an all-day event as exclusive, so the race covers the 20th to
    // the 22nd.
    answers['/Event/GetCalendarEvent'] = [
      { title: 'Golden hour', link: 31, start: '2026-05-06T18:00' },
      { title: 'Naga race', link: 32, start: '2026-05-20', end: '2026-05-23' },
      { title: 'Next month', start: '2026-06-09' },
    ];
    answers['/event/getarticledetail'] = '<p>Twice the coins</p>';
    await visit.step('open the calendar', () => visit.dialogs.showCalendarEvent(), 2);
    // The order matters: the view goes one week ahead and back to today before an event is tapped,
    // so the current week must hold one. What the tap opens is closed before the view changes
    // again.
    await visit.tapAll(
      '.fc-listWeek-button',
      '.fc-next-button',
      '.fc-today-button',
      '.fc-event',
      'Close',
      '.fc-timeGridDay-button',
      '.fc-dayGridMonth-button',
    );
  },
  async 'a jackpot that was won is told in the dialog of its style'(visit) {
    const { answers } = visit;
    for (const [Id, style] of [
      [51, 2],
      [52, 4],
    ] as const) {
      page.STYLE_POPUP = style;
      answers['/Event/E1606_Jackpot_Check'] = { Code: 1, Data: { Id, Description: `Won ${Id}` } };
      answers['/Event/Jackpot'] = `<p>You have won ${Id}</p>`;
      await call(visit, 'EventJackpot');
      await visit.tap('Close', 0);
    }
  },
  async 'banners take turns, without those that lead nowhere'(visit) {
    const pictures = ['/b/1.png', '/b/2.png', 'javascript:alert(1)'].map((Thumbnail) => ({ Thumbnail }));
    await visit.step('show the banners', () => visit.dialogs.showBanners(pictures as never), 20);
  },
});

visitPages('a visitor plays at once, and chooses a name first where the portal wants one', () => PageRecorder.start(), {
  async 'a name is asked for only where the portal wants one, until it is accepted'(visit) {
    const { answers } = visit;
    Object.assign(answers, {
      '/Home/RegisterInstant': { _status: 1, _errors: '' },
      GetFlashVar: { Code: 1, Data: { userId: 7001, email: 'guest', flashVar: 'key 1' } },
    });
    // In the first round the Code 1 from CheckExistAccountQuickly settles it, and no name is asked
    // for. In the second the names are refused, so the form has to be closed by hand. In the third
    // the server's Code is 1 and the form needs no closing.
    for (const [wanted, accepted] of [
      [1, 1],
      [0, 0],
      [0, 1],
    ]) {
      answers['/Home/CheckExistAccountQuickly'] = { Code: wanted };
      answers['/Home/CheckRegisterAccountQuickly'] = { Code: accepted, Message: 'This name is taken' };
      await visit.step('play now', () => visit.dialogs.checkExistAccountQuickly());
      if (wanted === 1) continue;
      for (const displayName of ['', 'a!', `Dara ${accepted}`]) {
        await visit.fill({ displayName });
        await visit.tap('Play');
      }
      if (accepted === 0) await visit.tap('Close');
    }
  },
});

visitPages('the controls and notices of older pages work', () => PageRecorder.start(), {
  async 'the forgotten password has a page in each style'(visit) {
    const { answers } = visit;
    answers['/Account/ForgetPassword'] = '<input name="Email" value="" /><button>Send</button>';
    answers['/quen-mat-khau'] = '<p>Ask for a new password</p>';
    // This form is also the one that a later visit fills in after `Sign in here`. Its errorSum
    // begins with a text, so that the recording shows whether a new try clears it.
    answers['/Account/PopupLogin'] = `<form id="formPopupLogin"><input name="Username" data-val-required="Name?" />
    <p class="errorUsername"></p><input name="Password" type="password" data-val-required="Password?" />
    <p class="errorPassword"></p><p class="errorSum">Old refusal</p><button>Go on</button></form>`;
    await call(visit, 'showForgotPass');
    await call(visit, 'showForgotPassBrisa');
    await visit.tap('Close', 0);
  },
  async 'the exchange shows its tabs, its guide and its agents'(visit) {
    // The page holds more than this visit uses. The visits after it fill in InputDoiSao and mail
    // and tap the sign-in links without showing a page of their own.
    await showPage(
      visit,
      'Exchange',
      `<div class="mytabdt"><p class="nav"><a aria-controls="second">Second tab</a></p>
      <div class="tab-pane active" id="first">1</div><div class="tab-pane" id="second">2</div></div>
    <div class="box_doi_the_cao"><div class="list_card hidden">Cards</div><div class="dt_huongdan">How to</div></div>
    <a class="a_huongdan">Guide</a>
    <ul class="agentlist"><li><p class="name"><a>Agent 7</a></p><p class="detail" style="display: none">Phone 077</p></li></ul>
    <input id="InputDoiSao" value="0" /><b id="textInputDoiSao">?</b>
    <p><input id="mail" value="" /></p>
    <div id="divData" style="display: none"></div>
    <a class="dg_login">Sign in here</a> <a class="quen-mat-khau">Forgotten?</a>`,
    );
    await visit.tapAll('Second tab', 'Guide', 'Agent 7', 'Agent 7');
  },
  async 'no more stars are exchanged than there are'(visit) {
    page.CURRENT_SAO = 3500;
    for (const InputDoiSao of ['1200', '4000', '0']) {
      await visit.fill({ InputDoiSao });
      await call(visit, 'FormatSao');
    }
  },
  async 'an address is checked, and a refusal told for a while'(visit) {
    for (const text of ['', 'dara@', 'dara@example.org']) {
      await visit.fill({ mail: text });
      await visit.step('check the address', () => callPage('CheckEmail', document.getElementById('mail')));
      // Only the incomplete address brings up a dialog to close. The empty and the complete one
      // leave none.
      if (text === 'dara@') await visit.tap('Close');
    }
    await visit.step('a refusal', () => callPage('showErrorRegisters', false, 'This name is taken'), 10);
  },
  async 'the older sign-in names what is missing or refused'(visit) {
    const { answers } = visit;
    await visit.tapAll('Sign in here', 'Go on');
    await visit.fill({ Username: 'dara' });
    await visit.tap('Go on');
    await visit.fill({ Password: 'guess' });
    // Code 1 says that the call itself worked. The refusal is in IsSuccess, with a list of reasons
    // to show.
    answers['HomeLogin'] = { Code: 1, Data: { IsSuccess: false, ErrorList: ['Wrong name', 'Two tries left'] } };
    await visit.tap('Go on');
    await call(visit, 'PopupLogin.Hide');
    await visit.tap('Forgotten?');
  },
  async 'each answer to a question does what it says'(visit) {
    // `tell` returns the function that the dialog is to run. Called directly, `hear` would get its
    // answer while the question is still being put.
    const tell = (answer: string) => () => callPage('ClientHtmlGameHelper.hear', answer);
    for (const button of ['Yes', 'No']) {
      await visit.step('ask', () =>
        callPage('Confirm.YesNo', 'Leave?', 'The <i>round</i> goes on', 'Yes', 'No', 420, tell('yes'), tell('closed')),
      );
      await visit.tap(button);
    }
  },
  async 'a count-down runs to its end'(visit) {
    // Watched for 4 seconds each, the first goes from 63.5 to 59.5 and so passes below a minute,
    // and the second reaches zero after 2.5. The half seconds keep the readings away from the
    // change of a second.
    for (const seconds of [63.5, 2.5]) {
      const time = new Date(Date.now() + seconds * 1000).toISOString();
      await showPage(visit, 'Count-down', `<b id="ends" data-time="${time}"></b>`);
      await visit.step('count down', () => callPage('CountDownTimer', document.getElementById('ends')), 4);
    }
  },
  async 'a dialog has its icon, and slides and alerts their words'(visit) {
    for (const icon of [1, 2, 3]) {
      await visit.step(`show icon ${icon}`, () =>
        visit.dialogs.PopupInfo.Show('Icon', new Markup('Text'), 400 + icon, 0, undefined, 0, icon),
      );
    }
    const slides = document.querySelector('#popupEvent .relative')!;
    slides.innerHTML = '<div style="display: none">First slide</div><div style="display: none">Second slide</div>';
    await call(visit, 'PopupEvent.Show');
    await call(visit, 'PopupEvent.Next');
    slides.parentElement!.style.display = 'none';
    for (const kind of ['Success', 'Error', 'Warning']) await call(visit, `Alert.${kind}`, kind, `It is ${kind}`, 310);
    document.title = 'The Golden Carp';
    await call(visit, 'RegisterSuccess.ShowPopupEvent', '5.000', '700');
    await call(visit, 'RegisterSuccess.HidePopupEvent');
  },
  async 'the helpers write amounts, dates and names'(visit) {
    // Each entry is the name of a helper and then its values. Some sit on an edge: 2049 is one
    // more than twice 1024, and taking `ab` out of `aaabb` once leaves `aab`, which holds `ab`
    // again.
    const calls = [
      ['FormatMoney', '1234567 of 89000'],
      ['ConvertToNumber', '1,234 VND'],
      ['ConvertToCurrency', '-1234567.996'],
      ['ConvertToCurrencyTypePoint', '1,234.5'],
      ['byte2Kb', 2049],
      ['ReturnVnToEnDate', '28/02/1990'],
      ['ClearChar', ' 1_2/3 '],
      ['GetFileNameOfPath', 'C:\\photos\\me.png'],
      ['ReplaceAllChar', 'aaabb', 'ab', ''],
      ['ReplaceAll', 'xaxbx', 'x', '-'],
      ['IsEmail', 'dara@example.org'],
      ['IsNumber', '12a'],
      ['IsNumberOrCharacter', 'a 1!'],
      ['CreateImageOrFlash', '/a.png', 'Dara'],
    ] as const;
    const results = calls.map(
      ([name, ...values]) => `${name}(${values.join(', ')}) = ${String(callPage(name, ...values))}`,
    );
    // The helpers have already run when the step begins. Their results are in its label, and the
    // step itself does nothing.
    await visit.step(`write with the helpers\n  ${results.join('\n  ')}`, () => undefined, 0);
  },
});
