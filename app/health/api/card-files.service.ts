import { Injectable, inject } from '@angular/core';
import { Observable, concatMap } from 'rxjs';
import { FileUtilsService } from 'app/core/files/file-utils.service';
import { translator } from 'app/core/i18n/translator';
import { HealthApiService } from './health-api.service';

/** The cards for health professionals as files. */
@Injectable({ providedIn: 'root' })
export class CardFilesService {
  private readonly api = inject(HealthApiService);
  private readonly files = inject(FileUtilsService);
  private readonly text = translator();

  /** Saves each card and gives their addresses, in the order of the cards; an empty one for a card that can't be read. */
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
