/*
 * Offers two packs side by side, next to a mirrored figure of the beast and under a line about
 * buying both. Only the frame and the empty list come from the layout; sample looks up the list
 * and fills it.
 */
import type { Pack } from '#common/forms/PackCard';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { dark } from './pages/boss';
import { Shown } from './pages/Shown';

/** Two packs for the hunt of the black tortoise: who buys both gets more. */
export default prefab(Shown, ({ Window, HeroPlace, Spine, Packs, Frame, Text, Glint }) => (
  <Window theme="treasure" title="side_tortoise_gift" width={980}>
    <HeroPlace rays color={0x86e0b0} width={300} height={330} x={-304} y={-180} />
    <Spine src="res/ani/newfishani/xw" play="yidong" scale={[-0.45, 0.45]} x={-282} y={-30} />
    <Glint x={-390} y={100} />
    <Glint x={-200} y={160} after={1.4} />
    <Frame look="well" width={580} height={74} x={158} y={196} />
    <Text text="game_1349" size={26} lineHeight={31} outline={dark} fade={0xffd23e} width={556} height={66} wrap x={158} y={196} />
    <Packs columns={2} buy="tapped" width={592} height={434} x={158} y={-62} />
  </Window>
));

/**
 * Two packs for columns={2}, so they make a single line; a third would start another. They have
 * three and four awards, which shows cards of unequal content beside each other. satisfies checks
 * the literal against Pack while compiling and does nothing at run time.
 */
export const sample = (root: Node) =>
  root.getComponentInChildren(Rows)?.fill([
    {
      goods: 7002,
      title: 'side_tortoise_gift',
      awards: [
        [0, 6_000_000],
        [1, 280],
        [10767, 2],
      ],
      seal: '+20%',
      limit: [0, 1],
    },
    {
      goods: 7003,
      title: 'side_tortoise_gift',
      awards: [
        [0, 20_000_000],
        [1, 680],
        [10767, 6],
        [10018, 1],
      ],
      seal: '+50%',
      limit: [0, 1],
    },
  ] satisfies Pack[]);
