/*
 * Joins lanterns, clouds, ingots and blossoms into a title and a corner, which themed combines
 * with the festival settings.
 */
import { onBothSides, place } from '#art/draw';
import { ingot } from '#art/treasure';
import { blossom, cloud, fan, lantern } from '#art/windows/ornaments';
import { themed, titlePlate } from '#art/windows/themed';
import { themes } from '#prefab/kit/themes';

/**
 * The lanterns come after the clouds and the plate, so they hang in front of both.
 */
const title =
  onBothSides(place(186, -16, cloud) + place(206, 20, cloud, { scale: 0.8 })) +
  place(0, -38, fan, { scale: 0.9 }) +
  titlePlate(themes.festival) +
  place(0, -47, blossom) +
  onBothSides(place(206, 22, lantern, { scale: 0.66 }));

/**
 * Later ingots lie over earlier ones, and the blossoms lie on top of the pile.
 */
const corner =
  place(4, -58, lantern, { scale: 1.05 }) +
  place(44, 6, ingot, { scale: 1.15 }) +
  place(12, 8, ingot, { scale: 1.3, angle: -6 }) +
  place(76, 10, ingot, { scale: 0.9, angle: 8 }) +
  place(36, -26, blossom, { scale: 0.95 }) +
  place(62, -16, blossom, { scale: 0.7, angle: 30 });

/** The theme "festival": lanterns, golden clouds and plum blossoms. */
export default themed(themes.festival, title, corner);
