import { inject } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { PLATFORM } from './platform-port';
import { submitForm } from './submit-form';

type PostForm = (address: string, target: string, fields: Record<string, string>) => void;

/**
 * Returns a function that opens a partner's site with fields that must not be in a URL: `postForm = formPoster()`, then `postForm(address,
 * target, fields)`. `target` is "_blank", "_system" or a tab's name. The phone app ignores it and opens the site over the app: the phone's
 * browser would get the URL without the fields.
 */
export function formPoster(): PostForm {
  const device = inject(DeviceService);
  const { inAppBrowser } = inject(PLATFORM);
  return (address, target, fields) => {
    // On a developer's machine, the partners' sites are simulated without HTTPS.
    if (!/^https:\/\/|^http:\/\/localhost[:/]/i.test(address)) throw new Error('A form is posted to an encrypted site alone');
    if (device.isApp()) void inAppBrowser.post(address, fields);
    else submitForm(address, target, fields);
  };
}
