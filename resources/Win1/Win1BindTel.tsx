/*
 * Lays out a form with a phone number, a code sent to it and the rewards, which onSure submits.
 */
import { ConfigTables } from '#data/ConfigTables';
import { prefab } from '#prefab/kit/index';
import { CodePurpose } from '#proto/CodePurpose';
import { Win1BindTel } from '#views/account/Win1BindTel';

/**
 * Gives both inputs the same size.
 */
const field = { width: 580, height: 64 } as const;

/** Adds a phone number to an account that has none. */
export default prefab(Win1BindTel, ({ Window, Text, Edit, Code, Items, Button }) => {
  // Kept in a constant because it is used twice: as the input in the window, and as the phone that
  // Code works with. A second Edit would be a separate field.
  const phone = <Edit icon="res/ui/form/phone" hint="请输入手机号" digits max={11} {...field} y={104} />;
  return (
    <Window theme="everyday" title="绑定手机号" width={720} height={600}>
      <Text text="绑定手机号后，换设备也能用短信验证码登录" size={24} wrap width={590} height={64} y={180} />
      {phone}
      <Code bind="code" phone={phone} purpose={CodePurpose.newPhone} {...field} y={24} />
      <Items bind="awards" size={84} gap={18} y={-76} />
      <Button text="game_1357" width={280} height={76} y={-198} click="onSure" />
    </Window>
  );
});

export const sample = () => ConfigTables.load('config');
