import { Subject } from 'rxjs';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { testApp } from 'app/testing/test-app';
import { FastApiService } from '../api/fast-api.service';
import type { FastTrackingWorkflow } from '../api/fast-tracking-records';
import { ClearFastTracking, DemandesPageGetFastTracking, HomePageGetFastTracking } from './fast-tracking.actions';
import { FastTrackingState } from './fast-tracking.state';

it('keeps the list of sent requests until the new one is there, and loads it when a page shows it', () => {
  const answers: Subject<FastTrackingWorkflow>[] = [];
  const getFastTracking = () => answers[answers.push(new Subject()) - 1];
  const { store } = testApp({ states: [FastTrackingState], providers: [{ provide: FastApiService, useValue: { getFastTracking } }] });
  const list = (...dates: string[]) => {
    const attributes = { acte: 'AUTRE', canalDeRoutage: '1', typeReference: '1', reference: '1', idFendrel: '1' };
    const entry = (dateEnvoi: string) => ({
      attribute: Object.entries({ ...attributes, dateEnvoi }).map(([key, value]) => ({ key, value })),
    });
    return { workflow: { step: [{ stepEventList: dates.map(entry) }] } } as unknown as FastTrackingWorkflow;
  };
  const shown = () => store.selectSnapshot(FastTrackingState.fastDetails).length;
  const isOutdated = () => store.selectSnapshot(FastTrackingState.isOutdated);

  store.dispatch([new HomePageGetFastTracking(), new HomePageGetFastTracking()]);
  answers[0].next(list('01/01/2026'));
  store.dispatch(new HomePageGetFastTracking());
  expect([answers.length, shown(), isOutdated()]).toEqual([1, 1, false]);

  // While the list is only loaded anew, the old one stays.
  store.dispatch(new DemandesPageGetFastTracking());
  expect([answers.length, shown()]).toEqual([2, 1]);
  answers[1].error(new Error('500'));
  expect([shown(), isOutdated()]).toEqual([1, false]);

  // After a request, the old list would look as if the request were missing. It only stays on a page that doesn't load the new one.
  store.dispatch(new ClearFastTracking());
  expect([answers.length, shown(), isOutdated()]).toEqual([2, 1, true]);
  store.dispatch([new HomePageGetFastTracking(), new HomePageGetFastTracking()]);
  expect([answers.length, shown(), isOutdated()]).toEqual([3, 0, false]);
  // This answer may lack a request that is sent before it arrives.
  store.dispatch(new ClearFastTracking());
  answers[2].next(list('01/01/2026'));
  expect(isOutdated()).toBe(true);
  store.dispatch(new HomePageGetFastTracking());
  answers[3].error(new Error('500'));
  expect([answers.length, shown()]).toEqual([4, 0]);
  store.dispatch(new HomePageGetFastTracking());
  answers[4].next(list('01/01/2026', '02/01/2026'));
  expect([answers.length, shown(), isOutdated()]).toEqual([5, 2, false]);

  store.dispatch([new ClearCustomerData(), new ClearFastTracking()]);
  expect([shown(), isOutdated()]).toEqual([0, false]);
  // The same goes for a request that is sent during the first load.
  store.dispatch([new HomePageGetFastTracking(), new ClearFastTracking()]);
  expect(isOutdated()).toBe(true);
});
