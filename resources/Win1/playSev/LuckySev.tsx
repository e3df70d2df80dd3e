/*
 * Builds a page of day tabs, a row of boxes and a button for taking them all, together with the
 * prefab of a single box. LuckySevItem picks a face and a mark for its cell, while LuckySev
 * receives onDay, onCell, onClaim and onGetAllBtnClicked. The example answers at the end let the
 * page be drawn without a real server.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { LuckySev } from '#views/fishing/newcomers/LuckySev';
import { LuckySevItem } from '#views/fishing/newcomers/LuckySevItem';

/**
 * Shared by the lost and hidden frames and by the tap area, so that the area which reacts matches
 * the card that is seen.
 */
const size = { width: 268, height: 270 };

/**
 * The face is the background, with the closed box, the award and the mark placed on it. The cell
 * sends act with 'tap' or 'claim', the same words as the attributes of Rows below that name onCell
 * and onClaim, so keep them in step. Three cells of 288 take 864 of the list's width of 884.
 */
const cell = prefab(LuckySevItem, ({ Node, Prize, Frame, Light, Picture, Items, Faces, Countdown, Button, TapArea, Text, Glint }) => (
  <Node width={288} height={298}>
    <Faces
      bind="face"
      shown="hidden"
      ways={{
        own: (
          <Prize width={272} height={284} color={0x9a3ae0} rays={0xffe07a}>
            <Glint x={-96} y={70} />
          </Prize>
        ),
        lost: (
          <Frame look="row" {...size}>
            <Picture src="res/ui/page/lock" y={-100} />
          </Frame>
        ),
        hidden: (
          <Frame look="card" {...size}>
            <Light width={268} height={230} opacity={150} />
          </Frame>
        ),
      }}
    />
    <Node bindNode="hidden">
      <Picture src="res/img/prizes/box_1" scale={1.3} y={-6} />
    </Node>
    <Items bind="award" look="cell_gold" size={136} y={18} />
    <TapArea bindNode="choice" {...size} click={['act', 'tap']} />
    <Faces
      bind="mark"
      y={-108}
      ways={{
        later: (
          <Node>
            <Frame look="well" width={206} height={42} />
            <Countdown bind="timeLab" size={27} outline={dark} width={190} height={36} />
          </Node>
        ),
        due: <Button text="art_13" width={206} height={60} click={['act', 'claim']} />,
        claimed: (
          <Node>
            <Frame look="well" width={206} height={42} />
            <Text text="tip_140" size={24} outline={dark} width={190} height={34} />
          </Node>
        ),
      }}
    />
  </Node>
));

/** Three boxes a day, of which players may open one. Those who pay on that day get all three. */
export default prefab(LuckySev, ({ Page, Pages, Rows, Text, Button, Caption }) => (
  <Page theme="vip">
    <Pages bind="days" panel={false} tabWidth={118} width={892} height={370} change="onDay" />
    <Rows bind="list" row={cell} columns={3} gap={0} padding={6} tap="onCell" claim="onClaim" width={884} height={316} y={28} />
    <Text bind="tipTxt" text="" size={25} outline={dark} fade={0xffec9a} width={850} height={36} y={-146} />
    <Button
      bindNode="getAllBtn"
      string=""
      look="yellow"
      width={330}
      height={74}
      y={-204}
      active={false}
      click="onGetAllBtnClicked"
      parts={[breathes(0.03)]}
    >
      <Caption bind="getAllText" look="yellow" text="game_1108" size={32} width={290} height={50} />
    </Button>
  </Page>
));

/** For pictures and tests, the server answers as on the third day, with a box already chosen. */
export const answers: Answers = {
  // Seven days with the same three awards. Only index 2, which is day 3 and the current WhatDay,
  // has a ChooseID other than 0. The pairs of item and count are turned into objects with ID and
  // Counts.
  XinShouSevenHappyInfoResp: () => ({
    WhatDay: 3,
    AwardList: Array.from({ length: 7 }, (_, i) => ({
      WhatDay: i + 1,
      ChooseID: i === 2 ? 2 : 0,
      Status: 0,
      LeftTime: 41_000,
      AllAward: {
        Info: [
          [ItemId.Gold, 120_000],
          [ItemId.NuclearBomb, 2],
          [ItemId.Diamonds, 20],
        ].map(([ID, Counts]) => ({ ID, Counts })),
      },
    })),
  }),
};
