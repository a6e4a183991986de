import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { AppInfo } from '../../../core/AppInfo.ts';
import { purse } from '../../../core/purse.ts';
import { BotManager } from '../bots/BotManager.ts';
import { CompoCaTranComing } from '../fish/bosses/banners/CompoCaTranComing.ts';
import { BossProcess } from '../fish/bosses/BossProcess.ts';
import { CaTranManager } from '../formations/CaTranManager.ts';
import { chooseRoomGuns } from '../guns/gunSettings.ts';
import { CompoHeader } from '../header/CompoHeader.ts';
import { PoolManager } from '../pools/PoolManager.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { Arrivals } from './Arrivals.ts';
import type { BanCa } from './BanCa.ts';
import { Blasts } from './Blasts.ts';
import { Catches } from './Catches.ts';
import { Chains } from './Chains.ts';
import { CompoChat } from './CompoChat.ts';
import { Extras } from './Extras.ts';
import { FishContextTimeline } from './FishContextTimeline.ts';
import { Firing } from './Firing.ts';
import { FishRoomBackground } from './FishRoomBackground.ts';
import { FrameLoop } from './FrameLoop.ts';
import { Gifts } from './Gifts.ts';
import { Hits } from './Hits.ts';
import { IdleTimers } from './IdleTimers.ts';
import { LockChoice } from './LockChoice.ts';
import { Quality } from './Quality.ts';
import { Seats } from './Seats.ts';
import { ServerSilence } from './ServerSilence.ts';
import { SideGames } from './SideGames.ts';
import { Skills } from './Skills.ts';
import { Transfers } from '../transfer/Transfers.ts';
import { Wins } from './Wins.ts';

/** The kind of its rooms. */
const TOURNAMENT = 8;
/** The page's pictures of the sea, behind the canvas. */
const PAGE_BACKGROUNDS = ['BG1', 'BG2', 'BG3', 'BG4', 'BG5'];
const CHAT_Y = 420;
/** By its gun type. */
const FIRST_BULLET = 1;

/** What a room does, one part for each matter. Parts reach each other through here. */
export class DisplayController {
  readonly poolManger: PoolManager;
  readonly seats: Seats;
  readonly bots: BotManager;
  readonly arrivals: Arrivals;
  readonly firing: Firing;
  readonly lockChoice: LockChoice;
  readonly hits: Hits;
  readonly catches: Catches;
  readonly blasts: Blasts;
  readonly chains: Chains;
  readonly gifts: Gifts;
  readonly wins: Wins;
  readonly skills: Skills;
  readonly extras: Extras;
  readonly sideGames: SideGames;
  readonly transfers: Transfers;
  readonly bossProcess: BossProcess;
  readonly caTranManager: CaTranManager;
  readonly idleTimers: IdleTimers;
  readonly quality: Quality;
  readonly silence: ServerSilence;
  readonly frameLoop: FrameLoop;
  readonly compoBackground = new FishRoomBackground();
  /** A tournament has none. */
  addGroupFishInContext?: FishContextTimeline;
  compoCaTranComming?: CompoCaTranComing;
  /** Only where the configuration asks for it. */
  compoChat?: CompoChat;
  compoHeader?: CompoHeader;

  constructor(private readonly _room: BanCa) {
    if (AppInfo.GameInfo.tournamentRoom) AppInfo.GameInfo.kindID = TOURNAMENT;
    chooseRoomGuns();
    const shadows = PreLoaderConfig.GameSettingConfig?.listSetting['enableFishShadow'];
    // Every room opens without shadows; the settings bring them back.
    if (shadows) shadows.defaultValue = false;
    this.poolManger = new PoolManager(_room);
    this.seats = new Seats(_room);
    this.bots = new BotManager(_room);
    this.arrivals = new Arrivals(_room);
    this.firing = new Firing(_room);
    this.lockChoice = new LockChoice(_room);
    this.hits = new Hits(_room);
    this.catches = new Catches(_room);
    this.blasts = new Blasts(_room);
    this.chains = new Chains(_room);
    this.gifts = new Gifts(_room);
    this.wins = new Wins(_room);
    this.skills = new Skills(_room);
    this.extras = new Extras(_room);
    this.sideGames = new SideGames(_room);
    this.transfers = new Transfers(_room);
    this.bossProcess = new BossProcess(_room);
    this.caTranManager = new CaTranManager(_room);
    this.idleTimers = new IdleTimers(_room);
    this.quality = new Quality(_room);
    this.silence = new ServerSilence(_room);
    this.frameLoop = new FrameLoop(_room);
  }

  initInGame(): void {
    this._room.layerBackground.addChild(this.compoBackground);
    this.compoBackground.init();
    if (PreLoaderConfig.CompoChat?.enableChat) this._initChat();
    if (!AppInfo.GameInfo.tournamentRoom) this._initNormal(purse.coins);
    this.compoHeader = this._room.layerComponent.addChild(new CompoHeader(this._room));
    this.compoHeader.position.x = AppInfo.appRealWidth;
    this.compoHeader.init();
    this._room.requestController.getSkillList();
    this._preventLagBullet();
    if (AppInfo.listNickNameBot.length) this.bots.updateBotInfo(AppInfo.listNickNameBot);
  }

  /** For the overlays above the room. */
  getUserSeatByUserID(userID: number): CompoBaseStation | undefined {
    return this.seats.getUserSeatByUserID(userID);
  }
  onAgreeBackToLobby(): void {
    this.idleTimers.stop();
    this._room.leave();
  }

  disposeInGame(): void {
    this.frameLoop.dispose();
    this.silence.dispose();
    this.firing.dispose();
    this.lockChoice.dispose();
    this.sideGames.dispose();
    this.skills.dispose();
    this.transfers.dispose();
    this.caTranManager.dispose();
    this.compoCaTranComming?.dispose();
    this.bossProcess.dispose();
    this.bots.dispose();
    this.seats.dispose();
    const { listFish, swept, caught, listEffects } = this._room.gameBoard;
    for (const fish of [...listFish, ...swept, ...caught.values()]) fish.dispose();
    for (const effect of listEffects) effect.dispose();
    this.wins.dispose();
    this.poolManger.dispose();
    this.compoBackground.dispose();
    this.compoHeader?.dispose();
    this.compoChat?.dispose();
    for (const id of PAGE_BACKGROUNDS) AppInfo.removeBackground(id);
    // Last, because stopping the fire or a side game restarts them.
    this.idleTimers.stop();
  }

  /** The first bullet is made before the first shot, and waits in the pool. */
  private _preventLagBullet(): void {
    this.poolManger.getBullet(FIRST_BULLET, -1, 0).hideBullet();
  }

  private _initChat(): void {
    const chat = (this.compoChat = this._room.layerEffect.addChild(new CompoChat(this._room)));
    chat.init();
    chat.position.set((AppInfo.appRealWidth - chat.width) / 2, CHAT_Y);
    chat.updateOverlayUI(chat.x, chat.y);
  }

  private _initNormal(coins: number): void {
    this.compoBackground.initWave();
    this.addGroupFishInContext = new FishContextTimeline(this._room);
    this.compoCaTranComming = this._room.layerEffect.addChild(new CompoCaTranComing(this._room));
    this.compoCaTranComming.init();
    this.lockChoice.showTooltips();
    this.idleTimers.start(coins);
  }
}
