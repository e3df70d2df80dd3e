import { groupState, NewPlayerTaskData, opensIn } from '#data/NewPlayerTaskData';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { Component } from '#engine/Component';
import { Label } from '#engine/text/Label';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { ItemInfoHallBtn } from './ItemInfoHallBtn';

/** Controls the button of the newcomers' tasks: hides it when there are none, and counts down to the next ones. */
export class NewPlayerTaskBtn extends Component {
  /** When the next group of tasks opens, or 0; below, when the day ends and everything is checked again. Both are on the server's clock. */
  private opens = 0;
  private dayEnds = 0;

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
    this.opens = state === groupState.closed ? GlobalTimer.getServerTimeM() + Number(time) : 0;
    this.dayEnds = GlobalTimer.getMidnight();
    const point = this.node.getChildByName('spRedPoint');
    if (point) point.active = tasks.getAllWarn();
    this.writeTime();
  }

  private readonly tick = (): void => {
    if (GlobalTimer.getServerTimer() >= this.dayEnds) this.refresh();
    else this.writeTime();
  };

  private writeTime(): void {
    const tip = this.node.getChildByName('labTip');
    const label = tip?.getComponent(Label);
    if (!tip || !label) return;
    const seconds = Math.max(0, this.opens - GlobalTimer.getServerTimeM());
    tip.active = seconds > 0;
    label.string = opensIn(seconds);
  }
}

/** Without this setting there are no conditions. */
function asPair(value: unknown): number[] {
  return Array.isArray(value) ? value.map(Number) : [];
}
