/*
 * Lays out the sign-up form for Win1sign, which receives onSignClick and onLogin. The five fields
 * stand 70 apart from y 204 down to -76, and with a height of 60 they leave gaps of 10.
 */
import { prefab } from '#prefab/kit/index';
import { CodePurpose } from '#proto/CodePurpose';
import { Win1sign } from '#views/account/Win1sign';

const field = { width: 580, height: 60 } as const;

/** Creates an account. */
export default prefab(Win1sign, ({ Window, Edit, Code, Button, Link }) => {
  // Its hint tells players that the number is not required. Code below gets the same element, and
  // so refers to this field.
  const phone = <Edit bind="phone" icon="res/ui/form/phone" hint="请输入手机号 (非必填)" digits max={11} {...field} y={-6} />;
  return (
    <Window theme="everyday" title="注册账号" width={720} height={600}>
      <Edit bind="account" icon="res/ui/form/account" hint="请输入UniqueID" max={20} {...field} y={204} />
      <Edit bind="password" icon="res/ui/form/password" hint="请输入密码" password max={32} {...field} y={134} />
      <Edit bind="again" icon="res/ui/form/password" hint="请再次输入密码" password max={32} {...field} y={64} />
      {phone}
      <Code bind="code" phone={phone} purpose={CodePurpose.signUp} {...field} y={-76} />
      <Button text="注册并登录" width={340} height={74} y={-184} click="onSignClick" />
      <Link text="已有账号？直接登录" size={23} width={500} height={40} y={-248} click="onLogin" />
    </Window>
  );
});
