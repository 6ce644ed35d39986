import { DestroyRef, inject } from '@angular/core';
import { from, lastValueFrom } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { loadOutsideScript } from 'app/core/platform/outside-script';
import { failureReporter } from 'app/core/state/report-failure';
import { showingLoader } from 'app/core/state/with-loader';

/** The captcha's script, as far as the app uses it. */
interface Captcha {
  ready(callback: () => void): void;
  render(
    place: HTMLElement,
    options: { sitekey: string; size: 'invisible'; callback: (token: string) => void; 'error-callback': () => void },
  ): number;
  execute(widget: number): void;
  reset(widget: number): void;
}

declare global {
  interface Window {
    grecaptcha?: Captcha;
  }
}

/** On its way, or there: once for the app. */
let loading: Promise<Captcha> | undefined;

function loadCaptcha(address: string): Promise<Captcha> {
  const load = async () => {
    if (!window.grecaptcha) await loadOutsideScript(address);
    const captcha = window.grecaptcha!;
    await new Promise<void>((resolve) => captcha.ready(resolve));
    return captcha;
  };
  return (loading ??= load());
}

/**
 * Tells people from programs before a form is sent: `const passCaptcha = captchaGate()`, then `const token = await passCaptcha()`.
 * Each pass begins anew and gives a token of its own, which the back ends accept once; null where no captcha is configured.
 * Without a pass there is no answer: the customer was told, has closed the captcha or left the page, or has tapped again.
 */
export function captchaGate(): () => Promise<string | null> {
  const { environment } = inject(EnvironmentService);
  const reportFailure = failureReporter('captcha');
  const withLoader = showingLoader();
  const place = document.createElement('div');
  let widget: number | undefined;
  let pass: ((token: string) => void) | undefined;
  let isLeft = false;

  const fail = (error?: unknown) => {
    loading = undefined;
    reportFailure('1', 'The captcha does not answer', 'app.error.network.unavailable')(error);
  };

  // While the customer reads and types. Without it, the first tap tries again.
  if (environment.reCAPTCHASiteKey) loadCaptcha(environment.captchaUrl).catch(() => (loading = undefined));

  inject(DestroyRef).onDestroy(() => {
    isLeft = true;
    pass = undefined;
    place.remove();
  });

  return () =>
    new Promise((resolve) => {
      const { captchaUrl, reCAPTCHASiteKey: sitekey } = environment;
      if (!sitekey) return resolve(null);
      pass = resolve;
      const begin = (captcha: Captcha | undefined) => {
        if (!captcha || isLeft || pass !== resolve) return;
        if (widget === undefined) {
          document.body.append(place);
          widget = captcha.render(place, { sitekey, size: 'invisible', callback: (token) => pass?.(token), 'error-callback': fail });
        } else {
          captcha.reset(widget);
        }
        captcha.execute(widget);
      };
      lastValueFrom(withLoader(from(loadCaptcha(captchaUrl))), { defaultValue: undefined })
        .then(begin)
        .catch(fail);
    });
}
