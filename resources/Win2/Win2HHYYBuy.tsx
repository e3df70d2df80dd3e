/*
 * Draws three cards side by side from one loop: a cannon, a wing, and an outfit with both. The
 * cards, rewards and buy buttons are gathered into lists in the order of the loop, so one index
 * means the same track in all three. Changing the order of the texts therefore needs a matching
 * change in the view. The third card stands out by its own colour and a green button.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2HHYYBuy } from '#views/moon/Win2HHYYBuy';

/**
 * With gaps of 10 the cards are centred at -278, 0 and 278 and reach 412 to either side, inside
 * the window's half width of 450.
 */
const wide = 268;
/**
 * The outfit on the third card repeats the numbers 10253 and 10338, so a new cannon or wing must
 * be changed there too.
 */
const [cannon, wing] = ['res/img/pao/v10253', 'res/img/wing/fish_wing_10338'] as const;

/** Sells the tracks of the special ceremony. Each is shown with the reward of its hundredth level. */
export default prefab(Win2HHYYBuy, ({ Outfit, Window, Text, Prize, Ribbon, Picture, Items, Buy, Glint }) => (
  <Window theme="festival" title="game_1206" width={900}>
    <Picture src="res/ui/festival/moon" scale={0.8} x={300} y={300} depth={-1} />
    <Text text="game_1288" size={24} color={soft} outline={dark} width={800} height={34} y={216} />
    {(['art_175', 'art_174', 'art_176'] as const).map((text, i) => (
      <Prize
        bindNodes="cards"
        width={wide}
        height={436}
        x={(i - 1) * (wide + 10)}
        y={-36}
        color={i === 2 ? 0xff6a34 : 0x5a54d8}
        rays={0xfff0c0}
      >
        {i === 0 && <Picture src={cannon} scale={0.82} y={88} />}
        {i === 1 && <Picture src={wing} scale={0.8} y={92} />}
        {i === 2 && <Outfit cannon={10253} wing={10338} scale={0.64} y={86} />}
        <Ribbon text={text} size={23} width={wide + 14} height={56} y={186} />
        <Text text="game_1287" size={25} outline={dark} fade={0xffe27a} width={wide - 30} height={34} y={0} />
        <Text text="game_1289" size={20} outline={dark} width={wide - 30} height={28} y={-26} />
        <Items bindAll="awards" size={76} y={-80} />
        <Text text="game_1286" size={21} color={soft} outline={dark} width={wide - 24} height={30} y={-134} />
        <Buy bindAll="buys" look={i === 2 ? 'green' : 'yellow'} size={28} width={220} height={62} y={-180} />
        <Glint x={-80} y={130} after={i * 0.7} />
      </Prize>
    ))}
  </Window>
));
