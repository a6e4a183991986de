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

export type SlotCommands = Record<keyof typeof SlotCommand, number>;

/** Keys of requests that a game server may spell in its own way. */
export const slotKeys = { TOOL_RESULT: 'tr', ITEM_INDEX: 'itx' };

/** The payload of each message that every slot's server sends, by the name of its command. */
export interface SlotAnswers {
  START_GAME: GameState;
  ERROR_MESSAGE: { msg: string };
  TURNING_RESULT: SpinAnswer;
  UPDATE_COIN: { c: number };
  UPDATE_NOTIFY: WinNotice;
  UPDATE_JACKPOT: { jp: number[] };
}

/** The same for slots whose bonus game hides coins. */
export interface CoinPickAnswers extends SlotAnswers {
  START_MINI_GAME: BonusRound;
  CHOOSE_BONUS_ITEMS_INDEX: BonusPickAnswer;
}

/** A message as it arrives: nothing about it is known yet. */
export type SlotBody = Record<string, unknown>;

/** All that ties one slot to its server: command numbers, keys, and how each message becomes the app's record. */
export interface SlotWire<Answers extends SlotAnswers = SlotAnswers> {
  commands: SlotCommands & Record<keyof Answers, number>;
  keys: typeof slotKeys;
  /** A reader throws when it cannot make sense of a body. */
  readers: { [Name in keyof Answers]: (body: SlotBody) => Answers[Name] };
}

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
  /** A bonus game has been won and is not finished. */
  due?: boolean;
  /** This spin continued a chain and cost nothing. */
  held?: boolean;
  /** The chain continues with the next spin. */
  on?: boolean;
  collected?: Collected;
}

/** Wilds that free spins collect. All of them come back in a last spin. */
export interface Collected {
  /** Wilds collected so far. */
  n: number;
  /** The last spin: where they land, as reel and row from 0, and what lay on the reels before. */
  at?: [reel: number, row: number][];
  tr?: string[];
}

export const jackpotNames = ['Mini', 'Minor', 'Major', 'Grand'] as const;
export type JackpotName = (typeof jackpotNames)[number];

/** The player's state, sent on joining and again after a lost connection. */
export interface GameState {
  /** The balance. */
  c?: number | undefined;
  /** Stakes from which the jackpots are in play, the smallest jackpot first. */
  jpc?: number[];
  /** The jackpots' amounts in the same order. */
  jp?: number[];
  /** The VIP levels that open them, and whether the player has reached them. */
  jpl?: Record<JackpotName, { Level: number; Enable: boolean }>;
  /** A series that isn't over, with the stake and lines that it was won with. */
  ifs?: FreeSpinRecord & SpinRequest;
  bonus?: BonusMeter;
  /** A bonus game has been won and is not finished. */
  due?: boolean;
  /** An unfinished chain: its last reels, its win so far and its bet. */
  open?: { tr: string[]; won?: number } & SpinRequest;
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
  /** The kind of every coin, by its index. */
  rd: number[];
}

/** The bonus game as it stands: at its start, and again when a lost connection is back. */
export interface BonusRound {
  /** The base amount that the rates multiply. */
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
  /** The win as a multiple of the stake. */
  rate?: number;
  /** The free spins that brought it. */
  fs?: number;
}
