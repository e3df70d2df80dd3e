import { prefab } from '#prefab/kit/index';
import { ModuleFishMenuLayer } from '#views/fishing/hud/ModuleFishMenuLayer';
import { foldedRow, rowCaption } from './rows';

/** Folds out of the left edge. */
export default prefab(ModuleFishMenuLayer, ({ Node, Picture, PictureButton, Row, Text }) => (
  <Node name="menu">
    <PictureButton name="fold" src="res/ui/room/menu_settings" scale={0.84} click="doFoldClick" />
    <Picture bindNode="arrow" src="res/ui/kit/arrow" scale={[-0.36, 0.36]} x={46} />
    <Row bind="row" {...foldedRow}>
      <PictureButton name="leave" src="res/ui/room/menu_leave" y={14} click="doExitClick">
        <Text text="game_757" {...rowCaption} />
      </PictureButton>
      <PictureButton name="settings" src="res/ui/room/menu_settings" y={14} click="doSettingClick">
        <Text text="game_755" {...rowCaption} />
      </PictureButton>
      <PictureButton bindNode="fishGroupBtnNode" src="res/ui/room/menu_guide" y={14} click="doFishGroupClick">
        <Text text="ui_guide" {...rowCaption} />
      </PictureButton>
      <PictureButton bindNode="kefuBtnNode" src="res/ui/room/menu_service" y={14} click="doKeFuClick">
        <Text text="ui_help" {...rowCaption} />
      </PictureButton>
    </Row>
  </Node>
));
