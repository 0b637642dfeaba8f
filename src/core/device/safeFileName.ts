/** Chinese takes three bytes a character, and a file system allows 255 bytes. */
const MAX_LENGTH = 60;

/** A text from the bank or the customer as a file's name: it cannot leave its folder, and is never empty. */
export function safeFileName(text: string): string {
  const cleaned = text.replace(/[\p{Cc}\p{Cf}/\\:*?"<>|%#]+/gu, '_').replace(/^[\s._]+|[\s.]+$/g, '');
  const [extension = ''] = /\.\w{1,5}$/.exec(cleaned) ?? [];
  const base = [...cleaned.slice(0, cleaned.length - extension.length)].slice(0, MAX_LENGTH).join('');
  return (base || 'file') + extension;
}
