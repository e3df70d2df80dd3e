import { prefab } from '#prefab/kit/index';
import { Win2IQIYIAwards } from '#views/gifts/Win2IQIYIAwards';

/** A gift from a partner company, which can be claimed. */
export default prefab(Win2IQIYIAwards, ({ Window, Frame, Prizes, Button }) => (
  <Window theme="everyday" title="partner_gift" width={640} height={380}>
    <Frame look="panel" width={580} height={150} y={16} />
    <Prizes bind="list" columns={4} width={570} height={140} y={14} />
    <Button text="art_13" width={240} height={70} y={-118} click="onGetBtnClicked" />
  </Window>
));
