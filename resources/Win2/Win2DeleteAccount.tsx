/*
 * Lays out a form with a real name, an identity number and a phone number with its code, above a
 * consent box and one button. The layout holds no logic. Its bind and click values are names that
 * the view Win2DeleteAccount has to know, so a name changed here must be changed there too.
 */
import { prefab } from '#prefab/kit/index';
import { CodePurpose } from '#proto/CodePurpose';
import { Win2DeleteAccount } from '#views/account/Win2DeleteAccount';

/**
 * The byPhone node is 132 high because it holds two of these fields with the column's gap between
 * them: 58 + 16 + 58.
 */
const field = { width: 600, height: 58 } as const;

/** Deletes an account, or keeps one that is being deleted. Players must first prove that the account is theirs. */
export default prefab(Win2DeleteAccount, ({ Window, Node, Column, Text, Edit, Code, CheckBox, Link, Button }) => {
  // Built once and used twice: as a child of byPhone and as the phone property of Code. This ties
  // the code field to the very input the player types into, so a second Edit would not do.
  const phone = <Edit bind="phone" icon="res/ui/form/phone" hint="输入手机号码" digits max={11} {...field} y={37} />;
  return (
    <Window theme="everyday" title="注销账号" width={760} height={630} y={-32}>
      <Text bind="says" text="" size={24} color={0xffdf6b} width={660} height={60} wrap y={222} />
      <Text bind="accountLabel" string="" size={24} width={600} height={34} y={178} />
      <Column y={8} gap={16} fit>
        <Edit bind="realName" icon="res/ui/form/account" hint="请输入姓名" max={20} {...field} />
        <Edit bind="idCard" icon="res/ui/form/identity" hint="请输入身份证号" max={18} {...field} />
        <Node bindNode="byPhone" width={field.width} height={132}>
          {phone}
          <Code bind="code" phone={phone} purpose={CodePurpose.deletion} {...field} y={-37} />
        </Node>
      </Column>
      <CheckBox bind="agree" x={-276} y={-166} />
      <Link text="我已仔细阅读 并同意该协议" size={23} align="left" width={540} height={40} x={-240} y={-166} click="onAgreement" />
      <Button text="game_1357" look="red" width={280} height={72} y={-240} click="onDeal" />
    </Window>
  );
});
