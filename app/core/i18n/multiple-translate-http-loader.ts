/*
 * Supplies the texts for ngx-translate from one of two sources: a chunk of the phone app's own
 * code, or one download per prefix on the web site. The downloads run in parallel, and each one
 * handles its own failure, so that the merge in `getTranslation` still gets a table for every
 * file. The factory at the end ties the list of prefixes to the loader.
 */
import { HttpClient } from '@angular/common/http';
import { inject } from '@angular/core';
import { TranslateLoader, TranslationObject } from '@ngx-translate/core';
import { Observable, catchError, defer, forkJoin, map, of, retry } from 'rxjs';
import * as AppConstants from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { later } from '../platform/later';

/** A translation file of the web site. Its URL consists of the prefix, the language and the suffix. */
export interface TranslationResource {
  prefix: string;
  suffix: string;
}

/**
 * Merges the areas' translation files into one dictionary. Later files take precedence. If a file fails twice, only its own texts are
 * missing.
 */
export class MultipleTranslateHttpLoader implements TranslateLoader {
  constructor(
    private readonly httpClient: HttpClient,
    private readonly translationResources: TranslationResource[],
    private readonly deviceService: DeviceService,
  ) {}

  getTranslation(language: string): Observable<TranslationObject> {
    // `forkJoin` emits once, when all downloads are complete, and in the order of the requests. So
    // the precedence of the files doesn't depend on which one arrives first.
    const tables = this.deviceService.isApp()
      ? this.createTranslationsFilesLocalDownloadRequests()
      : forkJoin(this.createTranslationFilesWebDownloadRequests(language));
    // The merge is shallow: if two downloaded files share a top-level key, the later value
    // replaces the earlier one whole. `{ a: { x: '1' } }` followed by `{ a: { y: '2' } }` leaves
    // only `y` under `a`.
    return tables.pipe(map((all) => Object.assign({}, ...all)));
  }

  /** Loads the phone app's texts from a separate chunk of its code, which the web site doesn't need. */
  createTranslationsFilesLocalDownloadRequests(): Observable<TranslationObject[]> {
    return defer(later(() => import('./embedded-translation-tables').then((tables): TranslationObject[] => Object.values(tables))));
  }

  createTranslationFilesWebDownloadRequests(language: string): Observable<TranslationObject>[] {
    // The parts are joined without a separator: 'a/', 'fr' and '.json' give 'a/fr.json'. Nothing
    // is sent until `forkJoin` subscribes.
    return this.translationResources.map(({ prefix, suffix }) => this.downloadTranslationFile(prefix + language + suffix));
  }

  downloadTranslationFile(path: string): Observable<TranslationObject> {
    // `retry` must come before `catchError`, which turns the failure into a normal value: the
    // other way round, there would be no second attempt.
    return this.httpClient.get<TranslationObject>(path).pipe(
      retry(1),
      catchError((error: Error) => this.handleTranslationFileDownloadError(path, error)),
    );
  }

  handleTranslationFileDownloadError(path: string, { message }: Error): Observable<TranslationObject> {
    console.error(`[MultipleTranslateHttpLoader] Something went wrong for the following translation file: ${path}`);
    console.error(message);
    // Must emit a value: `forkJoin` would complete without a result if one of its sources ended
    // empty.
    return of({});
  }
}

/**
 * The order matters on the web site: a file further down overrides those above it.
 */
const PREFIXES = [
  AppConstants.I18N_ASSETS_PATH,
  AppConstants.I18N_FAST_PREFIX,
  AppConstants.I18N_SERVICES_PREFIX,
  AppConstants.I18N_LCBFT_DATA_COLLECTION_PREFIX,
  AppConstants.I18N_ACCOUNT_ACCESS_PROCESSES_PREFIX,
  AppConstants.I18N_STRONG_AUTHENTICATION_PREFIX,
  AppConstants.I18N_CLAIMS_PREFIX,
  AppConstants.I18N_SETTINGS_PREFIX,
  AppConstants.I18N_CONTRACT_PREFIX,
  AppConstants.I18N_MRH_PREFIX,
  AppConstants.I18N_AUTO_PREFIX,
  AppConstants.I18N_DOCUMENTS_PREFIX,
  AppConstants.I18N_HEALTH_PREFIX,
  AppConstants.I18N_INTERMEDIARY_PREFIX,
  AppConstants.I18N_PROFILE_PREFIX,
  AppConstants.I18N_IBAN_PREFIX,
  AppConstants.I18N_FAQ_PREFIX,
  AppConstants.I18N_ATELIO_PREFIX,
  AppConstants.I18N_MRC_PREFIX,
  AppConstants.I18N_PETS_PREFIX,
  AppConstants.I18N_CANCEL_CONTRACT_PREFIX,
  AppConstants.I18N_INDIVIDUAL_RETIREMENT_PREFIX,
];

/**
 * The defaults call `inject()`, so a call that omits an argument needs an injection context.
 */
export const translateLoaderFactory = (httpClient = inject(HttpClient), deviceService = inject(DeviceService)): TranslateLoader =>
  new MultipleTranslateHttpLoader(
    httpClient,
    PREFIXES.map((prefix) => ({ prefix, suffix: AppConstants.I18N_FILE_SUFFIX })),
    deviceService,
  );
