/*
 * Sets a check for each column of the tables for guide steps, pop-ups, tracking points, named
 * values, titles and barred words. The row types are written by hand in `guides.ts`, so changing a
 * check here doesn't change them.
 */
import { either, flag, idIn, itemCounts, key, list, name, optional, path, type Schema, tables, text, whole } from '../testing/checks';

/**
 * `unlockmultiple` must be 0 or a multiple in `CfgUnLockConnon`, so removing one there can make a
 * guide step fail. `CfgSensitive` has one check instead of columns because its rows are plain
 * strings.
 */
export default {
  CfgNewHand: {
    id: whole(1),
    type: whole(1, 3),
    unlockmultiple: either(whole(0, 0), idIn(tables.CfgUnLockConnon.map((row) => row.multiple))),
    windowstyle: whole(0, 14),
    hintword: whole(),
    hintunlock: whole(),
    hingive: whole(),
    needguide: flag,
    operation: key,
    voiceid: text,
    playtimes: flag,
    item: itemCounts,
  },
  CfgPopupUi: { Id: whole(1), GoType: whole(4, 4), GoTarget: whole(30019, 40025), TargetTitle: text },
  CfgMaiDian: { Id: whole(1, 199), describe: text, marktime: whole(), Type: whole(1, 2), Multiple: whole(0, 310000) },
  CfgConfig: {
    ID: whole(1),
    Variable: path(/^\w+$/),
    Value1: optional(whole()),
    Value2: optional(whole()),
    Value3: optional(whole()),
    Value4: optional(whole()),
    Value5: optional(list(() => undefined, 1)),
    Value6: optional(list(() => undefined, 1)),
    Desc: optional(name),
  },
  CfgMemberTitles: { ID: whole(1), Name: name },
  CfgSensitive: path(/^\S+$/),
} satisfies Schema<'CfgNewHand' | 'CfgPopupUi' | 'CfgMaiDian' | 'CfgConfig' | 'CfgMemberTitles' | 'CfgSensitive'>;
