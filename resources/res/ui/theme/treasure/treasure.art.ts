import { onBothSides, place } from '#art/draw';
import { heap } from '#art/treasure';
import { jewel, skull, sword } from '#art/windows/ornaments';
import { themed, titlePlate } from '#art/windows/themed';
import { themes } from '#prefab/kit/themes';

const emerald = jewel('#2fd08a');

/** The theme "treasure", the gold of pirates: swords behind the title, and a skull above it. */
const title =
  onBothSides(place(198, -2, sword, { angle: -97, scale: 0.98 })) +
  titlePlate(themes.treasure) +
  place(0, -52, skull) +
  onBothSides(place(178, 0, emerald, { scale: 0.82 }));

const corner =
  place(56, 12, heap(54, 34, 3)) +
  place(42, 14, heap(66, 22, 6)) +
  place(32, -44, emerald, { angle: -18, scale: 0.95 }) +
  place(82, -22, emerald, { angle: 20, scale: 0.72 });

export default themed(themes.treasure, title, corner);
