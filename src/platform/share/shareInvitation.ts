import { Share } from 'react-native';

type Invitation = { subject: string; message: string };

/** Opens the system's share sheet. Closing it is no failure. */
export async function shareInvitation({ subject, message }: Invitation): Promise<'shared' | 'copied' | 'failed'> {
  await Share.share({ title: subject, message }, { subject, dialogTitle: subject });
  return 'shared';
}
