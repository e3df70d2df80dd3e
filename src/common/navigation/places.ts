import { ConfigTables } from '#data/ConfigTables';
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

/** Goes to the fishing room, which enters with these. */
export function showViewFishing(params: object): void {
  const enter = () => {
    const base = sceneBase();
    if (base) tell(base.node, 'ViewFishing', 'setParams', params);
  };
  // The fish ask for their paths as soon as they come. The tables load from the login on, so they are mostly there.
  ConfigTables.load('config2', () => gotoScene('ViewFishing', enter));
}

/** Leaves the game server at once, and goes to the login as soon as its pictures are back on the graphics card. */
export function showLogin(): void {
  if (stage.scene?.name === 'ViewLogin') return;
  SocketMananger.disconnect(false);
  StepPaymentData.clearTopupQuene();
  const show = (error: Error | null) => {
    if (error) showConnectionLost('tip_208');
    // Whoever tapped twice is there already.
    else if (stage.scene?.name !== 'ViewLogin') scenes.load('ViewLogin');
  };
  scenes.preload('ViewLogin', () => {}, show);
}

/** Says why there is no connection any more. Nothing else opens until the player confirms, which leads to the login. */
export function showConnectionLost(text: string, params: (string | number)[] = []): void {
  connectionLost.show(i18nMgr._getLabel(text, params), showLogin);
}

export function showMatch(): void {
  for (const close of [closeWin4, closeWin3, closeWin2]) close();
  showWin1('ViewMatch');
}
