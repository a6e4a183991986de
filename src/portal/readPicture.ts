/** A chosen file as a data address; empty when it can't be read. */
export function readPicture(file: File, onRead: (address: string) => void): void {
  const reader = new FileReader();
  reader.addEventListener('loadend', () => onRead(typeof reader.result === 'string' ? reader.result : ''));
  reader.readAsDataURL(file);
}
