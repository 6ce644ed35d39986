/*
 * Checks that a sent form is confirmed and followed by one step back once its success action
 * arrives. The template is reduced to a bare form, and the test dispatches the success itself, so
 * no back end takes part.
 */
import { TestBed } from '@angular/core/testing';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { testApp } from 'app/testing/test-app';
import { WayBackService } from '../../way-back.service';
import { ProfileEditComponent } from './profile-edit.component';

class Success {
  static readonly type = 'success';
}

it('a changed detail is confirmed, even if another message was shown meanwhile', () => {
  const goBack = vi.fn();
  TestBed.overrideComponent(ProfileEditComponent, { set: { imports: [], template: '<form (submit)="submit($event)"></form>' } });
  const { message, store } = testApp({ providers: [{ provide: WayBackService, useValue: { goBack } }] });
  const fixture = TestBed.createComponent(ProfileEditComponent);
  fixture.componentRef.setInput('success', Success);
  fixture.componentRef.setInput('confirmation', 'changed');
  fixture.detectChanges();
  const send = () => (fixture.nativeElement as HTMLElement).querySelector('form')!.dispatchEvent(new Event('submit'));
  send();
  // The second submit ends the first one's wait through sent$, so one success leads to one goBack,
  // not two.
  send();
  store.dispatch(new ShowStickyBox({ text: 'app.error.network.unavailable' }));
  store.dispatch(new Success());
  expect([message(), goBack.mock.calls.length]).toEqual(['changed', 1]);
});
