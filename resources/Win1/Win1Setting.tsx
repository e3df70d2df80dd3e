/*
 * Lays out three rows with a switch each, then a row of three buttons and a row of two links. The
 * rows are built by one helper and differ in icon, text and handler. Both links call
 * onAgreeBtnClicked and are told apart by the string passed with it, '1' or '2'.
 */
import { UserConfigData } from '#data/UserConfigData';
import { prefab } from '#prefab/kit/index';
import type { TextName } from '#prefab/tag';
import { Win1Setting } from '#views/settings/Win1Setting';

/** Settings for sound and music, support, agreements, and the buttons to log out. */
export default prefab(Win1Setting, ({ Window, Node, Frame, Picture, Text, WordSwitch, Row, Button, Link }) => {
  // Returns the three pieces of a row without a parent. Their positions are therefore relative to
  // the Node around them, and that Node's y moves the row as a whole. The Nodes stand 98 apart,
  // which leaves 8 between frames 90 high.
  const line = (icon: string, text: TextName) => [
    <Frame look="row" width={700} height={90} />,
    <Picture src={`res/ui/setting/${icon}`} x={-296} />,
    <Text text={text} size={28} align="left" x={-244} width={330} height={40} />,
  ];
  // Shared by the three switches, so that their words agree and they line up in one column.
  const words = { on: 'ui_on', off: 'ui_off', x: 226 } as const;
  return (
    <Window theme="everyday" title="game_755" height={590}>
      <Node y={148}>
        {line('music', 'game_760')}
        <WordSwitch bind="musicToggle" {...words} click="onMusic" />
      </Node>
      <Node y={50}>
        {line('effects', 'game_761')}
        <WordSwitch bind="effectToggle" {...words} click="onEffect" />
      </Node>
      <Node y={-48}>
        {line('chat', 'game_762')}
        <WordSwitch bind="chatToggle" {...words} click="onChat" />
      </Node>
      <Row y={-146} gap={12} fit>
        <Button bindNode="kefuBtn" text="game_756" look="blue" size={25} width={234} click="onService" />
        <Button name="btn_leave" text="game_757" look="yellow" size={25} width={234} click="onExit" />
        <Button bindNode="logoffBtn" text="game_966" look="red" size={25} width={234} click="onLogOffBtnClicked" />
      </Row>
      <Row bindNode="agreements" y={-222} gap={50} fit>
        <Link name="agreeButton" text="game_22" size={22} click={['onAgreeBtnClicked', '1']} />
        <Link name="agreeButton2" text="game_21" size={22} click={['onAgreeBtnClicked', '2']} />
      </Row>
    </Window>
  );
});

/** For pictures of the window: shows all buttons that the server can switch on. */
export const sample = () => {
  // Writes to the shared configuration, not to the window itself.
  UserConfigData.SpreaderConfig = { DeleteUserShow: [1, 0] };
};
