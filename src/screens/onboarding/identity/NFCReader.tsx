/*
 * Shows a popup for as long as there is a scan session whose chip is to be read. A successful read
 * and a skip both end in onDone, so the parent is not told which it was.
 */
import './texts';
import { useState } from 'react';
import { unlessSilent } from '#/core/device/unlessSilent';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { identityCheck } from '#/platform/identityCheck/identityCheck';
import type { ScanSession } from '#/platform/identityCheck/types';

type Props = { session: ScanSession | undefined; onDone: () => void };

/** Asks for the document's chip once its picture has been taken. A phone that cannot read it may go on without. */
export function NFCReader({ session, onDone }: Props) {
  const t = useTranslation();
  const [status, setStatus] = useState<'waiting' | 'reading' | 'failed'>('waiting');

  async function readChip() {
    if (!session) return;
    setStatus('reading');
    // A rejection is treated like a chip that was not read. The popup then offers another try
    // instead of staying in its loading state.
    const isRead = await unlessSilent(identityCheck.readChip(session), 60_000).catch(() => false);
    // EepScan keeps this component mounted between sessions, so after a successful read the status
    // must return to 'waiting', or the next popup would open as still loading.
    setStatus(isRead ? 'waiting' : 'failed');
    if (isRead) onDone();
  }

  return (
    <PopupAlert
      isVisible={session !== undefined}
      isLoading={status === 'reading'}
      title={t('onboarding.nfc.title')}
      description={t(status === 'failed' ? 'onboarding.nfc.failed' : 'onboarding.nfc.description')}
      primaryButton={{ label: t('onboarding.nfc.cta'), onPress: readChip }}
      secondaryButton={{ label: t('common.skip'), onPress: onDone }}
    />
  );
}
