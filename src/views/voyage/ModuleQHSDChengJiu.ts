import { PageBase } from '#common/page/PageBase';

/** The voyage's deeds in three lists, and what their points buy. */
export class ModuleQHSDChengJiu extends PageBase {}
