import { prefab } from '#prefab/kit/index';
import { ModuleFishMenuLayer } from '#views/fishing/leaving/ModuleFishMenuLayer';
import { foldedRow, rowCaption } from './rows';

/** The room's menu, which slides out of the left edge. */
export default prefab(ModuleFishMenuLayer, ({ Node, Picture, PictureButton, Row, Link }) => (
  <Node name="menu">
    <PictureButton name="fold" src="res/ui/room/menu_settings" scale={0.84} click="doFoldClick" />
    <Picture bindNode="arrow" src="res/ui/kit/arrow" scale={[-0.36, 0.36]} x={46} />
    <Row bindNode="row" {...foldedRow} anchor={[1, 0.5]} scale={0.84} x={-44} y={-3}>
      <PictureButton name="leave" src="res/ui/room/menu_leave" y={14} click="doExitClick">
        <Link text="game_757" click="doExitClick" {...rowCaption} size={25} />
      </PictureButton>
      <PictureButton name="settings" src="res/ui/room/menu_settings" y={14} click="doSettingClick">
        <Link text="game_755" click="doSettingClick" {...rowCaption} size={25} />
      </PictureButton>
      <PictureButton bindNode="fishGroupBtnNode" src="res/ui/room/menu_guide" y={14} click="doFishGroupClick">
        <Link text="ui_guide" click="doFishGroupClick" {...rowCaption} size={25} />
      </PictureButton>
      <PictureButton bindNode="kefuBtnNode" src="res/ui/room/menu_service" y={14} click="doKeFuClick">
        <Link text="ui_help" click="doKeFuClick" {...rowCaption} size={25} />
      </PictureButton>
    </Row>
  </Node>
));
