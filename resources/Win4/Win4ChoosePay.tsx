/*
 * Builds one card for each entry of a table of payment ways. All cards call the same
 * onPayBtnClicked, which receives the entry's way and can tell them apart by it.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win4ChoosePay } from '#views/shop/Win4ChoosePay';

/**
 * Two entries are assumed: (i - 0.5) * 306 puts the cards at -153 and 153, with a gap of 16
 * between widths of 290. A third would land at 459, outside the window.
 */
const ways = [
  { way: 'chat', text: 'pay_wechat', look: 'green', icon: 'res/ui/pay/chat' },
  { way: 'purse', text: 'pay_alipay', look: 'blue', icon: 'res/ui/pay/purse' },
] as const;

/** Lets players choose how to pay. */
export default prefab(Win4ChoosePay, ({ Window, Frame, Light, Picture, Text, Button, Node }) => (
  <Window theme="everyday" title="title_payment" width={700} height={480}>
    <Text text="pay_how" size={26} outline={dark} width={600} height={36} y={144} />
    {ways.map(({ way, text, look, icon }, i) => (
      <Node x={(i - 0.5) * 306} y={-42}>
        <Frame look="card" width={290} height={300} />
        <Light width={290} height={240} y={40} />
        <Picture src={icon} scale={1.24} y={40} />
        <Button text={text} look={look} width={262} height={76} size={29} y={-96} click={['onPayBtnClicked', way]} />
      </Node>
    ))}
  </Window>
));
