/*
 * Builds the pig from its parts and photographs its march at twelve evenly spaced moments. march
 * and evenly share seconds, so a new length changes both together.
 */
import { figure } from '#art/skeletons/figure';
import { evenly, numbered, photographed } from '#art/skeletons/frames';
import { only } from '#art/skeletons/legend/fighter';
import { march } from '#art/skeletons/legend/pigMoves';
import { pigParts } from '#art/skeletons/legend/pigParts';

/** The pig marches in his old uniform. */
const pig = figure(pigParts('marshal'));
const seconds = 1.8;
const shot = { size: [590, 590], from: [30, -26], scale: 0.88 } as const;

export default numbered('marshalpig', photographed(pig, only(pig.bones, march(seconds, 1)), evenly(seconds, 12), shot));
