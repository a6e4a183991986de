export const BACKGROUND = 'AtlasBackground';
export const BUTTONS = 'AtlasButtonTLMN';
export const CARDS = 'AtlasTLKMCards';
export const LOBBY = 'AtlasNewBoardDefault';
export const TABLE_LIST = 'AtlasOmbrelTLKMBoard';
export const POPUP_STYLE = 'AtlasPopupStyleOmbrel';
export const CREATE_TABLE = 'AtlasPopupCreateTable';
export const TOURNAMENT = 'AtlasTournament';
export const TOP_JACKPOT = 'AtlasTopJackpot';
export const AVATARS = 'AtlasCompoPubAvatar';
export const COINS = 'AtlasTienLenKhmerCoinWin';
export const EMOTICON_ICONS = 'AtlasTienLenKhmerEmotionChat';

// The table works without the following atlases until they are loaded.

export const BADGES = 'AtlasTienLenKhmerEffectItem';
export const THROWN = 'AtlasTienLenKhmerThrowItem';
export const EFFECT = 'AtlasTLKMEffectGame';
export const EFFECT_WIN = 'AtlasTLKMEffectGameWin';
export const EFFECT_INSTANT = 'AtlasTLKMEffectGameWinInstant';
export const EFFECT_WING = 'AtlasTLKMEffectGameWing';
export const EFFECT_EAGLE = 'AtlasTLKMEffectGameEagle';
export const EFFECT_BOOM = 'AtlasTLKMEffectGameBoom';
export const EFFECT_LOSE = 'AtlasTLKMEffectGameLose';
