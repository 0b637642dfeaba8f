/*
 * Takes a base64 document through loading, writing to a temporary file and display, with sharing
 * and a retry. PDFViewer only counts attempts; Attempt holds the rest of the state and is replaced
 * as a whole on each retry. Within an attempt, usePdfFileWriter supplies the file's address,
 * PdfDocument draws it, and a failure of either leads to the error block.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { safeFileName } from '#/core/device/safeFileName';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { shareFile } from '#/platform/share/shareFile';
import { PdfDocument } from './PdfDocument';
import { usePdfFileWriter } from './usePdfFileWriter';
import './texts';

type PDFViewerProps = {
  title?: string;
  pdfBase64?: string | null;
  /** Without the extension. */
  shareFileName: string;
  isLoading?: boolean;
  hasError?: boolean;
  refetch?: () => unknown;
  isCloseButton?: boolean;
};

const logFailure = (error: unknown) => Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });

/** A whole screen that shows a document from the bank and lets the customer share it. */
export function PDFViewer({ refetch, ...props }: PDFViewerProps) {
  // The bank may answer with the same data, and writing and opening it must start over all the same.
  const [attempt, setAttempt] = useState(0);
  const retry = async () => {
    // Waits for the refetch whether it succeeds or rejects, so a rejected one still leads to a new
    // attempt. Without a refetch, the list holds undefined and settles at once.
    await Promise.allSettled([refetch?.()]);
    setAttempt((latest) => latest + 1);
  };

  // A new key unmounts the old attempt, which drops its unreadable address and has its temporary
  // file removed.
  return <Attempt key={attempt} {...props} refetch={retry} />;
}

export { PDFViewer as PDFViewerV2 };

function Attempt({ title, pdfBase64, shareFileName, isLoading, hasError, refetch, isCloseButton }: PDFViewerProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { fileUri, isWriting, error } = usePdfFileWriter({ pdfBase64, fileName: shareFileName });
  // The address that failed to open, rather than a flag: a later file with another address is then
  // still tried.
  const [unreadableUri, setUnreadableUri] = useState<string>();

  // In an effect, so that one failure is logged once and not on every render.
  useEffect(() => {
    if (error) logFailure(error);
  }, [error]);

  const isWaiting = isLoading || isWriting;
  // Undefined unless there is a file fit to show. While isLoading is true, even a finished file is
  // held back; the share button follows the same value.
  const uri = isWaiting || hasError || fileUri === unreadableUri ? undefined : fileUri;

  const handleUnreadable = (failure: unknown) => {
    logFailure(failure);
    setUnreadableUri(uri);
  };

  // A failed share leaves the document on screen and only shows a message. For the name "advice",
  // safeFileName receives "advice.pdf".
  const share = (file: string) =>
    shareFile({ uri: file, name: safeFileName(`${shareFileName}.pdf`), type: 'application/pdf' }).catch(
      (failure: unknown) => {
        logFailure(failure);
        dispatch(showSnackbar({ message: t('components.pdf.shareFailed') }));
      },
    );

  // Exactly one of wheel, document and error block shows. No data, with no loading and no reported
  // error, also ends in the error block, since there is no address.
  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={isCloseButton ? CloseButtonProps : BackButtonProps}
        centerComponent={title}
        rightComponent={uri ? { icon: 'share', onPress: () => share(uri) } : undefined}
      />
      {isWaiting && <FullscreenLoadingWheel />}
      {uri && <PdfDocument key={uri} uri={uri} onError={handleUnreadable} />}
      {!isWaiting && !uri && (
        <View style={styles.failure}>
          <ErrorBlock titleWhenOnline={t('components.pdf.error.title')} onRetryPress={refetch} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  failure: { flex: 1, paddingHorizontal: Spacings.L },
});
