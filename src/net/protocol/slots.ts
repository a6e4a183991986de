/** Commands of the slot games, as `cmd` of the extension command "g". Each game uses those that it needs. */
export const SlotCommand = {
  TURNING: 2,
  BET_HISTORY: 3,
  START_GAME: 4,
  ERROR_MESSAGE: 5,
  MAX_BET: 7,
  PERFORM_TURNING: 8,
  TURNING_RESULT: 9,
  UPDATE_COIN: 10,
  HOUR_GOLD: 13,
  HOUR_GOLD_LIST: 14,
  START_MINI_GAME: 20,
  CHOOSE_BONUS_ITEMS_INDEX: 21,
  UPDATE_NOTIFY: 22,
  CHOOSE_FREESPIN_TYPE: 23,
  UPDATE_JACKPOT: 24,
} as const;

export interface SpinRequest {
  /** Stake of the whole spin. */
  bm: number;
  /** Lines, or whatever else the game lets the player choose beside the stake. */
  ddc?: number;
  ias?: boolean;
}

/** One win of a spin. */
export interface WinRecord {
  /** The winning symbol. */
  sbid: number;
  wcoin: number;
  /** The line's number from 1, in games that have lines. */
  id?: number;
}

export interface FreeSpinRecord {
  left: number;
  played: number;
  /** This spin won a series of free spins. */
  start: boolean;
  /** This spin was free. */
  free: boolean;
  /** The series' wins so far. */
  won: number;
}

/** The meter that opens the bonus game. */
export interface BonusMeter {
  migp: number;
  migpmx: number;
  micoin: number;
}

/** The balance after the spin comes right before it, in an `UPDATE_COIN`. */
export interface SpinAnswer {
  /** One text for each reel from the left: its symbols from the top, joined by commas. */
  tr: string[];
  rd: WinRecord[];
  /** All that the spin won. */
  c: number;
  ifs?: FreeSpinRecord;
  jpd?: { win: number };
  bonus?: BonusMeter;
  /** This spin belonged to the one before, and cost nothing; the next one belongs to this one. */
  held?: boolean;
  on?: boolean;
  collected?: Collected;
}

/** Wilds that free spins collect. All of them come back in a last spin. */
export interface Collected {
  /** So many by now. */
  n: number;
  /** The last spin: where they land, as reel and row from 0, and what lay on the reels before. */
  at?: [reel: number, row: number][];
  tr?: string[];
}

export const jackpotNames = ['Mini', 'Minor', 'Major', 'Grand'] as const;
export type JackpotName = (typeof jackpotNames)[number];

/** What the player finds when the game opens, or opens again after a lost connection. */
export interface GameState {
  /** The balance. */
  c: number;
  /** Stakes from which the jackpots are in play, the smallest jackpot first. */
  jpc?: number[];
  /** The jackpots' amounts in the same order. */
  jp?: number[];
  /** The VIP levels that open them, and whether the player has reached them. */
  jpl?: Record<JackpotName, { Level: number; Enable: boolean }>;
  /** A series that isn't over, with the stake and lines that it was won with. */
  ifs?: FreeSpinRecord & SpinRequest;
  bonus?: BonusMeter;
  /** The next spin belongs to the last one, which showed these reels. */
  open?: { tr: string[] } & SpinRequest;
}

/** A coin of the bonus game: which one it is, from 0, and what it shows, from 1. */
export interface BonusPick {
  itx: number;
  iid: number;
}

export interface BonusEnd {
  wcoin: number;
  /** The text whose digest the player has had since the start. */
  ek: string;
  /** What all coins showed. */
  rd: number[];
}

/** The bonus game as it stands: at its start, and again when a lost connection is back. */
export interface BonusRound {
  /** What the rates multiply. */
  micoin: number;
  /** The prize of each kind of coin. */
  rtw: number[];
  /** MD5 of the key that comes with the end: the coins lay there before the first was picked. */
  md5r: string;
  picks: BonusPick[];
  end?: BonusEnd;
}

/** Answers a pick. */
export interface BonusPickAnswer extends BonusPick {
  end?: BonusEnd;
}

/** Another player's win. */
export interface WinNotice {
  /** 1 bonus game, 2 free spins, 3 to 5 a small, medium or big win. */
  typ: number;
  un: string;
  wcoin: number;
  /** So many stakes. */
  rate?: number;
  /** The free spins that brought it. */
  fs?: number;
}
