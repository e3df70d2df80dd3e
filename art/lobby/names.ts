import { down } from '../draw';
import { textPicture } from '../text';

/** The names of the rooms in the order of their levels, and of the temple's two modes. */
interface Names {
  rooms: readonly [string, string, string, string];
  jade: string;
  golden: string;
}

/** The width that a gate has for its name. */
const room = 176;

const lettering = (light: string, ink: string) => ({ fill: down('#ffffff', `${light} 60%`, light), ink, outline: 0.13 });
const inks = ['#0a3c7c', '#084a40', '#42187c', '#6e0a10'];
const lights = ['#a8ecff', '#b4ffdc', '#ecc8ff', '#ffd890'];

/** The names over the lobby's gates in one language. Long names are written smaller. */
export function gateNames({ rooms, jade, golden }: Names): Record<string, string> {
  const write = (words: string, light = '', ink = '') => {
    const drawn = textPicture(words, 36, lettering(light, ink));
    const [, width = '0'] = /width="([\d.]+)"/.exec(drawn) ?? [];
    return Number(width) > room ? textPicture(words, (36 * room) / Number(width), lettering(light, ink)) : drawn;
  };
  return {
    ...Object.fromEntries(rooms.map((words, i) => [`${i + 1}`, write(words, lights[i], inks[i])])),
    JadeMode: write(jade, '#c8ffb4', '#0c4a24'),
    GoldenMode: write(golden, '#ffe07a', '#6b3208'),
  };
}
