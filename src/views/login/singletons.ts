import { ChargeResults } from '#common/charges/ChargeResults';
import { Mgr } from '#common/Mgr';
import { Cache } from '#common/res/Cache';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { ActivityData } from '#data/ActivityData';
import { ArtifactData } from '#data/ArtifactData';
import { BagData } from '#data/BagData';
import { BroastcastData } from '#data/BroastcastData';
import { CaiShenData } from '#data/CaiShenData';
import { FuncCfg } from '#data/FuncCfg';
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { NewPlayerTaskData } from '#data/NewPlayerTaskData';
import { SpecialGameSceneData } from '#data/room/SpecialGameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { newDay } from '../lobby/newDay';

/**
 * What lives as long as the program, in the order in which it is started. All of it starts in the same moment, so that modules that wait
 * for the configuration tables can't miss their arrival.
 */
export const singletons: readonly (() => void)[] = [
  () => Cache.init(),
  () => FuncCfg.init(),
  () => UserConfigData.init(),
  () => GameServiceOptionData.init(),
  () => SpecialGameSceneData.init(),
  () => Mgr.getInstance(),
  () => BagData.init(),
  () => ActivityData.init(),
  () => CaiShenData.init(),
  () => ArtifactData.init(),
  () => NewPlayerTaskData.init(),
  () => BroastcastData.init(),
  () => ChargeResults.init(),
  () => SaiJiInfoDate.addEvent(),
  () => newDay.init(),
  () => GlobalManager.init(),
];
