/** A page cannot ask which apps are installed. Without a share sheet, WhatsApp's own page takes the message. */
export async function shareMessage(message: string): Promise<void> {
  if (!navigator.share)
    return void window.open(`https://wa.me/?text=${encodeURIComponent(message)}`, '_blank', 'noopener');
  await navigator.share({ text: message }).catch((error: unknown) => {
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  });
}
