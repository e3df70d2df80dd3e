/*
 * Lays out a form with two fields, the awards for filling it in and a submit button that calls
 * onSure. The window's own close button is turned off and replaced by a bound one, so the view can
 * decide whether the player may leave.
 */
import { ConfigTables } from '#data/ConfigTables';
import { prefab } from '#prefab/kit/index';
import { soft } from '#prefab/kit/letters';
import { Win1RealName } from '#views/account/Win1RealName';

/**
 * The fields stand 80 apart, so a height of 64 leaves 16 between them.
 */
const field = { width: 580, height: 64 } as const;

/** Checks the player's real name. */
export default prefab(Win1RealName, ({ Window, Frame, Text, Edit, Items, Button, CloseButton, PictureButton }) => (
  <Window theme="everyday" title="实名认证" close={false} width={720} height={580}>
    <Edit bind="realName" icon="res/ui/form/account" hint="请输入姓名" max={20} {...field} y={166} />
    <Edit bind="idCard" icon="res/ui/form/identity" hint="请输入身份证号" max={18} {...field} y={86} />
    <Frame look="panel" width={580} height={150} y={-38} />
    <Text text="认证后可获得" size={23} color={soft} width={540} height={32} y={14} />
    <Items bind="awards" size={84} gap={18} y={-54} />
    <Button text="提交认证" width={280} height={76} y={-188} click="onSure" />
    <PictureButton bindNode="ageBtn" src="res/ui/menu/age16" x={-292} y={-206} scale={0.9} click="onAge" active={false} />
    <CloseButton bindNode="closeBtn" x={332} y={264} depth={1} click="close" />
  </Window>
));

/**
 * Asks for the config table, which the sample needs besides the layout.
 */
export const sample = () => ConfigTables.load('config');
