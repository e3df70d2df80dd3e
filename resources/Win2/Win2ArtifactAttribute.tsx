/*
 * Shows one artifact at the left, with arrows to turn to its neighbours, and a table of five
 * advantages at the right. The three artifacts lie at the same place and are bound together as
 * views, so the view has to show one at a time. Each table row adds one node or text to rows,
 * txt_info, txt_now and txt_next, so the same index in these lists means the same row. Below, the
 * faces of way offer activating, upgrading or a note for the top level, and the cost stands beside
 * them. The arrows pass '-1' and '1' to onTurn as strings.
 */
import { ArtifactData } from '#data/ArtifactData';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2ArtifactAttribute } from '#views/artifacts/Win2ArtifactAttribute';
import { artifact } from '../Prefabs/artifact';

/**
 * The centres of the two value columns, measured from the middle of the window. The table rows lie
 * in a column at x 178, so they subtract 178 and place their texts at 40 and 168. If that column
 * moves, the subtraction must change with it, or the values leave their headings.
 */
const [now, next] = [218, 346];
/**
 * Activating and upgrading share this style and also the handler, so onGrow is called for both and
 * receives nothing here that tells them apart.
 */
const button = { width: 208, height: 76, size: 32, click: 'onGrow' } as const;

/** An artifact's advantages now and at the next level, and the price of that level. */
export default prefab(Win2ArtifactAttribute, ({ Window, Prize, Frame, Text, Arrow, Item, Button, Node, Use, Column, Faces, Glint }) => (
  <Window theme="treasure" title="title_artifacts" width={940}>
    <Prize width={330} height={500} x={-266} y={-14} color={0xd8552a} rays={0xffd86a}>
      {[1, 2, 3].map((kind) => (
        <Use bindAll="views" prefab={artifact(kind)} scale={0.94} y={-104} />
      ))}
      <Glint x={-100} y={60} />
      <Glint x={104} y={130} after={1.5} />
    </Prize>
    <Arrow x={-416} y={-14} click={['onTurn', '-1']} />
    <Arrow right x={-116} y={-14} click={['onTurn', '1']} />

    <Frame look="panel" width={528} height={346} x={178} y={62} />
    <Frame look="own" width={134} height={342} x={next} y={62} />
    <Text bind="level" string="" size={25} outline={dark} x={now} y={206} />
    <Text text="game_1640" size={23} outline={dark} fade={0xffd23e} width={112} height={34} x={next} y={206} />
    <Column gap={5} fit width={528} height={276} x={178} y={38}>
      {[1, 2, 3, 4, 5].map(() => (
        <Node bindNodes="rows" width={528} height={50}>
          <Frame look="row" width={348} height={50} x={-84} />
          <Text bindAll="txt_info" text="" size={22} lineHeight={22} align="left" outline={dark} width={252} height={48} wrap x={-244} />
          <Text bindAll="txt_now" string="" size={25} outline={dark} x={now - 178} />
          <Text bindAll="txt_next" string="" size={26} outline={dark} fade={0x9aff7a} x={next - 178} />
        </Node>
      ))}
    </Column>

    <Frame look="row" width={528} height={116} x={178} y={-188} />
    <Faces
      bind="way"
      x={178}
      y={-188}
      ways={{
        activate: <Button bind="activate" text="game_957" {...button} x={148} />,
        upgrade: <Button text="tip_589" {...button} x={148} />,
        top: <Text text="game_1632" size={28} outline={dark} fade={0xffd23e} width={490} height={60} />,
      }}
    />
    <Item bind="cost" look={null} size={84} x={112} y={-178}>
      <Text text="game_1641" size={23} align="left" color={soft} outline={dark} width={140} height={56} wrap x={-182} y={-10} />
      <Text bind="count" string="" size={23} outline={dark} y={-48} />
    </Item>
  </Window>
));

/**
 * Sets shared artifact data instead of touching a view. There are three levels, as many as the
 * artifacts in the window, and the last is 0.
 */
export const sample = () => ArtifactData.setLevels([5, 3, 0]);
