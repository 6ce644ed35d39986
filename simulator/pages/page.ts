import { readFileSync } from 'node:fs';
import { SITES } from '../addresses.ts';
import type { Answer } from '../http/answer.ts';

const read = (name: string): string => readFileSync(new URL(name, import.meta.url), 'utf8');

const frame = read('page.html').replace('/* script */', read('hidden-browser.js').replace('[]', JSON.stringify(SITES)));

/** Returns a plain page with this content, for everything that a person sees of the back ends. */
export const page = (content: string): string => frame.replace('<!-- content -->', () => content);

export const html = (content: string, status = 200): Answer => ({
  status,
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: page(content),
});

export const escape = (text: string): string => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
