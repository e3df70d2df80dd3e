import { line, oval, place, shape } from '#art/draw';
import { glint, icon, ink, post, star, thing } from '#art/items';

/** A heavy bomb. */
const warhead = (metal: string, paint: string, mark: string) =>
  icon(
    place(
      1,
      1,
      thing('-14,12 -14,12 -30,28 -31,44 -31,44 -12,38', paint) +
        thing('14,12 14,12 30,28 31,44 31,44 12,38', paint) +
        post('0,-47 0,-47 13,-31 19,-8 18,32 18,32 11,41 11,41 -11,41 -11,41 -18,32 -18,32 -19,-8 -13,-31', metal) +
        post('-20,-6 -20,-6 0,-1 20,-6 20,-6 20,20 20,20 0,25 -20,20 -20,20', paint, 3) +
        place(0, 9.5, mark) +
        line('M-8 -27Q-12 -20 -13 -13', '#ffffffd0', 4),
      { angle: 36, scale: 0.86 },
    ) + glint(24, -15, 9),
  );

const starred = shape(star(10), ink) + shape(star(8), '#fff6c0');
const clock = oval(0, 0, 11, 11, ink) + oval(0, 0, 8.8, 8.8, '#f2fbff') + line('M0 -5.4L0 0L4 2.4', ink, 2.4);

export default {
  /** The time bullet. */
  item_10004: warhead('#4fd8e8', '#8a5cf0', clock),
  /** The bronze, the silver and the golden bomb. */
  item_10016: warhead('#d98a4a', '#8c4a26', starred),
  item_10017: warhead('#c4d4e8', '#4a78c8', starred),
  item_10018: warhead('#ffc62e', '#e0402e', starred),
};
