import { f32, i32, i8, list, packedList, text, u16, u32, utf8Text } from '../fields.ts';
import { FishRequests } from '../fishRequests.ts';
import { Message } from '../Message.ts';
import { countedRecords } from './fields.ts';
import { RequestKeys } from './RequestKeys.ts';

const { GameNotifyInfo, SkillInfo, GunSkillInfo } = RequestKeys;

/** Skills, boss guns and what they shoot. */
export const SkillReplies = {
  /** All skills that a room knows. Only `id` and `scoreGetSkill`, the score that fills it, are read. */
  skillList: new Message(GameNotifyInfo, GameNotifyInfo.Sub.skillList, {
    skills: list({
      id: i32,
      nameSkill: utf8Text(50),
      timeLostSkill: i32,
      scoreGetSkill: i32,
      timeEffect: i32,
      timeDelay: i32,
      timeCooldown: i32,
      numberfishGet: i32,
    }),
    last: i32,
  }),
  /** The skills that the player may use now; all others can't be pressed. */
  available: new Message(SkillInfo, SkillInfo.Sub.skillAvailable, { skills: countedRecords({ id: i32 }) }),
  /** A skill begins. `total` is what it is worth, `power` the price by which its catches pay. */
  active: new Message(
    SkillInfo,
    SkillInfo.Sub.activeSkill,
    {
      skillKind: i32,
      total: i32,
      unused: i32,
      power: i32,
      seconds: i32,
    },
    [0],
  ),
  /** The player's skills, with the fields of `skillList`. */
  state: new Message(SkillInfo, SkillInfo.Sub.userSkill, {
    skills: countedRecords({ id: i32, remainSecond: i32, scoreGetSkill: i32, timeEffect: i32 }),
  }),
  /** A torpedo blows up then; any other shot comes to its own end. */
  end: new Message(SkillInfo, SkillInfo.Sub.endSkill, { bulletId: i32, unused1: i32, unused2: i32, userId: u32 }),
  /** Another player's message, relayed unchanged. Its seat is in the room's numbering. */
  userUseSkill: new Message(GameNotifyInfo, GameNotifyInfo.Sub.userUseSkill, FishRequests.userUseSkillMessage.fields),

  /** All boss guns of a player. The last one goes into the player's hand. */
  specialGuns: new Message(
    GameNotifyInfo,
    GameNotifyInfo.Sub.listSpecialGun,
    {
      userId: u32,
      guns: list({ id: i32, type: i32, moreInfo: text(200) }),
    },
    [0],
  ),
  /**
   * The guns of `specialGuns` with their state. The first such message after the player has come in or beaten a boss
   * puts the last gun into the hand, later ones don't. `isAvailable` 1 loads its special shot; bullets and time aren't
   * read.
   */
  gunState: new Message(GunSkillInfo, GunSkillInfo.Sub.gunSkillInfo, {
    userId: u32,
    guns: list({ id: i32, type: i32, isAvailable: i8, bulletLeft: i32, timeLeft: i32 }),
  }),
  /** How many volleys are left (`limitTimeUse`), and the bullets of each (`limitBullet`). The others aren't read. */
  dragonGun: new Message(GunSkillInfo, GunSkillInfo.Sub.gunDragonInfo, {
    userId: u32,
    count: i32,
    target: i32,
    currentLevel: i32,
    isAvailable: i8,
    limitTimeUse: i32,
    limitBullet: i32,
  }),
  /** A volley, the player's own included. The seat is in the room's numbering. */
  dragonFire: new Message(GameNotifyInfo, GameNotifyInfo.Sub.gunSkillFireSpecial, {
    seat: i32,
    bulletType: i32,
    angle: f32,
    x: i32,
    y: i32,
    power: i32,
    usesLeft: i32,
    bulletIds: packedList,
  }),
  /** Another player aims. */
  gunTrace: new Message(GunSkillInfo, GunSkillInfo.Sub.gunTrace, {
    seat: u16,
    gunType: i32,
    angle: f32,
    x: i32,
    y: i32,
  }),
  /** Whom a special shot of a boss gun has met. */
  gunEffect: new Message(GunSkillInfo, GunSkillInfo.Sub.useBossSkillResponse, {
    seat: u16,
    bulletId: i32,
    bulletType: i32,
    fishIds: packedList,
  }),
  /** Whether the player has enough points for a card. */
  cardPoints: new Message(RequestKeys.ValidChangeCardPoint, RequestKeys.ValidChangeCardPoint.Sub.status, {
    isEnough: i32,
  }),
  /** The player's gift of free, fast or double bullets is over. */
  stopFreeBullet: new Message(GameNotifyInfo, GameNotifyInfo.Sub.stopFreeBullet, { userId: u32 }),
};
