import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { Random } from '../Random.ts';
import { chatLine } from './chatLine.ts';
import type { GameRoom } from './GameRoom.ts';

const names = [
  'Sokha',
  'Bopha',
  'Dara',
  'Sreyleak',
  'Vannak',
  'Chanthou',
  'Somchai',
  'Malee',
  'Pisey',
  'Anong',
  'Rithy',
];

const remarks = [
  'Hello everybody!',
  'សួស្តីអ្នកទាំងអស់គ្នា',
  'One more spin, then I go to bed',
  'ថ្ងៃនេះសំណាងល្អណាស់',
  'Who has seen the dragon today?',
  'ใครได้ฟรีสปินบ้าง',
  'The jackpot is close, I can feel it',
  'ខ្ញុំចង់បានការបង្វិលឥតគិតថ្លៃ',
  'สู้ ๆ นะทุกคน',
  'Fifty lines or nothing',
];

const answers = [
  'Good luck!',
  'Hello :)',
  'សំណាងល្អ!',
  'Same here',
  'Haha, true',
  'ยินดีด้วย',
  'អរគុណ',
  'What did you win?',
  'I play with twenty lines',
];

/** The other players of a room, so that nobody sits alone at the reels: they talk, and answer now and then. */
export class Company {
  /** One of its own: what people say must not change what is dealt. */
  protected readonly random: Random;

  constructor(protected readonly room: GameRoom) {
    this.random = new Random(room.id);
    room.onChat = () => this.answer();
  }

  /** Ends with the room. */
  start(): void {
    this.every(20, 45, () => this.say(this.random.pick(remarks)));
  }

  protected get somebody(): string {
    return this.random.pick(names);
  }

  /** Seconds from one time to the next, between these two. */
  protected every(shortest: number, longest: number, act: () => void): void {
    this.room.after(1000 * this.random.between(shortest, longest), () => {
      act();
      this.every(shortest, longest, act);
    });
  }

  private answer(): void {
    if (this.random.chance(0.7))
      this.room.after(this.random.between(1500, 4000), () => this.say(this.random.pick(answers)));
  }

  private say(text: string): void {
    this.room.broadcastCommand(RequestKeys.SEND_CHAT, chatLine(this.somebody, text));
  }
}
