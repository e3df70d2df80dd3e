import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { rotateBy } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { i18nSprite } from '#i18n/i18nSprite';
import { RoomCard } from './RoomCard';

/** Level 1 is played for jade, level 2 for gold. */
const modes = {
  1: { sign: 'lobby/JadeMode', animation: 'animation02', button: 'change_jade' },
  2: { sign: 'lobby/GoldenMode', animation: 'animation01', button: 'change_gold' },
} as const;
const jade = 1;

/** The temple's gate. The player can switch it between the temple's two modes. */
export class TempleInfoHallRoom extends RoomCard {
  readonly skeShow!: Skeleton;
  /** Shows the mode's name. */
  readonly spModule!: Node;
  /** The button that leads to the forge. Only the jade mode has it. */
  readonly nodeDz!: Node;
  readonly nodeChange!: Node;
  readonly spChangeBtn!: Sprite;
  /** The sign on the button that switches the mode. */
  readonly spChange!: Node;

  setData(level: keyof typeof modes, showChange = true): void {
    this.choose('temple', level);
    const { sign, animation, button } = modes[level];
    const name = this.spModule.getComponent(i18nSprite);
    if (name) name.string = sign;
    this.skeShow.setAnimation(1, animation, true);
    this.labCannonLimit.string = `≥${this.gameCfg?.MinCannon ?? 0}`;
    this.nodeDz.active = level === jade;
    this.nodeChange.active = showChange;
    setSpriteFrame(this.spChangeBtn, `res/img/lobby/${button}`);
  }

  onClickChangeModule(): void {
    this.setData(this.level === jade ? 2 : 1);
    this.spChange.runAction(rotateBy(0.5, 180));
  }

  onClickUpCannon(): void {
    Mgr.showWin1('Win1Temple');
  }
}
