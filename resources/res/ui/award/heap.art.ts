/*
 * Draws the treasure with its origin low in the picture.
 */
import { picture } from '#art/draw';
import { heap } from '#art/treasure';

export default { heap: picture(640, 250, heap(290, 170, 5), [320, 215]) };
