/*
 * Draws one card for each entry of luckyBags, with its name, picture, two rewards and the energy
 * it needs. The position in the list matters: entry i uses picture i + 1, so reordering the list
 * also changes the pictures. Within a card, most[0] belongs to gold and most[1] to the ceremony's
 * experience, and a missing value leaves the text blank.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { luckyBags } from '#rules/moon';
import { Win2HHYYZhongQiuYingFuHelp } from '#views/moon/Win2HHYYZhongQiuYingFuHelp';

/**
 * The centres are (i - 1.5) * 218, so four cards stand at -327, -109, 109 and 327. The 1.5 centres
 * exactly four; another number of bags needs a new offset and perhaps narrower cards.
 */
const width = 208;

/** The four lucky bags of the full moon's fortune, side by side. */
export default prefab(Win2HHYYZhongQiuYingFuHelp, ({ Window, Frame, Light, Picture, Text }) => (
  <Window theme="festival" title="art_170" width={940} height={560}>
    {luckyBags.map(({ energy, name, most }, i) => (
      <Frame look="card" width={width} height={440} x={(i - 1.5) * (width + 10)} y={-14}>
        <Light width={width} height={200} y={100} opacity={130} />
        <Text text={name} size={24} lineHeight={26} outline={dark} fade={0xffd23e} width={width - 16} height={56} wrap y={184} />
        <Picture src={`res/img/zhongqiuyingfu/${i + 1}`} scale={0.8} y={86} />
        {[ItemId.Gold, ItemId.CeremonyExperience].map((item, row) => (
          <Frame look="well" width={width - 14} height={62} y={-28 - row * 68}>
            <Picture src={`res/img/item/item_${item}`} scale={0.46} x={34 - width / 2} />
            <Text text={most[row] ?? ''} size={21} lineHeight={23} outline={dark} width={width - 80} height={52} wrap x={24} />
          </Frame>
        ))}
        <Text
          text="game_1272"
          params={[energy]}
          size={21}
          lineHeight={23}
          color={soft}
          outline={dark}
          width={width - 16}
          height={52}
          wrap
          y={-184}
        />
      </Frame>
    ))}
  </Window>
));
