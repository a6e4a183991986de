import { AppInfo } from '../../../core/AppInfo.ts';
import { CatchReplies } from '../../../net/protocol/fish/catchReplies.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import { SkillReplies } from '../../../net/protocol/fish/skillReplies.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';
import { parseUserSeatClient } from './parseUserSeatClient.ts';

// The message groups that have a single message each.

export const KickUserOutGameHandler = (): Reader[] => [
  reads(RoomReplies.otherSession, () => AppInfo.onOtherLoginSession()),
];

export const BotInfoHandler = (room: BanCa): Reader[] => [
  reads(RoomReplies.bots, ({ bots }) => {
    AppInfo.listNickNameBot = bots.map(({ name }) => name);
    // A room that isn't open yet takes them up when it opens.
    if (room.isOpen) room.displayController.bots.updateBotInfo(AppInfo.listNickNameBot);
  }),
];

export const ValidChangeCardPointHandler = (room: BanCa): Reader[] => [
  reads(SkillReplies.cardPoints, ({ isEnough }) => {
    const call = room.seats.myBaseStation?.mine?.cardCall;
    if (isEnough) call?.playEffectValidChangeCardPoint();
    else call?.stopEffectValidChangeCardPoint();
  }),
];

export const ChatInfoHandler = (room: BanCa): Reader[] => [
  reads(RoomReplies.userChat, ({ userId, text }) => room.displayController.compoChat?.appendChat(userId, text)),
];

export const GemInfoHandler = (room: BanCa): Reader[] => [
  reads(CatchReplies.gems, ({ seat, count }) => room.displayController.wins.gemUp(parseUserSeatClient(seat), count)),
];

export const TickerGameHandler = (room: BanCa): Reader[] => [
  reads(CatchReplies.tickets, ({ userId, won, count }) => room.displayController.wins.ticketUp(userId, won, count)),
];
