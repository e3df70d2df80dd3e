/*
 * Builds four item icons from one shared bomb drawing that varies by its two colours and, for the
 * first, an extra clock face.
 */
import { bomb } from '#art/bomb';
import { line, oval, place } from '#art/draw';
import { glint, icon, ink } from '#art/items';

/**
 * The glint is added outside the tilted group, so it keeps its own place and angle.
 */
const leaning = (drawing: string) => icon(place(1, 1, drawing, { angle: 36, scale: 0.86 }) + glint(24, -15, 9));
const clock = oval(0, 0, 11, 11, ink) + oval(0, 0, 8.8, 8.8, '#f2fbff') + line('M0 -5.4L0 0L4 2.4', ink, 2.4);

export default {
  /** The time bullet. */
  item_10004: leaning(bomb('#4fd8e8', '#8a5cf0', clock)),
  /** The bronze, the silver and the golden bomb. */
  item_10016: leaning(bomb('#d98a4a', '#8c4a26')),
  item_10017: leaning(bomb('#c4d4e8', '#4a78c8')),
  item_10018: leaning(bomb('#ffc62e', '#e0402e')),
};
