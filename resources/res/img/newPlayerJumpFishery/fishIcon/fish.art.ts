import { bigFishIcon, fishIcon } from '../../../../../tools/art/fishIcon';
import bluetang from '../../../../Game/fishuv/fishgroup1/bluetang.art';
import butterflyfish from '../../../../Game/fishuv/fishgroup1/butterflyfish.art';
import clownfish from '../../../../Game/fishuv/fishgroup1/clownfish.art';
import flounder from '../../../../Game/fishuv/fishgroup1/flounder.art';
import jellyfish from '../../../../Game/fishuv/fishgroup1/jellyfish.art';
import lanternfish from '../../../../Game/fishuv/fishgroup1/lanternfish.art';
import lionfish from '../../../../Game/fishuv/fishgroup1/lionfish.art';
import pufferfish from '../../../../Game/fishuv/fishgroup1/pufferfish.art';
import seahorse from '../../../../Game/fishuv/fishgroup1/seahorse.art';
import turtle from '../../../../Game/fishuv/fishgroup1/turtle.art';
import crocodile from '../../../../SpineFish/crocodile.skeleton';
import dragonfish from '../../../../SpineFish/dragonfish.skeleton';
import manta from '../../../../SpineFish/manta.skeleton';
import shark from '../../../../SpineFish/shark.skeleton';
import swordfish from '../../../../SpineFish/swordfish.skeleton';
import kulou from '../../../ani/newfishani/kulou.skeleton';

// His tentacles end below the picture, and the renderer fails on clipped parts that lie outside.
const bust = { ...kulou, slots: kulou.slots.filter(({ name }) => !name.startsWith('leg')) };
const king = bigFishIcon(bust, 0.23, 0, -180);

/** By the fish's kind. */
export default {
  1: fishIcon(clownfish.clownfish_0),
  2: fishIcon(bluetang.bluetang_0),
  3: fishIcon(butterflyfish.butterflyfish_0),
  4: fishIcon(seahorse.seahorse_0),
  5: fishIcon(lanternfish.lanternfish_0),
  6: fishIcon(flounder.flounder_0),
  7: fishIcon(pufferfish.pufferfish_0),
  8: fishIcon(jellyfish.jellyfish_0),
  9: fishIcon(lionfish.lionfish_0),
  10: fishIcon(turtle.turtle_0),
  22: bigFishIcon(swordfish, 0.24),
  34: bigFishIcon(shark, 0.24),
  35: bigFishIcon(manta, 0.27, -20),
  36: bigFishIcon(crocodile, 0.24),
  46: bigFishIcon(dragonfish, 0.25),
  1100: king,
  1121: king,
};
