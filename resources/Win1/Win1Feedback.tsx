import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win1FeedBack } from '#views/service/Win1FeedBack';

/** Lets players write to the game's support. */
export default prefab(Win1FeedBack, ({ Window, Frame, HeroPlace, Spine, Speech, Edit, Text, Button, Row }) => (
  <Window theme="everyday" title="game_756" onHelp="onQuestion" width={820} height={560}>
    <HeroPlace x={-270} y={-226}>
      <Spine src="res/ani/heroes/turtle" play="idle" scale={0.62} />
    </HeroPlace>
    <Frame look="panel" width={510} height={370} x={104} y={-10} />
    <Speech text="ui_feedback" width={440} height={82} tail="left" x={104} y={122} />
    <Edit bind="text" hint="tip_623" max={150} lines width={470} height={164} size={22} x={104} y={-10} />
    <Text bind="count" string="" size={22} color={soft} outline={dark} align="right" width={100} height={30} x={336} y={-107} />
    <Row x={104} y={-152} gap={20} fit>
      <Button bindNode="service" text="ui_online_service" look="blue" width={220} height={62} size={25} click="onOnlineServerBtnClicked" />
      <Button text="game_797" look="green" width={220} height={62} click="onSubmit" />
    </Row>
  </Window>
));
