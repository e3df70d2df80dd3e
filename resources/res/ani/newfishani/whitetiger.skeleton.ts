import { cut } from '../../../../tools/art/skeletons/cut';
import { farSide } from '../../../../tools/art/skeletons/farSide';
import { figure } from '../../../../tools/art/skeletons/figure';
import { eyesCaught, eyesFire, eyesShut } from '../../../../tools/art/skeletons/tiger/head';
import { aflame } from '../../../../tools/art/skeletons/tiger/look';
import { tigerMoves } from '../../../../tools/art/skeletons/tiger/moves';
import { tigerParts } from '../../../../tools/art/skeletons/tiger/parts';
import { stripedPictures } from '../../../../tools/art/skeletons/tiger/wear';

const tiger = farSide(figure(tigerParts), 0x9aa6d8);
const looks = Object.fromEntries(Object.entries({ eyesShut, eyesFire, eyesCaught }).map(([name, drawing]) => [name, cut(drawing, [0, 0])]));
const burning = Object.fromEntries(stripedPictures.map((name) => [`${name}Aflame`, aflame(tiger.pictures[name] ?? '')]));

/** The white tiger of the west: it walks in armour, loses it, and in the end runs in flames. */
export default { ...tiger, pictures: { ...tiger.pictures, ...looks, ...burning }, animations: tigerMoves };
