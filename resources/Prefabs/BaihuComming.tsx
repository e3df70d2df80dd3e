/*
 * Lays out a short announcement over a dark band. The tiger stands between two cloud layers, so it
 * comes out from behind the front one, and the text lies on top.
 */
import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { Fleeting } from '#views/fishing/effects/Fleeting';

/**
 * Shared by Fleeting and the tiger's last key. It runs in by 1.4, drifts until 3.6 and leaves in
 * the last 0.8 seconds.
 */
const seconds = 4.4;

/** Announces the white tiger: clouds come in, and it jumps out of them. */
export default prefab(null, ({ Fill, Node, Spine, Text }) => (
  <Node name="baihuComming" parts={[part(Fleeting, { seconds })]}>
    <Fill width={1800} height={760} color={0x0a1238} opacity={150} />
    <Spine src="res/ani/holyMonster/shenshouyun" play="1" y={-250} scale={1.2} />
    <Node
      parts={[
        moves(
          {
            x: [
              [0, 1150, 'smooth'],
              [1.4, 0],
              [3.6, -40, 'smooth'],
              [seconds, -1200],
            ],
          },
          false,
        ),
      ]}
    >
      <Spine src="res/ani/newfishani/whitetiger" play="5" scale={[-1.25, 1.25]} y={-40} />
    </Node>
    <Spine src="res/ani/holyMonster/shenshouyun" play="1" y={-330} scale={[-1.3, 1.3]} />
    <Text text="fish_6100" size={62} outline={0x3a0410} fade={0xffc62e} width={900} height={90} y={-104} />
  </Node>
));
