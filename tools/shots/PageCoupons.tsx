/*
 * Shows six amounts of coupons for sale in two rows of three, beneath a banner with a title and
 * the period. Each card is made from one entry of `offers`, and its index sets the place and the
 * size of the picture. All texts and prices are in the markup or the list, so there is no `sample`
 * to run afterwards.
 */
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

const dark = 0x071a38;
/**
 * From the smallest to the largest, as the index also scales the picture: the last is drawn at 0.6
 * + 5 × 0.03 = 0.75 and stands at x 240, y -166. That card alone bears the "+30%" seal, since
 * 20,000 on top of 64,800 is about 31%, while 30 on 600 is just 5%. The seal is tied to index 5,
 * so a new entry or another order would leave it on the wrong card.
 */
const offers = [
  { coupons: '600', more: 30, price: '$0.99' },
  { coupons: '3,000', more: 240, price: '$4.99' },
  { coupons: '6,800', more: 800, price: '$9.99' },
  { coupons: '12,800', more: 2000, price: '$19.99' },
  { coupons: '32,800', more: 8000, price: '$49.99' },
  { coupons: '64,800', more: 20000, price: '$99.99' },
];

/** Amounts of a currency, each with something on top. */
const page = prefab(Shown, ({ Page, Node, Prize, Spine, Text, Period, Glint, Frame, Light, Picture, Price, Seal }) => (
  <Page theme="festival">
    <Prize width={714} height={136} y={190} color={0x7a3ad8} rays={0xffc0f4}>
      <Spine src="res/ani/heroes/genie" play="idle" scale={0.44} x={-254} y={-62} />
      <Text text="coupons_head" params={[30]} size={34} outline={0x3a0a6c} fade={0xffe27a} width={470} height={46} x={76} y={22} />
      <Period string="2026.05.01 - 2026.05.08" width={310} x={76} y={-32} />
      <Glint x={-190} y={40} />
      <Glint x={300} y={30} after={1.5} />
    </Prize>
    {offers.map(({ coupons, more, price }, i) => (
      <Node x={((i % 3) - 1) * 240} y={24 - Math.floor(i / 3) * 190}>
        <Frame look="card" width={232} height={184} />
        <Light width={230} height={160} y={20} color={0xffc85a} opacity={150} />
        <Picture src="res/ui/goods/spot_1" scale={0.6 + i * 0.03} x={-52} y={26} />
        <Text string={coupons} size={28} outline={dark} fade={0xffe27a} width={120} height={38} x={52} y={44} />
        <Text string={`+${more}`} size={25} color={0xa8ffb0} outline={dark} width={110} height={34} x={52} y={8} />
        <Price string={price} width={200} height={52} size={27} y={-58} click="tapped" />
        {i === 5 && <Seal string="+30%" scale={0.9} x={-88} y={70} />}
      </Node>
    ))}
  </Page>
));

export default centreWindow(page, 'activity_3031');
