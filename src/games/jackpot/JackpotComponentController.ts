/*
 * Puts the jackpot screen together from its grid, header, panels, side buttons and data source,
 * and keeps a reference to each. Everything is created in initInGame, with PreLoaderConfig
 * deciding the grid's place and which buttons are seen. The side buttons open the panels or ask to
 * go back to the lobby.
 */
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { ScenePart } from '../shared/GameMovieBase.ts';
import { addCompo } from '../shared/sceneParts.ts';
import { JackpotCoinGrid } from './grid/JackpotCoinGrid.ts';
import { JackpotTierHeader } from './header/JackpotTierHeader.ts';
import { JackpotDataSource } from './JackpotDataSource.ts';
import type { JackpotGameMovie } from './JackpotGameMovie.ts';
import { JackpotHowToGetPanel } from './panels/JackpotHowToGetPanel.ts';
import { JackpotTopWinnersPanel } from './panels/JackpotTopWinnersPanel.ts';
import { SideButton } from './SideButton.ts';
import type { SideIcon } from './SideButton.ts';

/**
 * Merges these optional settings into the shared config's type. It gives them no values, so each
 * reader has to cope with undefined.
 */
declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Moves the grid of coins to the right. */
    CompoHowToWinJackpot?: { visible: boolean };
    IsBtnTopUserVisible?: boolean;
    BtnGetJackpot?: { visible: boolean };
  }
}

/**
 * The buttons share one x, and rows holds the y of the three places from top to bottom.
 */
const SIDE = { x: 1206, rows: [200, 270, 340] } as const;

/** Builds the screen. Its components end with the scene's layers. */
export class JackpotComponentController implements ScenePart {
  /**
   * This field and those below are set by initInGame and are undefined until then, in spite of
   * their types.
   */
  compoMain!: JackpotCoinGrid;
  header!: JackpotTierHeader;
  compoTopUser!: JackpotTopWinnersPanel;
  compoHowToGetJackpot!: JackpotHowToGetPanel;
  btnTopUser!: SideButton;
  btnGetJackpot!: SideButton;
  btnBack!: SideButton;
  md5MC!: JackpotDataSource;

  constructor(private readonly _scene: JackpotGameMovie) {}

  initInGame(): void {
    const scene = this._scene;
    const { layerComponent, layerEffect } = scene;
    // The setting moves the grid 120 to the right, from 225 to 345.
    const gridX = PreLoaderConfig.CompoHowToWinJackpot?.visible ? 345 : 225;
    this.compoMain = addCompo(layerComponent, new JackpotCoinGrid(scene), { x: gridX, y: 115 });
    this.header = addCompo(layerComponent, new JackpotTierHeader(scene), JackpotTierHeader.PLACE);
    this.compoTopUser = addCompo(layerEffect, new JackpotTopWinnersPanel(scene));
    this.compoHowToGetJackpot = addCompo(layerEffect, new JackpotHowToGetPanel(scene));
    this._addSideButtons();
    this.md5MC = addCompo(layerComponent, new JackpotDataSource(scene), { x: 5, y: 40 });
    AppInfo.OriginalMuteAll = scene.soundController.IsMuteAll;
    AppInfo.VisibilityMuteAll = true;
  }

  disposeInGame(): void {}

  private _addSideButtons(): void {
    const { IsBtnTopUserVisible, BtnGetJackpot, ButtonBack } = PreLoaderConfig;
    // A button that isn't wanted is still created and only made invisible, so its field can be
    // used without a check. A missing setting counts as hidden.
    const add = (label: string, icon: SideIcon, row: 0 | 1 | 2, isShown: boolean | undefined, onTap: () => void) => {
      const button = this._scene.layerComponent.addChild(new SideButton(icon, onTap));
      return Object.assign(button, { label, x: SIDE.x, y: SIDE.rows[row], visible: Boolean(isShown) });
    };
    // The panel is looked up when the button is pressed, not when it is built.
    this.btnTopUser = add('btnTopUser', 'trophy', 0, IsBtnTopUserVisible, () => this.compoTopUser.show());
    this.btnGetJackpot = add('btnGetJackpot', 'question', 1, BtnGetJackpot?.visible, () =>
      this.compoHowToGetJackpot.show(),
    );
    // Moves up to y 270 when the question button is hidden, so that no gap is left between them;
    // otherwise it stands at 340. A hidden trophy button doesn't move the others.
    this.btnBack = add('btnBack', 'home', BtnGetJackpot?.visible ? 2 : 1, ButtonBack?.visible, () =>
      AppInfo.onRequestBackToLobby(),
    );
  }
}
