/*
 * Draws a card with a picture, a title that may wrap and a worth below it. The frame has two ways,
 * a usual one and a great one with a light, and both have the size of the card.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { SeaFish } from '#views/lobby/SeaFish';

/**
 * The texts take their widths from this too: 134 - 6 = 128 for the title and 134 - 14 = 120 for
 * the worth.
 */
const [width, height] = [134, 156];

/** A kind of fish with its name and its worth. */
export default prefab(SeaFish, ({ Node, Frame, Faces, Light, Picture, Text }) => (
  <Node width={width} height={height}>
    <Faces
      bind="frame"
      ways={{
        usual: <Frame look="card" width={width} height={height} />,
        great: (
          <Frame look="own" width={width} height={height}>
            <Light width={126} height={110} y={20} color={0xffc85a} opacity={150} />
          </Frame>
        ),
      }}
    />
    <Picture bind="picture" scale={0.92} y={31} />
    <Text bind="title" text="" size={22} lineHeight={20} outline={dark} width={width - 6} wrap height={42} y={-30} />
    <Text bind="worth" string="" size={22} outline={0x7a3605} fade={0xffd23e} width={width - 14} height={28} y={-60} />
  </Node>
));
