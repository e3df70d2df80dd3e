import type { Point } from '../Matrix';
import { designHeight } from '../Stage';
import { touches } from '../touch/Touches';
import { isTurned } from './turned';

/** Pixels of a line, for a mouse wheel that counts in lines. */
const lineHeight = 32;

/** Milliseconds between two looks at what lies under the mouse. */
const lookEvery = 80;

/** Brings the fingers, the mouse and its wheel from a canvas to the nodes. */
export function listenToPointers(canvas: HTMLCanvasElement): void {
  let looked = 0;
  canvas.addEventListener('pointerdown', (event) => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    // The canvas hears of the finger until it is lifted, also beyond the edge.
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
  // In another window the mouse can be let go without a word.
  addEventListener('blur', () => touches.cancelAll());
  canvas.addEventListener('wheel', (event) => {
    event.preventDefault();
    const { x, y } = scenePoint(canvas, event);
    const unit = (event.deltaMode === event.DOM_DELTA_LINE ? lineHeight : 1) * scaleOf(canvas);
    touches.wheel(x, y, event.deltaX * unit, event.deltaY * unit);
  });
  // Else a field that has just opened for typing would lose the focus to the page, and a long press would open a menu.
  // Some phones hold a magnifier over what is touched twice, unless the touch itself is taken.
  for (const type of ['mousedown', 'contextmenu', 'touchstart'])
    canvas.addEventListener(type, (event) => event.preventDefault(), { passive: false });
}

/** From a point of the scene to one of the page, in its pixels from the upper left. */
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

/** Design units of one of the page's pixels. */
function scaleOf(canvas: HTMLCanvasElement): number {
  return designHeight / canvas.clientHeight;
}
