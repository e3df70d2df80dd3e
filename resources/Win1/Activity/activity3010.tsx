import type { ConcreteComponent } from '#engine/Component';
import type { Answers } from '#network/testing/Answers';
import { Spine } from '#prefab/kit/basics';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { NodeSpec } from '#prefab/Spec';
import type { TextName } from '#prefab/tag';
import { Activity3010 } from '#views/activities/steps/Activity3010';
import type { LadderPage } from '#views/activities/steps/LadderPage';

type Steps = LadderPage & Pick<Activity3010, 'onClaim' | 'onGo'>;

interface Look {
  head: TextName;
  note: TextName;
  /** A line above the note. */
  tip?: TextName;
  rules?: TextName;
  /** The values for the tip and the rules. */
  params?: number[];
  /** The main character or thing of the page, in the middle of an area 200 wide and 140 high. `color` and `rays` are behind it. */
  hero: NodeSpec;
  color: number;
  rays: number;
  /** The text of a button that calls the page's `onMore`. */
  more?: TextName;
  /** The scale of the pictures at the beginning of each step, if there are any. */
  pictures?: number;
}

/** A page with steps that each bring a reward, and with a hero of its own. Its origin is the middle of the window's panel. */
export const ladderPage = (
  script: ConcreteComponent<Steps>,
  { head, note, tip, rules, params = [], hero, color, rays, more, pictures }: Look,
) =>
  prefab(script as ConcreteComponent<Activity3010>, ({ Page, Prize, Node, Button, Glint, Text, Help, Claims }) => (
    <Page theme="festival">
      <Prize width={714} height={156} y={180} color={color} rays={rays}>
        <Node x={-252} y={-4} scale={0.9}>
          {hero}
        </Node>
        <Text
          text={head}
          size={27}
          lineHeight={31}
          outline={dark}
          fade={0xffe27a}
          align="left"
          wrap
          even
          width={462}
          height={66}
          x={-150}
          y={tip ? 40 : 38}
        />
        {tip !== undefined && (
          <Text text={tip} params={params} size={20} color={0xffe27a} outline={dark} align="left" width={450} height={26} x={-150} y={-4} />
        )}
        <Text
          text={note}
          size={tip ? 20 : 22}
          lineHeight={25}
          outline={dark}
          align="left"
          wrap
          even
          width={more ? 330 : 420}
          height={tip ? 26 : 52}
          x={-150}
          y={tip ? -29 : -17}
        />
        <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} align="left" width={420} height={28} x={-150} y={-55} />
        <Glint x={-200} y={46} />
        <Glint x={-316} y={8} after={1.6} />
        {more !== undefined && <Button text={more} look="yellow" small width={150} height={48} size={24} x={266} y={-14} click="onMore" />}
        {rules !== undefined && <Help rules={rules} params={params} scale={0.8} x={318} y={-42} />}
      </Prize>
      <Claims bind="list" claim="onClaim" go="onGo" pictures={pictures} awards={3} width={722} height={360} gap={6} y={-84} />
    </Page>
  ));

/** Rewards for the day's fish. */
export default ladderPage(Activity3010, {
  head: 'activity_hunt_head',
  note: 'activity_day_note',
  hero: <Spine src="res/ani/heroes/penguin" play="idle" scale={0.52} y={-72} />,
  color: 0x2a8ae8,
  rays: 0x9adcff,
});

export const answers: Answers = {
  CatchInfoResp: () => ({ UserValue: 460, AwardID: [0] }),
  ActivityChargeQueryResp: () => ({ Charge: 74, AwardID: [0] }),
  ActivityWeekChargeQueryResp: () => ({ Charge: 320, AwardID: [1] }),
  RichInfoResp: () => ({ Score: 68_420_000, AwardID: [0] }),
  BossIntegralInfoResp: () => ({
    UserValue: 61_300,
    Info: [0, 1, 2, 3, 4, 5, 6].map((ID) => ({ ID, State: ID > 3 ? 0 : ID > 1 ? 1 : 2 })),
  }),
};
