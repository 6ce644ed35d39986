import { Store } from '@ngxs/store';
import { Observable, defer, switchMap } from 'rxjs';
import { later } from 'app/core/platform/later';
import { isDemo } from 'app/core/state/session';
import { appInjector } from '../platform/app-injector';

/**
 * Marks a back-end call that the demo answers from recorded data: `@DemoAware('HealthApiService', 'getPlan')`.
 * The two names lead to the data's file, together with one of the call's arguments: the first by default, the one at the index `argument`,
 * or none (-1).
 * Some calls have no data on purpose: they fail in the demo.
 */
export const DemoAware =
  (service: string, method: string, argument = 0) =>
  <Given extends unknown[], Answer>(
    _target: object,
    _name: string,
    descriptor: TypedPropertyDescriptor<(...given: Given) => Observable<Answer>>,
  ): void => {
    const call = descriptor.value!;
    descriptor.value = function (...given) {
      const injector = appInjector();
      if (!injector || !isDemo(injector.get(Store))) return call.apply(this, given);
      return defer(later(() => import('./demo.service'))).pipe(
        switchMap(({ DemoService }) => injector.get(DemoService).getServiceData<Answer>(service, method, given[argument])),
      );
    };
  };
