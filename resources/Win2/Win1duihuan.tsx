/*
 * Draws a form with the prize on the left and the fields for a phone number and an address on the
 * right, followed by two notes, a box to agree to the terms and a button that calls onSubmit. The
 * number field takes digits only, up to 11, and the address up to 50 characters. The address title
 * and its field sit in one bound node, addressLine, so the view can reach them together.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win1duihuan } from '#views/gifts/Win1duihuan';

/** Asks for the address to which a prize is sent. */
export default prefab(Win1duihuan, ({ Window, HeroPlace, Picture, Text, Edit, Node, Column, CheckBox, Link, Button, Row }) => {
  // Shared by the titles of both fields. "as const" keeps 'left' as a literal type, which a
  // property limited to certain words needs when the object is spread.
  const title = { align: 'left', size: 23, color: soft, outline: dark, width: 440, height: 30, x: -226, y: 32 } as const;
  const note = { size: 22, color: 0xffe9a8, outline: dark, width: 460, wrap: true } as const;
  // Fits under the title inside a node 94 high: the title covers 17 to 47 above the centre and the
  // field runs from 14 down to -46.
  const field = { width: 460, height: 60, y: -16 } as const;
  // The column is anchored at its top edge, so it grows downwards from y 208. Two nodes of 94, two
  // notes of 52 and three gaps of 10 take 322 and end at -114, just above the row for the terms,
  // which starts at -134. A further line would run into that row.
  return (
    <Window theme="treasure" title="兑 换" width={820} height={590}>
      <HeroPlace x={-260} y={20} width={190} height={170} color={0xffc85a} rays />
      <Picture bind="icon" src="res/img/item/gift_mug" scale={1.5} x={-260} y={106} />
      <Text text="道具名称：" size={22} color={soft} outline={dark} width={230} height={30} x={-260} y={10} />
      <Text bind="nameLabel" text="" size={26} outline={dark} fade={0xffd66e} width={240} height={66} wrap x={-260} y={-34} />
      <Column anchor={[0.5, 1]} x={134} y={208} width={460} gap={10}>
        <Node width={460} height={94}>
          <Text bind="numberTitle" text="手机号：" {...title} />
          <Edit bind="number" hint="请输入手机号" digits max={11} {...field} />
        </Node>
        <Node bindNode="addressLine" width={460} height={94}>
          <Text text="地址：" {...title} />
          <Edit bind="address" hint="请输入50字以内的地址" max={50} {...field} />
        </Node>
        <Text text="请仔细核对手机号码，输错损失将由自己承担" {...note} height={52} />
        <Text text="实物奖励将于５个工作日左右发放" {...note} height={52} />
      </Column>
      <Row y={-158} height={48} gap={10} fit>
        <CheckBox bind="agree" />
        <Text text="我已详细阅读并接受" size={22} outline={dark} />
        <Link text="《实物兑换免责协议》" size={22} outline={dark} height={44} click="onAgreeBtnClicked" />
      </Row>
      <Button text="提 交" width={260} height={70} y={-228} click="onSubmit" />
    </Window>
  );
});

/**
 * Hands the view an example prize through init. Without a Win1duihuan component on the root,
 * nothing happens.
 */
export const sample = (root: EngineNode) => root.getComponent(Win1duihuan)?.init({ ID: 205, Desc: 'gift_cap', Icon: 'gift_cap', Type: 3 });
