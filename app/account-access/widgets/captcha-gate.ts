import { DestroyRef, inject } from '@angular/core';
import { from, lastValueFrom } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { loadOutsideScript } from 'app/core/platform/outside-script';
import { failureReporter } from 'app/core/state/report-failure';
import { showingLoader } from 'app/core/state/with-loader';

/** The part of the captcha script's API that the app uses. */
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

/** The captcha script, which is loaded once for the whole app. */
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
 * Returns a function that runs the captcha before a form is sent: `const passCaptcha = captchaGate()`, then `const token = await
 * passCaptcha()`.
 * Each call gives a new token, as the back ends accept a token only once. Without a configured captcha, the token is null.
 * The promise stays pending if the captcha fails (the customer sees a message), is closed or is replaced by a newer call, or if the
 * customer leaves the page.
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

  // Loads the script while the customer fills in the form. If that fails, the first submit tries again.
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
