/*
 * Builds a scroll that unrolls from its middle. Between 0.3 and 0.8 seconds the paper widens from
 * 4% to its full width, while the two rollers travel outwards. The titles and the four digits
 * share a node that fades in around the end of that, from 0.7 to 0.9 seconds, so they don't show
 * on a closed scroll.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';
import { SpecialPoints } from '#rules/room/SpecialGame';
import { Win1DragonGirlScorll } from '#views/fishing/dragonGirl/Win1DragonGirlScorll';

const picture = (name: string) => `res/img/longnvduobao/lnzp/${name}`;
/** The scroll begins to unroll and is open at these times, in seconds. */
const [from, to] = [0.3, 0.8];
/**
 * How far from the middle each roller ends. With a side of -1 or 1 they run from x = -24 and 24 to
 * -330 and 330. They use the same times as the paper, and a change to only one of the two would
 * pull them apart.
 */
const reach = 330;

/**
 * All three titles stand at the same spot and start inactive, so only one should be turned on at a
 * time.
 */
const titles = [
  { bindNode: 'title1', text: 'game_46', face: 'caishen_icon' },
  { bindNode: 'titel2', text: 'game_45', face: 'longnv_bk' },
  { bindNode: 'titel3', text: 'game_49', face: 'longnv_ns' },
] as const;

/** A scroll with the points that an event in the dragon girl's sea has brought. */
export default prefab(Win1DragonGirlScorll, ({ Blocker, Light, Node, Picture, Ribbon, Text }) => (
  <Node>
    <Blocker />
    <Light width={980} height={560} color={0xffc85a} opacity={150} />
    <Picture
      src={picture('paper')}
      parts={[
        moves(
          {
            scaleX: [
              [from, 0.04, 'smooth'],
              [to, 1],
            ],
          },
          false,
        ),
      ]}
    />
    <Node
      parts={[
        moves(
          {
            opacity: [
              [to - 0.1, 0],
              [to + 0.1, 255],
            ],
          },
          false,
        ),
      ]}
    >
      {titles.map(({ bindNode, text, face }) => (
        <Node bindNode={bindNode} active={false}>
          <Picture src={picture(face)} x={-216} y={-6} scale={0.94} />
          <Ribbon text={text} size={32} width={430} height={66} y={116} />
        </Node>
      ))}
      {[3, 2, 1, 0]
        .map((place) => (
          <Node x={240 - 104 * place} y={-6}>
            <Picture src={picture('cell')} />
            <Picture bindAll="anis" src="res/ani/reel/shuzi_0" scale={1.3} />
            <Text bindAll="nums" string="0" font="res/font/fishdeadlabel" size={84} x={-10} active={false} />
          </Node>
        ))
        .toReversed()}
    </Node>
    {[-1, 1].map((side) => (
      <Picture
        src={picture('roller')}
        parts={[
          moves(
            {
              x: [
                [from, 24 * side, 'smooth'],
                [to, reach * side],
              ],
            },
            false,
          ),
        ]}
      />
    ))}
  </Node>
));

/**
 * 2640 gives each of the four reels a digit. The reels stand in the tree from right to left: place
 * 0 at x = 240 comes first, and place 3 at 240 - 312 = -72 comes last.
 */
export const sample = (root: EngineNode) => root.getComponent(Win1DragonGirlScorll)?.init(SpecialPoints.Girls, 2640);
