/** For a debug message. It names the variables that hold nothing, and never shows a value. */
export function generateNullVariableMessage(variables: Readonly<Record<string, unknown>>): string {
  const empty = Object.keys(variables).filter((name) => (variables[name] ?? null) === null);
  return empty.map((name) => `${name} is missing`).join(', ');
}
