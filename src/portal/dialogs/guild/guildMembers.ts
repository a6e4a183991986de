import { tellFailure } from '../../tellFailure.ts';
import { brisaApp } from '../brisaApp.ts';
import { notify } from '../Popup.ts';
import { PopupBrisaGuildDetail } from '../PopupBrisa.ts';
import { renewGuild, renewOverview } from './guildPages.ts';
import { ask, guildAction, say } from './guildRequests.ts';
import type { GuildReply } from './guildRequests.ts';

const hasLeft = 1044;
const hasJoined = 1036;

const questions: Record<string, string> = { reject: 'NotifiMess8', approve: 'NotifiMess7' };

/** Joining and leaving. When the answer is lost, only the guild's page tells whether it was done. */
function changeMembership(action: string, alias: string, onReply: (reply: GuildReply) => void): void {
  const onFail = (): void => {
    tellFailure();
    renewGuild(alias);
    renewOverview();
  };
  guildAction(action, { alias }, onReply, { onFail });
}

export const guildMembers = {
  /** Lets the players in whose boxes are ticked, or turns them away. */
  OnApproveJoin(alias: string, buttonType: string): void {
    const ids = brisaApp.getCheckBoxSelected();
    if (ids.length === 0) return say('Validation27');
    ask(questions[buttonType] ?? '', () =>
      guildAction('ApproveOrReject', { alias, buttonType, ids: ids.join(',') }, ({ Code, Message }) => {
        if (Code !== 0) return notify(Message);
        for (const id of ids) document.getElementById(`tr_${id}`)?.remove();
        if (buttonType !== 'approve') return;
        // The new members belong into the list.
        renewGuild(alias);
        renewOverview();
      }),
    );
  },

  KickUser(userId: number | string): void {
    ask('NotifiMess12', () =>
      guildAction('KickUser', { userId }, ({ Code, Message }) => {
        if (Code === 0) {
          document.getElementById(`trUserInGuild_${userId}`)?.remove();
          renewOverview();
        }
        notify(Message);
      }),
    );
  },

  QuitGuild(alias: string): void {
    changeMembership('QuitGuild', alias, ({ Code, Message }) => {
      if (Code === hasLeft) {
        PopupBrisaGuildDetail.Hide();
        renewOverview();
      }
      notify(Message);
    });
  },

  JoinGuild(alias: string): void {
    changeMembership('JoinGuild', alias, ({ Code, Message }) => {
      if (Code === hasJoined) document.getElementById('btnjoinguild')?.remove();
      notify(Message);
    });
  },
};
