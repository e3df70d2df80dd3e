import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1HHYUFirstEnter } from '#views/moon/Win1HHYUFirstEnter';

/** The moon lady greets players who open her festival for the first time. */
export default prefab(Win1HHYUFirstEnter, ({ Window, Prize, Spine, Picture, Text, Items, ItemTip, Button, Glint, Frame }) => (
  <Window theme="festival" title="side_moon" width={940}>
    <Picture src="res/ui/festival/moon" scale={0.86} x={316} y={306} depth={-1} />
    <Prize width={330} height={500} x={-258} y={-20} color={0x5a54d8} rays={0xfff0c0}>
      <Spine src="res/ani/heroes/moonlady" play="idle" scale={0.9} y={-150} />
      {(['game_1193', 'game_1194'] as const).map((text, i) => (
        <Text text={text} size={22} outline={0x1a1450} fade={0xffe27a} width={300} height={30} y={-196 - i * 28} />
      ))}
      <Glint x={-110} y={170} />
      <Glint x={120} y={60} after={1.3} />
    </Prize>
    <Text text="moon_welcome" size={27} lineHeight={32} outline={dark} fade={0xffe27a} width={490} height={70} wrap x={174} y={190} />
    {(
      [
        [10253, 'res/img/pao/v10253', 'CfgCannonAndWing1062'],
        [10338, 'res/img/wing/fish_wing_10338', 'CfgCannonAndWing1095'],
      ] as const
    ).map(([item, src, name], i) => (
      <Frame look="row" width={238} height={176} x={50 + i * 248} y={56}>
        <Picture src={src} scale={0.72} y={16} />
        <Text text={name} size={22} outline={dark} width={222} height={32} y={-66} />
        <ItemTip item={item} width={238} height={176} />
      </Frame>
    ))}
    <Items bind="gift" look="cell_gold" size={92} gap={20} x={174} y={-96} />
    <Button text="tip_340" look="green" width={280} height={78} x={174} y={-210} click="onClaim" />
  </Window>
));
