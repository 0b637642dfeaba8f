import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '/_expo/static/js/web/';

/** What an import fetches: `["/_expo/static/js/web/screens-….js","/_expo/static/js/web/__shared-….js"]`. */
const FILE_LISTS = /\["\/_expo\/static\/js\/web\/[^\]]+\]/g;

/** The larger a file is, the more pages must need it, so that the sum stays small. */
const MOST_BYTES_PER_PAGE = 3000;

/** So that a browser compiles them side by side, and can run each again unnoticed (`platform/pageCode/keepCompiled`). */
const MOST_BYTES_PER_SCRIPT = 300_000;

/** Each module begins a line. What starts the app comes last. */
function splitBetweenModules(code: string): string[] {
  const parts: string[] = [];
  let part = '';
  for (const module of code.split(/\n(?=__d\()/)) {
    if (part && part.length + module.length > MOST_BYTES_PER_SCRIPT) {
      parts.push(part);
      part = '';
    }
    part += `${module}\n`;
  }
  return [...parts, part];
}

const isShared = (name: string) => name.startsWith('__shared-');
const namesIn = (list: string) => (JSON.parse(list) as string[]).map((url) => url.slice(SCRIPTS.length));

/** The bundler's loader keeps the addresses of what has arrived, and asks for nothing twice. */
const sayWhatArrived = (names: string[]) =>
  `(function(s,k){var a=globalThis[k]||(globalThis[k]=new Set);a.add(s);${JSON.stringify(names)}.forEach(function(n){a.add(new URL(n,s).href)})})(document.currentScript.src,"__expo_chunk_completion__");`;

/**
 * The bundler writes a file for each set of pages that share some code: close to a thousand, of which a page needs
 * dozens. Here each import at the start gets its shared files as one. What is small or needed by many pages becomes one
 * more, which `index.html` names for `fetchPageCode`. The small files stay for pages that are opened before it arrives.
 * The large file that starts the app becomes several.
 */
export function mergeScripts(folder: string) {
  const pathOf = (name: string) => join(folder, SCRIPTS, name);
  const scripts = readdirSync(pathOf('')).filter((name) => name.endsWith('.js'));
  const codeOf = new Map(scripts.map((name) => [name, readFileSync(pathOf(name), 'utf8')]));
  const sizeOf = (name: string) => codeOf.get(name)?.length ?? 0;
  const listsIn = (name: string) => new Set(codeOf.get(name)?.match(FILE_LISTS));

  function write(kind: string, code: string): string {
    const name = `${kind}-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(pathOf(name), code);
    return name;
  }

  const merged = new Map<string, string[]>();

  /** Shorter ones first: the longer ones then say that these have arrived with them. */
  function merge(names: string[]): string {
    const contained = [...merged].filter(([, parts]) => parts.every((part) => names.includes(part)));
    // Each file's last line says that it has arrived.
    const modules = names.map((name) => codeOf.get(name)?.replace(/\n.*$/, ''));
    const arrived = [...names, ...contained.map(([name]) => name)];
    const name = write('merged', [...modules, sayWhatArrived(arrived)].join('\n'));
    merged.set(name, names);
    return name;
  }

  const page = join(folder, 'index.html');
  let html = readFileSync(page, 'utf8');

  for (const name of scripts.filter((script) => html.includes(script))) {
    let code = codeOf.get(name) ?? '';
    for (const list of [...listsIn(name)].sort((a, b) => a.length - b.length)) {
      const shared = namesIn(list).filter(isShared);
      if (shared.length < 2) continue;
      const files = [...namesIn(list).filter((file) => !isShared(file)), merge(shared)];
      code = code.replaceAll(list, JSON.stringify(files.map((file) => SCRIPTS + file)));
    }
    const parts = splitBetweenModules(code);
    if (parts.length === 1 && code === codeOf.get(name)) continue;
    rmSync(pathOf(name));
    const tag = `<script src="${SCRIPTS}${name}" defer></script>`;
    html = html.replace(tag, parts.map((part) => tag.replace(name, write('index', part))).join(''));
  }

  const pagesOf = new Map<string, number>();
  for (const list of new Set(scripts.flatMap((name) => [...listsIn(name)]))) {
    for (const name of namesIn(list)) pagesOf.set(name, (pagesOf.get(name) ?? 0) + 1);
  }
  const pageCode = [...pagesOf].filter(([name, pages]) => sizeOf(name) / pages < MOST_BYTES_PER_PAGE);
  if (pageCode.length > 0) {
    const url = SCRIPTS + merge(pageCode.map(([name]) => name).sort());
    html = html.replace('</head>', `  <meta name="page-code" content="${url}" />\n  </head>`);
  }
  writeFileSync(page, html);
}
