/*
 * Records the lobby's popups, tables and chat in three visits, each of which starts in a lobby of
 * its own. Popups are brought up through their controller, by messages handed to the app, or by
 * taps. Callbacks and the messages held back are pushed to `network.said`, so that they are noted
 * along with the traffic.
 */
import { Container } from 'pixi.js';
import { vi } from 'vitest';
import { AppInfo } from '../../src/core/AppInfo.ts';
import { KingHandleController } from '../../src/net/game/KingHandleController.ts';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import type { JsonFrame } from '../../src/net/protocol/jsonFrame.ts';
import { JSONKeys as Key } from '../../src/net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { JACKPOT_BETS_KEY } from '../../src/net/protocol/rooms.ts';
import { RoomManager } from '../../src/net/rooms/RoomManager.ts';
import type { PopUpController } from '../../src/popups/PopUpController.ts';
import { openTables } from '../openTables.ts';
import { tableArray } from '../tableArray.ts';
import { Recorder } from './Recorder.ts';
import { lobbySubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

const visits: Record<string, (visit: Recorder) => Promise<void>> = {
  async notices(visit) {
    const popups = AppInfo.preLoader.popUpController as PopUpController;
    const answer = (what: string) => (): void => void visit.bench.network.said.push(`answer: ${what}`);
    const [yes, no, closed, never] = ['yes', 'no', 'closed', 'never'].map(answer);
    // Each entry has a label, the call that shows the notice, and the controls to tap afterwards.
    // Those without a control have a time of 3000 or 2500 milliseconds, which the two waits of 2
    // seconds below outlast.
    const notices: [string, () => void, ...string[]][] = [
      ['plain', () => popups.showPopupNotify('Plain', closed), 'btnClose'],
      ['for 3 seconds', () => popups.showPopupNotify('For a while', closed, 3000)],
      ['confirm', () => popups.showPopupNotifyWithBtnConfirm('Confirm', yes, closed), 'btnConfirm'],
      ['coins', () => popups.showPopupNotifyNapGold('More coins', yes, closed, no, true), 'btnThoat'],
      ['coins', () => popups.showPopupNotifyNapGold('More coins', yes, closed), 'btnNapGold'],
      ['vip', () => popups.showPopupNotifyUpVip('A higher level', yes, closed), 'btnUpdateVip'],
      ['agree', () => popups.showPopupNotifyWithBtnAgree('Agree', yes, closed), 'btnAgree', 'btnClose'],
      ['two', () => popups.showPopupNotifyWithBtnAgreeAndDisagree('Two\nlines', yes, no, closed), 'btnDisagree'],
      [
        'three',
        () => popups.showPopupNotifyWithBtnAgreeAndDisagreeAndAlwayDisagree('Three', yes, no, closed, never),
        'btnAlwaysDisagree',
      ],
      ['stays', () => popups.showPopupNotifyCannotClose('A text that stays for a while '.repeat(6), 2500)],
      ['refresh', () => popups.showPopupNotifyWithBtnRefresh('Refresh'), 'btnRefresh'],
    ];
    for (const [name, show, ...taps] of notices) {
      await visit.step(name, show, 2);
      await visit.tapAll(...taps);
      await visit.watch(2);
    }
  },

  async tables(visit) {
    const { bench } = visit;
    const { player } = bench;
    await openTables(player);
    // Hands a message to the app as if a server had sent it.
    const tell = (command: string, content: Record<string, unknown>): void =>
      bench.app.kingReceiveController!.handleMessage(command, content);
    // No server has these tables.
    const { socketController } = bench.app;
    // Taken before the spy is set, as the replacement would otherwise call itself. Messages for
    // every other server still go out through it, and only those for the tables are noted and held
    // back.
    const send = socketController!.sendMessage.bind(socketController);
    vi.spyOn(socketController!, 'sendMessage').mockImplementation((message, server) => {
      if (server === AppInfo.GameInfo.serverAndPortMiniGame)
        bench.network.said.push(`tables ${(message as JsonFrame).join(',')}`);
      else send(message, server);
    });
    await visit.watch(3);
    await visit.tapAll('btnReset', 'play', 'btnClose', 'support', 'create', 'time_1', 'law_solo', 'Create_btn');
    await visit.tapAll('create', 'btnClose', 'table_3', 'table_5');
    await visit.step('jackpots', () => tell(RequestKeys.HU_JACKPOT_INFO, { [JACKPOT_BETS_KEY]: [{ betCoin: 500 }] }));
    const winners = [
      { nickName: 'Dara', typeWin: 3, coin: 4000 },
      { nickName: 'Sokha', typeWin: 1, coin: 250 },
    ];
    await visit.step('winners', () => tell(RequestKeys.TOP_WIN_JACKPOT_LIST, { [Key.LIST_USER]: winners }), 2);
    await visit.tapAll('btnClose');
    // Fields are told apart by position, and users by the mark `@!!!@` between them.
    const users = ['7,Sokha,0,300,0,0,1,0,0,0,0,0,2,40,90', '8,A very long name,0,20,0,0,1,0,0,0,0,0,2,40,90'];
    await visit.step('users', () => tell(RequestKeys.LOBBY_USER, { [Key.USER_INFO_LIST]: users.join('@!!!@') }), 2);
    await visit.tapAll('btnInvite');
    const invitation = { [Key.NICK_NAME]: 'Dara', [Key.USER_ID]: 9, [Key.BET_COIN]: 700, [Key.TIME_OUT]: 20 };
    const invite = (): void =>
      tell(RequestKeys.INVITE_JOIN_BOARD, { ...invitation, [Key.COIN]: 5000, [Key.LEVEL_NO]: 6, [Key.POSITION]: 2 });
    // Shown twice, to be accepted once and closed once.
    await visit.step('an invitation', invite, 2);
    await visit.tapAll('btnAgree');
    await visit.step('an invitation', invite, 2);
    await visit.tapAll('btnClose');
    const popups = AppInfo.preLoader.popUpController as PopUpController;
    Object.assign(popups.popupMatchResult, { resultData: 'Sokha,+300,first;me,-20,', nickName: 'me' });
    await visit.step('a result', () => popups.popupMatchResult.showDialog(1500), 3);
    // Makes a row of 16 values: `score(7, 'Sokha')` is 7, Sokha, twelve zeros, 23 and 21. Rows are
    // joined by a bar, and the part after `&&&` follows the last one.
    const score = (id: number, name: string): string => [id, name, ...Array(12).fill(0), 30 - id, id * 3].join(',');
    AppInfo.betScore = 50;
    popups.popupMatchScore.parseDataMatchResult(`${score(7, 'Sokha')}|${score(12, 'Dara')}&&&true`);
    await visit.step('scores', () => popups.showPopupMatchScore(), 2);
    await visit.tapAll('CloseBtn');
    // No new scores are parsed here, so the popup is shown again with the old ones and a betScore
    // of 0.
    AppInfo.betScore = 0;
    await visit.step('scores of the next match', () => popups.showPopupMatchScore(), 2);
    await visit.step('stand up', () => popups.showPopupstandUp(), 2);
    await visit.step('support', () => popups.showPopupSupport(), 2);
    // 7 is in the user list above, `player` is the one whose lobby this is, and 99 is in none of
    // the lists.
    for (const id of [7, player, 99]) await visit.step(`the card of ${id}`, () => popups.showPopupMenuAvatar(id), 2);
    // The steps before this one showed popups without closing them.
    popups.hideAllPopup();
    await visit.step('the former tables', () => KingHandleController.onRoomLost(3), 2);
    await visit.step(
      'a new table',
      () => KingHandleController.onCreateRoom(RoomManager.fromJSON(tableArray(6, 3, 70))),
      40,
    );
    await visit.tapAll('btnBack');
  },

  async chat(visit) {
    const { bench } = visit;
    // Set before the game opens, so that what changes at the table by itself stays out of the
    // recording of the chat.
    visit.noise =
      /bannerCarousel|Seat|UserInfoPlay|compoGroupUser|layerTextCoin|phinh|boxId|History|clock|txt(Time|Md|Key)/i;
    await bench.openGame(GameId.XOC_DIA);
    await visit.waitUntil(20);
    await visit.startHere();
    await visit.tapAll('Confirm', 'btnControlChat');
    const { txtInput } = AppInfo.preLoader.globalCompoController.compoPrivateChat.mainMovie;
    const write = (text: string): void => {
      // The text has to be in the field before the key handlers run, since they are given only the
      // key.
      txtInput.text = text;
      txtInput.keyDown?.({ key: 'Enter' } as KeyboardEvent);
      txtInput.keyUp?.({ key: 'Enter' } as KeyboardEvent);
    };
    // `Hello` comes twice in a row and then again after other lines, so a repeated text is met
    // both ways. Two of the others hold an address and 200 characters without a space.
    const lines = [
      'Hello',
      'Hello',
      'See https://a.example now',
      'x'.repeat(200),
      'Hello',
      'Good luck to all',
      'Hello',
    ];
    for (const line of lines) await visit.step(`write ${line.slice(0, 30)}`, () => write(line), 2);
    // Both lines are written with no time between them, unlike the ones above, which are 2 seconds
    // apart.
    await visit.step('twice at once', () => ['One', 'Two'].forEach(write), 2);
    for (const text of ['Good luck', 'A long line that needs more than one row in the box'])
      await visit.step('Dara writes', () => bench.control({ do: 'say', name: 'Dara', text }), 2);
    await visit.tapAll('btnControlChat');
    // The chat button was tapped once more before this, so the line arrives with the chat in
    // another state than Dara's lines did.
    await visit.step('Sokha writes', () => bench.control({ do: 'say', name: 'Sokha', text: 'Anybody here?' }), 8);
    await visit.tapAll('btnControlChat', 'btnControlChat');
    const { globalCompoController } = AppInfo.preLoader;
    for (const face of ['3', '5']) {
      // A bare container with a place and a ShowFunnyEmotion of its own serves as the seat, and
      // the chosen face is noted instead of played.
      const seat = Object.assign(new Container({ x: 300, y: 400 }), {
        ShowFunnyEmotion: (emotion: number | string) => void bench.network.said.push(`emotion ${emotion}`),
      });
      await visit.step('faces', () => globalCompoController.showEmoticon(seat), 2);
      await visit.tapAll(face);
    }
  },
};

for (const [name, play] of Object.entries(visits)) {
  visitTest(`popups: ${name}`, `popups-${name}.txt`, lobbySubjects, async () => {
    const visit = await Recorder.inLobby({ noise: /bannerCarousel/ });
    await play(visit);
    return visit;
  });
}
