/*
 * Checks which stored answers survive when the step opens, using the real state and a fake API.
 * Each case loads a customer file and the code lists, initialises the form in the store, creates
 * the page and then reads back what the store holds. The cleanup runs while the component is
 * constructed, so no change detection is needed.
 */
import { TestBed } from '@angular/core/testing';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { of } from 'rxjs';
import type { LcbftCustomerFile } from 'app/data-collection/api/customer-file';
import { LcbftDataCollectionApiService } from 'app/data-collection/api/lcbft-data-collection-api.service';
import type { LcbftSituationModel } from 'app/data-collection/rules/collection-form';
import * as Actions from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';
import { testApp } from 'app/testing/test-app';
import { LcbftDataCollectionSituationStep } from './situation.page';

type Situation = Record<keyof NonNullable<LcbftCustomerFile['situationProfessionnelle']>, unknown>;

/**
 * The second part of a detailed code is its first-level category. '21' and '74' each have two
 * entries, while '54' has one, which the page chooses by itself.
 */
const lists: Record<string, string[]> = {
  pcsNiv2: ['21', '54', '74'],
  professionEtCategorieSocioProfessionnelle: ['2;21;211f;', '2;21;212a;', '5;54;543d;', '7;74;7400;', '7;74;7500;'],
  codeNaf: ['16.23Z'],
};
/**
 * The spaces in the number are deliberate: firstSituation() removes them, and the validator
 * accepts only 14 digits in a row.
 */
const workshop = { codeNAF: { code: '16.23Z' }, siret: '732 829 320 00074', raisonSociale: 'Menuiserie Aubertin' };
const business = { nafCode: '16.23Z', siretNumber: '73282932000074', socialReason: 'Menuiserie Aubertin' };
const none = { nafCode: null, siretNumber: null, socialReason: null, startDateOfInactivity: null };

// The trailing space in 'EN_ACTIVITE ' must be trimmed, or the status wouldn't count as active and
// the siretNumber would be dropped. An unknown status still keeps its category, since that
// question only needs some status.
it.each<[string, Partial<Situation>, Partial<LcbftSituationModel>]>([
  [
    'with a more detailed category than the list',
    { activite: 'EN_ACTIVITE', pcs: { code: '5;54;543d;01' } },
    { professionalCategoryNiv3: '5;54;543d;' },
  ],
  ['who is an employee again', { activite: 'EN_ACTIVITE', pcs: { code: '5;54;543d;' }, dateFinActivite: '2019-06-30', ...workshop }, none],
  ['who is self-employed', { activite: 'EN_ACTIVITE ', tns: true, pcs: { code: '2;21;211f;' }, ...workshop }, business],
  ['with an unknown status', { activite: 'EN_CONGE', pcs: { code: '7;74;7400;' } }, { professionalCategoryNiv3: '7;74;7400;' }],
])('a customer %s keeps the stored answers that are still asked, and no others', (_, situation, expected) => {
  // Replaces the page's imports, so the real row and button components aren't created; the custom
  // elements schema lets their tags pass.
  TestBed.overrideComponent(LcbftDataCollectionSituationStep, { set: { imports: [ReactiveFormsModule, TranslatePipe] } });
  // Without a date of last update, firstSituation() would ignore the category, the end date and
  // the business data.
  const file = { situationProfessionnelle: situation, actualisation: { dateDerniereActualisation: '2025-03-14' } };
  const getLcbftNomenclatures = (name: string) => of({ elements: (lists[name] ?? []).map((code) => ({ code, libelle: code })) });
  const api = { getLcbftCustomerData: () => of(file), getLcbftNomenclatures };
  const { store } = testApp({
    states: [LcbftDataCollectionState],
    providers: [{ provide: LcbftDataCollectionApiService, useValue: api }],
  });
  // The file and the lists must be loaded before the form is initialised from them and before the
  // page takes its snapshot of the lists.
  store.dispatch([new Actions.GetLcbftCustomerData('1'), new Actions.GetLcbftNomenclatures()]);
  store.dispatch(new Actions.InitLcbftDataCollectionForm());
  // The bracket is required and never prefilled, so the step only becomes valid with this answer.
  // '03' asks for no extra amount.
  TestBed.createComponent(LcbftDataCollectionSituationStep).componentInstance['form'].patchValue({ annualIncomeBracket: '03' });
  const held = store.selectSnapshot(LcbftDataCollectionState.lcbftDataCollectionForm).situationForm;
  expect(held).toMatchObject({ model: expected, isValid: true });
});
