import type { Subjects } from './visitTest.ts';

/** Of what `Animations` notes. */
const animationSubjects: Subjects = {
  'animations show their pictures, each at its speed': /^ {2}\+ movie /,
  'coins, stars and fireworks fly as they should': /^ {2}\+ particles /,
};

/** Betting tables, card tables and the portal's own games. */
export const tableSubjects: Subjects = {
  "the bar over Tien Len's tables shows the game, my coins and its buttons":
    /tienLenLobby\/(btn(Back|Buy|TopJackpot|Volume|Zoom)|labelRoom|lobbyCoins)/,
  'the lobby is back when the table is left': /\/(Lobby|miniGames)/,
  "an emotion shows at the seat of its player, and nobody else's": /\/emotion\b/,
  'players write to each other': /chat|emoti|itemPicker|thrown|"Note: /i,
  'the history lists my bets with their results': /popupHistory|popups\/popupMatchResult/,
  'the statistics and ranks show the right figures': /popupStatistical|popupVua|TopUser|TopJackpot|popup\w*Rank/,
  'the list of players shows names and balances':
    /popup(ListUser|UsersInBoard)|UserOnline|compoFooter: |btnUserList|UserInfoBaccarat/,
  'each bet range can be chosen': /popupChoiceBetRate|betRateChooser/,
  "a player's card shows their name, level and coins": /popupUserInfo/,
  'invitations name who invites, and where to': /popupInvite/,
  'a new table offers its bets and rules': /popupCreateTable/,
  'notices, questions and the shop open with their words, and close': /layerPopup|baccarat\/(panels|veil)/,
  'the proof of a fair result is shown in time': /md\*|fairness|containerBoardInfo|txtKey/i,
  'past results and road maps show each round': /containerResult|compoHistory|roadMap/,
  'each place of the board shows its chips, its stakes and whether it has won':
    /containerBoard|betGroup|BetMoreGroup|layerPhinh|layerTextCoin|compoGroupItemBet|stake\*|compoPhinhAnimation|betTooltip|baccarat\/(chips|tie|player|banker)/,
  'the chips to choose from show their values, and the chosen one is lit': /BetCoin|betChip/,
  'bets on several numbers are listed, and can be placed again':
    /btnReBet|compoBetInfo|compoPredict|totarial|(row|column)Button/,
  'the phase of the round and its clock are told in time':
    /hieuUngChu|CountDown|startCountdown|timeBet|hayDatCuoc|statusBanner|betClock|turnClock|matchId|txtMatch|header/,
  'dice, beads, balls, cards and points show the result':
    /hieuUngXocDia|resultDices|compoBall|compoDealer|maskForEffect|points|baccarat\/Mesh|winStrip|BgNickName|spinContainer|compoMain/,
  'my cards can be chosen and played': /myHand|btn(Hint|Play|Pass|Deselect)/,
  'the played cards lie before their players': /\/card\*/,
  'my balance, my stake and my win are shown':
    /compoOwnerInfo|textInfo|myProfile|myCompoUser|myCoins|coinWin|ownWin|hieuUngThangThua|compoUserInfo\b/,
  'each player sits in their place, with name, balance and rank':
    /serInfoPlay|containerUser|containerOwner|compoGroupUser|baccarat\/seat|\/seat\*/,
  'the menu opens and its buttons change': /compoMenu|btn(Sound|Volume|CuocThem)/,
  'the tips show one part of the table after the other': /quickTips/,
  'the road map opens over the table': /bigRoad|btnRoadMap/,
  'the lobby lists the tables with their bets and players': /tienLenLobby/,
  'the list of past hands opens beside the table': /history/i,
  'a tournament tells who goes on': /\/tour/,
  'the dealer moves with the cards': /: Dealer/,
  'wins and combinations are announced with their words and amounts':
    /banner|jackpotWin|FireWork|starEffect|ConsecutiveWin|otherWin|betCoinContainer|CoinTextFly|layerEffect(\/Sprite|: |$)/,
  'news run across the screen': /broadcast/,
  'the table tells its number, its round and its least bet': /compoTop: |boardInfo: |"(Table|Turn|Round)/,
  'how many players are here can be read': /Online"/,
  'each button has its place': /\/btn/,
  'the table is laid out, and goes as a whole': /^  [+-] : |\/(baccarat|tienLenTable|layer\w+)(: |$)|labelGamename/,
};

export const fishSubjects: Subjects = {
  'a tournament is announced with its time, players and prizes': /tourInfoLobby|btnTournament/,
  'the map offers the seas of the bosses': /compoMapOcean/,
  'notices, questions and the shop open with their words, and close':
    /layerPopup|layerDisconnect|toast|- \/layerComponent$/,
  'wheels, boxes and coins to pick show what they bring':
    /luckySpin|luckyBox|collectItem|coinValue|smallCoin|tower|coinWinInfo|[+~-] \/layerComponent: /,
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
  'the room shakes when something bursts': /shaken/,
  'the fish to aim at is asked for': /LockFish/,
  'the lobby offers the rooms with their least coins': /fishRooms/,
  'the lobby is back when the room is left': /\/(Lobby|loginScreen|miniGames|fishRoom$)/,
};

