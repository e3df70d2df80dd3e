import { prefab } from '#prefab/kit/index';
import { Win1LittleAgreeMent } from '#views/account/Win1LittleAgreeMent';

/** Asks a player to accept the terms. */
export default prefab(Win1LittleAgreeMent, ({ Window, Text, Row, Link, Button }) => (
  <Window theme="everyday" title="game_22" close={false} width={720} height={420}>
    <Text text="ui_terms" size={26} width={640} height={40} y={78} />
    <Row y={2} gap={30} fit>
      <Link text="ui_quoted" params={['game_22']} size={26} click="onXieYiBtnClicked" />
      <Link text="ui_quoted" params={['game_21']} size={26} click="onYinSiBtnClicked" />
    </Row>
    <Row y={-110} gap={40} fit>
      <Button text="ui_refuse" look="yellow" width={220} height={74} click="close" />
      <Button text="ui_agree" width={320} height={74} click="onAgreeBtnClicked" />
    </Row>
  </Window>
));
