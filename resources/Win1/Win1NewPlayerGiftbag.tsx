/*
 * Shows one pack in detail beside a column of tabs. The pages are given no tabs here, so those
 * have to come through the `pages` binding, and a change of tab calls onTab. The detail lies
 * outside the pages, at the same centre, and its gold, items and buy button are bound once and
 * refilled for the chosen pack. The tab column keeps 58 units free at its foot, from -257 to -199,
 * and the remaining time sits there at y -236.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { Win1NewPlayerGiftbag } from '#views/offers/Win1NewPlayerGiftbag';

/** Packs for a new player's first days. One of them is shown in detail. */
export default prefab(
  Win1NewPlayerGiftbag,
  ({ Window, Pages, Prize, Picture, Text, Items, Buy, TimeLeft, Glint, Spine, HeroPlace, Node }) => (
    <Window theme="festival" title="title_newbie_packs" width={980}>
      <Pages
        bind="pages"
        side
        panel={false}
        tabWidth={214}
        tabHeight={76}
        tabFoot={58}
        change="onTab"
        width={670}
        height={490}
        x={112}
        y={-12}
      />
      <TimeLeft bind="time" width={214} x={-345} y={-236} />
      <Prize width={670} height={516} x={112} y={-12} color={0xff6a34} rays={0xffe07a}>
        <HeroPlace color={0xfff0a0} width={210} height={250} x={-216} y={-66} />
        <Spine src="res/ani/heroes/penguin" play="idle" scale={0.9} x={-216} y={-60} />
        <Node x={92} y={98} parts={[breathes(0.03, 2)]}>
          <Picture src="res/ui/goods/gold_6" scale={2} />
        </Node>
        <Text bind="gold" string="" size={56} outline={dark} fade={0xffd23e} width={430} height={70} x={92} y={-10} />
        <Items bind="items" size={100} gap={12} y={-116} />
        <Buy bind="buy" look="green" size={36} width={320} height={84} y={-212} />
        <Glint x={-20} y={170} />
        <Glint x={210} y={150} after={1.1} />
        <Glint x={150} y={30} after={2.1} />
      </Prize>
    </Window>
  ),
);

/**
 * The view depends on the player as well as on the server, so this puts a player on register day 3
 * with no props into the shared record.
 */
export const sample = () => PlayerRecord.replace({ RegisterDays: 3, PropInfo: [], CrabProp: [] });

export const answers: Answers = {
  // Only one goods id is listed, so the sample shows the window with a short list.
  ShopItemList: () => ({ FirstRecharge: [7072] }),
};
