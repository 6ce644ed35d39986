/** An address is a setting: what it names runs in the customer area, so it must come over a safe line. */
export function isSafe(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return protocol === 'https:' || hostname === 'localhost';
}

/** Runs a partner's script in the page. */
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
