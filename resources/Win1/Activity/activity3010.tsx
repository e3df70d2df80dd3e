import { RuleButton } from '#common/windows/RuleButton';
import type { ConcreteComponent } from '#engine/Component';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { part } from '#prefab/Spec';
import type { TextName } from '#prefab/tag';
import { Activity3010 } from '#views/activities/Activity3010';
import type { LadderPage } from '#views/activities/LadderPage';

type Steps = LadderPage & Pick<Activity3010, 'onClaim' | 'onGo'>;

interface Words {
  head: TextName;
  note: TextName;
  rules?: TextName;
}

/** A page of steps that each bring an award. Its origin is the middle of the window's panel. */
export const ladderPage = (script: ConcreteComponent<Steps>, { head, note, rules }: Words) =>
  prefab(script as ConcreteComponent<Activity3010>, ({ Page, Frame, Rays, Picture, Text, PictureButton, Claims }) => (
    <Page theme="festival">
      <Frame look="row" width={714} height={112} y={200} />
      <Rays width={190} color={0xffe07a} x={-286} y={200} opacity={150} />
      <Picture src="res/ui/page/box_ready" x={-286} y={202} />
      <Text text={head} size={27} outline={dark} align="left" width={560} height={36} x={-214} y={230} />
      <Text text={note} size={22} color={soft} align="left" width={520} height={30} x={-214} y={199} />
      <Text bind="timeLabel" string="" size={22} color={soft} align="left" width={520} height={30} x={-214} y={169} />
      {rules !== undefined && (
        <PictureButton src="res/ui/page/help" scale={0.8} x={322} y={176} parts={[part(RuleButton, { rules, theme: 'festival' })]} />
      )}
      <Claims bind="list" claim="onClaim" go="onGo" awards={3} width={722} height={402} gap={6} y={-62} />
    </Page>
  ));

/** Awards for the day's fish. */
export default ladderPage(Activity3010, { head: 'activity_hunt_head', note: 'activity_day_note' });

export const answers: Answers = {
  CatchInfoResp: () => ({ UserValue: 460, AwardID: [0] }),
  ActivityChargeQueryResp: () => ({ Charge: 74, AwardID: [0] }),
  ActivityWeekChargeQueryResp: () => ({ Charge: 320, AwardID: [1] }),
};
