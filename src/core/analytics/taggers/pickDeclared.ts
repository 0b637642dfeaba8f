import type { EventParameters, ParameterDeclaration } from '../EventDefinition';

/** A vendor gets the parameters that its block declares, and no others. */
export const pickDeclared = (declared: readonly ParameterDeclaration[], given: EventParameters): EventParameters =>
  Object.fromEntries(declared.map(({ key }) => [key, given[key]]));

/** The same, but it throws for the first required parameter that was not given. Null counts as given. */
export function requireDeclared(
  declared: readonly ParameterDeclaration[],
  given: EventParameters,
  describeMissing: (key: string) => string,
): EventParameters {
  const missing = declared.find(({ key, isRequired }) => isRequired && given[key] === undefined);
  if (missing) throw new Error(describeMissing(missing.key));
  return pickDeclared(declared, given);
}
