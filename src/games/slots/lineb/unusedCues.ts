const silent = { sound: '' };

/** Cues of the framework's own count-up and meter, which these games replace. A game may still give one a sound. */
export const unusedCues = {
  playSoundMiniWin: silent,
  playSoundNormalWin: silent,
  playSoundBigWin: silent,
  playSoundBangupEnd: silent,
  playCollectMiniGame: silent,
};
