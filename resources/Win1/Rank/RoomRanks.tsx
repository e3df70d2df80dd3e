/*
 * Makes a ranking page for a room from a list of item ids and a script, with two period tabs, tips
 * for the items, the player's value and the ranks with awards. Rooms with other items or another
 * script can call the function; the default export is the plain form.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { RankPage } from '#views/ranks/RankPage';

/**
 * Both tabs take their size from here; only place, caption and index differ.
 */
const period = { width: 150, height: 46 } as const;

/** The best players in a contest of a fishing room, and what waits for them; `helps`: items that help to get there. */
export const roomRanks = (helps: readonly number[] = [], script = RankPage) =>
  prefab(script, ({ ItemTip, Node, Page, Picture, Ranks, Tab, Tabs, Text }) => (
    <Page theme="treasure">
      <Tabs y={208}>
        <Tab bindAll="periods" text="game_1142" {...period} x={-280} checked click={['onPeriod', '0']} />
        <Tab bindAll="periods" text="game_1143" {...period} x={-122} click={['onPeriod', '1']} />
      </Tabs>
      {helps.map((item, i) => (
        <ItemTip item={item} width={48} height={48} x={-6 + 54 * i} y={208}>
          <Picture src={`res/img/item/item_${item}`} scale={0.44} />
        </ItemTip>
      ))}
      <Text
        bind="value"
        string=""
        size={22}
        lineHeight={23}
        color={0xffe9a8}
        outline={dark}
        align="right"
        width={260}
        height={48}
        x={350}
        y={208}
      />
      <Node y={-26}>
        <Ranks bind="ranks" awards={2} width={732} height={424} />
      </Node>
    </Page>
  ));

/**
 * Without items the list is empty, and the space between the tabs and the value stays free.
 */
export default roomRanks();

export { answers } from './RankPage';
