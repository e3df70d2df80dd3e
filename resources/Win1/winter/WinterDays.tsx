import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { WinterDayCard } from '#views/winter/WinterDayCard';
import { WinterDays } from '#views/winter/WinterDays';

const size = { width: 166, height: 214 };
const great = { width: 174, height: 424 };

const card = prefab(WinterDayCard, ({ Node, Day, Items, Picture, TapArea }) => (
  <Node {...size}>
    <Day bind="day" string="" {...size} />
    <Items bind="awards" size={96} gap={6} y={-16} />
    <Picture bindNode="stamp" src="res/ui/kit/stamp" scale={1.2} y={-14} active={false} />
    <TapArea bindNode="claim" {...size} click={['act', 'tap']} />
  </Node>
));

/** The last day's, as high as two others, with the wings that it brings. */
const greatCard = prefab(WinterDayCard, ({ Node, Claimable, Faces, Frame, Glint, Items, Picture, Prize, RedPoint, TapArea, Text }) => {
  const title = (look: 'ribbon_blue' | 'ribbon_red' | 'ribbon_grey') => (
    <Frame look={look} width={great.width + 20} height={56} y={184}>
      <Text name="words" string="" size={25} outline={dark} width={great.width - 24} height={36} y={4} />
    </Frame>
  );
  return (
    <Node width={great.width + 24} height={great.height + 20}>
      <Prize {...great} color={0x2f8ae0} rays={0xffffff} />
      <Picture src="res/img/wing/fish_wing_10324" scale={0.86} y={52} />
      <Glint x={-52} y={112} />
      <Glint x={54} y={6} after={1.4} />
      <Faces
        bind="day"
        shown="ahead"
        ways={{
          ahead: title('ribbon_blue'),
          taken: title('ribbon_grey'),
          today: (
            <Node>
              <Claimable {...great} />
              {title('ribbon_red')}
              <RedPoint x={great.width / 2} y={great.height / 2 - 6} />
            </Node>
          ),
        }}
      />
      <Items bind="awards" size={72} gap={6} y={-120} />
      <Picture bindNode="stamp" src="res/ui/kit/stamp" scale={1.3} y={-20} active={false} />
      <TapArea bindNode="claim" {...great} click={['act', 'tap']} />
    </Node>
  );
});

/** A reward for each day on which the player comes, the last of them the best. */
export default prefab(WinterDays, ({ Page, Rows, Period }) => (
  <Page theme="ice">
    <Rows bind="days" row={card} columns={3} gap={6} padding={8} tap="onDay" width={526} height={464} x={-100} y={26} />
    <Rows bind="last" row={greatCard} padding={6} tap="onDay" width={212} height={464} x={256} y={26} />
    <Period bind="period" string="" width={420} y={-236} />
  </Page>
));

export const answers: Answers = {
  DoubleDanInfoReq: ({ InfoType }) => ({ InfoType, LoginInfo: [2, 2, 1, 0, 0, 0, 0].map((State, i) => ({ ListID: i + 1, State })) }),
};
