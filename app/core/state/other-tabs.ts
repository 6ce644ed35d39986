import { DestroyRef, inject } from '@angular/core';

/** Joins this tab to the browser's others, which each have a state of their own: `tell = otherTabs('orvantis-session', (message) => …)`. */
export function otherTabs(channelName: string, hear: (message: unknown) => void): (message: unknown) => void {
  if (!('BroadcastChannel' in window)) return () => undefined;
  const channel = new BroadcastChannel(channelName);
  channel.addEventListener('message', ({ data }) => hear(data));
  inject(DestroyRef).onDestroy(() => channel.close());
  return (message) => channel.postMessage(message);
}
