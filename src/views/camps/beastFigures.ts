import { GreatFish } from '#rules/GreatFish';

/** Either a skeleton and its animation, or a kind of fish that is drawn as a strip of pictures. */
export type Figure = { readonly skeleton: string; readonly move: string; readonly size?: number } | { readonly kind: number };

const young = (look: number): Figure => ({ skeleton: `res/ani/xxdzz/Xunshou_${look}`, move: 'idle' });
const tiger = (move: string): Figure => ({ skeleton: 'res/ani/newfishani/whitetiger', move, size: 0.64 });
const phoenix = (name: string): Figure => ({ skeleton: `SpineFish/${name}`, move: 'animation', size: 0.62 });

/** For each beast, its figures at the five stages. Grown beasts look as they do in the sea. */
export const beastFigures: Readonly<Record<number, readonly Figure[]>> = {
  1: [
    young(4),
    { kind: GreatFish.JadeKirin },
    { kind: GreatFish.AzureKirin },
    { kind: GreatFish.VioletKirin },
    { kind: GreatFish.AshFireKirin },
  ],
  2: [young(3), young(7), young(8), tiger('1'), tiger('5')],
  3: [young(1), young(6), young(9), phoenix('bingfenghuang'), young(12)],
  4: [young(2), young(5), young(10), phoenix('huofenghuang'), young(11)],
};
