import { inject } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { PLATFORM } from './platform-port';

type PostForm = (address: string, target: string, fields: Record<string, string>) => void;

/**
 * Opens a partner's site with fields that must not stand in an address: `postForm = formPoster()`, then `postForm(address, target, fields)`.
 * `target`: "_blank", "_system" for the phone's browser, or a tab's name. The phone app's shell would hand on the address alone: there, the
 * site opens over the app.
 */
export function formPoster(): PostForm {
  const device = inject(DeviceService);
  const { inAppBrowser } = inject(PLATFORM);
  return (address, target, fields) => {
    // On a developer's machine, the partners answer without encryption.
    if (!/^https:\/\/|^http:\/\/localhost[:/]/i.test(address)) throw new Error('A form is posted to an encrypted site alone');
    if (device.isApp()) void inAppBrowser.post(address, fields);
    else submitForm(address, target, fields);
  };
}

function submitForm(address: string, target: string, fields: Record<string, string>): void {
  const form = Object.assign(document.createElement('form'), { method: 'post', action: address, target, hidden: true });
  for (const [name, value] of Object.entries(fields)) {
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
  }
  document.body.append(form);
  form.submit();
  form.remove();
}
