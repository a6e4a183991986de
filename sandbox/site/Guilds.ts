import type { Player } from '../Players.ts';

export interface GuildComment {
  id: number;
  author: Player;
  text: string;
  date: Date;
}

export interface Guild {
  alias: string;
  name: string;
  slogan: string;
  fanpage: string;
  /** A data address; empty shows the first letter of the name. */
  picture: string;
  master: Player;
  members: Player[];
  waiting: Player[];
  comments: GuildComment[];
}

export class Guilds {
  readonly all: Guild[] = [];
  private _nextComment = 1;
  private _nextGuild = 1;

  create(name: string, master: Player, values: Partial<Guild> = {}): Guild {
    const alias = `${name.toLowerCase().replace(/[^a-z0-9]+/g, '-')}-${this._nextGuild++}`;
    const guild: Guild = {
      alias,
      name,
      slogan: '',
      fanpage: '',
      picture: '',
      master,
      members: [master],
      waiting: [],
      comments: [],
      ...values,
    };
    this.all.push(guild);
    this._endRequests(guild.members);
    return guild;
  }

  admit(guild: Guild, players: Player[]): void {
    guild.members.push(...players);
    this._endRequests(players);
  }

  find(alias: string): Guild | undefined {
    return this.all.find((guild) => guild.alias === alias);
  }

  of(player: Player): Guild | undefined {
    return this.all.find(({ members }) => members.includes(player));
  }

  comment(guild: Guild, author: Player, text: string): void {
    guild.comments.unshift({ id: this._nextComment++, author, text, date: new Date() });
  }

  leave(player: Player): void {
    const guild = this.of(player);
    if (!guild) return;
    guild.members = guild.members.filter((member) => member !== player);
    if (guild.members.length === 0) this.all.splice(this.all.indexOf(guild), 1);
    else if (guild.master === player) guild.master = guild.members[0] as Player;
  }

  /** Whoever has a guild no longer waits for another one. */
  private _endRequests(players: Player[]): void {
    for (const guild of this.all) guild.waiting = guild.waiting.filter((player) => !players.includes(player));
  }
}
