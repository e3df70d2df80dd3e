/*
 * Builds the white tiger with a tinted far side, and keeps extra pictures beside the normal ones:
 * three looks of the eyes and burning copies of the striped parts.
 */
import { cut } from '#art/skeletons/cut';
import { farSide } from '#art/skeletons/farSide';
import { figure } from '#art/skeletons/figure';
import { eyesCaught, eyesFire, eyesShut } from '#art/skeletons/tiger/head';
import { aflame } from '#art/skeletons/tiger/look';
import { tigerMoves } from '#art/skeletons/tiger/moves';
import { tigerParts } from '#art/skeletons/tiger/parts';
import { stripedPictures } from '#art/skeletons/tiger/wear';

const tiger = farSide(figure(tigerParts), 0x9aa6d8);
const looks = Object.fromEntries(Object.entries({ eyesShut, eyesFire, eyesCaught }).map(([name, drawing]) => [name, cut(drawing, [0, 0])]));
/**
 * These are made from the tiger's own pictures, so the figure has to exist first. Each gets a new
 * name ending in Aflame, which leaves the normal picture in place.
 */
const burning = Object.fromEntries(stripedPictures.map((name) => [`${name}Aflame`, aflame(tiger.pictures[name] ?? '')]));

/** The white tiger. It walks in armour, loses it, and runs in flames at the end. */
export default { ...tiger, pictures: { ...tiger.pictures, ...looks, ...burning }, animations: tigerMoves };
