/*
 * Lays out four period tabs, a button for older results, the player's own value and the list of
 * ranks. A tab sends its index as a string to the script. The sample answers are also used by
 * other ranking pages, so a change to them shows there too.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { RankPage } from '#views/ranks/RankPage';

/**
 * The tabs stand at -243, -131, -19 and 93. The `older` button at 112 lies over the fourth one,
 * which is why it starts out inactive.
 */
const [step, first] = [112, -243];

/** The best players of a period. */
export default prefab(RankPage, ({ Node, Tabs, Tab, Frame, Ranks, Text, Button }) => (
  <Node>
    <Tabs y={266}>
      {['0', '1', '2', '3'].map((period, i) => (
        <Tab
          bindAll="periods"
          text="tip_268"
          width={step - 6}
          height={54}
          x={first + i * step}
          checked={i === 0}
          click={['onPeriod', period]}
        />
      ))}
    </Tabs>
    <Button
      bindNode="older"
      active={false}
      text="tip_303"
      look="blue"
      small
      size={22}
      width={150}
      height={50}
      x={112}
      y={268}
      click="onHistory"
    />
    <Frame look="panel" width={600} height={482} />
    <Text
      bind="value"
      string=""
      size={22}
      lineHeight={23}
      color={0xffe9a8}
      outline={dark}
      align="right"
      wrap
      width={104}
      height={50}
      x={296}
      y={266}
    />
    <Ranks bind="ranks" width={588} height={470} />
  </Node>
));

const names = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Marina', 'Pearl Diver', 'Bo'];

export const answers: Answers = {
  // Levels drop by 2 and reach 0 with the seventh name; the lower limit keeps a longer list from
  // going negative. Values halve from 986,400 to 15,412, all above the player's own 4200.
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
