/*
 * Offers two ways to hatch an egg on two cards, with the player's coins and tokens counted above
 * and the price in coins below. Both cards come from one loop over -1 and 1: the negative side is
 * the egg with hatchClick, the positive side the token with hatchAtonce. The sign also places the
 * card, so swapping the two values changes the drawing order but not the sides.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2DragonEgghatch } from '#views/fishing/dragonKing/Win2DragonEgghatch';

/**
 * The counter at the top and the price at the bottom share this picture, so they show the same
 * currency.
 */
const coin = `res/img/item/item_${ItemId.DragonKingCoin}`;
/**
 * With centres at -138 and 138, cards of this width reach from 12 to 264 on either side, which
 * leaves a gap of 24 between them.
 */
const card = { width: 252, height: 264 } as const;
const words = { size: 24, outline: dark, width: 226, height: 32 } as const;

/** An egg for the dragon king's coins. It hatches after some time, or at once. */
export default prefab(Win2DragonEgghatch, ({ Button, Count, Frame, Node, Picture, Text, Window }) => (
  <Window theme="treasure" title="game_671" width={640} height={500}>
    <Count bind="myCoin" icon={coin} iconScale={0.46} string="" width={190} x={-130} y={170} />
    <Count bind="eggCount" icon={`res/img/item/item_${ItemId.HatchingToken}`} iconScale={0.46} string="" width={190} x={130} y={170} />
    {([-1, 1] as const).map((side) => (
      <Node x={side * 138} y={0}>
        <Frame look={side < 0 ? 'card' : 'own'} {...card} />
        <Picture src={side < 0 ? 'res/img/dragonking/egg_2' : `res/img/item/item_${ItemId.HatchingToken}`} scale={0.86} y={62} />
        <Text text={side < 0 ? 'game_672' : 'tip_793'} {...words} y={-18} />
        {side < 0 ? <Text text="game_673" {...words} color={0xffe9a8} y={-48} /> : <Text string="x1" {...words} color={0xffe9a8} y={-48} />}
        <Button
          text="game_478"
          look={side < 0 ? 'green' : 'yellow'}
          small
          width={190}
          height={52}
          y={-92}
          click={side < 0 ? 'hatchClick' : 'hatchAtonce'}
        />
      </Node>
    ))}
    <Text text="tip_427" size={25} align="right" outline={dark} width={120} height={34} x={-34} y={-174} />
    <Picture src={coin} scale={0.46} x={0} y={-173} />
    <Text bind="useCount" string="" size={27} align="left" color={0xffe37a} outline={dark} width={130} height={36} x={28} y={-174} />
  </Window>
));

/**
 * The window gets its data through init. The empty callback lets it be shown without an opener
 * that waits for the hatching.
 */
export const sample = (root: EngineNode) => root.getComponent(Win2DragonEgghatch)?.init(() => {});
