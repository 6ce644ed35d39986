import { Injectable, inject } from '@angular/core';
import { Observable, concatMap } from 'rxjs';
import { FileUtilsService } from 'app/core/files/file-utils.service';
import { translator } from 'app/core/i18n/translator';
import { HealthApiService } from './health-api.service';

/** Saves the health insurance cards that customers show to health professionals, as PDF files. */
@Injectable({ providedIn: 'root' })
export class CardFilesService {
  private readonly api = inject(HealthApiService);
  private readonly files = inject(FileUtilsService);
  private readonly text = translator();

  /** Saves each card and returns the URLs of the files, in the order of the cards. The URL is empty if a card can't be read or saved. */
  getThirdPartyCardsPDF(): Observable<string[]> {
    return this.api.getThirdPartyCards(true).pipe(
      concatMap(async ({ resultat: { datas = [] } }) => {
        const name = this.text('health.thirdPartyCard.basePdfFileName');
        const addresses: string[] = [];
        for (const file of datas as ({ data?: string | null } | null)[]) {
          const save = (data: string) => this.files.saveStringData(data, `${name}_${addresses.length + 1}.pdf`).catch(() => '');
          addresses.push(file?.data ? await save(file.data) : '');
        }
        return addresses;
      }),
    );
  }
}
