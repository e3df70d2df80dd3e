import { groupState, NewPlayerTaskData, opensIn, secondsLeftToday } from '#data/NewPlayerTaskData';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { Component } from '#engine/Component';
import { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { ItemInfoHallBtn } from './ItemInfoHallBtn';

/** Controls the button of the newcomers' tasks: hides it when there are none, and counts down to the next ones. */
export class NewPlayerTaskBtn extends Component {
  /** Seconds until the next group of tasks opens, and until midnight, when everything is checked again. */
  private untilOpen = 0;
  private untilMidnight = 0;

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ON_ACTIVITY_UPDATE_WARN, this.refresh);
    this.refresh();
    // `schedule` also runs while the button is hidden, so that it can come back at midnight.
    this.schedule(this.tick, 1);
  }

  private refresh(): void {
    const tasks = NewPlayerTaskData.getInstance();
    const today = PlayerRecord.RegistDay();
    const [cannon = 0, vip = 0] = asPair(UserConfigData.findCfg<unknown>('ShowNewGift'));
    const group = tasks.chkNewOpen(today);
    const [state, time] = group ? tasks.getLastTime(group, today) : [groupState.over, ''];
    const isOpen = PlayerRecord.Cannon() >= cannon && PlayerRecord.VipLevel() >= vip;
    this.getComponent(ItemInfoHallBtn)?.showIf(isOpen && state !== groupState.over && !tasks.isAllGet());
    this.untilOpen = state === groupState.closed ? Number(time) : 0;
    this.untilMidnight = secondsLeftToday();
    const point = this.node.getChildByName('spRedPoint');
    if (point) point.active = tasks.getAllWarn();
    this.writeTime();
  }

  private readonly tick = (): void => {
    this.untilOpen = Math.max(0, this.untilOpen - 1);
    if (--this.untilMidnight <= 0) this.refresh();
    else this.writeTime();
  };

  private writeTime(): void {
    const tip = this.node.getChildByName('labTip');
    const label = tip?.getComponent(Label);
    if (!tip || !label) return;
    tip.active = this.untilOpen > 0;
    label.string = opensIn(this.untilOpen);
  }
}

/** Without this setting there are no conditions. */
function asPair(value: unknown): number[] {
  return Array.isArray(value) ? value.map(Number) : [];
}
