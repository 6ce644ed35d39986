/**
 * Gives TypeScript files the types to import the browser search from chromium.js.
 */
export function findChromium(): Promise<string | undefined>;
