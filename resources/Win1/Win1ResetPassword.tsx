/*
 * Builds a form of four equally sized fields above one button, and ties the code field to the
 * phone field.
 */
import { prefab } from '#prefab/kit/index';
import { CodePurpose } from '#proto/CodePurpose';
import { Win1ResetPassword } from '#views/account/Win1ResetPassword';

/**
 * The fields stand 78 apart, so this height leaves gaps of 14.
 */
const field = { width: 580, height: 64 } as const;

/** Sets a new password for a player who has forgotten the old one. */
export default prefab(Win1ResetPassword, ({ Window, Edit, Code, Button }) => {
  // Made before the return because it is used twice: as a row of the form and as the phone prop of
  // the code field.
  const phone = <Edit bind="phone" icon="res/ui/form/phone" hint="输入手机号码" digits max={11} {...field} y={0} />;
  return (
    <Window theme="everyday" title="重置密码" width={720} height={560}>
      <Edit bind="password" icon="res/ui/form/password" hint="请输入新密码" password max={32} {...field} y={156} />
      <Edit bind="again" icon="res/ui/form/password" hint="请再次输入新密码" password max={32} {...field} y={78} />
      {phone}
      <Code bind="code" phone={phone} purpose={CodePurpose.resetPassword} {...field} y={-78} />
      <Button text="game_1357" width={280} height={76} y={-188} click="onOKBtnClicked" />
    </Window>
  );
});
