/*
 * Tests what a tap on a service opens and what it logs, by dispatching the action against a test
 * application with the real states. Outside links and the company area are replaced by mocks, and
 * the log request is caught by the HTTP test controller.
 */
import { PartnerSitesService } from 'app/contracts/state/partner-sites.service';
import { OutsideService } from 'app/core/platform/outside.service';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { NavigateToService } from './services.actions';
import { ServicesState } from './services.state';

const LOG_BOX = 'https://apigee/vunclient/logbox/ngx-logger';

/**
 * Dispatches the action at once and returns the application with its mocks. The error callback
 * records whether the dispatch fails.
 */
function open(idService: string) {
  const outside = { open: vi.fn() };
  const partnerSites = { openCompanyArea: vi.fn() };
  const app = testApp({
    states: [CustomerInfoState, ServicesState],
    environment: { homeHelpUrl: 'https://help' },
    providers: [
      { provide: OutsideService, useValue: outside },
      { provide: PartnerSitesService, useValue: partnerSites },
    ],
  });
  const error = vi.fn();
  app.store.dispatch(new NavigateToService({ idService, serviceTrackingId: 'a.name' })).subscribe({ error });
  return { ...app, outside, partnerSites, error };
}

describe('a tap on a service', () => {
  // The third column is undefined where no outside site may open. `tamiro` expects the translation
  // key itself, while `home_help` expects the value of the environment setting.
  it.each([
    ['individual-teleconsultation', '/services/teleconsultation-individuelle', undefined],
    ['found-it', '/services/jovira', undefined],
    ['tamiro', '/', 'services.tamiro.page.url'],
    ['home_help', '/', 'https://help'],
    ['unknown', '/', undefined],
  ])('opens the page or site of the service %s, if there is one, and sends a log record', async (id, page, site) => {
    const { http, outside, router } = open(id);
    // The request is left unanswered, so the checks below also show that opening does not wait for
    // the log.
    const { request } = http.expectOne(LOG_BOX);
    expect(request.body).toMatchObject({
      level: 2,
      fileName: 'KVO:SERVICES',
      lineNumber: 0,
      message: '{"service":"a.name","action":"navigation"}',
      additional: [],
    });
    // The router navigates asynchronously, so the address is polled until it matches.
    await vi.waitFor(() => expect(router.url).toBe(page));
    expect(outside.open.mock.calls).toEqual(site ? [[site]] : []);
  });

  it('opens the company area even if the log request fails, and shows no message', () => {
    const { error, http, message, partnerSites } = open('company-pulsaria');
    // The failure reaches the dispatcher once, but the customer sees nothing of it, as the service
    // was opened before.
    http.expectOne(LOG_BOX).flush(null, { status: 500, statusText: '' });
    expect(partnerSites.openCompanyArea).toHaveBeenCalledOnce();
    expect(error).toHaveBeenCalledOnce();
    expect(message()).toBeUndefined();
  });
});
