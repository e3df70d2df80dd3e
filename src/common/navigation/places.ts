import { ConfigTables } from '#data/ConfigTables';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { stage } from '#engine/Stage';
import { i18nMgr } from '#i18n/i18nMgr';
import { SocketMananger } from '#network/socket/SocketMananger';
import { scenes } from '../windows/scenes';
import { connectionLost } from './connectionLost';
import { gotoScene } from './gotoScene';
import { sceneBase } from './sceneBase';
import { tell } from './tell';
import { closeWin2, closeWin3, closeWin4, showWin1 } from './windows';

export function getMainName(): string {
  return 'ViewMain';
}

export function showMain(): void {
  gotoScene(getMainName());
}

/** Enters the fishing room with these parameters. */
export function showViewFishing(params: object): void {
  const enter = () => {
    const base = sceneBase();
    if (base) tell(base.node, 'ViewFishing', 'setParams', params);
  };
  // Fish need the tables with their paths as soon as they appear. These tables load from the login on, so they are usually available.
  const from = stage.scene;
  ConfigTables.load('config2', () => {
    // If the scene has changed, the player was logged out meanwhile.
    if (stage.scene === from) gotoScene('ViewFishing', enter, () => GameSceneData.cacheRoomInfo(null));
  });
}

/** Disconnects from the game server at once, and shows the login scene as soon as its pictures are on the graphics card again. */
export function showLogin(): void {
  if (stage.scene?.name === 'ViewLogin') return;
  SocketMananger.disconnect(false);
  StepPaymentData.clearTopupQuene();
  const show = (error: Error | null) => {
    if (error) showConnectionLost('tip_208');
    // After a second call, the login scene may be there already.
    else if (stage.scene?.name !== 'ViewLogin') scenes.load('ViewLogin');
  };
  scenes.preload('ViewLogin', () => {}, show);
}

/** Tells the player why the connection is lost. Nothing else opens until they confirm it. By default, that leads to the login scene. */
export function showConnectionLost(text: string, params: (string | number)[] = [], confirmed = showLogin): void {
  connectionLost.show(i18nMgr._getLabel(text, params), confirmed);
}

export function showMatch(): void {
  for (const close of [closeWin4, closeWin3, closeWin2]) close();
  showWin1('ViewMatch');
}
