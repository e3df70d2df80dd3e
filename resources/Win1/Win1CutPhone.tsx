/*
 * Lays out both steps in one window, as the nodes `first` and `second`, of which only the first
 * starts active. Each step has a phone field and a code field that is tied to it. Both buttons
 * call the same `onSure`, so the click alone doesn't tell which step it came from.
 */
import { prefab } from '#prefab/kit/index';
import { CodePurpose } from '#proto/CodePurpose';
import { Win1CutPhone } from '#views/account/Win1CutPhone';

const field = { width: 580, height: 64 } as const;
const step = { size: 24, width: 600, height: 40, y: 158 } as const;

/** Changes an account's phone number. Players confirm the current number first, and then the new one. */
export default prefab(Win1CutPhone, ({ Window, Node, Text, Edit, Code, Button }) => {
  // Kept in a constant because it is used twice: as a child of the step and as the `phone` of the
  // code field. Both uses must be the same element, or the code would belong to another field than
  // the one typed in.
  const current = <Edit icon="res/ui/form/phone" hint="请输入当前手机号" digits max={11} {...field} y={82} />;
  const next = <Edit icon="res/ui/form/phone" hint="请输入新手机号" digits max={11} {...field} y={82} />;
  return (
    <Window theme="everyday" title="更换手机号" width={720} height={580}>
      <Node bindNode="first">
        <Text text="验证当前手机号" {...step} />
        {current}
        <Code bind="currentCode" phone={current} purpose={CodePurpose.currentPhone} {...field} y={4} />
        <Button text="下一步" width={280} height={76} y={-150} click="onSure" />
      </Node>
      <Node bindNode="second" active={false}>
        <Text text="绑定新手机号" {...step} />
        {next}
        <Code bind="newCode" phone={next} purpose={CodePurpose.newPhone} {...field} y={10} />
        <Edit bind="password" icon="res/ui/form/password" hint="请输入新密码" password max={32} {...field} y={-62} />
        <Edit bind="again" icon="res/ui/form/password" hint="请再次输入新密码" password max={32} {...field} y={-134} />
        <Button text="game_1357" width={280} height={70} y={-216} click="onSure" />
      </Node>
    </Window>
  );
});
