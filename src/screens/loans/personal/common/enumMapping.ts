/** Both directions of a table from the app's values to the bank's. */
export function enumMapping<Own extends string, Server extends string>(
  own: Readonly<Record<string, Own>>,
  table: Readonly<Record<Own, Server>>,
) {
  return {
    toGql: (value: Own | null | undefined): Server | null => (value && table[value]) ?? null,
    fromGql: (value: Server | null | undefined) => Object.values(own).find((member) => table[member] === value),
  };
}
