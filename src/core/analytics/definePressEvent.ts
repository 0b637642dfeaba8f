import type { EventDefinition, ParameterDeclaration } from './EventDefinition';

/** An event that both analytics services get under the same name. */
export function definePressEvent<const Parameters extends readonly ParameterDeclaration[]>(
  eventName: string,
  description: string,
  parameters: Parameters,
) {
  const block = { eventName, parameters };
  return { eventName, trigger: 'press', description, amplitude: block, firebase: block } satisfies EventDefinition;
}
