import type { TextKey } from '#cache/names';
import type { TopPanel } from '#common/forms/TopPanel';
import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { observe } from '#network/message/observe';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { showFor } from '../effects/Fleeting';
import { middle } from '../effects/placeOfCatch';
import { ModuleBossDragon } from '../fish/great/ModuleBossDragon';
import type { Fish } from '../room/parts';
import { GuestPanel } from './GuestPanel';

type Stage = ModuleBossDragon['bossDragonLevel'];

/** The panel's title for each of the dragon's stages, and the text about what it drops. */
const texts: Readonly<Record<Stage, { title: TextKey; drops: TextKey }>> = {
  1: { title: 'art_119', drops: 'game_1178' },
  2: { title: 'art_120', drops: 'game_1179' },
};
/** Seconds for which the dragon's awakening and its departure are shown. */
const [wakes, sinks] = [2.4, 1.95];

/**
 * The panel of the thunder god's dragon. It shows what the dragon drops in its current stage. A tap opens the list of what may be in its
 * chest.
 */
export class ModuleFishUIBossDragonLayer extends GuestPanel {
  readonly panel!: TopPanel;
  readonly desLabel!: Label;
  readonly iconImg!: Sprite;
  /** The pictures for wide and for narrow screens. */
  readonly awardImgs!: Sprite[];

  protected readonly kinds = [GreatFish.ThunderDragon];
  private stage: Stage = 1;
  /** Whether the dragon was beaten. Its departure isn't shown then, because its strikes are the end of the fight. */
  private isBeaten = false;

  override onLoad(): void {
    // The second parameter says which of the dragons was beaten.
    observe(this, 'GhostKingOnDeadResq', ({ FishType, Params }) => {
      if (FishType === FishRole.Dragon && Params[1] !== GreatFish.DragonGod) this.isBeaten = true;
    });
  }

  upView(stage: Stage): void {
    const { title, drops } = texts[stage];
    this.stage = stage;
    say(this.panel.title, title);
    say(this.desLabel, drops);
    setSpriteFrame(this.iconImg, `res/img/bossDragon/icon${stage}`);
    for (const award of this.awardImgs) setSpriteFrame(award, `res/img/bossDragon/award${stage}`);
  }

  onAwardBtnClicked(): void {
    Mgr.showWin1('Win1BossDragonReward');
  }

  protected comes(dragon: Fish): void {
    this.isBeaten = false;
    this.upView(stageOf(dragon));
    this.panel.come();
  }

  protected override stays(dragon: Fish): void {
    const stage = stageOf(dragon);
    if (stage === this.stage) return;
    this.doAni('dragonWakes', wakes);
    this.upView(stage);
  }

  protected goes(): void {
    if (!this.isBeaten) this.doAni('dragonSinks', sinks);
    this.panel.leave();
  }

  private doAni(prefab: 'dragonWakes' | 'dragonSinks', seconds: number): void {
    showFor(seconds, this.room.high.plates, `room/${prefab}`, middle());
  }
}

const stageOf = (dragon: Fish): Stage => (dragon instanceof ModuleBossDragon ? dragon.bossDragonLevel : 1);
