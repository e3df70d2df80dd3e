import { consoleError, consoleLog } from '#GameUtils/consoleLog';
import { colorChange, translateRichText } from '#GameUtils/richText';
import { padStart } from '#GameUtils/texts';
import * as platform from '#platform/editions';
import * as page from '#platform/page';
import { verifyPhoneNum } from '#rules/typed';
import { playFrameAni, playFrameAniByFrames, playIMGSFrameAni } from './animations/strips';
import { awardToPropInfo } from './items/awardItems';
import { layItem } from './items/layItem';
import { gotoScene } from './navigation/gotoScene';
import * as loading from './res/loading';
import * as clicks from './windows/clicks';

/** What the windows and the room share, under one name. Whoever needs one of them takes it from its own file. */
export const CommonUtils = {
  ...clicks,
  ...loading,
  // Pages outside tell two kinds of loading apart; here is one.
  getSpriteAtlasEx: loading.getSpriteAtlas,
  loadPrefab2: loading.loadPrefab,
  ...page,
  ...platform,
  awardToPropInfo,
  colorChange,
  layItem,
  padStart,
  translateRichText,
  verifyPhoneNum,
  gotoScene,
  playFrameAni,
  playFrameAniByFrames,
  playIMGSFrameAni,
  consoleError,
  consoleLog,
};
