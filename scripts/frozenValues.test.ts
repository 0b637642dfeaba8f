import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { test } from 'node:test';
import { parse } from '@babel/parser';
import { findFiles, ROOT } from './lib/paths.ts';

/*
 * The compiler keeps what a component or hook has computed until its inputs change. The clock, the language of the
 * dates and a module's variable are no inputs: a component takes them from a hook, and hands them to its rules.
 */

/** By what a function reads, how many arguments keep it from reading that itself. */
type Reads = Map<'clock' | 'language' | 'variable', number>;

// biome-ignore lint/suspicious/noExplicitAny: the walk goes through nodes of every kind.
type Node = { type: string; [field: string]: any };

interface Module {
  file: string;
  functions: Map<string, Node>;
  variables: Set<string>;
  imports: Map<string, { from: string; name: string }>;
}

const ALWAYS = Number.POSITIVE_INFINITY;
const SOURCES: Record<string, Reads> = {
  Date: new Map([['clock', 1]]),
  'Date.now': new Map([['clock', ALWAYS]]),
  dayjs: new Map([['clock', 1]]),
  toHongKongTime: new Map([['clock', 1]]),
  toHongKongDay: new Map([['clock', 1]]),
  'Dayjsi18n.getLocalisedFormat': new Map([['language', ALWAYS]]),
  'Dayjsi18n.getCalendarDate': new Map().set('clock', ALWAYS).set('language', ALWAYS),
};
/** Whoever gets one of these is called anew in another language. */
const LANGUAGE_PARAMETERS = ['t', 'locale', 'language'];
const HARMLESS = [
  // The present moment stands in for a date that is missing.
  ...['dateOrNow', 'getMinDate', 'newPayeeFromActivity', 'sortPoliciesByLatest', 'whenNow'],
  // What they keep is complete before a component asks, or follows from the arguments.
  ...['getDimensions', 'getFeatures', 'getRoutesOfStack'],
];
/** These call what they are given at once. */
const CALLERS = /^useQueryState$|\.(map|flatMap|filter|find\w*|some|every|reduce|forEach|sort|toSorted)$/;
/** Of their arguments only the first value counts, or that of one moment. */
const KEEPERS = /^(useState|useRef|set[A-Z]\w*)$/;

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null && 'type' in value;
const isFunction = (node?: Node | null) => /^(Arrow)?Function|^ObjectMethod$/.test(node?.type ?? '');
const isCall = ({ type }: Node) => /^((Optional)?Call|New)Expression$/.test(type);
const isComponentOrHook = (name: string) => /^(use)?[A-Z]\w*[a-z]/.test(name);
const nameOf = ({ name, object, property }: Node): string => name ?? `${object?.name}.${property?.name}`;
const childrenOf = ({ key, property, ...node }: Node) =>
  Object.values(node.computed ? { key, property, ...node } : node)
    .flat()
    .filter(isNode);

function readModule(file: string, source: string, resolve: (from: string, path: string) => string): Module {
  const module: Module = { file, functions: new Map(), variables: new Set(), imports: new Map() };
  const { program } = parse(source, { sourceType: 'module', plugins: ['typescript', 'jsx'] });
  for (const statement of program.body as Node[]) {
    for (const { local, imported } of statement.type === 'ImportDeclaration' ? statement.specifiers : []) {
      if (imported)
        module.imports.set(local.name, { from: resolve(file, statement.source.value), name: imported.name });
    }
    const declaration: Node = statement.declaration ?? statement;
    if (isFunction(declaration) && declaration.id) module.functions.set(declaration.id.name, declaration);
    for (const { id, init } of declaration.type === 'VariableDeclaration' ? declaration.declarations : []) {
      const value = /^(memo|forwardRef)$/.test(init?.callee?.name) ? init.arguments[0] : init;
      if (isFunction(value) || value?.type === 'Identifier') module.functions.set(id.name, value);
      if (declaration.kind === 'let') module.variables.add(id.name);
    }
  }
  return module;
}

/** A call, or a name that is read: that has no number of arguments. */
type Use = { name: string; line: number; count?: number };
const known = new Map<Node, Use[]>();

/** What is used when `code` runs. */
function usesIn(code: Node): Use[] {
  const uses = known.get(code) ?? [];
  if (known.has(code)) return uses;
  known.set(code, uses);
  const local = new Map<string, Node>();
  const entered = new Set<Node>();

  function run(node?: Node) {
    if (!node || entered.has(node)) return;
    entered.add(node);
    walk(node.body);
  }
  function walk(node: Node) {
    const { type, id, init, callee, loc } = node;
    if (isFunction(node)) {
      if (id) local.set(id.name, node);
    } else if (type === 'VariableDeclarator' && isFunction(init)) {
      local.set(id.name, init);
    } else if (type === 'Identifier') {
      uses.push({ name: node.name, line: loc.start.line });
    } else if (!isCall(node)) {
      for (const child of childrenOf(node)) walk(child);
    } else if (!KEEPERS.test(nameOf(callee))) {
      const call = (called: Node, count: number) => {
        const fn = isFunction(called) ? called : local.get(nameOf(called));
        if (fn) run(fn);
        else uses.push({ name: nameOf(called), line: loc.start.line, count });
      };
      call(callee, node.arguments.length);
      for (const given of CALLERS.test(nameOf(callee)) ? node.arguments : []) call(given, 1);
      for (const child of childrenOf(node)) walk(child);
    }
  }
  walk(code);
  return uses;
}

