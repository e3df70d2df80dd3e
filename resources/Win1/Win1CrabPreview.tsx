import { PlayerRecord } from '#data/PlayerRecord';
import type { ConcreteComponent } from '#engine/Component';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import type { ScriptedPrefab } from '#prefab/prefab';
import type { NodeSpec } from '#prefab/Spec';
import type { TextName } from '#prefab/tag';
import type { SeaInvitation } from '#views/crabs/SeaInvitation';
import { Win1CrabPreview } from '#views/crabs/Win1CrabPreview';

type Kit<Script extends SeaInvitation> = Parameters<Parameters<typeof prefab<Script>>[1]>[0];

/** Invites players to the next sea, and shows what can be won there. `host` draws the character on the left. */
export const invitation = <Script extends SeaInvitation>(
  script: ConcreteComponent<Script>,
  title: TextName,
  host: (kit: Kit<Script>) => NodeSpec,
) =>
  prefab(script as ConcreteComponent<SeaInvitation>, (kit) => {
    const { Button, Caption, Frame, Items, Prize, Text, Window } = kit;
    return (
      <Window theme="treasure" title={title} width={820} height={560}>
        <Prize width={740} height={272} y={62} color={0x7a4cd8} rays={0xffe07a} />
        {host(kit as unknown as Kit<Script>)}
        <Text bind="about" text="" size={24} outline={dark} lineHeight={29} width={360} wrap height={180} x={160} y={66} />
        <Frame look="row" width={740} height={112} y={-136} />
        <Items bind="prizes" size={88} gap={16} y={-136} />
        <Button string="" look="yellow" width={250} height={66} y={-232} click="endCall">
          <Caption bind="go" look="yellow" text="" size={30} width={220} height={46} />
        </Button>
      </Window>
    );
  }) as ScriptedPrefab<Script>;

/** Invites players of the first sea to the octopus's sea, and shows what can be won there. */
export default invitation(Win1CrabPreview, 'game_85', ({ HeroPlace, Spine }) => (
  <HeroPlace x={-196} y={-40}>
    <Spine src="SpineFish/octopus" play="run" scale={0.62} y={96} />
  </HeroPlace>
));

export const sample = () => PlayerRecord.setCannon(100);
