/*
 * Builds a window with a shopkeeper and his speech at the left, and a countdown over a panel of
 * packs at the right. The shopkeeper plays `greet` once, without a loop, and goes on to `idle`.
 * The markup holds neither the packs nor the time left: `sample` sets the clock and fills the
 * rows.
 */
import type { Pack } from '#common/forms/PackCard';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown, startClocks } from './pages/Shown';

/** Goods of the day, each a bargain, and the otter who sells them. */
export default prefab(Shown, ({ Window, HeroPlace, Spine, Speech, Frame, Packs, Countdown, Glint }) => (
  <Window theme="treasure" title="title_secret_shop" onHelp="tapped" width={980}>
    <Frame look="well" width={650} height={42} x={136} y={228} />
    <Countdown text="game_1637" size={24} outline={0x08291f} fade={0xffec9a} width={610} height={34} x={136} y={228} />
    <Frame look="panel" width={650} height={474} x={136} y={-40} />
    <Packs look="small" buy="tapped" width={644} height={470} x={136} y={-40} />
    <HeroPlace rays color={0xffd86a} width={220} height={300} x={-352} y={-236} />
    <Spine src="res/ani/heroes/shopkeeper" play="greet" then="idle" loop={false} scale={0.88} x={-352} y={-230} />
    <Speech text="game_1635" width={220} height={80} size={24} tail="left" x={-330} y={170} />
    <Glint x={-430} y={60} />
  </Window>
));

export const sample = (root: Node) => {
  // 9 * 3600 + 754 = 33,154 seconds, which is 9 hours, 12 minutes and 34 seconds.
  startClocks(root, 9 * 3600 + 754);
  // The entries cover the different looks of a pack: two have no `was` and no `seal`, and the one
  // with limit [1, 1] has used its limit up. 7072 stands on two entries with different titles and
  // awards, so `goods` can't serve as a unique key here. `satisfies` has the compiler check each
  // entry against Pack.
  root.getComponentInChildren(Rows)?.fill([
    { goods: 7072, title: 'CfgItem1410', awards: [0, 5_000_000], was: '$1.99', seal: '-50%', limit: [0, 2] },
    { goods: 7073, title: 'CfgItem1411', awards: [1, 300], was: '$4.99', seal: '-60%', limit: [1, 2] },
    { goods: 7074, title: 'CfgItem1425', awards: [10018, 1], was: '$9.99', seal: '-50%', limit: [0, 1] },
    { goods: 7072, title: 'CfgItem1412', awards: [2, 500], was: '$2.99', seal: '-30%', limit: [0, 3] },
    { goods: 7075, title: 'CfgItem1488', awards: [11002, 100], limit: [0, 5] },
    { goods: 7002, title: 'CfgItem1461', awards: [20000, 10], was: '$9.99', seal: '-50%', limit: [1, 1] },
    { goods: 7003, title: 'CfgItem1489', awards: [11003, 100], limit: [0, 5] },
  ] satisfies Pack[]);
};
