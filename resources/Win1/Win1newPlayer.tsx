import type { Key } from '#engine/animation/SkeletonSource';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { moves, popsUp } from '#prefab/kit/moves';
import { Win1Newplayer } from '#views/guide/Win1Newplayer';

/** The box jumps when its lid flies up. */
const springs: Key[] = [
  [0, 0.86, 'smooth'],
  [0.14, 1.18, 'smooth'],
  [0.28, 0.95, 'smooth'],
  [0.4, 1],
];

/** Welcomes a new player. It is the first window in the lobby. */
export default prefab(Win1Newplayer, ({ Window, Faces, Node, TapArea, Rays, HeroPlace, Spine, Picture, Speech, Button, Glint, Text }) => (
  <Window theme="everyday" title="mail_welcome" close="onClose" width={780} height={560}>
    <Faces
      bind="stage"
      shown="box"
      ways={{
        box: (
          <TapArea width={420} height={320} y={34} click="onGetgfitClick">
            <Rays width={460} color={0xffe07a} />
            <Picture src="res/ui/page/box_shut" scale={2.1} />
            <Glint x={86} y={66} />
            <Glint x={-92} y={20} after={1.4} />
            <Text text="ui_welcome_box" size={25} color={0xffe27a} outline={dark} width={420} height={36} y={-158} />
          </TapArea>
        ),
        open: (
          <Node y={34}>
            <Rays width={620} color={0xffe07a} parts={[popsUp()]} />
            <Node parts={[moves({ scaleX: springs, scaleY: springs }, false)]}>
              <Picture src="res/ui/page/box_ready" scale={2.1} />
            </Node>
            <Glint x={30} y={96} />
            <Glint x={-64} y={70} after={0.2} />
          </Node>
        ),
        guide: (
          <Node late>
            <HeroPlace x={-248} y={-214}>
              <Spine src="res/ani/captain" play="point" loop={false} then="idle" scale={[-0.98, 0.98]} />
            </HeroPlace>
            <Speech text="ui_welcome" width={440} height={176} size={26} x={98} y={64} />
            <Button text="ui_quick" look="yellow" width={270} height={78} size={32} y={-196} click="onStartclick" />
          </Node>
        ),
      }}
    />
  </Window>
));

/** For pictures of the window: opens the box. */
export const sample = (root: EngineNode) => root.getComponent(Win1Newplayer)?.onGetgfitClick();
