import { Canvas, gold } from '#art/ui';

function bubble(): string {
  const art = new Canvas(84, 84);
  const pane = art.ramp([
    [0, '#1d4f96'],
    [1, '#0e2a58'],
  ]);
  return art
    .rect(0, 0, 84, 84, 24, '#3a1a05', 'opacity=".95"')
    .rect(2, 2, 80, 80, 22, art.ramp(gold))
    .rect(6, 6, 72, 72, 18, '#3a1a05')
    .rect(8, 8, 68, 68, 16, pane)
    .rect(10, 10, 64, 64, 14, 'none', 'stroke="#8fd0ff" stroke-opacity=".28" stroke-width="2.5"')
    .toString();
}

/** The arrow's lower part is hidden under the bubble's edge. */
function arrow(): string {
  const art = new Canvas(46, 32);
  return art
    .path('M2 0 H44 L23 31Z', '#3a1a05')
    .path('M5 0 H41 L23 27Z', '#e09a2a')
    .path('M11 0 H35 L23 18Z', '#3a1a05')
    .path('M13.5 0 H32.5 L23 14.5Z', '#0e2a58')
    .toString();
}

/** The bubble of an explanation, and its arrow. */
export default { tip: bubble(), tip_arrow: arrow() };
