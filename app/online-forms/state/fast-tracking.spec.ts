import { Subject } from 'rxjs';
import { testApp } from 'app/testing/test-app';
import { FastApiService } from '../api/fast-api.service';
import type { FastTrackingWorkflow } from '../api/fast-tracking-records';
import { ClearFastTracking, DemandesPageGetFastTracking, HomePageGetFastTracking } from './fast-tracking.actions';
import { FastTrackingState } from './fast-tracking.state';

it('keeps the list of sent requests until the new one is there, and asks for it once more when a page shows it', () => {
  const answers: Subject<FastTrackingWorkflow>[] = [];
  const getFastTracking = () => answers[answers.push(new Subject()) - 1];
  const { store } = testApp({ states: [FastTrackingState], providers: [{ provide: FastApiService, useValue: { getFastTracking } }] });
  const held = () => (store.snapshot() as { fast_tracking: { fastDetails?: object } }).fast_tracking.fastDetails;
  const [earlier, later] = [{}, {}];

  store.dispatch(new HomePageGetFastTracking());
  answers[0].next(earlier);
  store.dispatch(new ClearFastTracking());
  expect([answers.length, held()]).toEqual([2, earlier]);
  answers[1].next(earlier);
  store.dispatch(new DemandesPageGetFastTracking());
  answers[2].next(later);
  store.dispatch(new HomePageGetFastTracking());
  expect(answers).toHaveLength(3);
  expect(held()).toBe(later);
});
