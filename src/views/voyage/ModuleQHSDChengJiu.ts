import { PageBase } from '#common/page/PageBase';

/** The page of the voyage's deeds: three lists, and the draws that their points buy. */
export class ModuleQHSDChengJiu extends PageBase {}
