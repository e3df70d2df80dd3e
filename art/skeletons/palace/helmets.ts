/*
 * Draws three helmets as functions with the same parameters, so that a caller can swap one for
 * another. Each joins its parts from back to front: feathers, fins or roof and the metal shell
 * come before the golden brim, and a pearl on the forehead comes last. They use the same `piece`
 * tool as the heads, which keeps the outlines alike.
 */
import { line, slant, smooth } from '../../draw';
import { at, symmetric } from '../points';
import { type Piece, pearl } from './heads';

/**
 * The gold does not depend on `metal` or `plume`, so the trimmings look the same on every helmet,
 * whatever colours the officer has.
 */
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');

/** The officers' helmets. Their lower edge is at (0,0), on the forehead. */
export const helmets = {
  /** A fan of flames over the forehead. */
  crest: (piece: Piece, metal: string, plume: string, ink: string) =>
    piece('-8,-40 -16,-78 0,-112 0,-112 16,-78 8,-40', plume) +
    piece(symmetric('0,-58 -30,-48 -50,-20 -54,6 -54,6 -26,-6 0,-12'), metal, line('M-30 -44L-24 -4M30 -44L24 -4', '#ffffff70', 5)) +
    piece(symmetric('0,-44 0,-44 -12,-22 -34,-30 -62,-22 -78,-38 -78,-38 -72,-8 -54,10 -54,10 -24,-2 0,-4'), gold) +
    pearl(0, -18, 8, ink, '#ff7a9a', '#b01048'),
  /** Fins like wings on both sides. */
  winged: (piece: Piece, metal: string, plume: string, ink: string) =>
    [-1, 1]
      .map((side) =>
        piece(
          at(0, 0, '44,-10 62,-44 94,-72 94,-72 88,-48 104,-42 104,-42 86,-22 94,-10 94,-10 58,8', side),
          plume,
          line(smooth(at(0, 0, '54,-8 74,-36 90,-62', side), false), '#ffffff90', 3.4),
        ),
      )
      .join('') +
    piece(symmetric('0,-62 -30,-52 -52,-22 -54,8 -54,8 -26,-6 0,-10'), metal) +
    piece(symmetric('0,-92 0,-92 -12,-60 -9,-24 0,-2'), gold) +
    piece(symmetric('0,-12 -28,-10 -58,6 -56,14 -28,2 0,0'), gold) +
    pearl(0, -34, 7, ink, '#5ff0ff', '#1a78d0'),
  /** A pagoda roof with bells. */
  tiered: (piece: Piece, metal: string, plume: string, ink: string) =>
    piece(symmetric('0,-124 0,-124 -9,-100 -12,-84 0,-80'), gold) +
    piece(symmetric('0,-90 -26,-82 -46,-62 -46,-62 -26,-56 0,-54'), plume) +
    piece(symmetric('0,-64 -28,-58 -42,-30 -46,0 0,-8'), metal) +
    piece(symmetric('0,-26 -30,-20 -72,-12 -72,-12 -52,8 -26,-2 0,-4'), gold) +
    [-68, 68].map((x) => line(`M${x} -10L${x} 6`, ink, 4) + pearl(x, 10, 5, ink, '#ffcf3a', '#c4640f')).join('') +
    pearl(0, -40, 8, ink, '#9affc0', '#0f8a5a'),
};
