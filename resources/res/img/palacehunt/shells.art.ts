import { lines, picture, shape } from '#art/draw';
import { huntShell, shellEdge } from '#art/huntShell';

/** The shells that contain the palace's prizes, and the light that runs from one to the next. */
export default {
  shell: picture(140, 140, huntShell),
  shell_lit: picture(164, 164, lines(shellEdge, ['#ff8a1e', 15], ['#ffe04a', 9], ['#ffffff', 3.4]) + shape(shellEdge, '#fff6b048')),
};
