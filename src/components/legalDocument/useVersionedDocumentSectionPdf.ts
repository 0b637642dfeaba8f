/*
 * Gives the screen what it needs for a section that is a PDF: the address, a share button for the
 * top bar and the permission dialog to render. Sharing downloads the file anew under a name made
 * from the section's title, apart from the copy that the viewer opened.
 */
import '#/components/viewers/texts';
import { safeFileName } from '#/core/device/safeFileName';
import { usePermission } from '#/core/device/usePermission';
import { usePurgeCachedPdfFiles } from '#/core/device/usePurgeCachedPdfFiles';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { IconButton } from '#/designKit/topNavBar/types';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { AllowedPermission } from '#/platform/permissions/types';
import { shareFile } from '#/platform/share/shareFile';
import { downloadPdf } from './downloadPdf';
import type { LegalSection } from './types';

export function useVersionedDocumentSectionPdf(section: LegalSection | undefined) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { addCachedPdf, addCachedPdfOnLoadComplete } = usePurgeCachedPdfFiles();
  const { requestIfNeeded, requestModal } = usePermission(AllowedPermission.Storage);
  // An empty string stands for no PDF, and callers test for that.
  const pdfUrl = section?.pdf?.url ?? '';
  const fileName = safeFileName(`${section?.title}.pdf`);

  // The path goes to addCachedPdf before the file is shared, so it has been handed over even if
  // sharing then fails. A failure at any step is logged and shown as a snackbar instead of being
  // thrown.
  async function share() {
    try {
      const { filepath, url } = await downloadPdf(pdfUrl, fileName);
      await addCachedPdf(filepath);
      await shareFile({ uri: url, name: fileName, type: 'application/pdf' });
    } catch (error) {
      Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });
      dispatch(showSnackbar({ message: t('components.pdf.shareFailed') }));
    }
  }

  const shareButtonProps: IconButton = {
    icon: 'share',
    // On Android sharing goes through the storage permission request; elsewhere it starts
    // directly.
    onPress: () => (IS_ANDROID ? requestIfNeeded(share) : share()),
  };

  // The caller has to render the modal, or the permission request has nowhere to appear.
  return { pdfUrl, shareButtonProps, addCachedPdfOnLoadComplete, jsxRequestPermissionModal: requestModal };
}
