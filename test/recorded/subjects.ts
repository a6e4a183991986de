import type { Subjects } from './visitTest.ts';

/** Betting tables, card tables and the portal's own games. */
export const tableSubjects: Subjects = {
  'the history lists my bets with their results': /popupHistory|popups\/popupMatchResult/,
  'the statistics and ranks show the right figures': /popupStatistical|popupVua|TopUser|TopJackpot|popup\w*Rank/,
  'the list of players shows names and balances':
    /popup(ListUser|UsersInBoard)|UserOnline|compoFooter: |btnUserList|UserInfoBaccarat/,
  'each bet range can be chosen': /popupChoiceBetRate|betRateChooser/,
  'notices, questions and the shop open and close': /layerPopup|panels\//,
  'the proof of a fair result is shown in time': /md\*|fairness|containerBoardInfo|txtKey/i,
  'past results and road maps show each round': /containerResult|compoHistory|roadMap/,
  'each place of the board shows its chips, its stakes and whether it has won':
    /containerBoard|betGroup|BetMoreGroup|layerPhinh|layerTextCoin|compoGroupItemBet|stake\*|compoPhinhAnimation|baccarat\/(chips|tie|player|banker)/,
  'the chips to choose from show their values, and the chosen one is lit': /BetCoin|betChip/,
  'bets on several numbers are listed, and can be placed again':
    /btnReBet|compoBetInfo|compoPredict|(row|column)Button/,
  'the phase of the round and its clock are told in time':
    /hieuUngChu|CountDown|timeBet|hayDatCuoc|statusBanner|betClock|turnClock|matchId|txtMatch|header/,
  'dice, beads, balls, cards and points show the result':
    /hieuUngXocDia|resultDices|compoBall|compoDealer|maskForEffect|points|winStrip|BgNickName|spinContainer|compoMain/,
  'my cards can be chosen and played': /myHand|btn(Hint|Play|Pass|Deselect)/,
  'the played cards lie before their players': /\/card\*/,
  'my balance, my stake and my win are shown':
    /compoOwnerInfo|textInfo|myProfile|myCompoUser|myCoins|coinWin|ownWin|hieuUngThangThua|compoUserInfo\b/,
  'each player sits in their place, with name, balance and rank':
    /UserInfoPlay|containerUser|containerOwner|compoGroupUser|baccarat\/seat|\/seat\*/,
  'the menu opens and its buttons change': /compoMenu|btn(Sound|Volume)/,
};

export const fishSubjects: Subjects = {
  'notices, questions and the shop open and close': /layerPopup|layerDisconnect|toast/,
  'wheels, boxes and coins to pick show what they bring': /luckySpin|luckyBox|collectItem|coinValue|smallCoin/,
  'a match shows its clock and its players': /fishAreaMatch|tourInfo/,
  'gifts are shown with their words, and go to their winner': /giftReward|giftTime/,
  'the gun of a beaten boss goes to its winner': /gatheredGun|medusaHeadReward/,
  'bosses are announced': /bossComing|medusaComing|dragonTitle|alertBanner/,
  'items leave the bag, are thrown, and show at their seat': /compoItem|itemPanel|throwLayer|itemInUse/,
  'skills fill up, can be chosen and are marked at their seat': /gunSkills|skillBadges/,
  'each seat has its gun, its balance and its marks': /baseStation/,
  'the menu opens and its buttons change': /layoutGroupBtnInGame|overlayInGame/,
  'players write to each other': /compoChat/,
  'shots fly and hit': /shots|compoBullet/,
  'fish come, swim and look as they should': /layerFish/,
  'caught fish, ice, beams and wins are seen where they happen': /layerEffect/,
  'the sea has its picture': /layerBackground|\/water/,
};
