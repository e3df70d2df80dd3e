import { ball, clipped, down, line, outlined, oval, type Point, palette, picture, place, polygon, shape } from '#art/draw';
import { text } from '#art/text';

const ink = '#08275a';
const gold = down(...palette.gold);

const disc = (motif: string) =>
  picture(
    84,
    84,
    oval(0, 2, 39, 39, ink) +
      oval(0, 2, 36, 36, '#0b3c86') +
      oval(0, -1, 36, 36, ball('#a8ecff', '#35a4ee 50%', '#1560c4')) +
      clipped('M-30 -12Q0 -34 30 -12Q22 -34 0 -35Q-22 -34 -30 -12Z', shape('M-40 -40H40V0H-40Z', '#ffffff66')) +
      motif,
  );

/** A golden symbol with a dark outline. */
const drawn = (d: string, width: number) => line(d, ink, width + 6) + line(d, '#ffd23e', width);

const circle = (r: number) => `M${-r} 0C${-r} ${-r * 1.33} ${r} ${-r * 1.33} ${r} 0C${r} ${r * 1.33} ${-r} ${r * 1.33} ${-r} 0Z`;

const globe = drawn(`${circle(20)}M-20 0H20M0 -20V20M0 -20C-13 -9 -13 9 0 20C13 9 13 -9 0 -20M-16.5 -10H16.5M-16.5 10H16.5`, 3.2);

const wrench = place(
  0,
  0,
  outlined('M-6 24V-4C-17 -9 -17 -22 -8 -27V-15H8V-27C17 -22 17 -9 6 -4V24Q0 31 -6 24Z', gold, ink, 4) + oval(0, 20, 2.6, 2.6, ink),
  { angle: 42 },
);

const headset =
  drawn('M-20 4V-2C-20 -27 20 -27 20 -2V4M20 10C20 21 12 23 4 23', 4) +
  outlined('M-25 0H-14V17H-20Q-26 16 -25 0ZM25 0H14V17H20Q26 16 25 0Z', gold, ink, 3.4) +
  oval(2, 23, 5.5, 4.5, ink) +
  oval(2, 23, 3, 2.2, '#ffd23e');

const teeth = 8;
const rim = Array.from({ length: teeth * 4 }, (_, i): Point => {
  const angle = ((i + 0.5) / (teeth * 4)) * 2 * Math.PI;
  const far = i % 4 < 2 ? 25 : 18.5;
  return [Math.cos(angle) * far, Math.sin(angle) * far];
});
const gear = outlined(polygon(rim), gold, ink, 4) + oval(0, 0, 10.5, 10.5, ink) + oval(0, 0, 7, 7, '#2f8fe0');

const person =
  outlined('M-22 23C-22 4 -12 0 0 0C12 0 22 4 22 23Q0 30 -22 23Z', gold, ink, 4) +
  oval(0, -12, 14, 14, ink) +
  oval(0, -12, 10.5, 10.5, '#ffd23e');

/** The power symbol. */
const power = drawn('M0 -23V-3M-12 -15C-29 -4 -20 21 0 21C20 21 29 -4 12 -15', 5);

const lines = drawn('M-18 -12H18M-18 1H18M-18 14H18', 5.6);

/** The sign with the age from which players may play the game. */
const badge = (age: string, colour: string) =>
  picture(
    78,
    96,
    outlined('M-36 -45H36V45H-36Z', '#ffffff', ink, 3) +
      shape('M-32 -41H32V20H-32Z', colour) +
      text(age, { size: 32, y: -10, room: 60 }, { fill: '#fff', ink: '#00000050' }) +
      line('M-22 31H22', colour, 7),
  );

/** Round buttons for the edges of a scene. */
export default {
  account: disc(person),
  exit: disc(power),
  language: disc(globe),
  menu: disc(lines),
  repair: disc(wrench),
  service: disc(headset),
  settings: disc(gear),
  age16: badge('16+', '#1f9a4a'),
  age17: badge('17+', '#e0662a'),
};
