/** By the enumeration's values, not its members' names. */
export function mapStringToEnum<Value extends string>(
  text: string | null | undefined,
  enumeration: Readonly<Record<string, Value>>,
): Value | undefined {
  return Object.values(enumeration).find((value) => value === text);
}
