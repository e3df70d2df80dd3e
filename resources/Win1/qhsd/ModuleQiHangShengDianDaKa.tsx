import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ModuleQHSDDaKa } from '#views/voyage/ModuleQHSDDaKa';

/**
 * The voyage's check-in: thirty days in four weeks, with rewards for checking in on several days. Its origin is the middle of the window's
 * panel, which is 730×534.
 */
export default prefab(ModuleQHSDDaKa, ({ Page, Pages, Boxes, Claims, Text }) => (
  <Page theme="festival">
    <Boxes bind="boxes" prizes count={6} open="onTopItemClicked" width={714} height={122} y={194} />
    <Text bind="dayLabel" text="" depth={2} size={34} outline={dark} fade={0xffd23e} width={80} height={44} x={-312} y={214} />
    <Pages bind="toggles" panel={false} change="onTogleChecked" tabWidth={170} width={716} height={332} y={-96} />
    <Claims bind="list" awards={3} claim="onGetBtnClicked" go="onGetBtnClicked" width={724} height={328} y={-98} />
  </Page>
));

export const sample = () => {
  PlayerRecord.setCannon(3500);
};

/** For pictures and tests, the server answers as on the eleventh day. */
export const answers: Answers = {
  CSQHSDSignInfo: () => ({
    Days: 11,
    TotalSignDays: 6,
    TotalSignRewards: [2, 0, 1, 1, 1, 1],
    Info: [2, 3, 3, 0, 1, 1, 1].map((Status, i) => ({ Day: i + 1, Stage: 2, Status })),
  }),
};
