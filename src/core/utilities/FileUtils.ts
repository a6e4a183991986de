const IMAGES = ['jpeg', 'jpg', 'png', 'gif', 'bmp'];
const SOUNDS = ['mp3', 'wav', 'm4a', 'ogg', 'aac', 'mysound'];

/** What a file is, by its extension in small letters. */
export const FileUtils = {
  isImage: (extension: string): boolean => IMAGES.includes(extension),
  isSound: (extension: string): boolean => SOUNDS.includes(extension),
};
