export const emptyStringAsNull = (text: string | null | undefined): string | null => text?.trim() || null;
