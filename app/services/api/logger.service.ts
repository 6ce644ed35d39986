import { Injectable, inject } from '@angular/core';
import { Observable, defer } from 'rxjs';
import { backEnd } from 'app/core/http/back-end';

export const LogLevel = { TRACE: 0, DEBUG: 1, INFO: 2, LOG: 3, WARN: 4, ERROR: 5, FATAL: 6, OFF: 7 } as const;

/** A log record in the format of the back end that collects them. */
export interface RemoteLogRecord {
  level: (typeof LogLevel)[keyof typeof LogLevel];
  /** ISO 8601, in UTC */
  timestamp: string;
  fileName: string;
  lineNumber: number;
  /** JSON */
  message: string;
  additional: unknown[];
}

@Injectable({ providedIn: 'root' })
export class LoggerApiService {
  static readonly LOGBOX = '/vunclient/logbox/ngx-logger';

  private readonly apigee = backEnd('apigeeUrl');

  log(record: RemoteLogRecord): Observable<unknown> {
    return this.apigee.post(LoggerApiService.LOGBOX, record);
  }
}

/** Logs which services customers open. A record is only sent when the returned Observable is subscribed to. */
@Injectable({ providedIn: 'root' })
export class LoggerService {
  private readonly api = inject(LoggerApiService);

  log(level: RemoteLogRecord['level'], fileName: string, message: unknown, additional: unknown[]): Observable<unknown> {
    return defer(() =>
      this.api.log({ level, timestamp: new Date().toISOString(), fileName, lineNumber: 0, message: JSON.stringify(message), additional }),
    );
  }

  logServiceNavigation(service: string): Observable<unknown> {
    return this.log(LogLevel.INFO, 'KVO:SERVICES', { service, action: 'navigation' }, []);
  }
}
