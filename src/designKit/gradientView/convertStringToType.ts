/** Makes a reader for texts from content: an allowed text passes, anything else gives the fallback. */
export function convertStringToType<Allowed extends string, const Fallback>(
  allowedValues: readonly Allowed[],
  fallback: Fallback,
) {
  return (text: string | null | undefined): Allowed | Fallback =>
    allowedValues.find((value) => value === text) ?? fallback;
}
