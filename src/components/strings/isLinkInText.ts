export function isLinkInText(text: string | null | undefined): boolean {
  return /\b(https?:\/\/|www\.)\S/i.test(text ?? '');
}
