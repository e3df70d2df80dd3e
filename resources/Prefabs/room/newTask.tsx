/*
 * Builds a button with a progress bar and, above it, a sheet with a title, an icon and a progress
 * label. The sheet is a child of the node called bar, so it can show only while that node is
 * active, too; both start hidden. Below the title, the description, the line of text and the
 * unlock picture share the same place at y -14. Only the description starts active, and showing
 * two of them at once would make them overlap.
 */
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { prefab } from '#prefab/kit/index';
import { ModuleNewTask } from '#views/fishing/newcomers/ModuleNewTask';
import { outline } from './rows';

/** The button of the new players' activity. Now and then, a sheet beside it shows the player's progress. */
export default prefab(ModuleNewTask, ({ Node, Bar, Picture, PictureButton, Rich, Text }) => (
  <Node name="newTask">
    <Node bindNode="bar" active={false}>
      {/* The sheet is high enough to leave the words about the player's own seat visible. */}
      <Node bindNode="innerNode" y={192} active={false}>
        <Picture src="res/ui/room/item_bar" sliced={[30, 30, 30, 30]} width={324} height={112} />
        <Text bind="titleLab" text="game_1003" size={22} color={0xffe37a} outline={outline} x={-74} y={34} width={150} height={28} />
        <Picture bind="iconImg" scale={0.36} x={28} y={34} />
        <Text bind="proLabel" string="" size={22} outline={outline} x={94} y={34} width={104} height={28} />
        <Node bindNode="unLockNode" y={-14}>
          <Rich bind="desRich" size={22} align="center" maxWidth={272} color={0xffffff} />
        </Node>
        <Text
          bindNode="lockNode"
          text="side_draw"
          size={26}
          color={0xb8ff8a}
          outline={outline}
          y={-14}
          width={270}
          height={36}
          active={false}
        />
        <Picture bindNode="upCannon" src="res/ui/room/unlock_button" scale={0.6} y={-14} active={false} />
      </Node>
      <PictureButton name="cards" src="res/ui/room/newbie_cards" scale={0.84} click="onItemClicked">
        <Bar bind="probar" look="gold" width={88} height={20} y={-32} />
      </PictureButton>
      <Picture bindNode="red" src="res/ui/kit/red" scale={0.84} x={25} y={27} active={false} />
    </Node>
  </Node>
));

/**
 * Sets the shared configuration and room data first, so that whatever the two responses look up
 * there is already in place. Both are global objects, and nothing here restores them, so the
 * values remain after the sample.
 */
export const sample = (root: { getComponent(type: typeof ModuleNewTask): ModuleNewTask | null }) => {
  // May be null. Then the two responses are skipped, but the shared data is still written.
  const bar = root.getComponent(ModuleNewTask);
  UserConfigData.SpreaderConfig = { NewUserActivity: [0, 0] };
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 1 });
  bar?.activityStatusResp(true);
  bar?.xinShouTotalBulletsResp({ LeftBullets: 120, TotalBullets: 200, UserGoldCard: 3 });
};
