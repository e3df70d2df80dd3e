import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { type HallBtnRow, HallBtnType } from '#rules/lobby';
import { UserConfigData } from './UserConfigData';

let rows: readonly HallBtnRow[] = [];

/** The table of the lobby's buttons. */
export const HallBtnManager = {
  /** Reads the table from the channel's controller, as soon as that has loaded. */
  setJson(): void {
    rows = UserConfigData.getControllerList<HallBtnRow>('ButtonConfig').filter((row) => typeof row?.NodeName === 'string');
    LNotificationCenter.postNotification(NotifyKey.hallButtonsArrived);
  },

  /** The buttons of a bar, in their order. */
  getConfigBySection(section: number): HallBtnRow[] {
    return rows.filter((row) => row.Section === section && row.Type !== HallBtnType.inside).sort((a, b) => a.Order - b.Order);
  },

  getConfigById(id: number | string): HallBtnRow | null {
    return rows.find((row) => row.Id === Number(id)) ?? null;
  },

  /** The buttons in a drawer. A drawer can't contain other drawers. */
  getDrawer({ DrawerContain = '' }: HallBtnRow): HallBtnRow[] {
    const inside = String(DrawerContain)
      .split(',')
      .flatMap((id) => HallBtnManager.getConfigById(id) ?? []);
    return inside.filter(({ Type }) => Type !== HallBtnType.drawer);
  },
};
