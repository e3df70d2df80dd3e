/*
 * Draws a bullet for each entry of `shots`, named by its key, and adds the rocket last, so that it
 * wins if `shots` has a 30 too.
 */
import { bullet } from '#art/cannons/bullet';
import { rocket, shots } from '#art/cannons/shots';

export default {
  ...Object.fromEntries(Object.entries(shots).map(([cannon, shot]) => [`v_zidan${cannon}`, bullet(shot)])),
  v_zidan30: rocket,
};
