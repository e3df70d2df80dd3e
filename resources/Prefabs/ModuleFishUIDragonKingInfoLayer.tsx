/*
 * Lays out a panel with two faces, of which Faces shows one at a time. It starts with comes, which
 * has the countdown bar, the coins and the paid call, and stays has the coins and the way to the
 * eggs. The button on stays and the panel itself share the handler onBtnClick.
 */
import type { Node as EngineNode } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { ModuleFishUIDragonKingInfoLayer } from '#views/fishing/dragonKing/ModuleFishUIDragonKingInfoLayer';
import { digits, outline } from './room/rows';

const gold = 0xffe37a;
const coin = `res/img/item/item_${ItemId.DragonKingCoin}`;
/**
 * Both coin counts spread these props and add their own size. They start empty, so no false number
 * shows before the component fills them in.
 */
const number = { string: '', font: digits, color: gold } as const;

/**
 * The dragon king's panel, at the upper edge of the fourth room. Players wait for him there or call him. While he is in the sea, it leads
 * to the eggs that his coins hatch.
 */
export default prefab(ModuleFishUIDragonKingInfoLayer, ({ Bar, Button, Faces, Node, Pay, Picture, Text, TopPanel }) => (
  <Node>
    <TopPanel
      bind="panel"
      look="king"
      title="game_810"
      click="onBtnClick"
      small={<Text bind="brief" string="" size={25} color={gold} outline={outline} width={116} height={32} />}
    >
      <Faces
        bind="state"
        shown="comes"
        ways={{
          comes: (
            <Node>
              <Bar bind="proNode" look="gold" width={116} height={34} x={-134}>
                <Text bind="dragonTimer" string="" size={25} outline={outline} width={110} height={32} y={1} />
              </Bar>
              <Picture src={coin} scale={0.4} x={-52} />
              <Text bind="dragonCoin" {...number} size={26} align="left" x={-31} width={60} height={32} />
              <Pay bind="callBtn" text="game_861" look="green" size={23} width={172} height={44} x={111} pay="onBtnCall" />
            </Node>
          ),
          stays: (
            <Node>
              <Picture src={coin} scale={0.44} x={-162} />
              <Text bind="mydragonCoin" {...number} size={30} align="left" x={-136} width={120} height={36} />
              <Picture src="res/img/dragonking/egg_1" scale={0.36} x={22} y={4} />
              <Button text="game_865" small width={132} height={44} size={23} x={130} click="onBtnClick" />
            </Node>
          ),
        }}
      />
    </TopPanel>
  </Node>
));

export const sample = (root: EngineNode) => {
  const layer = root.getComponent(ModuleFishUIDragonKingInfoLayer);
  const room = { items: { chkIsBingDong: () => false }, fish: { chkFishIsAlone: () => true } };
  layer?.join(room as unknown as Parameters<ModuleFishUIDragonKingInfoLayer['join']>[0]);
  // The server timer is divided by 1000 to get seconds, so he comes in 206 seconds, or 3:26. It is
  // set after join so that this time has the last word.
  Object.assign(layer ?? {}, { comesAt: GlobalTimer.getServerTimer() / 1000 + 206 });
};
