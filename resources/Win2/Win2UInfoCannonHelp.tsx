import { prefab } from '#prefab/kit/index';
import { Win2UInfoCannonHelp } from '#views/profile/Win2UInfoCannonHelp';

/** Explains the badges of cannons. */
export default prefab(Win2UInfoCannonHelp, ({ Window, Frame, Row, Picture, Text }) => (
  <Window theme="everyday" title="tip_819" width={800} height={560}>
    <Frame look="panel" width={736} height={450} y={-26} />
    <Row y={152} gap={34} fit>
      {[1, 2, 3, 4, 5].map((quality) => (
        <Picture src={`res/ui/quality/quality${quality}`} />
      ))}
    </Row>
    <Text text="player_cannon_help" size={24} lineHeight={34} align="left" anchor={[0, 1]} width={690} x={-345} y={104} />
  </Window>
));
