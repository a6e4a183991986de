import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { BettingComponentsBase } from '../framework/BettingComponentsBase.ts';
import { BetChipSelector } from '../framework/chips/BetChipSelector.ts';
import { BetCountdown, LAST_SECONDS } from '../framework/round/BetCountdown.ts';
import { CoinTextFly } from '../framework/round/CoinTextFly.ts';
import { ConsecutiveWinBanner } from '../framework/round/ConsecutiveWinBanner.ts';
import { BauCuaConstants as C } from './BauCuaConstants.ts';
import { BauCuaBetBoard, BOARD } from './board/BauCuaBetBoard.ts';
import { BauCuaChipFlights } from './board/BauCuaChipFlights.ts';
import { BACKGROUND_ATLAS, game, STAGE } from './game.ts';
import { BauCuaEmoticonList, BauCuaFooter } from './panels/BauCuaFooter.ts';
import { BauCuaHistoryPanel } from './panels/BauCuaHistoryPanel.ts';
import { BauCuaMd5Panel } from './panels/BauCuaMd5Panel.ts';
import { BauCuaMenu } from './panels/BauCuaMenu.ts';
import { BauCuaTopBar } from './panels/BauCuaTopBar.ts';
import { BauCuaDealer } from './round/BauCuaDealer.ts';
import { BauCuaUserGroup } from './seats/BauCuaUserGroup.ts';

function soundsOfSecond(seconds: number): number[] {
  if (seconds > LAST_SECONDS) return [C.SOUND_DEM_GIO];
  return seconds > 0 ? [C.SOUND_DEM_GIO_BG, C.SOUND_DEM_GIO_DO] : [C.SOUND_DEM_GIO_0];
}

const makeClock = (): BetCountdown =>
  new BetCountdown({
    face: texture(BACKGROUND_ATLAS, 'BgTime'),
    style: { fontSize: 50, fontWeight: 'bold', stroke: 0x1c6d, strokeThickness: 3 },
    secondsEarly: 0,
    onSecond: (seconds) => soundsOfSecond(seconds).forEach((id) => game().soundController.cue(id)),
  });

export class BauCuaComponentController extends BettingComponentsBase {
  compoTop!: BauCuaTopBar;
  compoFooter!: BauCuaFooter;
  compoGroupUser!: BauCuaUserGroup;
  compoBetCoin!: BetChipSelector;
  compoMenu?: BauCuaMenu;
  compoEmoticonListExtend!: BauCuaEmoticonList;
  compoDealer!: BauCuaDealer;
  compoMd5?: BauCuaMd5Panel;
  compoHistory!: BauCuaHistoryPanel;
  compoGroupItemBet!: BauCuaBetBoard;
  compoGroupPhinhBet!: BauCuaChipFlights;
  compoCountDownTimer!: BetCountdown;
  compoEffectCoinTextFly!: CoinTextFly;

  initInGame(): void {
    const { layerBoard, layerPhinh } = game();
    const [x, y] = [(STAGE.width - BOARD.width) / 2, (STAGE.height - BOARD.height) / 2];
    this._addControls();
    this._addEffects();
    this.compoGroupItemBet = this.add('compoGroupItemBet', new BauCuaBetBoard(), layerBoard, x, y);
    this.compoGroupPhinhBet = this.add('compoGroupPhinhBet', new BauCuaChipFlights(), layerPhinh);
  }

  onClickChooseBet(coin: number): void {
    game().gameBoard.totalBetGold = coin;
  }

  private _addControls(): void {
    const layer = game().layerComponent;
    this.compoTop = this.add('compoTop', new BauCuaTopBar(), layer);
    this.compoFooter = this.add('compoFooter', new BauCuaFooter(), layer);
    this.compoGroupUser = this.add('compoGroupUser', new BauCuaUserGroup(), layer);
    this.compoBetCoin = this.add('compoBetCoin', new BetChipSelector(), layer, 395, 635);
    this.compoBetCoin.CallBackFunctionOnClick = (coin) => this.onClickChooseBet(coin);
  }

  private _addEffects(): void {
    const layer = game().layerEffect;
    const coinText = new CoinTextFly({
      atlas: 'AtlasBauCuaNumber',
      ownScale: 1.5,
      drawsZero: false,
      defaultX: () => 0,
    });
    // Above the chips and the stakes, but below the dice.
    this.compoEmoticonListExtend = this.add('compoEmoticonListExtend', new BauCuaEmoticonList(), layer);
    if (!AppInfo.isRunAndroidAndIOS) this.compoMenu = this.add('compoMenu', new BauCuaMenu(), layer, 1200);
    this.compoDealer = this.add('compoDealer', new BauCuaDealer(), layer);
    if (PreLoaderConfig.EnableMD5) {
      this.compoMd5 = this.add('compoMd5', new BauCuaMd5Panel(), layer, this.compoMenu ? 900 : 980, 10);
    }
    this.compoHistory = this.add('compoHistory', new BauCuaHistoryPanel(), layer);
    this.compoConsecutiveWin = this.add('compoConsecutiveWin', new ConsecutiveWinBanner(), layer, 960, 75);
    this.compoCountDownTimer = this.add('compoCountDownTimer', makeClock(), layer, 440, 35);
    this.compoEffectCoinTextFly = this.add('compoEffectCoinTextFly', coinText, layer);
  }
}
