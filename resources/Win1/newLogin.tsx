/*
 * Lays out the login window and hands its parts to Win1Aclogin by their bind names. A tab sends
 * checkLogintype with one of three LoginWay values turned into a string. The account and phone
 * fields share the spot at y 74, and the password and code fields the one at y -12, so the view
 * must show the pair that fits the chosen tab.
 */
import { prefab } from '#prefab/kit/index';
import { CodePurpose } from '#proto/CodePurpose';
import { LoginWay } from '#proto/LoginWay';
import { Win1Aclogin } from '#views/account/Win1Aclogin';

const field = { width: 560, height: 64 } as const;
/**
 * The tabs stand 214 apart and are 206 wide, which leaves 8 between them.
 */
const tab = { width: 206, height: 56 } as const;

/** The login with an account or a phone number. */
export default prefab(Win1Aclogin, ({ Window, Frame, Tabs, Tab, Edit, Code, Button, Link }) => {
  // Kept in a constant because it is used twice: as a field in the window and as the phone that
  // Code refers to.
  const phone = <Edit bind="phone" icon="res/ui/form/phone" hint="输入手机号码" digits max={11} {...field} y={74} />;
  return (
    <Window theme="everyday" title="账号登录" width={720} height={540}>
      <Frame look="panel" width={660} height={234} y={34} />
      <Tabs y={176}>
        <Tab text="账号" {...tab} x={-214} checked click={['checkLogintype', `${LoginWay.account}`]} />
        <Tab text="手机密码" {...tab} click={['checkLogintype', `${LoginWay.phoneAndPassword}`]} />
        <Tab text="手机验证码" {...tab} x={214} click={['checkLogintype', `${LoginWay.phoneAndCode}`]} />
      </Tabs>
      <Edit bind="account" icon="res/ui/form/account" hint="请输入UniqueID" max={64} {...field} y={74} />
      {phone}
      <Edit bind="password" icon="res/ui/form/password" hint="请输入密码" password max={32} {...field} y={-12} />
      <Code bind="code" phone={phone} purpose={CodePurpose.login} {...field} y={-12} />
      <Link text="忘记密码？" size={23} width={400} height={40} y={-114} click="onResetPassclick" />
      <Button text="登录" width={280} height={76} y={-184} click="onLoginclick" />
    </Window>
  );
});
