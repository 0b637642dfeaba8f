/*
 * Keeps a code and its title in one state, so both change together. The drawer is open exactly
 * while that state is set.
 */
import { useState } from 'react';

type Source = { uri: string };

export function useQrCodeDrawer() {
  const [shown, setShown] = useState<{ source: Source | undefined; title: string | undefined }>();
  return {
    qrCodeSource: shown?.source,
    drawerTitle: shown?.title,
    isQrCodeDrawerOpen: shown !== undefined,
    onOpenQrCode: (source: Source | undefined, title: string | undefined) => setShown({ source, title }),
    onCloseQrCode: () => setShown(undefined),
  };
}
