import { down, oval, picture, place, shape } from '#art/draw';
import { ink, star } from '#art/items';

const one = (face: string, shine: string) =>
  picture(44, 44, place(0, 2, shape(star(21), ink) + shape(star(16.4), face) + shape(star(9), shine) + oval(-4, -5, 2.6, 2, '#ffffffc0')));

/** Stars for the difficulty of a task: a shining one, and one that is off. */
export default {
  star: one(down('#fffbd0', '#ffd23e 45%', '#f08a14'), '#fff6b8'),
  star_off: one(down('#8a94b8', '#4a5480'), '#6a76a0'),
};
