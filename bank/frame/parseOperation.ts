import { type DocumentNode, type FieldNode, parse, type SelectionSetNode } from 'graphql';
import { invalidInput } from './BankError.ts';

/** Each is a few times what the app's largest operation has. */
const MAX_TOKENS = 5_000;
const MAX_WEIGHT = 10_000;
/** It has the bank work out the same field once more. */
const WEIGHT_OF_ALIAS = 50;
/** Tools read the whole schema, and need it once. */
const WEIGHT_OF_SCHEMA = 4_000;

const weighField = ({ alias, name }: FieldNode) =>
  name.value === '__schema' ? WEIGHT_OF_SCHEMA : alias ? WEIGHT_OF_ALIAS : 1;

/** How many fields are asked for, with every fragment written out. */
function weigh({ definitions }: DocumentNode): number {
  const fragments = new Map<string, number>();

  function weighFragment(name: string): number {
    const known = fragments.get(name);
    if (known !== undefined) return known;
    // One that holds itself is refused later.
    fragments.set(name, 0);
    const fragment = definitions.find((node) => node.kind === 'FragmentDefinition' && node.name.value === name);
    const weight = fragment && 'selectionSet' in fragment ? weighSet(fragment.selectionSet) : 0;
    fragments.set(name, weight);
    return weight;
  }

  function weighSet(set?: SelectionSetNode): number {
    const weights = (set?.selections ?? []).map((node) => {
      if (node.kind === 'FragmentSpread') return weighFragment(node.name.value);
      return (node.kind === 'Field' ? weighField(node) : 0) + weighSet(node.selectionSet);
    });
    return weights.reduce((sum, weight) => sum + weight, 0);
  }

  return definitions
    .map((node) => (node.kind === 'OperationDefinition' ? weighSet(node.selectionSet) : 0))
    .reduce((sum, weight) => sum + weight, 0);
}

/** Nobody needs a login to send an operation, so one that would keep the bank from all others is read no further. */
export const parseOperation: typeof parse = (source, options) => {
  const document = parse(source, { ...options, maxTokens: MAX_TOKENS });
  if (weigh(document) > MAX_WEIGHT) throw invalidInput('The operation asks for too much at once.');
  return document;
};
