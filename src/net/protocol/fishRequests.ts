import { base64Text, f32, i32, i8, lastText, packedList, places, u16, u32 } from './fields.ts';
import { RequestKeys } from './fish/RequestKeys.ts';
import { Message } from './Message.ts';

const { GameNotifyInfo, BonusGame, TournamentInGame, ItemInGame } = RequestKeys;
const { FishAreaGame, BonusCollectGame } = BonusGame.Sub;

/** `lockedFish` is 0 without a locked fish; `flag` is always 0 so far. */
const shot = { gunType: i32, angle: f32, power: i32, lockedFish: i32, bulletId: i32, flag: i8 };
const hit = { seat: u16, fishId: i32, bulletType: i32, bulletId: i32, power: i32 };
/** `count` is the total number of fish, even if the list has fewer slots. */
const bomb = { bombFish: i32, count: i32, fishIds: places(20) };
const bonusItem = { bonusId: i32, itemId: i32 };

/** What the app tells the fish server, beside its login and language. */
export const FishRequests = {
  startGameMessage: new Message(RequestKeys.StartGame, RequestKeys.StartGame.Sub.start, { ready: i8 }),
  userUpMessage: new Message(RequestKeys.UserActionInfo, RequestKeys.UserActionInfo.Sub.userUp, {}),

  userFireMessage: new Message(GameNotifyInfo, GameNotifyInfo.Sub.userFire, shot),
  catchFishMessage: new Message(GameNotifyInfo, GameNotifyInfo.Sub.userCatchFish, hit),
  /** `innerFish` is 0 when the shot hit the boss itself. */
  catchBossMapMessage: new Message(GameNotifyInfo, GameNotifyInfo.Sub.hitBossMap, {
    innerFish: i32,
    bossId: i32,
    bulletId: i32,
    power: i32,
  }),
  catchBoomFish: new Message(GameNotifyInfo, GameNotifyInfo.Sub.specialDieFish, bomb),

  getSkillListMessage: new Message(GameNotifyInfo, GameNotifyInfo.Sub.getSkillList, {}),
  /** The shot of a skill, or the special one of a boss gun, whose type is `skillKind` then. */
  userUseSkillMessage: new Message(GameNotifyInfo, GameNotifyInfo.Sub.userSkill, {
    seat: u16,
    bulletId: i32,
    skillKind: i32,
    angle: f32,
    x: i32,
    y: i32,
    bulletMultiple: i32,
  }),
  /** Whom such a shot has met. Every app that sees it reports it; only the shooter's own report counts. */
  skillCatchFishMessage: new Message(GameNotifyInfo, GameNotifyInfo.Sub.skillCatchFish, {
    seat: u16,
    fishIds: places(20),
    bulletType: i32,
    bulletId: i32,
    power: i32,
  }),
  /** The player has pressed a skill's button. */
  userActiveSkill: new Message(RequestKeys.SkillInfo, RequestKeys.SkillInfo.Sub.activeSkill, { skillKind: i32 }),
  /** One message for all bullets of a special gun's shot. */
  sendSpecialBulletFire: new Message(GameNotifyInfo, GameNotifyInfo.Sub.gunSkillFireSpecial, {
    seat: i32,
    bulletType: i32,
    angle: f32,
    x: i32,
    y: i32,
    power: i32,
    bulletIds: packedList,
  }),
  gunTraceMessage: new Message(RequestKeys.GunSkillInfo, RequestKeys.GunSkillInfo.Sub.gunTrace, {
    gunType: i32,
    angle: f32,
    x: i32,
    y: i32,
  }),

  // In a match. The reports of its hits are always guarded, see `fish/reports.ts`.
  userFireInFishAreaMessage: new Message(BonusGame, FishAreaGame.UserFireFishArea, shot),
  catchFishInAreaMessage: new Message(BonusGame, FishAreaGame.UserCatchFishFishArea, hit),
  catchBoomFishInFishArea: new Message(BonusGame, FishAreaGame.UserCatchFishSpecial, bomb),
  /** When the time runs out, every app at the table sends it; only the owner's counts. */
  userChoiceBox: new Message(BonusGame, BonusGame.Sub.ChoiceBox, { box: i32 }),
  userChoiceCoin: new Message(BonusGame, BonusCollectGame.ChoiceItem, bonusItem),
  userChoiceChest: new Message(BonusGame, BonusCollectGame.ChoiceItemChest, bonusItem),
  userChoiceShell: new Message(BonusGame, BonusCollectGame.ChoiceItemShell, bonusItem),

  userUseItem: new Message(ItemInGame, ItemInGame.Sub.userUseItem, { itemId: i32 }),
  userUseItemSkill: new Message(ItemInGame, ItemInGame.Sub.userUseItemSkill, { itemId: i32, targetUserId: u32 }),

  fishAttackUserTournament: new Message(TournamentInGame, TournamentInGame.Sub.fishAttack, { fishId: i32 }),
  sendBonusKillBoss: new Message(TournamentInGame, TournamentInGame.Sub.killBossBonus, { fishIds: packedList }),
  clearFish: new Message(TournamentInGame, TournamentInGame.Sub.clearFish, {}),
  buyItemInGame: new Message(TournamentInGame, TournamentInGame.Sub.buyItemInGame, { first: i32, second: i32 }),

  userChat: new Message(RequestKeys.ChatInfo, RequestKeys.ChatInfo.Sub.userChat, {
    userId: u32,
    text: base64Text(200),
  }),
  sendUserLog: new Message(RequestKeys.UserLog, RequestKeys.UserLog.Sub.userLog, { value: lastText }),
  sendRenewalRecharge: new Message(RequestKeys.OtherAction, RequestKeys.OtherAction.Sub.renewalRecharge, {}),
};
