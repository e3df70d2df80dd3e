import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';
import type { TextName } from '#prefab/tag';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/** Words on a ribbon that unrolls at the second `from` and disappears at `end`. */
export const dragonLine = (animation: 'lcg' | 'lsb', text: TextName, from: number, end: number) =>
  prefab(Fleeting, ({ Node, Spine, Text }) => (
    <Node>
      <Spine src="res/ani/bossDragon/lszl" play={animation} loop={false} />
      <Node
        y={-126}
        parts={[
          moves(
            {
              scaleX: [
                [from, 0],
                [from + 0.17, 1.12],
                [from + 0.35, 1],
                [end, 1],
                [end + 0.16, 0],
              ],
            },
            false,
          ),
        ]}
      >
        <Text text={text} size={38} color={0xfff2b0} outline={0x04382c} width={380} height={56} />
      </Node>
    </Node>
  ));

/** Announces the dragon god, who appears when the dragon has been beaten down to its last stage. */
export default dragonLine('lcg', 'dragon_wakes', 0.5, 2.06);

export const sample = (root: EngineNode) => {
  const line = root.getComponent(Fleeting);
  if (line) line.seconds = 2.5;
};
