/*
 * Builds the black tortoise with a tinted far side, and adds looks for the eyes of both animals
 * and stone copies of three parts to its pictures.
 */
import { cut } from '#art/skeletons/cut';
import { farSide } from '#art/skeletons/farSide';
import { figure } from '#art/skeletons/figure';
import { petrified } from '#art/skeletons/petrified';
import { eyesCaught, eyesGlow, eyesShut, eyesTired, snakeEyeCaught } from '#art/skeletons/tortoise/head';
import { tortoiseMoves } from '#art/skeletons/tortoise/moves';
import { tortoiseParts } from '#art/skeletons/tortoise/parts';

const tortoise = farSide(figure(tortoiseParts), 0xa898c8);
/**
 * The name of each import becomes the name of its picture, so renaming one here changes the key.
 */
const looks = Object.entries({ eyesCaught, eyesGlow, eyesShut, eyesTired, snakeEyeCaught }).map(([name, drawing]) => [
  name,
  cut(drawing, [0, 0]),
]);
/**
 * Each copy is made from the finished picture of its part, so shell gives shellStone and stays as
 * it was.
 */
const stone = ['shell', 'coil', 'mountain'].map((name) => [`${name}Stone`, petrified(tortoise.pictures[name] ?? '')]);

/** The black tortoise, a grumpy old master with a mountain and a snake on its back. */
export default { ...tortoise, pictures: { ...tortoise.pictures, ...Object.fromEntries([...looks, ...stone]) }, animations: tortoiseMoves };
