import type { Portal } from '../Portal.ts';
import type { Player } from '../Players.ts';
import { siteTexts } from '../lang/site.ts';
import { tellBalance } from '../master/signedIn.ts';
import { Accounts } from './Accounts.ts';
import { Captchas } from './Captchas.ts';
import { CoinHistory } from './CoinHistory.ts';
import { giftCodes } from './events.ts';
import { Guilds } from './Guilds.ts';
import { Mails } from './Mails.ts';

/** The coins of a new player. */
const firstCoins = 5_000_000;

const names = ['Sokha', 'Dara', 'Bopha', 'Somchai', 'Malee', 'Vichea', 'Rith', 'Nary'];

/** What the portal's site knows beside the games: accounts, mails, guilds, payments. */
export class Site {
  readonly accounts = new Accounts();
  readonly mails = new Mails();
  readonly captchas: Captchas;
  readonly history: CoinHistory;
  /** Gift codes, prepaid cards and store purchases that have been paid out: "userId:code". */
  readonly spent = new Set<string>();

  /** The coins of gift codes that one player has won, by "userId:code". */
  private readonly _wonCodes = new Map<string, number>();
  private _allNeighbours?: Player[];
  private _allGuilds?: Guilds;

  constructor(private readonly _portal: Portal) {
    this.captchas = new Captchas(_portal.random);
    this.history = new CoinHistory(_portal.wallet);
  }

  /** Simulated players for rankings and mail, created on first use. */
  get neighbours(): Player[] {
    return (this._allNeighbours ??= names.map((displayName, i) =>
      this.welcome({ displayName, guest: false, level: 3 + i }),
    ));
  }

  get guilds(): Guilds {
    if (this._allGuilds) return this._allGuilds;
    const guilds = (this._allGuilds = new Guilds());
    const found = (name: string, slogan: string, members: Player[]): void =>
      void guilds.create(name, members[0] as Player, { slogan, members });
    found('Golden Naga', 'Fortune favours the bold', this.neighbours.slice(0, 4));
    found('Lucky Lotus', 'One more spin', this.neighbours.slice(4, 7));
    return guilds;
  }

  /** A new player with the first coins and a first mail. */
  welcome(values: Partial<Omit<Player, 'id'>>): Player {
    const player = this._portal.players.create(values);
    this._portal.wallet.set(player.id, firstCoins);
    this.mails.send(player.id, {
      from: 'Portal',
      fromId: 0,
      title: siteTexts.welcome_title,
      text: siteTexts.welcome_text,
    });
    return player;
  }

  /** A gift code that only this player can redeem. */
  issueGiftCode(userId: number, coins: number): string {
    const code = `GIFT${this._portal.random.between(100_000, 999_999)}`;
    this._wonCodes.set(`${userId}:${code}`, coins);
    return code;
  }

  /** The coins that a code brings this player; undefined for a wrong code. */
  giftCodeValue(userId: number, code: string): number | undefined {
    return Object.hasOwn(giftCodes, code) ? giftCodes[code] : this._wonCodes.get(`${userId}:${code}`);
  }

  /** Pays once for each code; false the second time. */
  payOnce(userId: number, code: string, amount: number): boolean {
    if (this.spent.has(code)) return false;
    this.spent.add(code);
    this._portal.wallet.pay(userId, amount);
    tellBalance(this._portal, userId);
    return true;
  }
}

const sites = new WeakMap<Portal, Site>();

export function siteOf(portal: Portal): Site {
  const site = sites.get(portal) ?? new Site(portal);
  sites.set(portal, site);
  return site;
}
