export type TextParams = Readonly<Record<string, string | number | null | undefined>>;

/** Fills "{name}" placeholders. Without `params` the text stays a template; a missing value prints nothing. */
export function formatMessage(text: string, params?: TextParams): string {
  if (!params) return text;
  return text.replace(/\{(\w+)\}/g, (_, name: string) =>
    Object.hasOwn(params, name) ? String(params[name] ?? '') : '',
  );
}
