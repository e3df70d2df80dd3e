import type { TableSchemas } from '../../../.cache/names';
import type { DefineRow, GuideRow, PopupRow, TitleRow, TrackingRow } from './guides';
import type { CannonRow, ComposeRow, ItemRow, TempleRow, UnlockRow } from './items';
import type { InvitationRow, OfferRow, PriceRow, VipRow } from './offers';
import type { BossRow, ComposePathRow, FishPathRow, FishRow, OutPromptRow, RoomRow, SeaRow } from './rooms';

/** Every table in `resources/config` and `resources/config2` by its file's name. A new one needs a schema in `../schemas` and nothing here. */
export type Tables = WrittenTables & Omit<SchemaTables, keyof WrittenTables>;

/** The rows of a table that has a schema are as its checks let them. */
type SchemaTables = {
  [Table in keyof TableSchemas]: { [Column in keyof TableSchemas[Table]]: Let<TableSchemas[Table][Column]> }[];
};
type Let<Check> = Check extends { readonly lets?: readonly [infer Value] } ? Value : never;

/** Tables whose rows have types of their own. */
interface WrittenTables {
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
