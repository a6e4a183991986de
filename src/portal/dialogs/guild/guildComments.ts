import { setMarkup } from '../../markup.ts';
import type { Markup } from '../../markup.ts';
import { one, setValue, valueOf } from '../dom.ts';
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

const newComment = '#ckeditor_txtComment';

/** What the player is writing stays. */
function reload(action: string, boxId: string, viewer: Viewer, onEnd?: () => void): void {
  const box = one(`#${boxId}`);
  const onReply = (fragment: Markup): void => {
    const draft = valueOf(newComment);
    setMarkup(box, fragment);
    setValue(newComment, draft);
  };
  if (box) guildBox(action, fieldsOf(viewer), { onReply, onEnd });
  else onEnd?.();
}

/** Boxes of the guild's page that are loaded again by themselves. */
export const AjaxLoadHelper = {
  BoxAllCommentGuild: (...viewer: Viewer): void => reload('CommentGuild', 'guild__comment', viewer),
  BoxAllUserJoinGuild: (...viewer: Viewer): void => reload('InfoGuildUserJoin', 'userwaitingallow', viewer),
};

/** The text stays in its field until the guild has it, and a second tap must not send it twice. */
let isAdding = false;

export const guildComments = {
  OnAddComment(...viewer: Viewer): void {
    if (isAdding) return;
    const txtComment = valueOf(newComment);
    if (!txtComment.trim()) return say('Validation23');
    isAdding = true;
    const { isHaveGuild: _, ...fields } = fieldsOf(viewer);
    guildAction(
      'CreateCommentGuild',
      { ...fields, txtComment },
      ({ Code }) => {
        if (Code !== 0) return say('Validation24');
        // Whoever goes on writing keeps the rest.
        setValue(newComment, valueOf(newComment).replace(txtComment, ''));
      },
      { onEnd: () => reload('CommentGuild', 'guild__comment', viewer, () => (isAdding = false)) },
    );
  },

  /** The ids come as a list with commas between them. */
  OnDeleteComment(alias: string, arrCommentId: string): void {
    if (!arrCommentId || arrCommentId === ',') return say('Validation25');
    ask('NotifiMess5', () =>
      guildAction('DeleteCommentGuild', { alias, arrCommentId }, ({ Code }) => {
        if (Code !== 0) say('NotifiMess6');
        else for (const id of arrCommentId.split(',')) document.getElementById(`rowcomment_${id}`)?.remove();
      }),
    );
  },
};
