import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { RankPage } from '#views/ranks/RankPage';

const period = { width: 150, height: 46 } as const;

/** The best players in a contest of a fishing room, and what waits for them. */
export default prefab(RankPage, ({ Node, Page, Ranks, Tab, Tabs, Text }) => (
  <Page theme="treasure">
    <Tabs y={208}>
      <Tab bindAll="periods" text="game_1142" {...period} x={-280} checked click={['onPeriod', '0']} />
      <Tab bindAll="periods" text="game_1143" {...period} x={-122} click={['onPeriod', '1']} />
    </Tabs>
    <Text bind="value" string="" size={23} color={0xffe9a8} outline={dark} align="right" width={320} height={34} x={350} y={208} />
    <Node y={-26}>
      <Ranks bind="ranks" awards={2} tap="onPlayer" width={732} height={424} />
    </Node>
  </Page>
));

export { answers } from './RankPage';
