import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';

/** Requests the public holidays of metropolitan France from the administration's calendar. */
@Injectable({ providedIn: 'root' })
export class BankHolidaysApiService {
  private readonly environment = inject(EnvironmentService);
  private readonly http = inject(HttpClient);

  /** Returns the holidays as "YYYY-MM-DD" texts. */
  getBankHolidays(): Observable<string[]> {
    return this.http.get<Record<string, string>>(this.environment.environment.publicHolidaysUrl).pipe(map(Object.keys));
  }
}
