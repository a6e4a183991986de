/** The words of a text, which may run over several lines. */
export const words = (text: string): string[] => text.trim().split(/\s+/);
