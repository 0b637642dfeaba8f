import { Linking, Share } from 'react-native';

/** Through WhatsApp where it is installed, else through the system's share sheet. */
export async function shareMessage(message: string): Promise<void> {
  const link = `whatsapp://send?text=${encodeURIComponent(message)}`;
  if (await Linking.canOpenURL(link).catch(() => false)) await Linking.openURL(link);
  else await Share.share({ message });
}