export const slotSubjects: Subjects = {
  ...animationSubjects,
  'the lobby is back when the game is left': /\/Lobby/,
  'the chat scrolls, and its bar shows where': /scrollChat/,
  'players write to each other': /chat/i,
  'my name, my picture and my VIP level stand in their badges': /"PROFILE"/,
  'notices and questions open with their words, and close': /popupNotify|panels\//,
  'the rules are turned page by page, with their words and pictures': /layerPopup|tutorial/i,
  'the jackpots show their amounts, and the one that is played for is lit': /jackpot|itemCoinWin|btnHu/i,
  'the meter of the bonus game fills': /BonusInfo|CollectMiniGame|GoldHour/,
  'free spins are offered, announced, counted and summed up': /FreeSpin|numFree|NumberFree/,
  'the bonus game opens what was picked, and tells its prize':
    /Bonus(Game|Spin|Hand)|MiniGame|prizeTable|layerWaitingRoom\/coin/,
  'each win shows its symbols, its line and its amount':
    /(items|item)Result|ResultTop|ResultCoin|LineWin|wonLine|BetLine|\/lines|Component\/line/,
  'the reels show the result, and the symbols that win are lit': /scroll/i,
  'count-downs and short messages come and go': /toast/i,
  'the latest wins and the richest players are listed': /(?<!txt)Notify|UserOnline|nodeTxtCoin/,
  'the lists of bets open, with the chosen one lit': /\/list\/|CompoListNum|CompoSelected/,
  'the spin button says what a press does': /btnSpin\S*: "|btnSpin\/(txt|lbl)|txtBtnQuay/i,
  'stake, win and balance stand on the bar, each under its caption':
    /txt(Coin|Total|Bet|Number)|layerComponent(\/[a-z]+)*: [^/]*"/i,
  'each button has its place, and shows what it does and when it can be pressed':
    /btn|button|item(Bet|Selected)|levelMark|lblSpin|layerComponent/i,
  'the waiting room shows what the game offers': /layerWaitingRoom/,
  "the mini games' button makes room for popups": /miniGames/,
  'a large win is celebrated with its amount': /layerEffect/,
  'the background follows the game': /Background/,
};

export const miniSubjects: Subjects = {
  ...animationSubjects,
  'the rules, ranks, histories and statistics show their pages': /miniPopup|miniPage/,
  'the choice of lines shows which are chosen': /LinePicker|miniSlotLineBet/,
  'each winning line is drawn over its symbols, in their colour': /miniSlotLines/,
  'the table of prizes stands beside the reels': /miniSlotPayTable/,
  'the reels show the result, and the symbols that win are lit': /miniSlotReels/,
  'the hand shows its cards, and those that win are marked': /PokerHand/,
  'the jackpot of the chosen stake is shown': /miniJackpot/,
  'the chosen stake is lit': /Bet\*|Amount/,
  'a win is told with its amount': /miniWin|"You win/,
  'the next automatic spin is counted down': /"Next spin/,
  'the panel opens with its name and the number of the round, and closes':
    /miniGameContainer(\/mini(Poker|Slot|TaiXiu))?(: |$)/,
  'notices come and go': /miniNotice|layerPopup|Warning/,
  'the clock and the dice show the round': /Clock|Dice/,
  'past rounds are shown in their order': /Strip/,
  'each side shows its stakes, mine among them, and whether it takes a bet': /Tai ?Xiu(Big|Small)/,
  'my balance is shown when the result is': /containerCoin|Coin/,
  'the list of games opens, and moves with its button': /miniGameMenu/,
  'each button has its place, and shows when it can be pressed': /Spin|Auto|btn|Close/,
};

export const ticketSubjects: Subjects = {
  'the lobby is back when the game is left': /\/(Lobby|miniGames)/,
  'notices, questions and lists open with their words, and close': /layerPopup|panels\/|TopUser|HowTo/i,
  'each tier shows its pot, and the chosen one is lit': /header/,
  'each coin shows what it hides, when it was picked or all is over': /compoMain/,
  'the proof of a fair result is shown in time': /txt(Md|Key)|"(MD5|Key)/,
  'a win is celebrated with its amount, a loss with its words': /layerEffect/,
  'each button has its place': /btn/,
  'the game opens and closes as a whole': /layer(Background|Component)/,
};

export const wheelSubjects: Subjects = {
  'the lobby is back when the game is left': /\/(Lobby|miniGames)/,
  'notices, questions and lists open with their words, and close': /layerPopup|panels\//,
  'the wheel shows each prize in its place, and the won one is lit': /compoVongQuay/,
  'turns and balance are shown': /TurnHaving|UserInfo/,
  'the proof of a fair result is shown in time': /txt(Md|Key)/,
  'turns can be bought': /compoBuyTurn/,
  'each button has its place': /btn/,
  'the game opens with its name, and closes': /layer(Background|Component|Effect)/,
};

/** The app around the games. */
export const lobbySubjects: Subjects = {
  'the sign-in offers its ways in, and tells what is wrong': /loginScreen|compoLanguage|popupLogin/,
  'a lost connection is told until it is back': /layerDisconnect|spinner/,
  'my name, my picture and my VIP level stand in the header': /lobbyHeader\/compoAvatar/,
  "a player's card shows their name, level, coins and picture": /popup(UserInfo|Friends|MenuAvatar)|compoAvatar/,
  'what was won, credited or reached is told': /groupReward|popup(Obtained|VipUp|DailyBonus)|otiAchievement/,
  'invitations name who invites, and where to': /NotiFindParty|popupReceiveInvite/i,
  'a tournament is announced with its time, players and prizes': /tour(nament|Info)|popupRankDefender/i,
  'settings and languages show which is chosen': /popup(Setting|Language)|languageMenu|\/language|\/setting/,
  'the shop shows its tabs, packages and prices': /popupPurchase/,
  'results, stakes and questions at the tables are shown': /popup(Match|BetDialog|StandUp)|bettingLobby/,
  'players write to each other': /chat|emoticon/i,
  'notices and questions open with their words, and close': /layerPopup/,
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
