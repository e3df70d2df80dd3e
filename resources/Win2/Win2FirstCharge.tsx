/*
 * Places the cannon with its name and a ribbon on the left, and two cards for gold and diamonds on
 * the right, with a strip and the buy button beneath. The right half is centred on 164, midway
 * between the cards at 64 and 264. The strip's width of 390 equals two cards of 190 and the gap of
 * 10, so these numbers have to change together. The amounts are left empty for the view, and a
 * finished order is reported to onOrdered.
 */
import { prefab } from '#prefab/kit/index';
import { Win2FirstCharge } from '#views/offers/Win2FirstCharge';

/**
 * One style for the cannon's name, both amounts and the strip, so that they look alike. Size and
 * place are given at each text.
 */
const gold = { outline: 0x7a3605, fade: 0xffd23e } as const;

/** A pack for players who pay for the first time: gold, diamonds, and a cannon for some time. */
export default prefab(Win2FirstCharge, ({ Window, HeroPlace, Spine, Ribbon, Frame, Light, Picture, Text, Buy, Glint }) => (
  <Window theme="festival" title="CfgPreferential1101" width={820} height={560}>
    <HeroPlace rays color={0xffc85a} width={230} height={300} x={-222} y={-122} />
    <Spine src="res/ani/pao/v10210" play="animation" scale={1.45} x={-222} y={-6} />
    <Text text="CfgCannonAndWing1023" size={28} {...gold} width={330} height={40} x={-222} y={-158} />
    <Ribbon text="tip_299" look="red" size={26} width={190} height={56} x={-222} y={-212} />

    <Frame look="card" width={190} height={196} x={64} y={88} />
    <Light width={230} height={200} x={64} y={100} color={0xffc85a} opacity={130} />
    <Picture src="res/ui/award/heap" scale={0.26} x={64} y={106} />
    <Text bind="gold" string="" size={32} {...gold} width={176} height={44} x={64} y={20} />

    <Frame look="card" width={190} height={196} x={264} y={88} />
    <Light width={230} height={200} x={264} y={100} color={0x8fd8ff} opacity={130} />
    <Picture src="res/img/item/item_1" scale={1.15} x={264} y={110} />
    <Text bind="diamonds" string="" size={32} {...gold} width={176} height={44} x={264} y={20} />

    <Frame look="well" width={390} height={74} x={164} y={-66} />
    <Text text="game_1497" size={32} {...gold} width={380} height={52} x={164} y={-65} />
    <Buy bind="buy" goods={3000} look="green" width={290} height={78} size={34} x={164} y={-168} ordered="onOrdered" />
    <Glint x={-120} y={120} />
    <Glint x={-300} y={60} after={0.8} />
  </Window>
));
