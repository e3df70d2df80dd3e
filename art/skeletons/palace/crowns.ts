/*
 * Maps each rank to a function that draws its crown from gold pieces, engraved threads and gems.
 * The record type demands an entry for every level of `Dress`, so a new rank doesn't compile
 * without a crown. `jewel` is spread into the last two parameters of `gem`, and must therefore be
 * a pair of main colour and dark colour.
 */
import { eachSide, lines } from '../../draw';
import { at, symmetric } from '../points';
import { gem, gold, ink, piece, thread } from './finery';
import type { Dress } from './wardrobe';

/** Her crowns. The higher her rank, the higher the crown. */
export const crowns: Record<Dress['level'], (dress: Dress) => string> = {
  1: ({ jewel }) => piece(symmetric('0,-202 0,-202 -9,-186 -22,-190 -36,-178 -34,-168 -16,-176 0,-174'), gold) + gem(0, -184, 6, ...jewel),
  // The pendant's chain ends at y = -128. Its gem comes later and reaches up to -130 with its ink,
  // so it hides that end.
  2: ({ jewel }) =>
    piece(
      symmetric('0,-244 0,-244 -11,-210 -28,-228 -28,-228 -30,-202 -52,-210 -52,-210 -50,-172 -26,-180 0,-184'),
      gold,
      eachSide((side) => thread(at(0, 0, '8,-184 14,-204', side), '#b8560c', 3) + thread(at(0, 0, '28,-180 34,-196', side), '#b8560c', 3)),
    ) +
    gem(0, -204, 8, ...jewel) +
    eachSide(
      (side) =>
        gem(side * 28, -192, 5, '#ffffff', '#b8d0f0') +
        lines(`M${side * 52} -170L${side * 58} -128`, [ink, 5], ['#ffe27a', 2.4]) +
        gem(side * 58, -122, 5, ...jewel),
    ),
  // The side wings come first, so that the middle piece covers their inner ends. Of the two chains
  // on each side, the outer one starts 14 further out and its gem hangs 12 lower, at -104 instead
  // of -116.
  3: ({ jewel }) =>
    eachSide((side) =>
      piece(
        at(0, 0, '40,-186 66,-206 104,-244 104,-244 102,-214 122,-212 122,-212 104,-190 112,-178 112,-178 76,-168 50,-168', side),
        gold,
        thread(at(0, 0, '50,-178 80,-198 100,-226', side), '#b8560c', 3.4),
      ),
    ) +
    piece(
      symmetric('0,-290 0,-290 -13,-240 -26,-266 -26,-266 -34,-226 -54,-246 -54,-246 -54,-210 -72,-214 -72,-214 -56,-168 -28,-178 0,-182'),
      gold,
      eachSide(
        (side) => thread(at(0, 0, '10,-184 18,-224', side), '#b8560c', 3.4) + thread(at(0, 0, '32,-180 42,-212', side), '#b8560c', 3.4),
      ),
    ) +
    gem(0, -212, 12, ...jewel) +
    gem(0, -246, 6, '#ffffff', '#b8d0f0') +
    eachSide(
      (side) =>
        gem(side * 32, -204, 7, '#5ff0ff', '#1a78d0') +
        [0, 14]
          .map(
            (x, i) =>
              lines(`M${side * (54 + x)} -168L${side * (58 + x)} ${-122 + i * 12}`, [ink, 5], ['#ffe27a', 2.4]) +
              gem(side * (58 + x), -116 + i * 12, 5, ...jewel),
          )
          .join(''),
    ),
};
