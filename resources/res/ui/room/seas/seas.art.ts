import { clipped, down, inset, line, picture, place, shape } from '#art/draw';
import { fitted, type Look, type View } from '#art/fishIcon';
import { fishLook } from '#art/fishLooks';
import { board, metal, night } from '#art/hud';
import type { Sea } from '#art/sea/layers';
import dragongirl from '../../../ani/heroes/dragongirl.skeleton';
import kelp from '../../../bg/kelp/sea.art';
import palace from '../../../bg/palace/sea.art';
import wreck from '../../../bg/wreck/sea.art';

/** The size of a card, which is as wide as two of the buttons beside it. */
const [width, height] = [219, 102];
const pane = board(width - 8, height - 8, 16);

/** A sea with its main character. The lower part is free for words and a bar. */
const card = ({ water, far, middle }: Sea, look: Look, view?: View) =>
  picture(
    width,
    height,
    shape(board(width - 2, height - 2, 18), night) +
      clipped(
        pane,
        place(0, -22, inset(water, 'w'), { scale: 0.6 }) +
          place(0, -22, inset(far, 'f'), { scale: 0.45 }) +
          place(0, -22, inset(middle, 'm'), { scale: 0.15 }) +
          place(0, -16, fitted(look, 40, 34, view)) +
          shape(`M${-width} -6H${width}V${height}H${-width}Z`, down(`${night}00`, `${night}d8 30%`, night)),
      ) +
      line(pane, metal, 3),
  );

/** The cards that invite players to the next sea, by the sea's level. */
export default {
  2: card(wreck, ...fishLook(91)),
  3: card(kelp, dragongirl, [1.9, 0, 0.42]),
  4: card(palace, ...fishLook(58)),
};
