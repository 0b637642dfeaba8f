import { type Cache, InMemoryCache } from '@apollo/client';
import { type DocumentNode, Kind, type SelectionSetNode, valueFromASTUntyped } from 'graphql';

export interface Question {
  query?: DocumentNode;
  variables?: Record<string, unknown>;
}

/** Prices, limits and campaigns also change when nothing is told of it. */
const LIFETIME = 300_000;

/** When each field came into the cache since anything last changed. Whatever a query asks may have come with others. */
let known = new Map<string, number>();
/** What each request on its way asks for, after how many changes it left, and its end. */
const expected = new Set<{ fields: Set<string>; changes: number; end: Promise<void> }>();
let changes = 0;
/** Changes that may have been made, though nobody on this phone has heard so. */
let unansweredChanges = 0;

/** They left before the last change, so their answers may not know of it. */
const olderRequests = () => [...expected].filter((request) => request.changes !== changes);

/** Of open screens that show an older answer because the bank could not be reached. Each asks for it once more. */
export const unansweredRenewals = new Set<() => Promise<void>>();

export const countChanges = (): number => changes;
export const countUnansweredChanges = (): number => unansweredChanges;

/** After a change, every answer in the cache may be older than it. */
export function forgetAnswers(): void {
  known = new Map();
  changes++;
}

export function noteUnansweredChange(): void {
  forgetAnswers();
  unansweredChanges++;
}

/** Each field that holds a value, with the way to it and the arguments on that way. */
function listFields({ definitions }: DocumentNode, variables: Record<string, unknown> = {}): string[] {
  const fields: string[] = [];

  function walk({ selections }: SelectionSetNode, path: string) {
    for (const node of selections) {
      const isLeftOut = node.directives?.some(({ name, arguments: [condition] = [] }) => {
        const isSet = condition && valueFromASTUntyped(condition.value, variables);
        return name.value === 'include' ? !isSet : name.value === 'skip' && isSet;
      });
      if (isLeftOut) continue;
      if (node.kind === Kind.FIELD) {
        const asked = node.arguments?.map(({ name, value }) => [name.value, valueFromASTUntyped(value, variables)]);
        const field = `${path}.${node.name.value}${asked?.length ? JSON.stringify(asked) : ''}`;
        if (node.selectionSet) walk(node.selectionSet, field);
        else fields.push(field);
      } else if (node.kind === Kind.INLINE_FRAGMENT) {
        walk(node.selectionSet, path);
      } else {
        const fragment = definitions.find(
          (one) => one.kind === Kind.FRAGMENT_DEFINITION && one.name.value === node.name.value,
        );
        if (fragment && 'selectionSet' in fragment) walk(fragment.selectionSet, path);
      }
    }
  }

  for (const definition of definitions) {
    if (definition.kind === Kind.OPERATION_DEFINITION) walk(definition.selectionSet, '');
  }
  return fields;
}

/** Whether nothing can have changed since the bank gave all that this asks for. */
export function isKnown({ query, variables }: Question): boolean {
  if (!query || known.size === 0) return false;
  const oldest = Date.now() - LIFETIME;
  return listFields(query, variables).every((field) => (known.get(field) ?? 0) > oldest);
}

/** A request for this leaves. The function that it gives says that the request has ended. */
export function expectAnswer({ query, variables }: Question): () => void {
  let tellOfEnd = () => {};
  const end = new Promise<void>((resolve) => (tellOfEnd = resolve));
  const request = { fields: new Set(query && listFields(query, variables)), changes, end };
  expected.add(request);
  return () => {
    expected.delete(request);
    tellOfEnd();
  };
}

/** The end of the requests that bring all of this, be it as answers to other questions. Nothing when some is missing. */
export function endOfRequests({ query, variables }: Question): Promise<unknown> | undefined {
  const requests = [...expected].filter((request) => request.changes === changes);
  if (!query || requests.length === 0) return undefined;
  const asked = listFields(query, variables);
  const isExpected = asked.every((field) => requests.some(({ fields }) => fields.has(field)));
  if (!isExpected) return undefined;
  return Promise.all(requests.filter(({ fields }) => asked.some((field) => fields.has(field))).map(({ end }) => end));
}

/** The end of the requests for all of this that left before the last change. Nothing when there are none. */
export function endOfOlderRequests({ query, variables }: Question): Promise<unknown> | undefined {
  const older = olderRequests();
  if (!query || older.length === 0) return undefined;
  const asked = listFields(query, variables);
  const same = older.filter(({ fields }) => asked.every((field) => fields.has(field)));
  return same.length > 0 ? Promise.all(same.map(({ end }) => end)) : undefined;
}

/** Whether an answer on its way reads one of these and may be older than the last change. */
export function isOlderAnswerExpected(fieldNames: readonly string[]): boolean {
  const older = olderRequests();
  const names = new Set(fieldNames);
  return older.some(({ fields }) => [...fields].some((field) => field.split(/\W+/).some((name) => names.has(name))));
}

type WriteOptions = Parameters<InMemoryCache['write']>[0];

const isSameWrite = (one: WriteOptions, other: WriteOptions) =>
  one.result === other.result &&
  one.query === other.query &&
  one.dataId === other.dataId &&
  one.overwrite === other.overwrite &&
  JSON.stringify(one.variables) === JSON.stringify(other.variables);

export class AnswerCache extends InMemoryCache {
  private lastWrite?: { options: WriteOptions; reference: ReturnType<InMemoryCache['write']> };

  override write(options: WriteOptions) {
    // All who wait for one answer write it, one right after the other. On the home screen that is a dozen.
    if (this.lastWrite && isSameWrite(this.lastWrite.options, options)) return this.lastWrite.reference;
    const { query, variables, dataId = 'ROOT_QUERY' } = options;
    if (dataId === 'ROOT_QUERY') {
      const now = Date.now();
      const older = olderRequests();
      for (const field of listFields(query, variables)) {
        if (!older.some(({ fields }) => fields.has(field))) known.set(field, now);
      }
    }
    const reference = super.write(options);
    this.lastWrite = { options, reference };
    queueMicrotask(() => (this.lastWrite = undefined));
    return reference;
  }

  override modify<Entity extends Record<string, unknown>>(options: Cache.ModifyOptions<Entity>) {
    this.lastWrite = undefined;
    return super.modify(options);
  }

  override evict(options: Cache.EvictOptions) {
    this.lastWrite = undefined;
    return super.evict(options);
  }

  override reset(options?: Parameters<InMemoryCache['reset']>[0]) {
    forgetAnswers();
    this.lastWrite = undefined;
    return super.reset(options);
  }
}
