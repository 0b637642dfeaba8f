import { shareAsync } from 'expo-sharing';

/** Opens the system's share sheet, which takes the name from the file itself. */
export function sharePdf(uri: string, fileName: string): Promise<void> {
  return shareAsync(uri, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf', dialogTitle: fileName });
}
