import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { WinterDayCard } from '#views/winter/WinterDayCard';
import { WinterDays } from '#views/winter/WinterDays';

const size = { width: 172, height: 216 };

const card = prefab(WinterDayCard, ({ Node, Day, Items, Picture, TapArea }) => (
  <Node {...size}>
    <Day bind="day" string="" {...size} />
    <Items bind="awards" size={76} gap={6} y={-14} />
    <Picture bindNode="stamp" src="res/ui/kit/stamp" scale={1.2} y={-14} active={false} />
    <TapArea {...size} click={['act', 'tap']} />
  </Node>
));

/** A reward for each day on which the player comes. */
export default prefab(WinterDays, ({ Page, Rows, Period }) => (
  <Page theme="ice">
    <Rows bind="days" row={card} columns={4} gap={6} padding={10} tap="onDay" width={724} height={464} y={26} />
    <Period bind="period" string="" width={420} y={-236} />
  </Page>
));

export const answers: Answers = {
  DoubleDanInfoReq: ({ InfoType }) => ({ InfoType, LoginInfo: [2, 2, 1, 0, 0, 0, 0].map((State, i) => ({ ListID: i + 1, State })) }),
};
