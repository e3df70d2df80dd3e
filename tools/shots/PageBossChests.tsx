/*
 * Shows four chests for rising strikes, with the one that was reached standing out. Comparing each
 * index with reached settles everything about a chest: earlier ones are dimmed, the equal one gets
 * the bright back, open picture, button and red point, and later ones get a line of text instead.
 * The same index places the marks on the bar below. Contents are added afterwards, when sample
 * fills one strip for each chest.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { breathes } from '../../src/prefab/kit/moves';
import { dark } from './pages/boss';
import { Shown } from './pages/Shown';

/**
 * Order matters: the index also picks the picture, chest_1 to chest_4, and is compared with
 * reached. The best strike shown, 27,300, lies between 20,000 and 50,000, which is index 2. That
 * number, reached and the bar's 0.6 are written separately, so change them together.
 */
const chests = [
  { name: 'tip_397', at: '1,000' },
  { name: 'tip_398', at: '5,000' },
  { name: 'tip_399', at: '20,000' },
  { name: 'tip_400', at: '50,000' },
] as const;
/** The highest that the player's best strike has reached. */
const reached = 2;
/**
 * Shared by chests and bar marks, so that each mark stands under its chest: (i - 1.5) * 222 gives
 * -333, -111, 111 and 333. With backs up to 208 wide, 14 is left between neighbours.
 */
const step = 222;

/** Four chests for the hardest strike of the day: one of them can be had. */
export default prefab(Shown, ({ Window, Text, Bar, Node, Frame, Prize, Light, Picture, Items, Button, RedPoint, Row, Glint }) => (
  <Window theme="treasure" title="game_146" width={980}>
    <Row y={222} gap={12} height={46} fit>
      <Text text="tip_396" size={26} outline={dark} />
      <Text string="27,300" size={36} outline={dark} fade={0xffd23e} />
    </Row>
    {chests.map(({ name }, i) => (
      <Node x={(i - 1.5) * step} y={-6}>
        {i === reached ? (
          <Prize width={208} height={386} color={0x16a08c} rays={0xffe89a} />
        ) : (
          <Frame look="card" width={206} height={376}>
            <Light width={206} height={240} y={70} opacity={130} />
          </Frame>
        )}
        <Text text={name} size={23} lineHeight={25} outline={dark} fade={0xffec9a} width={186} height={52} wrap y={148} />
        <Node y={52} opacity={i < reached ? 130 : 255} parts={i === reached ? [breathes(0.05)] : []}>
          <Picture src={`res/img/prizes/chest_${i + 1}${i === reached ? '_open' : ''}`} scale={1.36} />
        </Node>
        {i === reached && <Glint x={-60} y={110} />}
        <Items size={62} gap={4} y={-66} />
        {i === reached ? (
          <Button text="tip_295" width={180} height={62} y={-152} click="tapped" />
        ) : (
          i > reached && <Text text="tip_403" size={23} color={0xd6f5dc} outline={dark} width={180} height={34} y={-144} />
        )}
        {i === reached && <RedPoint x={84} y={-128} />}
      </Node>
    ))}
    <Bar look="gold" width={870} height={28} value={0.6} y={-224} />
    {chests.map(({ at }, i) => (
      <Node x={(i - 1.5) * step} y={-224}>
        <Frame look={i <= reached ? 'own' : 'well'} width={112} height={40} />
        <Text string={at} size={23} outline={dark} width={96} height={30} y={1} />
      </Node>
    ))}
    <Text text="game_1129" size={22} color={0xd6f5dc} outline={dark} width={880} height={30} y={-264} />
  </Window>
));

export const sample = (root: Node) =>
  root.getComponentsInChildren(ItemStrip).forEach((strip, i) => {
    // Amounts grow with the chest: the first gets 50,000, 5 and 1, the last 50,000 * (1 + 3 * 3) =
    // 500,000, 20 and 4. Three cells of 62 with gaps of 4 take 194 of the card's 206, so there is
    // no room for a fourth at that size.
    strip.fill([
      [0, 50_000 * (1 + i * 3)],
      [10001, 5 * (i + 1)],
      [11001, i + 1],
    ]);
  });
