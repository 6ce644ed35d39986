import { TestBed } from '@angular/core/testing';
import { Actions, ofActionDispatched } from '@ngxs/store';
import { testApp } from 'app/testing/test-app';
import type { Identification } from '../rules/account-requests';
import type { ProcessType } from '../rules/processes';
import { errorTexts } from '../rules/refusals';
import {
  InvalidIdentification,
  KeepChannel,
  KeepIdentification,
  PostAccountRequest,
  SetPassword,
  ValidateIdentification,
} from './account-access-processes.actions';
import { AccountAccessProcessesState } from './account-access-processes.state';
import { AccountAccessStepsNavigateState } from './account-access-steps.state';

const typed: Identification = {
  customerNature: 'particulier',
  lastname: ' D’Œuvré ',
  firstname: 'Zoé',
  socialReason: '',
  contractNumber: ' 12a ',
  userLogin: ' zoé ',
};
const info = { espaceClientCree: true, listeCanauxProposes: [{ typeCanal: 'MOBILE', tel: '06' }] };
const refusal = (codeRetour: string) => [{ retours: [{ codeRetour }] }, { status: 400, statusText: '' }] as const;

describe('account processes', () => {
  let app: ReturnType<typeof testApp>;
  const blamed: string[] = [];

  const call = (path: string, token: string) =>
    app.http.expectOne(`https://oapi/oapi-eci-ws/api/users/accounts/activation/v6/${path}?g-recaptcha-response=${token}`);
  const opens = (address: string) => vi.waitFor(() => expect(app.router.url).toBe(`/compte/${address}`));
  const check = (process: ProcessType, more: Partial<Identification> = {}) => {
    app.store.dispatch(new KeepIdentification({ ...typed, ...more }));
    app.store.dispatch(new ValidateIdentification(process, 'one', 'spare'));
    return call('validationInfo', 'one');
  };

  beforeEach(() => {
    sessionStorage.clear();
    blamed.length = 0;
    app = testApp({ states: [AccountAccessProcessesState, AccountAccessStepsNavigateState] });
    TestBed.inject(Actions)
      .pipe(ofActionDispatched(InvalidIdentification))
      .subscribe(({ field }: InvalidIdentification) => blamed.push(field));
  });

  it.each<[ProcessType, string, string, string, Partial<Identification>?]>([
    ['ACTIVATION', 'ACTIVATION_TRANSFO_CONTRAT_KO', 'ACTIVATION_TRANSFO_CONTRAT_KO_INDIVIDUAL', 'contractNumber'],
    [
      'LOST_ID',
      'LOST_ID_CONTRAT_RENTE_INCONNU',
      'LOST_ID_CONTRAT_RENTE_INCONNU',
      'contractNumber',
      { customerNature: 'entreprise', socialReason: 'Kerbrat' },
    ],
    ['LOST_ID', 'LOST_ID_MATCH_NOM_S10_KO', 'LOST_ID_MATCH_NOM_S10_KO', 'lastname'],
    ['ACTIVATION', 'ACTIVATION_TRANSFO_RAISON_SOCIALE_KO', 'ACTIVATION_TRANSFO_RAISON_SOCIALE_KO', 'socialReason'],
    ['LOST_PWD', 'LOST_PWD_LOGIN_KO', 'LOST_PWD_LOGIN_KO', 'userLogin'],
    ['CREATION_AUTO', 'LOST_PWD_LOGIN_KO', 'LOST_PWD_LOGIN_KO.CREATION_AUTO', 'userLogin'],
  ])('in %s, the code %s shows the message %s and marks the refused field', (process, code, text, field, more) => {
    check(process, more).flush(...refusal(code));
    expect([app.message(), blamed, app.isLoading()]).toEqual([`error.functional.sticky.${text}`, [field], false]);
  });

  it.each<[ProcessType, number, string | undefined, string]>([
    ['CREATION_AUTO', 400, 'LOST_PWD_LOGIN_A_ACTIVER', 'activation-automatique/erreur/LOST_PWD_LOGIN_A_ACTIVER'],
    ['LOST_ID', 400, 'CAPTCHA_KO', 'identifiant-oublie/erreur/CAPTCHA_KO'],
    ['ACTIVATION', 400, undefined, 'activation/erreur/400'],
    ['LOST_PWD', 500, undefined, 'mot-de-passe-oublie/erreur/500'],
  ])('in %s, a failure with the status %s and the code %s opens the error page', async (process, status, code, address) => {
    check(process).flush({ retours: code ? [{ codeRetour: code }] : [] }, { status, statusText: '' });
    await opens(address);
  });

  it('a refused captcha shows a message, and a customer without any channel gets the error page', async () => {
    const address = app.router.url;
    check('LOST_ID').flush({}, { status: 403, statusText: '' });
    expect([app.message(), app.router.url]).toEqual(['error.functional.sticky.CAPTCHA_KO', address]);
    check('LOST_ID').flush({ espaceClientCree: true, listeCanauxProposes: [] });
    await opens('identifiant-oublie/erreur/LOST_ID_AUCUN_CANAL_A_PROPOSER');
  });

  it('a customer who asks for a lost identifier, but has no account, gets a new one, with a separate captcha token', async () => {
    check('LOST_ID').flush(...refusal('LOST_ID_COMPTE_NON_EXISTANT'));
    const second = call('validationInfo', 'spare');
    expect(second.request.body).toEqual({ typeDemande: 'ACTIVATION', identifiant: '12A', nom: "D'OEUVRE" });
    second.flush(info);
    await opens('activation/identifiant');
  });

  it('if the new account is refused as well, the error page opens', async () => {
    check('LOST_ID').flush(...refusal('LOST_ID_COMPTE_NON_EXISTANT'));
    call('validationInfo', 'spare').flush(...refusal('LOST_ID_COMPTE_NON_EXISTANT'));
    await opens('activation/erreur/LOST_ID_COMPTE_NON_EXISTANT');
  });

  it.each<[ProcessType, object, string]>([
    [
      'ACTIVATION',
      {
        identifiant: '12a',
        nom: "D'OEuvré",
        canalEnvoiLogin: 'EMAIL',
        canalEnvoiMdp: 'NA',
        majMdp: true,
        mdp: 'secret-77',
        typeDemandeEtape: 'ACTIVATION',
      },
      'activation/confirmation',
    ],
    [
      'LOST_ID',
      { identifiant: '12a', nom: "D'OEuvré", canalEnvoiLogin: 'EMAIL', canalEnvoiMdp: 'NA', typeDemandeEtape: 'LOST_ID' },
      'identifiant-oublie/confirmation',
    ],
    [
      'LOST_PWD',
      { identifiant: 'ZOE', canalEnvoiLogin: 'NA', canalEnvoiMdp: 'EMAIL', typeDemandeEtape: 'LOST_PWD' },
      'mot-de-passe-oublie/confirmation',
    ],
    [
      'CREATION_AUTO',
      { identifiant: 'zoé', canalEnvoiLogin: 'NA', canalEnvoiMdp: 'MOBILE', typeDemandeEtape: 'LOST_PWD' },
      'activation-automatique/confirmation',
    ],
  ])('%s sends its request, opens the last page and keeps no password', async (process, body, address) => {
    check(process).flush(info);
    app.store.dispatch([new KeepChannel('EMAIL'), new SetPassword('secret-77')]);
    app.store.dispatch(new PostAccountRequest(process, 'two'));
    const request = call('demande', 'two');
    expect(request.request.body).toEqual(body);
    request.flush({});
    await opens(address);
    expect(JSON.stringify(app.store.snapshot())).not.toContain('secret-77');
  });

  it('each error code has its own title', () => {
    const titles = ['LOST_ID_SANS_CONTRAT_ELIGIBLE_EC_CIE_31_EXCLUE', 'LOST_ID_SANS_CONTRAT_ELIGIBLE_EC_CIE_30_EXCLUE', '403'].map(
      (code) => errorTexts(code).title,
    );
    expect(titles).toEqual([
      'error.functional.page.not.yet.eligible.contract.title',
      'error.functional.page.no.eligible.contract.title',
      'error.functional.page.default.title',
    ]);
  });
});
