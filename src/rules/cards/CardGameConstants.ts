/** Numbers of the card game as its server sends them, and the sizes of its cards in pixels. */
export const CardGameConstants = {
  DEMO_CONSTANT: 'democonstant',

  CARD_MODERN: 1,
  CARD_CLASSIC: 2,

  // How a player's turn or match has ended
  THANG_TRANG_13_LA: 11,
  DEN: 12,
  THANG_3_BICH: 13,
  BO_QUA: 14,
  CHAT_HEO: 15,
  CHET_3_DOI_THONG: 16,
  CHET_4_DOI_THONG: 17,
  CHET_TU_QUY: 18,
  CHET_NE: 19,
  UNG_HEO: 20,
  TOI: 21,
  TOI_LUOT: 22,
  DUNG_LAI: 23,
  DUNG_TUONG_BO: 24,
  DOWN_CARDS: 25,
  DOWN_CARD_1: 26,
  DOWN_CARD_2: 27,
  CHIA_BAI_TOI_TRANG: 28,
  CHAT_NE: 29,

  BOARDTYPE_1: 1,
  BOARDTYPE_2: 2,
  BOARDTYPE_3: 3,
  BOARDTYPE_4: 4,

  CARD_OWNER_W: 105,
  CARD_OWNER_H: 140,
  CardW: 91,
  CardH: 120,
  /** From one card of a hand to the next. */
  CardKC: 21,
  CardW1: 67,
  CardH1: 90,

  /** The hands that win a jackpot, with the keys of their names. */
  listTypeJackpot: {
    13: 'txtThang13La',
    14: 'txtToi3Bich',
    23: 'txtTuQuyHai',
    24: 'txtSauDoi',
    25: 'txtBonBoBa',
    26: 'txtMuoiHaiLaDongChat',
    27: 'txtNamDoiThong',
    28: 'txtSauDoiThong',
    29: 'txtSanh3Den2',
  } as Record<number, string>,
} as const;
