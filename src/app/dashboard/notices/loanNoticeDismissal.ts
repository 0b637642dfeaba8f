import { useEffect, useState } from 'react';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    DASHBOARD_LOC_DOCUMENT_UPLOAD_STATUS: true;
    DASHBOARD_LOC_DOCUMENT_UPLOAD_ID: true;
  }
}

type Dismissal = { status: string; documentUploadId: string };

async function readDismissal(): Promise<Dismissal | undefined> {
  const status = await getItem<string>(AsyncStorageKeys.DASHBOARD_LOC_DOCUMENT_UPLOAD_STATUS);
  const documentUploadId = await getItem<string>(AsyncStorageKeys.DASHBOARD_LOC_DOCUMENT_UPLOAD_ID);
  return status && documentUploadId ? { status, documentUploadId } : undefined;
}

export function useDismissedLoanNoticeRepository() {
  const [state, setState] = useState<{ isLoading: boolean; dismissedLoanNotice?: Dismissal }>({ isLoading: true });

  useEffect(() => {
    // What cannot be read only shows the notice once more.
    void readDismissal()
      .catch(() => undefined)
      .then((dismissedLoanNotice) => setState({ isLoading: false, dismissedLoanNotice }));
  }, []);

  async function setDismissedLoanNotice(dismissal: Dismissal): Promise<void> {
    await setItem(AsyncStorageKeys.DASHBOARD_LOC_DOCUMENT_UPLOAD_STATUS, dismissal.status);
    await setItem(AsyncStorageKeys.DASHBOARD_LOC_DOCUMENT_UPLOAD_ID, dismissal.documentUploadId);
    setState({ isLoading: false, dismissedLoanNotice: dismissal });
  }

  return { ...state, setDismissedLoanNotice };
}

type LoanNotice = { loanNoticeStatus: string | null | undefined; customerDocumentsUploadProcessId: string };

/** A dismissed loan notice stays away until its status or its upload changes. */
export function useDismissLoanNoticeUseCase({
  loanNoticeStatus: status,
  customerDocumentsUploadProcessId: documentUploadId,
}: LoanNotice) {
  const { isLoading, dismissedLoanNotice: dismissed, setDismissedLoanNotice } = useDismissedLoanNoticeRepository();

  return {
    isLoading,
    isLoanNoticeDismissed: dismissed?.documentUploadId === documentUploadId && dismissed.status === status,
    async dismissLoanNotice(): Promise<void> {
      if (status) await setDismissedLoanNotice({ status, documentUploadId });
    },
  };
}
