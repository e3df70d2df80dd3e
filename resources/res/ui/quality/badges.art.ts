import { ball, lines, oval, picture, polygon, shape } from '#art/draw';
import { text } from '#art/text';

const ink = '#071a38';
const shield = polygon([
  [-19, -16],
  [0, -22],
  [19, -16],
  [17, 9],
  [0, 22],
  [-17, 9],
]);

const badge = (letter: string, light: string, dark: string) =>
  picture(
    52,
    56,
    lines(shield, [ink, 9], ['#ffd76a', 4.5]) +
      shape(shield, ball(light, dark)) +
      oval(0, -9, 13, 6, '#ffffff40') +
      text(letter, { size: letter.length > 1 ? 22 : 27, y: -1, room: 34 }, { fill: '#ffffff', ink, outline: 0.14 }),
  );

/** Badges for the quality of a cannon. */
export default {
  quality1: badge('B', '#8fe0ff', '#1f6fd0'),
  quality2: badge('A', '#e3b0ff', '#7a2ad0'),
  quality3: badge('S', '#ffe08a', '#e0761a'),
  quality4: badge('SS', '#ffb0a0', '#d42a2a'),
  quality5: badge('EX', '#ffffff', '#f0308a'),
};
