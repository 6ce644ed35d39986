/**
 * Two NGXS actions by which two pages request the reference tables.
 */
export class SettingsPageGetReferences {
  static readonly type = '[SettingsPage] Get References';
}

export class GoodsProDetailPageGetReferences {
  static readonly type = '[GoodsProDetailPage] Get References';
}
