export type TextParams = Readonly<Record<string, string | number | null | undefined>>;

const PLACEHOLDER = /([\u3400-\u9fff] )?\{(\w+)\}(?:( )(?=[\u3400-\u9fff])|( )(?=[A-Z]{3}\b))?/g;

/**
 * Fills "{name}" placeholders. Without `params` the text stays a template; a missing value prints nothing.
 * A Chinese text keeps a blank for a number or a Latin name, which a Chinese value takes away. No line ends between an
 * amount and its currency.
 */
export function formatMessage(text: string, params?: TextParams): string {
  if (!params) return text;
  return text.replace(PLACEHOLDER, (_, before = '', name: string, after = '', beforeCurrency = '') => {
    const value = Object.hasOwn(params, name) ? String(params[name] ?? '') : '';
    const start = /^[\u3400-\u9fff]/.test(value) ? before.trimEnd() : before;
    return start + value + (/[\u3400-\u9fff]$/.test(value) ? '' : after) + (beforeCurrency && '\u00a0');
  });
}
