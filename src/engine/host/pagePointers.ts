import type { Point } from '../Matrix';
import { designHeight } from '../Stage';
import { touches } from '../touch/Touches';
import { isTurned } from './turned';

/** How many pixels a line has, for mouse wheels that count in lines. */
const lineHeight = 32;

/** Milliseconds between two updates of the mouse pointer's shape. */
const lookEvery = 80;

/** Forwards touches, mouse events and the mouse wheel from a canvas to the nodes. */
export function listenToPointers(canvas: HTMLCanvasElement): void {
  let looked = 0;
  canvas.addEventListener('pointerdown', (event) => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    // The canvas then receives this finger's events until it is lifted, even outside of the canvas.
    canvas.setPointerCapture(event.pointerId);
    const { x, y } = scenePoint(canvas, event);
    touches.start(event.pointerId, x, y);
  });
  canvas.addEventListener('pointermove', (event) => {
    const { x, y } = scenePoint(canvas, event);
    touches.move(event.pointerId, x, y);
    if (event.pointerType !== 'mouse' || event.timeStamp - looked < lookEvery) return;
    looked = event.timeStamp;
    canvas.style.cursor = touches.cursorAt(x, y);
  });
  canvas.addEventListener('pointerup', (event) => {
    const { x, y } = scenePoint(canvas, event);
    touches.end(event.pointerId, x, y);
  });
  canvas.addEventListener('pointercancel', ({ pointerId }) => touches.cancel(pointerId));
  // If the mouse button is released in another window, this page isn't told.
  addEventListener('blur', () => touches.cancelAll());
  canvas.addEventListener('wheel', (event) => {
    event.preventDefault();
    const { x, y } = scenePoint(canvas, event);
    const unit = (event.deltaMode === event.DOM_DELTA_LINE ? lineHeight : 1) * scaleOf(canvas);
    touches.wheel(x, y, event.deltaX * unit, event.deltaY * unit);
  });
  // Without this, a text field that has just opened would lose its focus, and a long press would open a menu. Some phones would also show a
  // magnifier after a double tap, unless 'touchstart' is prevented.
  for (const type of ['mousedown', 'contextmenu', 'touchstart'])
    canvas.addEventListener(type, (event) => event.preventDefault(), { passive: false });
}

/** Converts a point of the scene to one of the page, in CSS pixels from the upper left. */
export function pagePoint(canvas: HTMLCanvasElement, { x, y }: Point): Point {
  const { left, top, right } = canvas.getBoundingClientRect();
  const scale = scaleOf(canvas);
  const [across, down] = [x / scale, (designHeight - y) / scale];
  return isTurned() ? { x: right - down, y: top + across } : { x: left + across, y: top + down };
}

function scenePoint(canvas: HTMLCanvasElement, { clientX, clientY }: MouseEvent): Point {
  const { left, top, right } = canvas.getBoundingClientRect();
  const scale = scaleOf(canvas);
  const [across, down] = isTurned() ? [clientY - top, right - clientX] : [clientX - left, clientY - top];
  return { x: across * scale, y: designHeight - down * scale };
}

/** The number of design units for one CSS pixel. */
function scaleOf(canvas: HTMLCanvasElement): number {
  return designHeight / canvas.clientHeight;
}
