/** For a value inside a marked text: the asterisks of a hidden amount are no emphasis. */
export const escapeMarkdown = (text: string): string => text.replaceAll('*', '\\*');
