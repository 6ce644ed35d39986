/**
 * Actions without data that switch informational logs on or off, or restore the stored choice.
 */
export class EnableLogs {
  static readonly type = '[TelemetryService] Enable logs';
}

export class DisableLogs {
  static readonly type = '[TelemetryService] Disable logs';
}

export class RestoreLogsStatus {
  static readonly type = '[TelemetryService] Restore logs status';
}
