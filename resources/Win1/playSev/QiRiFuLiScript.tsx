/*
 * Puts the day tabs, the points, the time left and the boxes above a list of quests.
 * QiRiFuLiScript fills the bound parts and gets the player's actions back through onDay, onOpen,
 * onClaim and onGo. The texts written here, such as the 0 of numLabel, are only what stands there
 * before the view sets them.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { QiRiFuLiScript } from '#views/fishing/newcomers/QiRiFuLiScript';

/** The day's quests. They also bring points, which open boxes. */
export default prefab(QiRiFuLiScript, ({ Page, Pages, Frame, Text, TimeLeft, Boxes, Claims, Picture }) => (
  <Page theme="vip">
    <Pages bind="days" panel={false} tabWidth={118} width={892} height={370} change="onDay" />
    <Frame look="own" width={246} height={122} x={-324} y={114} />
    <Picture src="res/ui/page/new" scale={1.7} x={-398} y={132} />
    <Text text="game_1103" size={22} outline={dark} width={148} height={28} x={-284} y={152} />
    <Text bind="numLabel" string="0" size={36} outline={dark} fade={0xffd23e} width={148} height={44} x={-284} y={122} />
    <TimeLeft bind="timeLabel" shape="days" over="game_1117" width={220} x={-324} y={78} />
    <Boxes bind="boxes" prizes open="onOpen" width={640} height={122} x={126} y={114} />
    <Claims bind="list" points awards={1} claim="onClaim" go="onGo" width={900} height={280} y={-96} />
  </Page>
));

/** For pictures and tests, the server answers as on the third day. */
export const answers: Answers = {
  // LeftTime is six days and 930 seconds, 519,330 in total. The quests and the boxes both cover
  // the states 0, 1 and 2: box 1 has 2, box 2 has 1 and the other three have 0.
  XinShouWelfareInfoResp: () => ({
    WhatDay: 3,
    UserIntegral: 360,
    LeftTime: 6 * 86_400 + 930,
    TaskList: [
      { TaskID: 3001, UserRate: 3, Status: 1 },
      { TaskID: 3002, UserRate: 18, Status: 0 },
      { TaskID: 3003, UserRate: 4, Status: 0 },
      { TaskID: 3004, UserRate: 500, Status: 2 },
      { TaskID: 3005, UserRate: 500, Status: 0 },
    ],
    IntegralList: [1, 2, 3, 4, 5].map((ID) => ({ ID, Status: ID === 1 ? 2 : ID === 2 ? 1 : 0 })),
  }),
};
