import { shareAsync } from 'expo-sharing';
import type { SharedFile } from './types';

const UTIS = { 'application/pdf': 'com.adobe.pdf', 'image/png': 'public.png' } as const;

/** Opens the system's share sheet, which takes the name from the file itself. Closing the sheet is no failure. */
export function shareFile({ uri, name, type }: SharedFile): Promise<void> {
  return shareAsync(uri, { mimeType: type, UTI: UTIS[type], dialogTitle: name });
}
