/*
 * Draws a chat window with a fixed set of text lines, a notice for when there is nothing to show,
 * and an input field beside the item count and the send button. The lines run from y 198 down to
 * 198 - 320 = -122, which fits the panel's lower edge at -150; a tenth line would stick out.
 */
import { BagData } from '#data/BagData';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win1Chat } from '#views/fishing/seats/Win1Chat';

/** The number of lines that the room remembers. */
const lines = 9;

/** The chat of a table. */
export default prefab(Win1Chat, ({ Window, Frame, Text, Edit, Button, Count }) => (
  <Window theme="everyday" title="game_782" width={820} height={620}>
    <Frame look="panel" width={740} height={376} y={38} />
    {Array.from({ length: lines }, (_, i) => (
      <Text bindAll="lines" string="" size={24} outline={dark} align="left" x={-350} y={198 - 40 * i} width={700} height={36} />
    ))}
    <Text bindNode="silence" text="ui_log_empty" size={24} color={soft} width={700} height={36} y={38} />
    <Edit bind="text" hint="mail_write" max={40} width={420} height={68} x={-160} y={-210} />
    <Count bind="bullhorns" icon="res/img/item/item_10050" iconScale={0.5} string="x0" width={110} x={136} y={-210} />
    <Button text="game_781" width={170} height={68} x={285} y={-210} click="onBtnSend" />
  </Window>
));

export const sample = (root: Node) => {
  UserConfigData.SpreaderConfig = { chat: 1 };
  BagData.setItemCnt(ItemId.Bullhorn, 3);
  const said = ['Good evening!', 'Who wants to hunt the shark with me?', 'Me! Turn your cannons to the left.', 'What a catch!'];
  // Even indexes speak as Captain Finn and odd ones as Marina. The messages go into the room data
  // first, and the window reads them on the refresh below.
  for (const [i, UserMsg] of said.entries())
    GameSceneData.set_chat_info({ UserMsg, NickName: i % 2 ? 'Marina' : 'Captain Finn', UserID: i, MsgType: 4 });
  root.getComponent(Win1Chat)?.reflush_info();
};
