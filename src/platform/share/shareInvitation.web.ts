import { copyText } from '#/platform/clipboard/copyText';

type Invitation = { subject: string; message: string };

/** Many browsers have no share sheet. There the invitation goes to the clipboard. */
export async function shareInvitation({ subject, message }: Invitation): Promise<'shared' | 'copied' | 'failed'> {
  if (!navigator.share) return (await copyText(message)) ? 'copied' : 'failed';
  await navigator.share({ title: subject, text: message }).catch((error: unknown) => {
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  });
  return 'shared';
}
