/*
 * Lays out a message window in which plain and rich text share one scroll area, both centred at
 * 305, half of its width of 610. The check box, the three buttons and the close button start
 * inactive, and the window's own close button is off, so nothing here can be tapped until the view
 * switches it on. Button captions start empty too.
 */
import { alertParams } from '#common/windows/alertParams';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win3Alert } from '#views/dialogs/Win3Alert';

/** A message with buttons. */
export default prefab(Win3Alert, ({ Window, Scroll, Text, Rich, Row, Button, CheckBox, CloseButton }) => (
  <Window theme="everyday" title="game_583" close={false} width={700} height={460}>
    <Scroll bind="area" width={610} height={200} y={38}>
      <Text bind="desLabel" size={26} width={590} x={305} />
      <Rich bind="desRichText" size={26} align="center" maxWidth={590} x={305} />
    </Scroll>
    <CheckBox bind="toggle" text="tip_932" x={-150} y={-88} active={false} />
    <Row y={-154} gap={50} fit>
      <Button bindNode="cancleBtn" string="" look="yellow" width={210} height={70} click="onCancleBtnClicked" active={false} />
      <Button bindNode="okBtn" string="" width={210} height={70} click="onOkBtnClicked" active={false} />
      <Button bindNode="oneBtn" string="" width={230} height={70} click="onOneBtnClicked" active={false} />
    </Row>
    <CloseButton bindNode="closeBtn" x={328} y={210} depth={1} click="onCloseBtnClicked" active={false} />
  </Window>
));

/**
 * Asks for the check box and the close button as well, both inactive in the bare layout.
 */
export const sample = (root: Node) =>
  root
    .getComponent(Win3Alert)
    ?.setParams(alertParams({ txt: 'tip_659', desc1: 'game_1357', desc2: 'common_7', showChkBox: true, close: true }));
