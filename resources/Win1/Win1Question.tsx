import { prefab } from '#prefab/kit/index';
import { Win1Question } from '#views/service/Win1Question';

/** Questions that players often ask, with answers. */
export default prefab(Win1Question, ({ Window, Frame, Scroll, Rich, HeroPlace, Spine, Button }) => (
  <Window theme="everyday" title="ui_questions">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/heroes/turtle" play="idle" scale={0.62} />
    </HeroPlace>
    <Frame look="panel" width={566} height={402} x={100} y={32} />
    <Scroll fit padding={14} width={540} height={386} x={100} y={32}>
      <Rich bind="words" string="" size={24} lineHeight={33} maxWidth={520} x={10} anchor={[0, 1]} />
    </Scroll>
    <Button text="game_756" look="blue" width={320} height={64} x={100} y={-218} click="onFeedback" />
  </Window>
));
