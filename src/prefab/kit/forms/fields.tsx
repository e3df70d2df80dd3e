import { SmsCode } from '#common/forms/SmsCode';
import { EditBox } from '#engine/controls/EditBox';
import type { CodePurpose } from '#proto/CodePurpose';
import { type NodeSpec, PartRef } from '../../Spec';
import { type Base, tag } from '../../tag';
import { formsOf, parts } from './form';

const { form } = formsOf(parts);

export interface CodeProps extends Base {
  /** The box in which the player types the phone number. */
  phone: NodeSpec;
  purpose: CodePurpose;
}

/** A box for a code from an SMS, and the button that sends the SMS. */
export const Code = tag(SmsCode, ({ phone, purpose, width = 560, height = 60, ...base }: CodeProps) => {
  const given = { phoneBox: new PartRef(phone, EditBox), purpose };
  const room = 200;
  return form({ ...base, width, height }, SmsCode, given, ({ Node, Edit, Button, Caption }) => (
    <Node>
      <Edit
        bind="digits"
        icon="res/ui/form/code"
        hint="请输入验证码"
        digits
        max={4}
        width={width - room - 10}
        height={height}
        x={-(room + 10) / 2}
      />
      <Button bind="button" string="" look="blue" small width={room} height={height} x={(width - room) / 2} click="onSend">
        <Caption bind="words" look="blue" text="获取验证码" size={23} width={room - 24} height={height - 14} y={2} />
      </Button>
    </Node>
  ));
});
