import type { DefineRow, GuideRow, PopupRow, TitleRow, TrackingRow } from './guides';
import type { CannonRow, ComposeRow, ItemRow, TempleRow, UnlockRow } from './items';
import type { InvitationRow, OfferRow, PriceRow, VipRow } from './offers';
import type { BossRow, ComposePathRow, EmpressClipRow, FishPathRow, FishRow, OutPromptRow, RoomRow, SeaRow } from './rooms';

/** Every table in `resources/config` and `resources/config2` by its file's name. `tables.test.ts` says what its cells may hold. */
export interface Tables {
  CfgItem: ItemRow[];
  CfgCannonAndWing: CannonRow[];
  CfgCompose: ComposeRow[];
  CfgUnLockConnon: UnlockRow[];
  /** The same for players of the second family of rooms. */
  CfgUnLockConnoncpl: UnlockRow[];
  CfgTempleOfTime: TempleRow[];

  CfgStart: RoomRow[];
  CfgSea: SeaRow[];
  CfgOutPrompt: OutPromptRow[];
  CfgFish: FishRow[];
  CfgLongGongNv: EmpressClipRow[];
  CfgBossComing: BossRow[];
  CfgFishPath: FishPathRow[];
  /** Ways of whole formations. */
  CfgFishArrayPath: FishPathRow[];
  CfgComposePath: ComposePathRow[];

  CfgPreferential: OfferRow[];
  CfgQuickRecharge: PriceRow[];
  CfgVipPower: VipRow[];
  CfgInvitationTask: InvitationRow[];

  CfgNewHand: GuideRow[];
  CfgPopupUi: PopupRow[];
  CfgMaiDian: TrackingRow[];
  CfgConfig: DefineRow[];
  CfgMemberTitles: TitleRow[];
  /** Words that no player may be called or say. */
  CfgSensitive: string[];
}
