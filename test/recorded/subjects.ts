import type { Subjects } from './visitTest.ts';

/** Of what `Animations` notes. */
const animationSubjects: Subjects = {
  'animations show their pictures, each at its speed': /^ {2}\+ movie /,
  'coins, stars and fireworks fly as they should': /^ {2}\+ particles /,
};

/** What darkens the screen beneath a popup. */
const SHADE = /layer(Popup|Disconnect)\S*\/overlay|\/(panels|layerPopup\w*)$|\/veil/;

/** Of any game that covers the lobby. */
const shellSubjects: Subjects = {
  'the lobby goes when the game opens, and is back when it is left': /\/Lobby/,
  "the mini games' button makes room for popups": /\/miniGames/,
};

/** Betting tables, card tables and the portal's own games. */
export const tableSubjects: Subjects = {
  ...shellSubjects,
  "the bar over Tien Len's tables shows the game, my coins and its buttons":
    /tienLenLobby\/(btn(Back|Buy|TopJackpot|Volume|Zoom)|labelRoom|lobbyCoins)/,
  'the lobby of Tien Len lists the tables with their bets and players': /tienLenLobby/,
  'the news run across the screen': /broadcast/,

  "an emotion shows at the seat of its player, and nobody else's": /\/emotion\b/,
  'emotions and things to throw can be chosen, and reach their player': /emoti|itemPicker|thrown/i,
  'the chat opens, and shows who wrote what': /chat|"Note: /i,

  'the history lists my bets with their results': /popupHistory|popups\/popupMatchResult/,
  'the statistics count the past results': /popupStatistical/,
  'the ranks name the winners with their amounts': /popupVua|TopUser|TopJackpot|popup\w*Rank/,
  'the list of players shows names and balances': /popup(ListUser|UsersInBoard)|panels\/User(Online|Info)/,
  'how many players are here stands on its button': /btnUser|buttonUserInBoard|compoFooter: |Online"/,
  'the bet ranges are offered with their limits, and the chosen one is marked': /popupChoiceBetRate|betRateChooser/,
  "a player's card shows their name, level and coins": /popupUserInfo/,
  'invitations name who invites, and where to': /popupInvite/,
  'a new table offers its bets and rules': /popupCreateTable/,
  'a tournament tells its rounds, and who goes on': /popupInfoTour|\/tour/,
  'the table is dark beneath a popup, and free after it': SHADE,
  'notices, questions and the shop say their words, and offer their buttons': /layerPopup|baccarat\/panels/,

  'the proof of a fair result is shown in time': /md\*|fairness|containerBoardInfo|txtKey/i,
  'past results stand in their order': /containerResult|compoHistory|cardHistory/,
  'road maps draw each round by their rules': /roadMap|bigRoad/i,
  'the list of past hands opens beside the table': /btnHistory|historyBox/,

  'chips lie where they were bet, and go to the winners': /phinh|\/chips|: Bet\d+_\d+x/i,
  'my last bets can be placed again': /btnReBet/,
  'my bets are listed with their numbers and amounts': /compoBetInfo|totarial/,
  'numbers can be bet on by kind, by row and by column': /compoPredict|(row|column)Button/,
  'each place of the board names its stakes, those of all and mine':
    /(containerBoard|[bB]etGroup|BetMoreGroup|layerTextCoin|ItemBet|itemBet|stake\*|betTooltip)\S*: ("[\d.]|WHITE)/,
  'each place of the board takes taps': /(containerBoard|[bB]etGroup|BetMoreGroup|temBet|baccarat\/\w+)\S*: button/,
  'the places that were chosen or have won are lit, and no others':
    /containerBoard|[bB]etGroup|BetMoreGroup|layerTextCoin|temBet|stake\*|betTooltip|baccarat\/(tie|player|banker)/,
  'the chips to choose from show their values, and the chosen one is lit': /\/BetCoin|betChip/,

  'the phase of the round is announced': /hieuUngChu|hayDatCuoc|statusBanner|startCountdown/,
  'the clock counts down to the end of the phase': /CountDown|timeBet|betClock|turnClock/,
  'the round, its table and the least bet are named':
    /matchId|txtMatch|layerBackground\/header|compoTop: |boardInfo: |"(Table|Turn|Round)/,
  'dice and beads show the result': /hieuUngXocDia|resultDices|compoDealer|maskForEffect/,
  'balls are drawn with their numbers': /compoBall|spinContainer/,
  'cards are dealt and turned, and their points counted': /points|baccarat\/Mesh|winStrip|BgNickName|compoMain/,
  'the dealer moves with the cards': /: Dealer/,
  'my cards can be chosen': /myHand/,
  'the buttons to play, to pass and for a hint show when it is my turn': /btn(Hint|Play|Pass|Deselect)/,
  'the played cards lie before their players': /\/card\*/,

  'my balance changes with my bets and wins': /txt(MyCoin|Balance)|myProfile\/txtCoin|myCoins|myCompoUser: "\d/,
  'my stake adds up all that I have bet': /txtBet/,
  'what I have won or lost is told with the result': /coinWin|ownWin|txt(Coin)?Win|hieuUngThangThua|ownAmount/,
  'my name and picture stand in my corner': /compoOwnerInfo|textInfo|myProfile|myCompoUser|compoUserInfo\b/,
  "each player's balance, win and loss stand at their seat":
    /(serInfoPlay|containerUser|UserInfoOwner|compoGroupUser|baccarat\/seat|\/seat\*)\S*: "[-+\d]/,
  'each player sits in their place, with name, picture and rank':
    /serInfoPlay|containerUser|UserInfoOwner|containerOwner|compoGroupUser|baccarat\/seat|\/seat\*/,

  'the button for the sound tells whether it is on': /btn(Sound|Volume)/,
  'the menu opens with its rows, and closes': /compoMenu/,
  'the tips show one part of the table after the other': /quickTips/,
  'wins and combinations are announced with their words and amounts':
    /banner|jackpotWin|FireWork|starEffect|ConsecutiveWin|otherWin|betCoinContainer|CoinTextFly|layerEffect(\/Sprite|: |$)/,
  'the buttons at the edge stand in their places': /\/btn/,
  'the table is laid out, and goes as a whole': /^ {2}[+-] : |\/(baccarat|tienLenTable|layer\w+)(: |$)|labelGamename/,
};

export const fishSubjects: Subjects = {
  'a tournament is announced with its time, players and prizes': /tourInfoLobby|btnTournament/,
  'the map offers the seas of the bosses': /compoMapOcean/,
  'the lobby offers the rooms with their least coins': /fishRooms/,
  'the lobby is back when the room is left': /\/(Lobby|loginScreen|miniGames|fishRoom$)/,
  'short messages come and go': /toast/,
  'the room is dark beneath a popup, and free after it': SHADE,
  'what I have caught and won is summed up when I leave': /popupUserLeaveGame/,
  'a new level is told with its gift': /compoLevel/,
  'notices, questions and the shop say their words, and offer their buttons': /layer(Popup|Disconnect)/,

  'the tower lights the floor that was reached': /tower|coinWinInfo/,
  'boxes open with what they hold': /luckyBox/,
  'the wheel stops at its prize': /luckySpin/,
  'what is picked shows its value': /collectItem|coinValue|smallCoin|[+~-] \/layerComponent(: |$)/,
  'a match shows its clock': /matchClock/,
  'a match tells how it goes, and who has won': /fishAreaMatch|tourInfo/,
  'how long a gift lasts stands at the seat of its player': /giftTime/,
  'gifts are shown with their words, and go to their winner': /giftReward/,
  'the gun of a beaten boss goes to its winner': /gatheredGun|medusaHeadReward/,
  'bosses and shoals are announced': /bossComing|medusaComing|dragonTitle|alertBanner/,

  'the bag shows its items, with their levels and numbers': /itemPanel|btnBag/,
  'an item goes to the player that it is thrown at': /throwLayer/,
  'an item in use shows at the seat of its player': /compoItem/,
  'skills fill up and can be chosen': /gunSkills/,
  'a skill in use is marked at the seat of its player': /skillBadges/,
  'the gun can be raised and lowered': /Btn(Plus|Minus)/,
  'automatic fire and aiming have their buttons': /btn(AutoFire|LockFish|CancelLockFish)/,
  'the guns to choose from are shown': /changeGun/,
  'each seat has the gun of its player, turned to the target': /baseStation\*\/(Sprite|gunPlate|gunNote)/,
  'each seat shows the coins of its player, and the bet of the gun': /baseStation\*: "[-+\d]/,
  'each player sits at their own edge, with their marks': /baseStation/,
  'the button for the sound tells whether it is on': /btnSound/,
  'the menu opens with its buttons, and closes': /layoutGroupBtnInGame|overlayInGame/,
  'the chat opens, and sends what was written': /compoChat/,

  'shots fly to their target, and open their nets': /shots|compoBullet/,
  'the fish to aim at is asked for, and marked': /LockFish|lockSprite/,
  'a wave carries the old fish away': /transferScreen/,
  'fish throw shadows where these are switched on': /layerFishShadow/,
  'rare fish have their light': /mermaidBackground|layerFish\/(sparks|Sprite)/,
  'fish that ice or lightning holds are marked': /layerFish\S*: ([fF]re{1,2}z|fish\d+Frozen|Thunder|RedFishLight)/,
  'large fish and bosses come, move and go': /layerFish\/fish/,
  'fish come, swim on their ways, and go': /layerFish/,
  'ice lies over the sea while it is frozen': /fishFrozenEffect/,
  'lightning goes from fish to fish': /[tT]hunder|lightningChain/,
  'a catch shows its amount where the fish was': /layerEffect: "[-+x\d]/,
  'coins and sparks fly to who has caught something': /layerEffect\/sparks|layerEffect\S*: \d* ?Coin/,
  'a caught fish is seen until it is gone': /layerEffect\/fish/,
  'beams, blasts and rings are seen where they happen': /layerEffect/,
  'the sea has its picture': /layerBackground|\/water/,
  'the room shakes when something bursts': /shaken/,
};

export const slotSubjects: Subjects = {
  ...animationSubjects,
  ...shellSubjects,
  'the chat scrolls, and its bar shows where': /scrollChat/,
  'the chat opens, and shows who wrote what': /chat/i,
  'my name, my picture and my VIP level stand in their badges': /"PROFILE"|levelBar/,
  'notices and questions say their words, and offer their buttons': /popupNotify|panels\//,
  'the game is dark beneath a popup, and free after it': SHADE,
  'the rules are turned page by page, with their words and pictures': /layerPopup/,
  'a large win is celebrated with its amount': /itemCoinWin|effectBigWin|txt(Result|CoinWin)Popup/,
  'each jackpot shows its amount': /(jackpot|btnHu)\S*: "[\d.]/i,
  'the jackpot that is played for is lit, and explained': /jackpot|btnHu/i,
  'the meter of the bonus game fills': /BonusInfo|CollectMiniGame|GoldHour/,
  'the free spins that are left are counted': /numFree|NumberFree/,
  'free spins are offered, announced and summed up': /FreeSpin/,
  "the bonus game's prizes stand in their table": /prizeTable/,
  'the scene of the bonus game unfolds in its order, and goes in the end':
    /(Bonus(Game|Spin|Hand)|MiniGame|bonusCurtain|bgInfoBonus): (?!button)/,
  'the bonus game opens what was picked, and tells its prize': /Bonus(Game|Spin|Hand)|MiniGame|layerWaitingRoom\/coin/,

  'the waiting room shows its pictures, one after the other': /layerWaitingRoom/,

  'in a list of bets the chosen one is lit, and no other': /\/list\b|CompoListNum|CompoSelected|CompoListBet/,
  'the latest wins and the richest players are listed': /(?<!txt)Notify|UserOnline/,
  'the lines that are played are lit': /compoBetLine|itemBetLine|btnGroupBetLine|btnLine\*|ChooseLine|maskLine/,
  'the winning lines are drawn over their symbols': /\/lines|Component\/line\*/,
  'each win names its line and its amount':
    /((items|item)Result|ResultTop|ResultCoin|LineWin|wonLine)\S*: "|txtLineWin|txtCoinLineWin|txtResultCoin/,
  'each win shows its symbols': /(items|item)Result|ResultTop|ResultCoin|LineWin|wonLine/i,
  'the symbols that win are framed': /highlightScroll|BorderMovie/,
  'the reels stop at the result, and the symbols that win move': /scroll\b|GroupScrollLine|containerScroll/i,
  'count-downs and short messages come and go': /toast/i,

  'the spin button says what a press does': /btnSpin\S*: "|btnSpin\/(txt|lbl)|txtBtnQuay|lblSpin/i,
  'the spin button can be pressed when the reels stand still': /btnSpin\S*: button/i,
  'the spin button moves while the game plays, and rests after it': /btnSpin/i,
  'the button for automatic play tells whether it is on': /btnAuto/i,
  'my balance changes with my stakes and wins': /txtCoin\b|nodeTxtCoin/,
  'my win stands on the bar': /txtCoinWin/,
  'my stake is that of all chosen lines': /txt(TotalBet|Bet|NumberRow|CoinBet)/,
  'the chosen stake is lit': /levelMark|item(Bet|Selected)\S*: (?!button)/,
  'the stake can be changed when the reels stand still':
    /btn(Tang|Giam|Bet|Left|Right|List|Num|Muc)|BetAll|bgB(et|ox)Coin|bgBoxBet|item(Bet|Selected)|levelMark|Muc(Cuoc|Dat)|BtnChung/i,
  'the button for the sound tells whether it is on': /btnVolume|switchSound|GameSetting/,
  'the buttons to share, to buy and to leave stand in their places': /\/\S*btn|compoGroupShare|compoShare/i,
  'the bar names what stands on it': /layerComponent(\/[a-z]+)*: [^/]*"/i,
  'the bar and the frame have their pictures': /layerComponent/,
  'wins and features are told in large words': /layerEffect\S*: "/,
  'wins and features have their pictures, which go in the end': /layerEffect/,
  'the background follows the game': /Background/,
};

export const miniSubjects: Subjects = {
  ...animationSubjects,
  'the rules are shown with their prizes': /miniPopup_guide|miniSlotPayTable/,
  'the ranks name the winners with their amounts': /miniPopup_rank/,
  'the history lists my past rounds': /miniPopup_history/,
  'the statistics count the past rounds': /miniPopup_statistics|miniPage/,
  'the lines to play can be chosen, and the chosen ones are lit': /LinePicker/,
  'how many lines are played is told': /miniSlotLineBet/,
  'each winning line is drawn over its symbols, in their colour': /miniSlotLines/,
  'the reels stop at the result, and the symbols that win are lit': /miniSlotReels/,
  'the hand shows its cards, and those that win are marked': /PokerHand/,
  'the jackpot of the chosen stake is shown': /miniJackpot/,
  'the chosen stake is lit': /Bet\*|Amount/,
  'a win is told with its amount': /miniWin|"You win/,
  'the next automatic spin is counted down': /"Next spin/,
  'the panel opens with its name and the number of the round, and closes':
    /miniGameContainer(\/mini(Poker|Slot|TaiXiu))?(: |$)/,
  'notices come and go': /miniNotice|layerPopup|Warning/,
  'the dice show the result': /Dice/,
  'the clock counts down to the end of the phase': /Clock/,
  'past rounds are shown in their order': /Strip/,
  'each side takes bets when it may': /Tai ?Xiu(Big|Small)\S*: button/,
  'each side shows its stakes, mine among them': /Tai ?Xiu(Big|Small)/,
  'my balance is shown when the result is': /containerCoin|Coin/,
  'the list of games opens, and moves with its button': /miniGameMenu/,
  'the spin button can be pressed when the last result is shown': /Spin/,
  'the button for automatic play tells whether it is on': /Auto/,
  'the buttons for lists and to close stand in their places': /btn|Close/,
};

export const ticketSubjects: Subjects = {
  ...shellSubjects,
  'the game is dark beneath a popup, and free after it': SHADE,
  'the latest and the best winners are listed with their amounts': /TopUser/i,
  'notices, questions and the rules say their words, and offer their buttons': /layerPopup|HowTo/i,
  'each tier shows its pot, and the chosen one is lit': /header/,
  'each coin shows what it hides, when it was picked or all is over': /compoMain/,
  'the proof of a fair result is shown in time': /txt(Md|Key)|"(MD5|Key)/,
  'a win is celebrated with its amount, a loss with its words': /layerEffect/,
  'the buttons at the edge stand in their places': /btn/,
  'the game opens and closes as a whole': /layer(Background|Component)/,
};

export const wheelSubjects: Subjects = {
  ...shellSubjects,
  'the wheel is dark beneath a popup, and free after it': SHADE,
  'the ranks name the winners with their prizes': /popupTop/,
  'my prizes are told and listed': /popup(NotifyWin|History)/,
  'notices and questions say their words, and offer their buttons': /layerPopup/,
  'the wheel can be spun when it stands still': /ButtonSpinRotation/,
  'the wheel shows each prize in its place, and the won one is lit': /compoVongQuay/,
  'the turns that are left are counted': /TurnHaving/,
  'my name, picture and balance are shown': /UserInfo/,
  'the proof of a fair result is shown in time': /txt(Md|Key)/,
  'turns can be bought': /compoBuyTurn/,
  'the buttons at the edge stand in their places': /btn/,
  'the game opens with its name, and closes': /layer(Background|Component|Effect)/,
};

/** The app around the games. */
export const lobbySubjects: Subjects = {
  'the sign-in offers its languages, and the chosen one is marked': /loginScreen\/language|compoLanguage/,
  'the sign-in offers its ways in, and tells what is wrong': /loginScreen|popupLogin/,
  'the app turns its wheel while it waits': /spinner/,
  'a lost connection is told until it is back': /layerDisconnect/,
  'my name, my picture and my VIP level stand in the header': /lobbyHeader\/compoAvatar/,
  "a player's card shows their name, level, coins and picture": /popup(UserInfo|Friends|MenuAvatar)|compoAvatar/,
  'the gift of each day is shown': /popupDailyBonus/,
  'achievements of others are told one after the other': /otiAchievement/,
  'a new level is told with what it brings': /popupVipUp/,
  'what was won or credited is told with its amount': /groupReward|popupObtained/,
  'invitations name who invites, and where to': /NotiFindParty|popupReceiveInvite/i,
  'a tournament is announced with its time, players and prizes': /tour(nament|Info)|popupRankDefender/i,
  'languages show which is chosen': /popupLanguage|languageMenu|\/language/,
  'settings show which are on': /popupSetting|\/setting/,
  'the shop shows its tabs, packages and prices': /popupPurchase/,
  'the results of a match are shown for each player': /popupMatch/,
  'the bets and rules of a table can be chosen': /popup(BetDialog|StandUp)|bettingLobby/,
  'emotions can be chosen, and are seen': /emoticon/i,
  'the chat opens, and shows who wrote what': /chat/i,
  'the screen is dark beneath a popup, and free after it': SHADE,
  'notices and questions say their words, and offer their buttons': /layerPopup/,
  'the games stand on their shelf, each with its picture': /lobbyCenter/,
  'banners take turns': /lobbyFooter\/banners/,
  'my balance stands in the header': /containerCoin/,
  'news run across the screen': /broadCast/,
  'new letters and events are counted on their buttons': /lobbyHeader\/(mail|event)/,
  'the buttons of header and footer stand in their places': /lobby(Header|Footer)|\/Lobby\/btn/,
  "the mini games' button makes room for popups": /miniGames/,
  'the open game goes on beneath': /\/layer(Background|Component|Effect)/,
  'the lobby comes and goes as a whole': /\/Lobby/,
};
