import { PageBase } from '#common/page/PageBase';

/** Deeds in three lists, and what their points buy. */
export class ModuleQHSDChengJiu extends PageBase {}
