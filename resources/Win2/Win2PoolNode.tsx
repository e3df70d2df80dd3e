/*
 * Covers the screen with a dark fill that blocks input and shows one of five dolls over a row of
 * ten digits. The faces are generated from `grades`, and light, rays and glints grow with the
 * grade. The component picks a face through `grade` and reaches the digits as one group through
 * `digits`.
 */
import type { Node as EngineNode } from '#engine/Node';
import { InputBlocker } from '#engine/touch/InputBlocker';
import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { Win2PoolNode } from '#views/fishing/pools/Win2PoolNode';

/** The light behind the doll and the doll's size, from the smallest share to the greatest. */
const grades = [
  { light: 0x8ad8ff, size: 1.9 },
  { light: 0x8af0a0, size: 2 },
  { light: 0xffd85a, size: 2.1 },
  { light: 0xe08aff, size: 2.2 },
  { light: 0xff8a5a, size: 2.3 },
];
/**
 * Each entry is both the name of a face and the number in the doll's picture path. The list must
 * run parallel to `grades`, because the two are matched by index.
 */
const ways = ['1', '2', '3', '4', '5'] as const;
/**
 * Serves both the digits and the glints. The digits stand at (i - 4.5) * 74, from -333 to 333, so
 * the row is centred on the frame, which is 800 wide.
 */
const places = Array.from({ length: 10 }, (_, i) => i);

/** A doll has found a share of her pool. Its digits roll in one after the other. */
export default prefab(Win2PoolNode, ({ Faces, Fill, Frame, Glint, Light, Node, Picture, Rays, Spine, Text }) => (
  <Node>
    <Fill color={0x041024} opacity={190} width={3000} height={2000} parts={[part(InputBlocker)]} />
    <Faces
      bind="grade"
      y={90}
      ways={Object.fromEntries(
        ways.map((way, i) => {
          // The defaults satisfy the type check on the index. A sixth way without a grade would
          // get black light and a doll of size 1.
          const { light = 0, size = 1 } = grades[i] ?? {};
          // From the first to the last grade the rays widen from 720 to 1000 and the glints rise
          // from 2 to 6. The glints are 2.4 radians apart on an ellipse: the second is at about x
          // = -140, y = 101 and starts after 0.3, so they neither bunch up nor flash together.
          return [
            way,
            <Node>
              <Rays width={720 + i * 70} color={light} />
              <Light width={460 + i * 40} height={420 + i * 30} color={light} />
              <Spine src="res/ani/glow" play="animation" loop={false} scale={1.2 + i * 0.15} />
              <Node parts={[popsUp(0.15)]}>
                <Picture src={`res/img/qixi/doll_${way}`} scale={size} />
              </Node>
              {places.slice(0, 2 + i).map((at) => (
                <Glint x={Math.cos(at * 2.4) * 190} y={Math.sin(at * 2.4) * 150} after={at * 0.3} />
              ))}
            </Node>,
          ];
        }),
      )}
    />
    <Node bindNode="action" y={-170}>
      <Frame look="prize" width={800} height={130} />
      {places.map((i) => (
        <Text bindAll="digits" string="0" font="res/font/pool" size={74} x={(i - 4.5) * 74} />
      ))}
    </Node>
  </Node>
));

/**
 * The score has eight digits for ten places, so the picture also shows how unused places look.
 */
export const sample = (root: EngineNode) => root.getComponent(Win2PoolNode)?.setWinInfo({ ID: 8372, Score: 12_345_678 });
