/** Shrinks a text until it fits its box. */
export function AutoTextFill(container: HTMLElement, largest: number): void {
  setTimeout(() => {
    const text = [...container.querySelectorAll<HTMLElement>('span')].find((span) => span.offsetParent !== null);
    if (!text) return;
    const { clientHeight: height, clientWidth: width } = container;
    let size = largest;
    do {
      text.style.fontSize = `${size}px`;
      size--;
    } while ((text.offsetHeight > height || text.offsetWidth > width) && size > 3);
    Object.assign(container.style, { fontSize: `${size}px`, height: `${height}px`, lineHeight: `${height}px` });
  }, 500);
}
