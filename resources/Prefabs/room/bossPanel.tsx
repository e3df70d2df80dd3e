import { prefab } from '#prefab/kit/index';
import { BossPanel } from '#views/fishing/bosses/BossPanel';

const outline = 0x0a1f42;

/** At the middle of the screen's upper edge: the news run above it. */
export const bossPanel = (face: number) =>
  prefab(BossPanel, ({ Banner, Node, Picture, PictureBar, TapArea, Text }) => (
    <Node>
      <Node bindNode="taskNode">
        <TapArea width={440} height={62} y={-78} click="onBtnClick" />
        <Picture src="res/ui/room/marquee" sliced={[20, 20, 20, 20]} width={440} height={56} x={24} y={-78} />
        <Text bind="lastTip" text="game_64" size={22} outline={outline} align="right" width={290} height={34} x={20} y={-78} />
        <Text bind="scoreLabel" string="" size={25} color={0xffe37a} outline={outline} align="left" width={90} height={36} x={30} y={-78} />
        <Node bindNode="proNode" y={-122} active={false}>
          <Picture src="res/img/activity/3036/probg" sliced={[30, 20, 30, 20]} width={420} height={36} />
          {[3, 2, 1].map((third) => (
            <PictureBar bindAll="bars" src={`res/img/activity/3036/probar${third}`} ends={12} width={400} height={22} />
          ))}
          <Text bind="bloodBarTxt" string="X3" size={22} outline={outline} y={1} />
        </Node>
        <Picture src={`res/action/boss/imgbosscomming/${face}`} scale={0.62} x={-196} y={-92} />
      </Node>
      <Node bindNode="tipNode" y={-240} active={false}>
        <Banner bind="tipLabel" width={700} size={34} />
      </Node>
    </Node>
  ));

/** The white tiger's. */
export default bossPanel(6100);
