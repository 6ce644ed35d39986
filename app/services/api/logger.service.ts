import { Injectable, inject } from '@angular/core';
import { Observable, defer } from 'rxjs';
import { backEnd } from 'app/core/http/back-end';

export const LogLevel = { TRACE: 0, DEBUG: 1, INFO: 2, LOG: 3, WARN: 4, ERROR: 5, FATAL: 6, OFF: 7 } as const;

/** As the log box reads it. */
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

/** Tells the insurer's log box which services customers open. A record is sent once the returned call is subscribed to. */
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
