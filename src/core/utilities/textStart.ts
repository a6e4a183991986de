/** The first characters of a text. One that is cut doesn't end with half an emoji or half a Khmer letter. */
export function textStart(text: string, length: number): string {
  const end = new Intl.Segmenter().segment(text).containing(length)?.index;
  // Older browsers part Khmer letters behind the sign that joins them.
  return end === undefined ? text : text.slice(0, end).replace(/(.\u17d2)+$/u, '');
}
