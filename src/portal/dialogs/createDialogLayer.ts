/** All dialogs are laid out for this size and scaled with the game, so a text is as large on every phone. */
const width = 854;
const height = 480;

/**
 * The layer of the HTML dialogs. It lives inside the game's box: when an upright phone turns the box, the dialogs turn
 * with it.
 */
export function createDialogLayer(): HTMLElement {
  const box = document.getElementById('gameContainer') ?? document.body;
  const layer = document.createElement('div');
  layer.id = 'portalDialogs';
  layer.style.width = `${width}px`;
  layer.style.height = `${height}px`;
  box.append(layer);
  // The game's lists take every turn of the mouse wheel that reaches the window.
  layer.addEventListener('wheel', (event) => event.stopPropagation(), { passive: true });

  const fit = (): void => {
    const { clientWidth, clientHeight } = box;
    const scale = Math.min(clientWidth / width, clientHeight / height) || 1;
    const left = (clientWidth - width * scale) / 2;
    const top = (clientHeight - height * scale) / 2;
    layer.style.transform = `translate(${left}px, ${top}px) scale(${scale})`;
  };
  new ResizeObserver(fit).observe(box);
  fit();
  return layer;
}
