/*
 * Tests logging from the `enableLogging` URL parameter to what reaches the console and the
 * telemetry script, and tests the masking functions directly. `start()` plays the part of a page
 * load: it sets the URL, builds a new store and calls `initLogs()`. The mocked script, the URL and
 * the session storage outlive a testing module, so they are reset between tests or by `start()`.
 */
import { TestBed } from '@angular/core/testing';
import { Store, provideStore } from '@ngxs/store';
import { LogsState } from './logs.state';
import { maskText, maskSecrets } from './mask-secrets';
import { TelemetryService } from './telemetry.service';

class LogIn {
  static readonly type = '[Test] Log in';

  constructor(
    readonly username: string,
    readonly password: string,
    readonly more: object,
  ) {}
}

describe('telemetry', () => {
  // Has just the methods that these tests reach. Calling another one would throw inside `tell()`,
  // which catches the error and writes it to the console.
  const script = { TrackInfo: vi.fn(), TrackError: vi.fn() };

  function start(enableLogging?: string) {
    // Must precede `initLogs()`, which reads the parameter from the window. Without an argument,
    // the bare path removes the parameter left by an earlier call.
    history.replaceState(null, '', enableLogging ? `?enableLogging=${enableLogging}` : location.pathname);
    TestBed.configureTestingModule({
      providers: [provideStore([LogsState])],
    });
    const telemetry = TestBed.inject(TelemetryService);
    telemetry.initLogs();
    return { telemetry, store: TestBed.inject(Store) };
  }

  beforeEach(() => {
    // Also fakes `Date.now()`, from which `LogsState` computes how long logs have been on.
    vi.useFakeTimers();
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    vi.spyOn(console, 'log').mockImplementation(() => undefined);

    // Without a script on the window, `trackInfo` returns before it writes anything, even to the
    // console.
    window.Telemetry = script as never;
    // A start time stored by an earlier test would otherwise be restored by `initLogs()`.
    sessionStorage.clear();
    vi.clearAllMocks();
  });

  afterEach(() => {
    vi.useRealTimers();
    delete window.Telemetry;
  });

  it('logs information for an hour after it was switched on, also after a reload', () => {
    start('true');
    // Drops the store but not the session storage, as a reload does. The second `start()` has no
    // parameter, so the logs can only be on because the stored time is restored.
    TestBed.resetTestingModule();
    // 3,599,000 ms is one second short of the hour. The next 1000 ms make it exactly 3,600,000,
    // which is already too late, as the comparison is a strict `<`.
    vi.advanceTimersByTime(3_599_000);
    const { telemetry } = start();
    telemetry.trackInfo('test', 'within the hour');
    vi.advanceTimersByTime(1000);
    telemetry.trackInfo('test', 'too late');
    const messages = script.TrackInfo.mock.calls.map(([, , message]) => message);
    expect(messages).toContain('within the hour');
    expect(messages).not.toContain('too late');
  });

  // `false` stores 0 as the start time, while `yes` and a missing parameter dispatch nothing and
  // leave the default of 0. Measured from 0, the hour is long over.
  it.each([undefined, 'false', 'yes'])('logs errors, but no information, if `enableLogging` is "%s"', (enableLogging) => {
    const { telemetry } = start(enableLogging);
    telemetry.trackInfo('test', 'information');
    telemetry.trackError('test', '1', 'error', new Error());
    expect(script.TrackInfo).not.toHaveBeenCalled();
    expect(script.TrackError).toHaveBeenCalledTimes(1);
  });

  it("logs the store's actions without their secrets", () => {
    const { store } = start('true');
    // `more` isn't a secret name, so masking goes down into it: `newPassword`, `otpUserInput` and
    // the `token` inside the array are each found by name. The user name matches no pattern and
    // stays readable.
    store.dispatch(new LogIn('A4K70M2P', 'S3cret!', { newPassword: 'S3cret!', otpUserInput: '123456', steps: [{ token: 'eyJ' }] }));
    const trail = JSON.stringify(script.TrackInfo.mock.calls);
    expect(trail).toContain('[Test] Log in');
    expect(trail).toContain('A4K70M2P');
    expect(trail).not.toMatch(/S3cret|123456|eyJ/);
  });

  // Each row has a context to log and a pattern that must not be found in any output. The rows
  // cover both ways of masking: by a member's name, such as `libelle2Contrat`, and by the form of
  // the text, such as the phone number under `payload`.
  it.each([
    ['an IBAN', new LogIn('a', 'b', { ibanValue: 'FR76 9905 8012 2000 3105 5208 152', iban: 'FR76' }), /9905|FR76/],
    ["an IBAN in a URL's query", { url: 'https://a.example/verifie-iban?iban=FR7699058012200031055208152&a=1' }, /FR76/],
    ["an IBAN in a URL's path", { url: 'https://a.example/FR7699058012200031055208152/a' }, /FR76/],
    ['a customer', { customer: { nom: 'Durand', prenom: 'Léa', contactPerso: { mail: 'x', telPortable: '06' } } }, /Durand|Léa|"x"|06/],
    ['the home covered by a contract', { contrat: { libelle2Contrat: '12 rue des Tilleuls' } }, /Tilleuls/],
    [
      'what customers type',
      {
        action: { payload: { comments: 'Je suis malade', value: 'Je suis malade' }, searchItem: '12 rue des Tilleuls' },
        callback: { commentaire: 'Je suis malade', motif: 'Je suis malade' },
        certificate: { data: { children: ['Léa Durand'] } },
        search: { url: 'https://a.example/b?adresse=12%20rue%20des%20Tilleuls', query: 'Je suis malade' },
        address: { ligne4: '12 rue des Tilleuls', adresseData: '12 rue des Tilleuls', lieuDitBp: 'Les Tilleuls' },
        question: { idQuestion: 'ACC_CONDUCTEUR_NOM', reponsesSelectionnees: [{ libelle: 'Léa Durand' }] },
      },
      /malade|Tilleuls|Durand/,
    ],
    ['an e-mail address in a text', { message: 'for lea.durand@mail.example' }, /lea|durand/],
    ['a phone number by itself', { payload: '01 99 00 12 34' }, /99/],
  ])('%s is masked in the console and in the telemetry', (_, context, secret) => {
    // Information must be switched on, or `trackInfo` would write nothing to check.
    const { telemetry } = start('true');
    telemetry.trackInfo('test', 'information', context);
    telemetry.trackError('test', '1', 'error', undefined, context);
    const written = [console.log, console.error, script.TrackInfo, script.TrackError].flatMap((write) => vi.mocked(write).mock.calls);
    expect(JSON.stringify(written)).not.toMatch(secret);
  });

  it('masks secrets and private data in requests and URLs', () => {
    expect(maskSecrets({ login: 'a', mdp: 'b', domain_key: 'c', list: [{ password: 'd' }] })).toEqual({
      login: 'a',
      mdp: '***',
      domain_key: '***',
      list: [{ password: '***' }],
    });
    // A private name such as `patrimoine` masks the whole record, whereas a record under a
    // personal name is searched member by member.
    const file = { numeroClient: '1', patrimoine: { trancheEstimationFoyer: { code: '02' } } };
    expect(maskSecrets({ payload: { reimbursement: { type: 3, comment: 'e' } }, file })).toEqual({
      payload: { reimbursement: '***' },
      file: { numeroClient: '1', patrimoine: '***' },
    });
    // Each masked value ends at the next `&`, so the parameter names and `page=2` are kept.
    expect(maskText('https://a.example/b?access_token=x&otp-response=123&page=2')).toBe(
      'https://a.example/b?access_token=***&otp-response=***&page=2',
    );
  });

  // The e-mail pattern can start at every letter here. It reads at most 64 characters before it
  // needs an `@`, about 6.4 million steps in all; without that limit, the work would grow with the
  // square of the length.
  it('masks a long text without blanks quickly', () => {
    const start = performance.now();
    maskText('a'.repeat(100_000));
    expect(performance.now() - start).toBeLessThan(1000);
  });
});
