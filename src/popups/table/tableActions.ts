import { AppInfo } from '../../core/AppInfo.ts';
import type { PopUpControllerPort } from '../../core/ports/popups.ts';
import { purse } from '../../core/purse.ts';
import { messageText } from '../../core/texts.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import type { TableRules } from '../../net/protocol/jsonBuilders.ts';
import type {} from './tableState.ts';

const ANY_SEAT = -1;

/** What the player chose in the dialog. */
export type TableChoice = Pick<TableRules, 'bet' | 'timeOut' | 'isSolo'>;

function keepChoice({ bet, timeOut }: TableChoice): void {
  AppInfo.betTime = timeOut;
  AppInfo.betCoin = bet;
  AppInfo.betScore = 0;
  AppInfo.myBetTime = timeOut;
}

export function createTable(choice: TableChoice, rules = AppInfo.rules): void {
  const { requestController, screenController } = AppInfo.preLoader;
  keepChoice(choice);
  // Whoever sits at a table has one already.
  if (screenController.isBettingGame()) return;
  AppInfo.myRules = rules;
  requestController?.createRoom({ ...choice, rules }, AppInfo.maxPlayer);
}

/** Invites one player by id, or several whose ids are joined by commas. Only from the list of tables. */
export function inviteToTable(notices: PopUpControllerPort, ids: string, nickName: string, choice: TableChoice): void {
  keepChoice(choice);
  if (!AppInfo.preLoader.screenController.isBettingLobby()) return;
  const userIds = ids.split(',').map(Number).filter(Boolean);
  const [first] = userIds;
  if (userIds.length === 1 && first) {
    const refusal = refuseInvitation(first, nickName, choice.bet);
    if (refusal) return notices.showPopupNotify(refusal);
    notices.showPopupNotify(StringUtils.formatString(messageText('InviteMessage'), nickName));
  }
  for (const userId of userIds) sendInvitation(userId, ANY_SEAT, { ...choice, rules: '' });
  AppInfo.myRules = '';
}

export function sendInvitation(userId: number | string, position: number, table: TableRules): void {
  const me = AppInfo.userOwner;
  AppInfo.preLoader.requestController?.inviteJoinBoard(
    {
      userId,
      position,
      emotionName: me?.emotionPath ?? AppInfo.MyInfo.emotionPath ?? '',
      level: me?.levelUser ?? AppInfo.MyInfo.level,
      maxPlayer: AppInfo.maxPlayer,
    },
    table,
  );
}

/** Why two players can't meet at this bet; somebody in another room is only known to the server. */
function refuseInvitation(userId: number, nickName: string, bet: number): string | undefined {
  const user = AppInfo.getUser(userId);
  if (!user) return undefined;
  const condition = AppInfo.getBetCondition();
  const needed = bet * condition;
  if ((user.coin ?? 0) < needed) {
    return StringUtils.formatString(messageText('CannotInvitePlayerMessage'), user.nickName ?? nickName, condition);
  }
  return purse.limit < needed ? StringUtils.formatString(messageText('CannotInviteMessage'), condition) : undefined;
}
