/*
 * Lists the friends who came by the player's code, with a count and a share button below. Each
 * Friend is shown by a FriendRow, whose fields are bound to the nodes of the friend prefab, and
 * that prefab is what Rows uses as its row. The list starts without data, and sample fills it.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase, Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { prefab } from '../../src/prefab/kit';
import { dark, inviteWindow } from './pages/invite';
import { chooseTab, Shown } from './pages/Shown';

interface Friend {
  name: string;
  vip: number;
}

/** Every friend brings the same awards as they grow. */
class FriendRow extends RowBase<Friend> {
  /**
   * These three fields have no initial value here. The friend prefab ties them to its nodes by
   * bind, so a field and its bind must be renamed together.
   */
  readonly words!: Label;
  readonly badge!: Label;
  readonly awards!: ItemStrip;

  /**
   * Sets every part that depends on the friend, so a row given another one keeps nothing of the
   * last.
   */
  show({ name, vip }: Friend): void {
    this.words.string = name;
    this.badge.string = `VIP${vip}`;
    // The same for all friends. Seven cells of 68 with gaps of 8 take 524 of the row's 880.
    this.awards.fill([
      [0, 50_000],
      [0, 100_000],
      [1, 30],
      [2, 300],
      [10018, 1],
      [2, 2100],
      [0, 800_000],
    ]);
  }
}

const friend = prefab(FriendRow, ({ Node, Frame, Head, Text, Items }) => (
  <Node width={880} height={96}>
    <Frame look="row" width={874} height={92} />
    <Head scale={0.78} x={-386} />
    <Text bind="words" string="" size={24} align="left" outline={dark} width={200} height={34} x={-336} y={15} />
    <Text bind="badge" string="" size={23} align="left" outline={dark} fade={0xffd23e} x={-336} y={-18} />
    <Items bind="awards" size={68} gap={8} x={158} />
  </Node>
));

/** Who has come by the player's code. */
const page = prefab(Shown, ({ Page, Text, Rows, Button, Row, Picture, Node }) => (
  <Page theme="festival">
    <Rows row={friend} empty="invite_nobody" gap={6} width={892} height={384} y={42} />
    <Row anchor={[0, 0.5]} x={-420} y={-200} gap={12} height={60} fit>
      <Node width={56}>
        <Picture src="res/img/RedPackets/packet" scale={0.3} />
      </Node>
      <Text text="invite_friends" size={27} outline={dark} />
      <Text string="4" size={36} outline={dark} fade={0xffd23e} />
    </Row>
    <Button text="invite_share" width={320} height={74} size={30} x={270} y={-200} click="tapped" />
  </Page>
));

export default inviteWindow(page);

export const sample = (root: Node) => {
  chooseTab(root, 1);
  // VIP levels run 3, 2, 1 and then 3 again. The page's count is a fixed '4', so it has to be
  // changed along with the number of names.
  root
    .getComponentInChildren(Rows)
    ?.fill(['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'].map((name, i): Friend => ({ name, vip: 3 - (i % 3) })));
};
