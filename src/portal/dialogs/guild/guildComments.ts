import { setMarkup } from '../../markup.ts';
import { one, valueOf } from '../dom.ts';
import { ask, guildAction, guildBox, say } from './guildRequests.ts';

/** Who looks at the guild, as the page's fragment says; it goes back unchanged. */
export type Viewer = [
  alias: string,
  isGuildMaster: string,
  isGuildMember: string,
  isHaveGuild: string,
  guildFactionId: string,
];

const fieldsOf = ([alias, isGuildMaster, isGuildMember, isHaveGuild, guildFactionId]: Viewer) => ({
  alias,
  isGuildMaster,
  isGuildMember,
  isHaveGuild,
  guildFactionId,
});

function reload(action: string, boxId: string, viewer: Viewer): void {
  const box = one(`#${boxId}`);
  if (box) guildBox(action, fieldsOf(viewer), (fragment) => setMarkup(box, fragment));
}

/** Boxes of the guild's page that are loaded again by themselves. */
export const AjaxLoadHelper = {
  BoxAllCommentGuild: (...viewer: Viewer): void => reload('CommentGuild', 'guild__comment', viewer),
  BoxAllUserJoinGuild: (...viewer: Viewer): void => reload('InfoGuildUserJoin', 'userwaitingallow', viewer),
};

export const guildComments = {
  OnAddComment(...viewer: Viewer): void {
    const txtComment = valueOf('#ckeditor_txtComment');
    if (!txtComment.trim()) {
      say('Validation23');
      return;
    }
    const { isHaveGuild: _, ...fields } = fieldsOf(viewer);
    guildAction(
      'CreateCommentGuild',
      { ...fields, txtComment },
      ({ Code }) => {
        if (Code !== 0) say('Validation24');
      },
      { onEnd: () => AjaxLoadHelper.BoxAllCommentGuild(...viewer) },
    );
  },

  /** The ids come as a list with commas between them. */
  OnDeleteComment(alias: string, arrCommentId: string): void {
    if (!arrCommentId || arrCommentId === ',') {
      say('Validation25');
      return;
    }
    ask('NotifiMess5', () =>
      guildAction('DeleteCommentGuild', { alias, arrCommentId }, ({ Code }) => {
        if (Code !== 0) say('NotifiMess6');
        else for (const id of arrCommentId.split(',')) document.getElementById(`rowcomment_${id}`)?.remove();
      }),
    );
  },
};
