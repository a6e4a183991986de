/** How the canvas box of the design size lies in the window. */
export interface ScreenFit {
  /** Window against design size; the smaller of the two is the scale of the box. */
  scaleX: number;
  scaleY: number;
  /** The available area used for the fit, limited in height by the design's aspect ratio. */
  width: number;
  height: number;
  /** 90 when the phone is held upright and the box is turned clockwise to fill it. */
  rotation: 0 | 90;
  /** Scale of the turned box on top of its own. */
  turnScale: number;
}

interface Size {
  width: number;
  height: number;
}

/** A web view reports no size while it is being created; the screen's size is used then. */
export function windowSize(): Size {
  const { clientWidth, clientHeight } = document.documentElement;
  return {
    width: Math.max(window.innerWidth || 0, clientWidth) || screen.width,
    height: Math.max(window.innerHeight || 0, clientHeight) || screen.height,
  };
}

export function fitToWindow(window: Size, design: Size, mayTurn: boolean): ScreenFit {
  const scaleX = window.width / design.width;
  const scaleY = window.height / design.height;
  const height = scaleY > scaleX ? design.height * scaleX : window.height;
  const upright = mayTurn && window.width < window.height;
  return {
    scaleX,
    scaleY,
    width: window.width,
    height,
    rotation: upright ? 90 : 0,
    turnScale: upright ? Math.min(window.height / window.width, window.width / height) : 1,
  };
}

/** Gives the canvas box and the canvas their size and turn. */
export function applyFit(fit: ScreenFit, design: Size): void {
  const box = document.getElementById('gameContainer');
  if (!box) return;
  const scale = Math.min(fit.scaleX, fit.scaleY);
  const size = { width: `${design.width * scale}px`, height: `${design.height * scale}px` };
  Object.assign(box.style, size, {
    textAlign: 'center',
    position: 'relative',
    margin: '0 auto',
    top: '0',
    left: '0',
    transform: `scale(${fit.turnScale}, ${fit.turnScale}) rotate(${fit.rotation}deg)`,
  });
  const exact = fit.scaleX === 1 && fit.scaleY === 1;
  for (const canvas of box.querySelectorAll<HTMLElement>(':scope > canvas')) {
    Object.assign(canvas.style, size, {
      position: exact ? 'absolute' : 'relative',
      display: exact ? 'block' : 'inline',
    });
  }
}
