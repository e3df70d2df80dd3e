import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2XuanWuGift } from '#views/worldBosses/Win2XuanWuGift';

/** Two packs for the hunt for the black tortoise. */
export default prefab(Win2XuanWuGift, ({ Window, HeroPlace, Spine, Packs, Frame, Text, Glint }) => (
  <Window theme="treasure" title="side_tortoise_gift" width={980}>
    <HeroPlace rays color={0x86e0b0} width={300} height={330} x={-304} y={-180} />
    <Spine src="res/ani/newfishani/xw" play="yidong" scale={[-0.45, 0.45]} x={-282} y={-30} />
    <Glint x={-390} y={100} />
    <Glint x={-200} y={160} after={1.4} />
    <Frame look="well" width={580} height={74} x={158} y={196} />
    <Text text="game_1349" size={26} lineHeight={31} outline={dark} fade={0xffd23e} width={556} height={66} wrap x={158} y={196} />
    <Packs bind="list" columns={2} width={592} height={434} x={158} y={-62} />
  </Window>
));
