import { tienLenSounds } from '../games/tienlen/art/sounds.ts';
import type { ArtFile } from './ArtFile.ts';
import { cached } from './diskCache.ts';
import type { EffectName } from './sounds/effects.ts';
import { EFFECTS } from './sounds/effects.ts';
import { harpString } from './sounds/harp.ts';
import type { MoodName } from './sounds/music.ts';
import { toMp3 } from './sounds/mp3.ts';
import { music } from './sounds/music.ts';
import type { Track } from './sounds/Track.ts';
import { sourceHash } from './sources.ts';

/** Sounds are known by words in their names, so that every sound that a game lists exists. The first match wins. */
const MUSIC: [RegExp, MoodName][] = [
  [/^(DedOzirSlot_Bonus|Super777_Event)$/, 'mystic'],
  [/(bg|music|loop|nen).*(free|bonus|boss|dragon|indian|medusa)/i, 'mystic'],
  [/^(thantai|KhiDatSo)$/i, 'bright'],
  [/(bg|music|loop|nen).*(candy|slot|game|777|spin|diamond)/i, 'bright'],
  [/bgm|music|loop|basegame|_nen$|_bg|bg_|^bg|bg$|background|lobby|sanh/i, 'calm'],
];
const WORDS: [RegExp, EffectName][] = [
  [/^ClickJackpot$/, 'click'],
  [/^(CoinWin|CongTienThang)$/, 'coins'],
  [/^CachCach$/, 'tick'],
  [/^XoSo$/, 'rattle'],
  [/^(NumberSpecial|CoinExplosive)$/, 'bigWin'],
  [/^TrungThuong$/, 'win'],
  [/bangup/i, 'coin'],
  [/^BanTrungCa/, 'splash'],
  [/jackpot|big|mega|super|congrat|nohu|levelup|toitrang/i, 'bigWin'],
  [/coins|many|collect|counting|tween/i, 'coins'],
  [/chip|bet|cuoc/i, 'chip'],
  [/coin|xu|money|gold|ting/i, 'coin'],
  [/(?<!c)lose|fail|thua/i, 'lose'],
  [/win|reward|free|bonus|receive|thang|nhat/i, 'win'],
  [/button|click|tap|select|choose/i, 'click'],
  [/warning|coming|alert/i, 'warning'],
  [/gong|bell|chieng/i, 'gong'],
  [/boom|bom$|bomb|explo|no$|thunder/i, 'boom'],
  [/laser|light|zap|electric|skill/i, 'zap'],
  [/gun|fire|shoot|bullet|ban(?!ner)/i, 'shot'],
  [/dragon|tiger|roar|boss|lion/i, 'roar'],
  [/fish|die|splash|water/i, 'splash'],
  [/wave|song/i, 'wave'],
  [/dice|xoc|lac|shake/i, 'rattle'],
  [/card|deal|chia|danh|bai/i, 'card'],
  [/time|clock|tick|count|gio/i, 'tick'],
  [/stop|end|dung/i, 'stop'],
  [/spin|roll|scroll|turn|wheel|quay/i, 'spin'],
  [/open|close|show|popup|start|mo|phoenix|thantai|ongdia/i, 'open'],
];

function compose(name: string): Track {
  if (Object.hasOwn(tienLenSounds, name)) return EFFECTS[tienLenSounds[name]!]();
  const seed = [...Buffer.from(name)].reduce((sum, byte) => (sum * 31 + byte) % 65521, 7);
  const [, string] = /harp_(\d+)$/i.exec(name) ?? [];
  if (string) return harpString(Number(string));
  const mood = MUSIC.find(([pattern]) => pattern.test(name))?.[1];
  // The clock's last seconds have "bg" in their name, but are no music.
  if (mood && name !== 'demgiobg') return music(mood, seed);
  // With these games' names in front, every sound would be a gold coin, a dragon's roar or a fanfare.
  const words = name.replace(/^(GoldenFang|LuckyDragons|Super777)_/, '');
  return EFFECTS[WORDS.find(([pattern]) => pattern.test(words))?.[1] ?? 'pop']();
}

/** Any sound by file name. The bytes are those of an MP3, which players recognise under every name. */
export async function soundFile(file: string): Promise<ArtFile | undefined> {
  const [, name] = /^([\w. -]+)\.(?:mp3|wav|ogg|m4a)$/i.exec(file) ?? [];
  if (!name) return undefined;
  const mp3 = `${name}.mp3`;
  const files = await cached([mp3], sourceHash('art/soundFiles.ts'), async () => ({
    [mp3]: await toMp3(compose(name)),
  }));
  return { body: files[mp3]!, type: 'audio/mpeg' };
}
