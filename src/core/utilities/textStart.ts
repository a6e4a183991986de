/** The first characters of a text. One that is cut doesn't end with half an emoji or half a Khmer letter. */
export function textStart(text: string, length: number): string {
  if (text.length <= length) return text;
  // Firefox has no segmenter before version 125, and older browsers part Khmer letters behind the sign that joins them.
  const end = Intl.Segmenter ? new Intl.Segmenter().segment(text).containing(length)?.index : length;
  return text.slice(0, end).replace(/\p{Cs}$|(.\u17d2)+$/u, '');
}
