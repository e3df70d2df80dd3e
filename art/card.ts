import { deep } from './cannons/parts';
import { blend, down, line, picture, shape, smooth, solid } from './draw';
import { glint, ink } from './items';

const outline = smooth('-58,-82 -58,-82 58,-82 58,-82 64,-76 64,-76 64,76 64,76 58,82 58,82 -58,82 -58,82 -64,76 -64,76 -64,-76 -64,-76');
/** The coloured middle of a card. */
export const cardPane = 'M-50 -68L50 -68L50 68L-50 68Z';

/** A card that can be turned over, 136 wide and 172 high, with a coloured middle and a cream border. */
export const card = (colour: string, drawing: string) =>
  picture(
    140,
    176,
    solid(outline, down('#ffffff', '#fff0cc 60%', '#f0d09a'), ink, 5) +
      line(cardPane, deep(colour), 5) +
      shape(cardPane, down(blend(colour, '#ffffff', 0.35), `${colour} 55%`, deep(colour))) +
      drawing +
      glint(46, -66, 10),
  );
