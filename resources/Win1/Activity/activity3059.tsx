/*
 * Shows two surprise boxes side by side, built from the same markup by going through the list
 * boxes. Each half has its turning prizes, a box with a separate lid, and a Draws with buttons for
 * one and ten openings. Drawing goes to a handler of its own on each side, while a lack of tokens
 * and a look at the rewards share one handler that gets the position as a string.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Activity3059 } from '#views/activities/draws/Activity3059';

/**
 * The order matters: the first entry stands on the left and draws through onLeftChouBtnClicked,
 * the second on the right through onRightChouBtnClicked. The look picks the pictures, so 2 loads
 * box_2 and lid_2, which must belong together. Ten openings cost exactly ten times one, without a
 * discount.
 */
const boxes = [
  { name: '豪华盲盒', look: 2, item: ItemId.HeroToken, costs: [50, 500], color: 0x2a6ad8, rays: 0x9adcff, ribbon: 'blue' },
  { name: '至尊盲盒', look: 3, item: ItemId.WhiteTigerToken, costs: [20, 200], color: 0xc83a1a, rays: 0xffe07a, ribbon: 'red' },
] as const;

/** Two surprise boxes, each for tokens of its own. Their best prizes are shown above them. */
export default prefab(Activity3059, ({ Page, Node, Prize, Picture, Ribbon, Item, Draws, Button, Help, Text, TimeLeft, Glint }) => (
  <Page theme="festival">
    <TimeLeft bind="time" shape="days" width={164} x={-275} y={238} />
    <Help rules="CfgConfig1156" scale={0.86} x={332} y={238} />
    {boxes.map(({ name, look, item, costs, color, rays, ribbon }, i) => (
      <Node x={i === 0 ? -181 : 181}>
        <Prize width={352} height={306} y={62} color={color} rays={rays}>
          <Node bindNodes="shows" y={74}>
            <Item bindAll="shown" look={null} size={96} />
          </Node>
          <Picture src={`res/img/prizes/box_${look}`} scale={1.06} y={-40} />
          <Picture bindAll="lids" src={`res/img/prizes/lid_${look}`} scale={1.06} y={22} />
          <Ribbon text={name} look={ribbon} width={300} height={58} size={27} y={-122} />
          <Glint x={-90} y={40} after={i} />
          <Glint x={100} y={-20} after={i + 1.7} />
        </Prize>
        <Draws
          bindAll="draws"
          texts={['开盒1次', '开盒10次']}
          item={item}
          costs={costs}
          draw={i === 0 ? 'onLeftChouBtnClicked' : 'onRightChouBtnClicked'}
          lacks={['onAddBtnClicked', `${i}`]}
          width={348}
          y={-162}
        />
        <Button
          text="art_138"
          look="blue"
          small
          width={168}
          height={44}
          size={22}
          x={i === 0 ? 86 : -86}
          y={238}
          click={['onLookRewardBtnClicked', `${i}`]}
        />
      </Node>
    ))}
    <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={700} height={28} y={-247} />
  </Page>
));

export const answers: Answers = {
  // A count of 640 pays for anything on the page, while 85 is enough for one opening at 50 or 20
  // but not for ten at 500 or 200.
  ActivityTokenCountResp: () => ({ Count1: 640, Count2: 85 }),
  // Gives the same single award however many openings were asked for.
  LuckyBoxLotteryReq: () => ({
    ResCode: 0,
    RealAward: { Info: [{ ID: ItemId.GoldBullet, Counts: 1 }] },
    CfgAward: { Info: [{ ID: ItemId.GoldBullet, Counts: 1 }] },
  }),
};
