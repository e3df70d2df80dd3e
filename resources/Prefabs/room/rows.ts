import type { Key } from '#engine/animation/SkeletonSource';
import { Sprite } from '#engine/draw/Sprite';
import { InputBlocker } from '#engine/touch/InputBlocker';
import { moves } from '#prefab/kit/moves';
import { part, picture } from '#prefab/Spec';

/** The outline of the letters on the room's buttons, which makes them readable on any sea. */
export const outline = 0x04122b;
/** The font for numbers that change while the player fires. */
export const digits = 'res/font/seat';

/** A row that opens to the right of its button. */
export const foldedRow = {
  x: 62,
  y: -14,
  height: 122,
  anchor: [0, 0.5],
  gap: 30,
  padding: 22,
  fit: true,
  active: false,
  parts: [
    part(Sprite, { type: 'sliced', borders: [30, 30, 30, 30], customSize: true, frame: picture('res/ui/room/item_bar') }),
    // A tap that misses a button of the row shouldn't fire a shot.
    part(InputBlocker),
  ],
} as const;

/** The words below a button of such a row, and below the buttons at the sides, which are smaller. A tap on them works, too. */
export const rowCaption = { size: 22, color: 0xffffff, outline, y: -50, width: 114, height: 30 } as const;
export const sideCaption = { size: 26, color: 0xffffff, outline, y: -54, width: 116, height: 34 } as const;

const comes: Key[] = [
  [0, 0.01],
  [0.2, 1],
  [5.2, 1],
  [5.4, 0.01],
  [8.4, 0.01],
];
/** The movement of a hint over the title of a panel at the upper edge, which appears now and then. */
export const comesUp = moves({ scaleX: comes, scaleY: comes });

/**
 * The numbers that show pools on the panels at the upper edge: the first for wide screens, the second, below the character's face, for
 * narrow ones. Both grow as fast as the pools on the server.
 */
const pool = { step: 8, every: 0.05 } as const;
export const poolNumber = { ...pool, font: 'res/font/jin25', size: 38, width: 370, height: 44 } as const;
export const smallPoolNumber = { ...pool, font: digits, size: 21, width: 118, height: 30 } as const;
