/*
 * Places the lobby's button bars at the screen edges and adds the drawer and the beckoning light
 * over them. The shop and lucky money stand in the layout itself, while the left scroll and the
 * row at the right start empty. Both rows share the binding "btnPack", the bottom one first, so
 * swapping them would swap their index in the list. One inactive button is also bound, under the
 * name of its prefab, for the view to use.
 */
import { ShopFunVisibleScript } from '#common/charges/ShopFunVisibleScript';
import { Sprite } from '#engine/draw/Sprite';
import { frameValues } from '#prefab/kit/frames';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { moves, popsUp, sway } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { Beckoning } from '#views/lobby/Beckoning';
import { HallDrawer } from '#views/lobby/HallDrawer';
import { ItemHallBtn } from '#views/lobby/ItemHallBtn';
import button from './hallBtn/preItemInfoHallBtn';
import luckyMoney from './hallBtn/preItemInfoLuckyMoneyBtn';

/**
 * A box of further buttons that starts closed. The tap area of 2000 by 1200 is meant to reach past
 * the screen and comes before the box, so a tap beside the box closes the drawer while the buttons
 * in it stay within reach. The box has a height but no width here, and the row inside fits its own
 * content, so the layout does not tie the two widths together.
 */
const drawer = prefab(HallDrawer, ({ Node, TapArea, Row }) => (
  <Node active={false} depth={5}>
    <TapArea width={2000} height={1200} click="close" silent />
    <Node bindNode="box" height={128} anchor={[0, 0.5]} parts={[part(Sprite, frameValues('toast')), popsUp()]}>
      <Row bindNode="row" anchor={[0, 0.5]} gap={4} fit active={false} />
    </Node>
  </Node>
));

/**
 * A glow of the size of a button's icon, which starts inactive. It is a prefab of its own, so that
 * its script has a root apart from the bars.
 */
const beckoning = prefab(Beckoning, ({ Node, Claimable }) => (
  <Node>
    <Claimable bindNode="light" width={74} height={74} y={11} active={false} />
  </Node>
));

/**
 * The lobby's bars of buttons: at the left, at the bottom and below the player's money. The channel's table says which buttons they have.
 */
export default prefab(ItemHallBtn, ({ Node, Edge, Scroll, Row, Picture, TapArea, Text, Use, RedPoint }) => (
  <Node>
    <Use prefab={button} bind="preItemInfoHallBtn" active={false} />
    <Edge left={8} top={94} width={112} height={518} anchor={[0, 1]} clear>
      <Scroll bind="scrollLeft" fit padding={12} x={56} y={-259} width={124} height={518} />
      <Picture bindNode="nodeLeftArrow" src="res/ui/kit/arrow" x={56} y={-512} parts={[moves({ y: sway(-512, -520, 1) })]} />
    </Edge>
    <Edge left={12} bottom={8} height={92} clear>
      <Row bindNodes="btnPack" anchor={[0, 0.63]} y={12} height={92} padding={12} fit parts={[part(Sprite, frameValues('toast'))]}>
        <TapArea name="shopBtn" width={108} height={106} click="onShop" parts={[part(ShopFunVisibleScript)]}>
          <Picture src="res/ui/menu/shop" y={10} />
          <Text text="new101" size={23} outline={dark} width={104} height={32} y={-39} />
          <RedPoint ids={[100, 101, 102]} x={36} y={42} />
        </TapArea>
        <Use prefab={luckyMoney} depth={1} />
      </Row>
    </Edge>
    <Edge right={14} top={106} height={106} clear>
      <Row bindNodes="btnPack" anchor={[1, 0.5]} height={106} fit />
    </Edge>
    <Use prefab={drawer} bind="drawer" />
    <Use prefab={beckoning} bind="beckoning" />
  </Node>
));
