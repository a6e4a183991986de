/*
 * Opens the Super777 slot and brings up parts of it that need a push: line tables, the bet-all
 * button, doors, a collecting effect, top buttons and a tint. Each entry is a callback that
 * receives the built scene and works on its controllers or layers. Effects that end by themselves
 * are replayed on an endless timeline.
 */
import { gsap } from 'gsap';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { lineTableLook } from '../../games/slots/super777/lists/betLists.ts';
import { CompoNumRowBetTable } from '../../games/slots/parts/lists/CompoNumRowBetTable.ts';
import { addCompo } from '../../games/shared/sceneParts.ts';
import type { Entries } from '../Entries.ts';
import { slotScene } from '../slotScene.ts';

const showing = slotScene(GlobalConstants.Super777SlotGameId, () => import('../../games/slots/super777/index.ts'));

/**
 * The call sits at 0.1 seconds, which is also the timeline's length, so repeat(5, ...) fires at
 * 0.1 seconds and then every 5.1 seconds without end.
 */
const repeat = (seconds: number, call: () => void): void =>
  void gsap.timeline({ repeat: -1, repeatDelay: seconds }).call(call, [], 0.1);

/** What Vedez 777 builds although no control leads to it. */
export const super777: Entries = {
  VedezLineTable: showing(({ displayController }) => displayController.openTableLine()),
  VedezLineTableTwoColumns: showing(({ layerEffect }) => {
    // The list of numbers is replaced before the table is built and opened.
    PreLoaderConfig.CompoListNumRowBet.listNumber = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
    addCompo(layerEffect, new CompoNumRowBetTable(lineTableLook())).openTableLine();
  }),
  VedezBetAll: showing(({ componentController: { compoButton }, layerEffect }) => {
    const { btnBetAll, btnAutoSpin } = compoButton;
    // Object.assign returns the button itself, and addChild takes it away from its former parent,
    // so x and y now count from the effect layer.
    layerEffect.addChild(Object.assign(btnBetAll, { x: 565, y: 420, visible: true }));
    layerEffect.addChild(Object.assign(btnAutoSpin, { x: 565, y: 485, visible: true }));
    btnBetAll.showTooltip(true);
  }),
  VedezDoors: showing(({ componentController: { compoDoorClose, compoBonusGame }, gameBoard }) => {
    gameBoard.listInfoBonus = [30, 15, 10, 5];
    // visible is read anew at each call, so the doors follow the bonus game's current state.
    repeat(5, () => compoDoorClose.onShowDoorClose(compoBonusGame.visible));
  }),
  VedezCollect: showing(({ displayController }) =>
    repeat(2, () => displayController.effectCollectMiniGame?.showEffect()),
  ),
  VedezTopButtons: showing(({ componentController: { compoTopButton, compoTop } }) => {
    compoTopButton.visible = true;
    compoTop!.visible = false;
  }),
  VedezDebitTint: showing(({ componentController }) => componentController.compoButton.btnSpin.playEffectDebitCoin()),
};
