import { PlayerRecord } from '#data/PlayerRecord';
import { Win1WanFaPreview } from '#views/crabs/Win1WanFaPreview';
import { invitation } from './Win1CrabPreview';

/** Invites players to the sea of the dragon girl or of the dragon king. */
export default invitation(Win1WanFaPreview, 'game_86', ({ Node, Spine, Picture }) => (
  <Node x={-212} y={30} scale={0.86}>
    <Spine bind="gate" y={30} />
    <Picture bindNode="titleImg" localized="lobby/3" y={-26} scale={0.84} />
  </Node>
));

export const sample = () => PlayerRecord.setCannon(300);
