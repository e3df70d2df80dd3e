/*
 * Draws three portraits, each handed to head as a colour and one string of layers ordered from
 * back to front. What lies behind the face comes first, then the face, its features, and last the
 * hat, the hair ornament or the crown. Moving a layer changes what it hides, so new parts belong
 * at their depth in the sum.
 */
import { line, onBothSides, oval, place, shape } from '#art/draw';
import { cheeks, head, look, skin, smile } from '#art/heads';
import { ink, star } from '#art/items';

/**
 * The mouth must follow the beard, which would otherwise cover it. The brim and the hat come after
 * the face and hide the top of the forehead.
 */
const captain = head(
  '#f0a03a',
  skin('0,18 26,20 40,44 -40,44 -26,20', '#2a4a9a') +
    skin('0,-26 19,-20 26,-2 24,14 0,28 -24,14 -26,-2 -19,-20', '#f4b88a') +
    skin('-27,0 -21,4 -12,10 0,7 12,10 21,4 27,0 27,16 17,34 0,41 -17,34 -27,16', '#f4f6fa') +
    look(10, -3, 6.4, '#2a6ab0') +
    skin('0,0 6,5 0,11 -6,5', '#f0906a', 2.2) +
    smile(17, 6, 3.4, true) +
    skin('-30,-13 0,-19 30,-13 24,-7 0,-11 -24,-7', '#16244e', 2.6) +
    skin('-29,-15 -34,-28 -20,-39 0,-41 20,-39 34,-28 29,-15 0,-20', '#f4f6fa', 2.8) +
    place(0, -28, shape(star(8), ink) + shape(star(6), '#ffd23e')),
);

/**
 * The hair has two parts: one behind the neck and face, and a fringe painted over the forehead.
 * The starfish turns around its own middle before it is moved to the hair.
 */
const mermaid = head(
  '#5ad0c8',
  skin('0,-40 26,-33 38,-8 36,22 42,46 -42,46 -36,22 -38,-8 -26,-33', '#f0506a') +
    skin('0,24 20,30 28,46 -28,46 -20,30', '#fad0b0') +
    skin('0,-24 17,-18 23,0 19,16 0,28 -19,16 -23,0 -17,-18', '#fad8b8') +
    skin('0,-32 18,-28 26,-8 24,2 14,-13 0,-18 -8,-12 -20,-4 -25,0 -25,-12 -18,-28', '#ff6a80', 2.6) +
    look(9.4, 2, 7, '#2aa08a') +
    cheeks(14, 12) +
    smile(14, 5, 3.2) +
    `<g transform="translate(18 -23) rotate(14)">${skin('0,-10 0,-10 3,-3 10,-3 10,-3 5,2 7,9 7,9 0,5 -7,9 -7,9 -5,2 -10,-3 -10,-3 -3,-3', '#ffd23e', 2.2)}</g>`,
);

/**
 * The arms come before the body, which covers their inner ends.
 */
const octopus = head(
  '#2a7ad0',
  onBothSides(skin('12,18 26,22 34,12 42,14 42,28 32,34 18,36 6,30', '#a05af0')) +
    skin('0,-34 23,-26 31,-4 24,18 10,26 12,44 -12,44 -10,26 -24,18 -31,-4 -23,-26', '#b06af5') +
    onBothSides(line('M8 32L9 40', '#e8c8ff', 4)) +
    oval(-14, -20, 7, 4, '#ffffffa0') +
    look(11.5, 0, 8.6, '#3a1a7a') +
    cheeks(20, 12, '#ff5ac890') +
    smile(13, 7, 4, true) +
    skin('-15,-27 -15,-27 -18,-41 -18,-41 -8,-34 0,-44 0,-44 8,-34 18,-41 18,-41 15,-27 15,-27 0,-31', '#ffc62e', 2.6) +
    oval(0, -33, 2.8, 2.8, '#f0303c'),
);

/** Portraits that players must win. */
export default { item_10901: captain, item_10902: mermaid, item_10903: octopus };
