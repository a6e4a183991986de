import type { Localized } from './Localized.ts';

export interface Mail {
  id: number;
  from: string;
  fromId: number;
  title: Localized;
  text: Localized;
  date: Date;
  read: boolean;
}

export class Mails {
  private readonly _boxes = new Map<number, Mail[]>();
  private _nextId = 1;

  /** Newest first. */
  of(userId: number): Mail[] {
    return this._boxes.get(userId) ?? [];
  }

  unread(userId: number): number {
    return this.of(userId).filter(({ read }) => !read).length;
  }

  send(userId: number, mail: Pick<Mail, 'from' | 'fromId' | 'title' | 'text'>): void {
    this._boxes.set(userId, [{ ...mail, id: this._nextId++, date: new Date(), read: false }, ...this.of(userId)]);
  }

  open(userId: number, mailId: number): Mail | undefined {
    const mail = this.of(userId).find(({ id }) => id === mailId);
    if (mail) mail.read = true;
    return mail;
  }
}
