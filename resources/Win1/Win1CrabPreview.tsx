import { PlayerRecord } from '#data/PlayerRecord';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1CrabPreview } from '#views/crabs/Win1CrabPreview';

/** Invites players of the first sea into the octopus', with what can be won there. */
export default prefab(Win1CrabPreview, ({ Button, Caption, Frame, HeroPlace, Items, Prize, Spine, Text, Window }) => (
  <Window theme="treasure" title="game_85" width={820} height={560}>
    <Prize width={740} height={272} y={62} color={0x7a4cd8} rays={0xffe07a} />
    <HeroPlace x={-196} y={-40}>
      <Spine src="SpineFish/octopus" play="run" scale={0.62} y={96} />
    </HeroPlace>
    <Text bind="about" text="" size={24} outline={dark} lineHeight={29} width={360} wrap height={180} x={160} y={66} />
    <Frame look="row" width={740} height={112} y={-136} />
    <Items bind="prizes" size={88} gap={16} y={-136} />
    <Button string="" look="yellow" width={250} height={66} y={-232} click="endCall">
      <Caption bind="go" look="yellow" text="" size={30} width={220} height={46} />
    </Button>
  </Window>
));

export const sample = () => PlayerRecord.setCannon(100);
