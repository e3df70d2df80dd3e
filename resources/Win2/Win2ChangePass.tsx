/*
 * Asks for the current password and twice for the new one, and then calls onSure on the view.
 */
import { prefab } from '#prefab/kit/index';
import { Win2ChangePass } from '#views/account/Win2ChangePass';

/**
 * Gives all three fields the same limit of 32 characters and hides what is typed. Each field sets
 * its own y, in steps of 82, so a height of 64 leaves 18 between them.
 */
const field = { icon: 'res/ui/form/password', password: true, max: 32, width: 540, height: 64 } as const;

/** Changes the password of the player's account. */
export default prefab(Win2ChangePass, ({ Window, Edit, Button }) => (
  <Window theme="everyday" title="修改密码" width={680} height={500}>
    <Edit bind="current" hint="请输入当前密码" {...field} y={124} />
    <Edit bind="password" hint="请输入新密码" {...field} y={42} />
    <Edit bind="again" hint="请再次输入新密码" {...field} y={-40} />
    <Button text="game_1357" width={280} height={76} y={-156} click="onSure" />
  </Window>
));