function findFrozenValues(sources: Map<string, string>): string[] {
  const resolve = (from: string, path: string) => {
    const base = path.startsWith('#/') ? path.replace('#', 'src') : posix.join(posix.dirname(from), path);
    return (
      ['.ts', '.tsx', '.web.ts', '.web.tsx'].map((ending) => base + ending).find((file) => sources.has(file)) ?? ''
    );
  };
  const modules = new Map([...sources].map(([file, source]) => [file, readModule(file, source, resolve)]));
  const summaries = new Map<Node, Reads>();

  function readsOf(name: string, module?: Module): Reads | undefined {
    if (SOURCES[name] || HARMLESS.includes(name) || !module) return SOURCES[name];
    const own = module.functions.get(name);
    if (own) return own.type === 'Identifier' ? readsOf(own.name, module) : summaries.get(own);
    const imported = module.imports.get(name);
    return imported && readsOf(imported.name, modules.get(imported.from));
  }

  function readsIn(code: Node, module: Module) {
    const found: { source: 'clock' | 'language' | 'variable'; name: string; line: number }[] = [];
    for (const { name, line, count } of usesIn(code)) {
      if (count === undefined && module.variables.has(name)) found.push({ source: 'variable', name, line });
      if (count === undefined || (isComponentOrHook(name) && !SOURCES[name])) continue;
      for (const [source, needed] of readsOf(name, module) ?? [])
        if (count < needed) found.push({ source, name, line });
    }
    return found;
  }

  function summarise({ params, body }: Node, module: Module): Reads {
    const names = params.map((param: Node) => [
      param,
      param.left,
      ...(param.properties ?? []).map(({ value }: Node) => value),
    ]);
    const language = names.findIndex((nodes: Node[]) => nodes.some((node) => LANGUAGE_PARAMETERS.includes(node?.name)));
    const reads: Reads = new Map();
    params.forEach((param: Node, index: number) => {
      if (param.right?.name === 'Dayjsi18n') reads.set('language', index + 1);
      for (const { source } of param.right ? readsIn(param.right, module) : []) reads.set(source, index + 1);
    });
    for (const { source } of readsIn(body, module)) {
      reads.set(source, source === 'language' && language >= 0 ? language + 1 : ALWAYS);
    }
    return reads;
  }

  const all = [...modules.values()].flatMap((module) =>
    [...module.functions].filter(([, fn]) => isFunction(fn)).map(([name, fn]) => ({ name, fn, module })),
  );
  const rules = all.filter(({ name }) => !isComponentOrHook(name) && !HARMLESS.includes(name));
  for (let before = ''; ; ) {
    for (const { fn, module } of rules) summaries.set(fn, summarise(fn, module));
    const now = JSON.stringify([...summaries.values()].map((reads) => [...reads]));
    if (now === before) break;
    before = now;
  }

  return all
    .filter(
      ({ name, fn }) =>
        isComponentOrHook(name) && !fn.body.directives?.some(({ value }: Node) => value.value === 'use no memo'),
    )
    .flatMap(({ name, fn, module }) =>
      readsIn(fn.body, module).map((read) => `${module.file}:${read.line} ${name}: ${read.source} (${read.name})`),
    );
}

const FAULTY = `
import { hasEnded } from '#/domain/rewards/campaigns/getDaysCount';
import { formatStatementDate } from '#/components/dates/screenFormatters';
let count = 0;
const Faulty = ({ day, dates, now }) => {
  const press = () => Date.now();
  const write = (date) => formatStatementDate(date);
  return <Row a={hasEnded(day)} b={hasEnded(day, now)} c={[day].map(write)} d={formatStatementDate(day, dates)} e={count} />;
};`;

test('what the compiler keeps reads no clock, no language of dates and no variable of a module', () => {
  const files = findFiles('src/**/*.{ts,tsx}').filter(
    (file) => !/\.(test|generated|d)\.tsx?$|^src\/app\/playground/.test(file),
  );
  const sources = new Map(files.map((file) => [file, readFileSync(join(ROOT, file), 'utf8')]));
  // Else the search would prove nothing.
  sources.set('faulty.tsx', FAULTY);
  assert.deepEqual(findFrozenValues(sources), [
    'faulty.tsx:8 Faulty: clock (hasEnded)',
    'faulty.tsx:7 Faulty: language (formatStatementDate)',
    'faulty.tsx:8 Faulty: variable (count)',
  ]);
});
