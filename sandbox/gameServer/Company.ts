import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { Random } from '../Random.ts';
import { chatLine, FIRST_SIMULATED_ID } from './chatLine.ts';
import type { GameRoom } from './GameRoom.ts';
import { words } from '../words.ts';

const names = words('Sokha Bopha Dara Sreyleak Vannak Chanthou Somchai Malee Pisey Anong Rithy');

export interface Companion {
  id: number;
  name: string;
}

/** The simulated players, each with an id that stays the same in every room. */
export const companions: readonly Companion[] = names.map((name, index) => ({ id: FIRST_SIMULATED_ID + index, name }));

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

/** Simulated players of a room. They chat, and sometimes answer the real player. */
export class Company {
  /** Separate from the portal's generator, so that chat never changes what is dealt. */
  protected readonly random: Random;

  constructor(protected readonly room: GameRoom) {
    this.random = new Random(room.id);
    room.onChat = () => this._answer();
  }

  /** Starts the chat, which stops when the room closes. */
  start(): void {
    this.every(20, 45, () => this._say(this.random.pick(remarks)));
  }

  protected get somebody(): string {
    return this.random.pick(names);
  }

  /** Repeats an action after a random pause between `shortest` and `longest` seconds. */
  protected every(shortest: number, longest: number, act: () => void): void {
    this.room.after(1000 * this.random.between(shortest, longest), () => {
      act();
      this.every(shortest, longest, act);
    });
  }

  private _answer(): void {
    if (this.random.chance(0.7))
      this.room.after(this.random.between(1500, 4000), () => this._say(this.random.pick(answers)));
  }

  private _say(text: string): void {
    const { id, name } = this.random.pick(companions);
    this.room.broadcastCommand(RequestKeys.SEND_CHAT, chatLine(name, text, id));
  }
}
