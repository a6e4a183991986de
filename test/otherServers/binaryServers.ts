import { ByteReader } from '../../src/net/protocol/fields.ts';
import type { Fields, Values } from '../../src/net/protocol/fields.ts';
import { RoomReplies } from '../../src/net/protocol/fish/roomReplies.ts';
import { SideGameReplies } from '../../src/net/protocol/fish/sideGameReplies.ts';
import { SkillReplies } from '../../src/net/protocol/fish/skillReplies.ts';
import { readHeader } from '../../src/net/protocol/Message.ts';
import type { Message } from '../../src/net/protocol/Message.ts';
import { TienLenReplies } from '../../src/net/protocol/tienlen/messages.ts';
import type { TienLenMessage } from '../../src/net/protocol/tienlen/TienLenMessage.ts';
import type { LobbyBench } from '../lobbyBench.ts';
import type { OtherServer, OtherServers } from './OtherServer.ts';

const viewOf = (message: Uint8Array): DataView => new DataView(Uint8Array.from(message).buffer);
const bytesOf = ({ buffer }: DataView): Uint8Array => new Uint8Array(buffer as ArrayBuffer);

/** Changes one kind of the fish room's messages. `change` gets its fields and its bytes. */
const inFishRoom =
  <F extends Fields>(
    kind: Message<F>,
    change: (values: Values<F>, message: Uint8Array) => Uint8Array[],
  ): OtherServer['binary'] =>
  (message, server) => {
    if (server !== 'fish') return [message];
    const { main, sub } = readHeader(viewOf(message));
    return main === kind.group.Main && sub === kind.sub ? change(kind.decode(viewOf(message)), message) : [message];
  };

/** Changes one kind of Tien Len's messages. `change` gets its fields and its bytes. */
const inTienLen =
  <F extends Fields>(
    kind: TienLenMessage<F>,
    change: (values: Values<F>, message: Uint8Array) => Uint8Array[],
  ): OtherServer['binary'] =>
  (message, server) => {
    const view = viewOf(message);
    const isIt =
      server.startsWith('tienlen') && view.getInt32(0, true) === kind.main && view.getInt32(4, true) === kind.sub;
    return isIt ? change(kind.read(new ByteReader(view, 8)), message) : [message];
  };

const lastRequest = ({ network }: LobbyBench): string =>
  network.said.findLast((line) => line.startsWith('tienlen')) ?? '';

const HAND = 13;
const CARD_BACK = 52;

/** Master servers, fish rooms and card tables. They all speak in binary messages. */
export const binaryServers = {
  'fill the lucky box by another rule': () => ({
    binary: inFishRoom(SideGameReplies.luckyBox, ({ game: { moves } }, message) => {
      const box = message.length - 4 - moves.length;
      return [Uint8Array.of(...message.subarray(0, box), 7, 7, 7, ...message.subarray(box))];
    }),
  }),
  'tell only its owner how a lucky box ends': (bench) => {
    let isMine = false;
    const begins = inFishRoom(SideGameReplies.luckyBox, ({ game }, message) => {
      isMine = game.userId === bench.player;
      return [message];
    })!;
    const ends = inFishRoom(SideGameReplies.luckyBoxResult, (_, message) => (isMine ? [message] : []))!;
    return { binary: (message, server) => begins(message, server).flatMap((one) => ends(one, server)) };
  },
  'name my seat in the fish room only at the login': (bench) => ({
    binary: inFishRoom(RoomReplies.userSit, ({ userID }, message) => (userID === bench.player ? [] : [message])),
  }),
  'tell the skills of a fish room once': () => {
    let isTold = false;
    return {
      binary: inFishRoom(SkillReplies.skillList, (_, message) => {
        if (isTold) return [];
        isTold = true;
        return [message];
      }),
    };
  },

  'deal card backs to who looks on': () => ({
    binary: inTienLen(TienLenReplies.dealCards, (deal, message) => {
      if (deal.myCards.length > 0) return [message];
      return [bytesOf(TienLenReplies.dealCards.encode({ ...deal, myCards: Array<number>(HAND).fill(CARD_BACK) }))];
    }),
  }),
  'refuse cards in words': () => ({
    binary: inTienLen(TienLenReplies.errorCard, () => [bytesOf(TienLenReplies.error.encode({ text: 'Not these' }))]),
  }),
  'write no zeros behind a refusal': () => ({
    binary: inTienLen(TienLenReplies.error, (_, message) => [message.subarray(0, message.findLastIndex(Boolean) + 1)]),
  }),
  'say nothing to wrong cards': () => ({ binary: inTienLen(TienLenReplies.errorCard, () => []) }),
  'answer who leaves a table only with the lobby': (bench) => ({
    binary: inTienLen(TienLenReplies.standUp, ({ userId }, message) =>
      userId === bench.player && lastRequest(bench).includes(' stand ') ? [] : [message],
    ),
  }),
  'tell who comes back to a hand nothing of its table': (bench) => ({
    binary: inTienLen(TienLenReplies.joiningTable, ({ table }, message) =>
      table?.matchId && lastRequest(bench).includes(' login ') ? [] : [message],
    ),
  }),
} satisfies OtherServers;
