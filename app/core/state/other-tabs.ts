import { DestroyRef, inject } from '@angular/core';

/**
 * Exchanges messages with the browser's other tabs, as each tab has its own state: `tell = otherTabs('orvantis-session', (message) => …)`.
 */
export function otherTabs(channelName: string, hear: (message: unknown) => void): (message: unknown) => void {
  if (!('BroadcastChannel' in window)) return () => undefined;
  const channel = new BroadcastChannel(channelName);
  channel.addEventListener('message', ({ data }) => hear(data));
  inject(DestroyRef).onDestroy(() => channel.close());
  return (message) => channel.postMessage(message);
}
