import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { RankPage } from '#views/ranks/RankPage';

const tab = { width: 130, height: 54 } as const;

/** The best players of a period. */
export default prefab(RankPage, ({ Node, Tabs, Tab, Frame, Ranks, Text }) => (
  <Node>
    <Tabs y={266}>
      <Tab bindAll="periods" text="tip_268" {...tab} x={-223} checked click={['onPeriod', '0']} />
      <Tab bindAll="periods" text="tip_269" {...tab} x={-87} click={['onPeriod', '1']} />
      <Tab bindAll="periods" text="tip_270" {...tab} x={49} click={['onPeriod', '2']} />
    </Tabs>
    <Frame look="panel" width={600} height={482} />
    <Text bind="value" string="" size={23} color={0xffe9a8} outline={dark} align="right" width={150} height={34} x={202} y={262} />
    <Ranks bind="ranks" tap="onPlayer" width={588} height={470} />
  </Node>
));

const names = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Marina', 'Pearl Diver', 'Bo'];

export const answers: Answers = {
  RankListInfoReq: ({ ID }) => ({
    ID,
    Info: names.map((NickName, i) => ({
      UserID: 900 + i,
      NickName,
      FaceID: i + 1,
      Vip: Math.max(12 - i * 2, 0),
      Value: 986_400 >> i,
    })),
    UserValue: 4200,
  }),
};
