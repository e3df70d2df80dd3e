import { inset, picture, place } from '#art/draw';
import bluetang from '../../Game/fishuv/fishgroup1/bluetang.art';
import butterflyfish from '../../Game/fishuv/fishgroup1/butterflyfish.art';
import clownfish from '../../Game/fishuv/fishgroup1/clownfish.art';
import lionfish from '../../Game/fishuv/fishgroup1/lionfish.art';
import turtle from '../../Game/fishuv/fishgroup1/turtle.art';

/** A fish in the size that it has in the reef. The game bends it, so its tail must be straight, as it almost is in the second frame. */
function guest(frame = '', scale = 1): string {
  const [, width = 0, height = 0] = (/width="([\d.]+)" height="([\d.]+)"/.exec(frame) ?? []).map(Number);
  return picture(width * scale, height * scale, place(0, 0, inset(frame, 'g'), { scale }));
}

/** The fish around the treasure of the login screen. */
export default {
  turtle: guest(turtle.turtle_4, 1.15),
  lionfish: guest(lionfish.lionfish_2, 1.6),
  clownfish: guest(clownfish.clownfish_2, 1.25),
  butterflyfish: guest(butterflyfish.butterflyfish_2, 1.1),
  bluetang: guest(bluetang.bluetang_2, 1.2),
};
