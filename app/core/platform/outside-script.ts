/**
 * Whether a partner's script may be loaded from this URL. It runs in the customer area, so HTTPS is required, except on a developer's
 * machine.
 */
export function isSafe(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return protocol === 'https:' || hostname === 'localhost';
}

/** Loads and runs a partner's script in the page. */
export function loadOutsideScript(src: string): Promise<void> {
  return new Promise((resolve, reject) => {
    if (!isSafe(src)) throw new Error(`${src} is not safe`);
    const script = Object.assign(document.createElement('script'), { src, async: true });
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error(`${src} cannot be loaded`));
    };
    document.head.append(script);
  });
}
