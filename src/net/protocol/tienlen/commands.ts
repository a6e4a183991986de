/** The login table is not fixed by the game's other messages: change it here to match a server. */
export const TienLenLoginCommands = {
  Main: 1000,
  Sub: { LoginDevRequest: 1, LoginRequest: 2, LoginResponse: 3 },
} as const;

export const TienLenRoomCommands = {
  Main: 1001,
  Sub: {
    ErrorMessage: 0,
    RoomsResponse: 3,
    TablesResponse: 4,
    JoiningRequest: 5,
    JoiningTableConnectResponse: 6,
    JoiningTableResponse: 7,
    OtherUserJoinResponse: 8,
    SitRequest: 9,
    StandUpRequest: 10,
    StandUpResponse: 11,
    StandUpInfoResponse: 12,
    CreateTableRequest: 13,
    CreateTableResponse: 14,
    LobbyUsersRequest: 15,
    LobbyUsersResponse: 16,
    InviteRequest: 17,
    InviteResponse: 18,
    InviteAnswerRequest: 19,
    InviteAnswerResponse: 20,
    UpdateRoom: 21,
    BroadCast: 22,
    LoginOtherSession: 23,
    UpdateCoins: 24,
    UserInfo: 28,
    KickAFKResponse: 29,
    JoinOtherSever: 30,
    ListTableById: 31,
    JoinTableById: 32,
    JackpotWin: 52,
    JackpotInfo: 53,
    JackpotWinRate: 54,
    TopJackpot: 55,
    ChatEmoticon: 56,
    KickRequest: 200,
  },
} as const;

export const TienLenGameCommands = {
  Main: 1002,
  Sub: {
    Reconnect: -2,
    DealCard: 0,
    InstantWin: 1,
    DownCard: 2,
    Pass: 3,
    Finish: 5,
    XXX: 8,
    EndGame: 9,
    LevelUp: 50,
    StartGame: 100,
    ErrorCard: 203,
  },
} as const;

export const TienLenTourCommands = {
  Main: 1003,
  Sub: { InfoTour: 1, GetTopUserTour: 2, RankRoundTour: 3, GetInfoSeverTour: 4 },
} as const;
