// Runs after the elements' build, to make the login page start faster. The registry, which lists the elements with all their members, keeps
// only those of the login page. The others move to a file of their own. If the page has set `lxLoginFirst`, `lxOtherElements()` loads that
// file. Otherwise it loads by itself, and all elements are registered at once: an element that contains an unregistered one would lose its
// values.
import { readFileSync, writeFileSync } from 'node:fs';
import { loginElements } from './login-elements.js';

const FOLDER = new URL('../dist/lx/', import.meta.url);
const REGISTRY = new URL('orvantis.esm.js', FOLDER);
const script = readFileSync(REGISTRY, 'utf8');

const [call, register, text, options] = script.match(/([\w$]+)\(JSON\.parse\(('.*'|".*")\),\s*([\w$]+)\)/s) ?? [];
if (!call) throw new Error("Stencil's output has changed: split-registry.js can't find the list of elements.");
const bundles = JSON.parse(new Function(`return ${text}`)());
const isOfLogin = ([, elements]) => elements.some(([, tag]) => loginElements.includes(tag));
const others = bundles.filter((bundle) => !isOfLogin(bundle));

writeFileSync(new URL('others.json', FOLDER), JSON.stringify(others));
writeFileSync(
  REGISTRY,
  `let lxReady;const lxRegistry=new Promise((done)=>(lxReady=done));globalThis.lxOtherElements=()=>lxRegistry.then((load)=>load());` +
    script.replace(
      call,
      () =>
        `((login)=>(globalThis.lxLoginFirst&&(${register}(login,${options}),login=[]),` +
        `lxReady(()=>fetch(new URL("others.json",import.meta.url)).then((answer)=>answer.json())` +
        `.catch((error)=>(${register}(login,${options}),Promise.reject(error)))` +
        `.then((list)=>${register}([...login,...list],${options})))))(${JSON.stringify(bundles.filter(isOfLogin))})`,
    ) +
    `;globalThis.lxLoginFirst||lxOtherElements();`,
);
