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

/** Functions that windows and the room share, collected under one name. New code imports them from their own files instead. */
export const CommonUtils = {
  ...clicks,
  ...loading,
  // Pages outside of this repository know these two functions by other names as well.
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
