/*
 * Shows five tabs, each with a picture and a caption, above a text area and a log of catches. A
 * tap sends the tab's index to the script, which fills the bound `head` and `desc` texts. The
 * sample answer supplies the lines for the log.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { FishIntroduceScript } from '#views/fishing/dragonGirl/FishIntroduceScript';

const picture = 'res/img/longnvduobao/lnzp';
/**
 * The order matters: the index is what `onTogleChecked` receives, and it also sets the place. The
 * layout subtracts 2 to centre five entries, so another number of them needs another offset.
 */
const conditions = [
  { text: 'game_1148', icon: `${picture}/longnv_ns` },
  { text: 'game_1150', icon: `${picture}/longnv_bk` },
  { text: 'game_1152', icon: `${picture}/caishen_icon` },
  { text: 'game_1154', icon: 'res/ui/page/box_ready' },
  { text: 'game_52', icon: 'res/img/item/item_0' },
] as const;
/**
 * The tabs stand at x -324 to 324 and are 10 narrower than this, which leaves the gap.
 */
const step = 162;

/** The prizes of the dragon girl's wheel, and the players who have caught her lately. */
export default prefab(FishIntroduceScript, ({ Frame, Lines, Node, Page, Picture, Tab, Tabs, Text }) => (
  <Page theme="treasure">
    <Text text="game_1147" size={24} outline={dark} width={780} height={34} y={214} />
    <Tabs y={116}>
      {conditions.map(({ text, icon }, i) => (
        <Tab text="" width={step - 10} height={146} x={(i - 2) * step} checked={i === 0} click={['onTogleChecked', `${i}`]}>
          <Node depth={3}>
            <Picture src={icon} scale={0.62} y={26} />
            <Text text={text} size={22} lineHeight={24} outline={dark} wrap width={step - 18} height={52} y={-40} />
          </Node>
        </Tab>
      ))}
    </Tabs>
    <Frame look="well" width={812} height={96} y={-24} />
    <Text bind="head" text="" size={25} outline={dark} fade={0xffe07a} width={780} height={34} y={2} />
    <Text bind="desc" text="" size={22} lineHeight={25} outline={dark} wrap width={790} height={54} y={-42} />
    <Lines bind="log" width={820} height={164} padding={0} lines={2} y={-160} />
  </Page>
));

export const answers: Answers = {
  // A name and three numbers, joined by commas. The last number is the product of the two before
  // it: 5000 times 400 is 2,000,000.
  LongNvCatchLogResp: () => ({
    Log: ['Captain Coral,5000,400,2000000', 'Neptune,1000,150,150000', 'Mermaid,10000,250,2500000'],
  }),
};
