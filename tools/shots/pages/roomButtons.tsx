import { digits, outline, sideCaption } from '../../../resources/Prefabs/room/rows';
import { prefab } from '../../../src/prefab/kit';
import { breathes } from '../../../src/prefab/kit/moves';
import { Shown } from './Shown';

// What comes to the room's sides. They never hold more than five buttons one below the other: whatever is always there folds
// behind one, and only what runs for a while stands beside them.

const caption = { ...sideCaption, y: -45, font: digits } as const;
const place = { width: 84, height: 118 } as const;

/** Events of some minutes, side by side at the right edge; those that don't run leave no gap. */
export const running = prefab(Shown, ({ Countdown, Frame, Node, Picture, PictureButton, RedPoint, Row, Text }) => (
  <Row anchor={[1, 0.5]} height={118} gap={8} fit>
    <Node name="king" {...place}>
      <PictureButton src="res/ui/room/fishing_king" scale={0.84} click="tapped">
        <Countdown {...caption} shape="minutes" />
      </PictureButton>
      {/* For three seconds, when it begins. */}
      <Node name="bubble" y={78} parts={[breathes(0.04)]}>
        <Frame look="tip" width={250} height={52} />
        <Text text="contest_king_runs" size={22} outline={outline} width={226} height={34} />
        <Picture src="res/ui/kit/tip_arrow" y={-30} />
      </Node>
    </Node>
    <Node name="bet" {...place}>
      <PictureButton src="res/ui/room/bet_toad" scale={0.84} click="tapped">
        <Countdown {...caption} shape="minutes" color={0xffe37a} />
      </PictureButton>
    </Node>
    <Node name="posts" {...place}>
      <PictureButton src="res/ui/room/star_post" scale={0.84} click="tapped">
        <Text string="3" {...caption} />
      </PictureButton>
      <RedPoint x={27} y={29} scale={0.84} />
    </Node>
  </Row>
));
