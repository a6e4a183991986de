import { expect, test } from 'vitest';
import { layoutOf } from './fields.ts';
import type { Fields } from './fields.ts';
import { BossReplies } from './fish/bossReplies.ts';
import { CatchReplies } from './fish/catchReplies.ts';
import { ContextReplies } from './fish/contextReplies.ts';
import { FormationReplies } from './fish/formationReplies.ts';
import { ItemReplies } from './fish/itemReplies.ts';
import { ProfileReplies } from './fish/profileReplies.ts';
import { RoomReplies } from './fish/roomReplies.ts';
import { FishReports } from './fish/reports.ts';
import { SideGameReplies } from './fish/sideGameReplies.ts';
import { SkillReplies } from './fish/skillReplies.ts';
import { FishRequests } from './fishRequests.ts';
import { MasterReplies, MasterRequests } from './masterMessages.ts';
import { Message } from './Message.ts';
import { TienLenReplies, TienLenRequests } from './tienlen/messages.ts';
import type { TienLenMessage } from './tienlen/TienLenMessage.ts';

type AnyMessage = Message<Fields> | TienLenMessage;

/** In a match the reports have a guard around their fields. */
const fishRequests = {
  ...FishRequests,
  catchFishInAreaMessage: FishReports.catchFishInArea.usual.message,
  catchBoomFishInFishArea: FishReports.catchBoomFishInFishArea.usual.message,
};

/** Title, the file with the declarations, and the messages. */
const chapters: [string, string, Record<string, AnyMessage>][] = [
  ['To the master server', 'masterMessages.ts', MasterRequests],
  ['From the master server', 'masterMessages.ts', MasterReplies],
  ['To a fish server', 'fishRequests.ts', fishRequests],
  ['From a fish server: login, players, fish, shots', 'fish/roomReplies.ts', RoomReplies],
  ['From a fish server: other catches', 'fish/catchReplies.ts', CatchReplies],
  ['From a fish server: fish by timetable', 'fish/contextReplies.ts', ContextReplies],
  ['From a fish server: formations', 'fish/formationReplies.ts', FormationReplies],
  ['From a fish server: great bosses', 'fish/bossReplies.ts', BossReplies],
  ['From a fish server: skills and boss guns', 'fish/skillReplies.ts', SkillReplies],
  ['From a fish server: items', 'fish/itemReplies.ts', ItemReplies],
  ['From a fish server: side games', 'fish/sideGameReplies.ts', SideGameReplies],
  ['From a fish server: long forms of the login and the players', 'fish/profileReplies.ts', ProfileReplies],
  ['To the Tien Len server', 'tienlen/messages.ts', TienLenRequests],
  ['From the Tien Len server', 'tienlen/messages.ts', TienLenReplies],
];

function lineOf([name, message]: [string, AnyMessage]): string {
  const isShared = message instanceof Message;
  const main = isShared ? message.group.base : message.main;
  const code = isShared && message.accepted ? `, code ${message.accepted.join(' or ')}` : '';
  const fields = layoutOf(message.fields);
  return `- **${name}** ${main}/${message.sub}${code}${fields && `: \`${fields}\``}`;
}

// `npx vitest run --project node src/net/protocol -u` prints them anew.
test('the printed layouts are those of the declared messages', async () => {
  const intro = 'Name, Main/Sub id, good result codes, fields in wire order. [README.md](README.md) explains them.';
  const parts = chapters.map(([title, file, messages]) =>
    [
      `## ${title}`,
      `Declared, with comments, in [${file}](${file}).`,
      Object.entries(messages).map(lineOf).join('\n'),
    ].join('\n\n'),
  );
  await expect(`${['# Binary messages', intro, ...parts].join('\n\n')}\n`).toMatchFileSnapshot('messages.md');
});
