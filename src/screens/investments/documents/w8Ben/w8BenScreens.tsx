/*
 * Shows the W-8BEN form as a PDF, and a waiting page until it is ready. `openW8BenForm` does the
 * asking and the navigating; these screens receive the result as route parameters. Both carry
 * `entryPoint`, the route to return to, so that closing leads out of the flow and not back to the
 * waiting page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedText } from '#/components/animatedText/AnimatedText';
import { PdfDocument } from '#/components/viewers/PdfDocument';
import { usePdfFileWriter } from '#/components/viewers/usePdfFileWriter';
import { WaitingScreen } from '#/components/waitingScreen/WaitingScreen';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { openW8BenForm } from './openW8BenForm';
import './texts';

export function InvestmentsW8BenStack() {
  return <FeatureStack name="InvestmentsW8BenStack" initialRouteName={Routes.InvestmentsW8BenFormWaiting} />;
}

export function InvestmentsW8BenFormWaitingScreen({ route }: ScreenProps<'InvestmentsW8BenFormWaiting'>) {
  const t = useTranslation();
  // Parameters can be absent. The page then shows the unfilled wording and does not ask again on
  // return.
  const { w8BenType, entryPoint } = route.params ?? {};
  const isSigned = w8BenType === 'SIGNED';
  // Polling stops once the customer leaves this page, so coming back has to start it anew or the
  // page would wait forever.
  useRefetchOnReturn(() => entryPoint && openW8BenForm(entryPoint));
  return (
    <WaitingScreen loopAnimation>
      <AnimatedText
        values={[t(`investments.onboarding.w8BenFormWaiting.${isSigned ? 'filled' : 'unfilled'}.description`)]}
        textProps={{ type: 'H3LightGrey700', textAlign: 'center' }}
      />
    </WaitingScreen>
  );
}

/** The file that is shown is deleted with the screen. */
export function InvestmentsW8BenFormScreen({ route }: ScreenProps<'InvestmentsW8BenForm'>) {
  const t = useTranslation();
  const { pdfBase64Data, entryPoint } = route.params;
  // The form arrives as base64 while the viewer takes a uri, hence the detour through a file.
  // Until the uri exists the loading wheel shows.
  const { fileUri, error } = usePdfFileWriter({ pdfBase64: pdfBase64Data, fileName: 'W-8BEN' });
  // Writing can succeed and the viewer still fail on the content. This flag is checked before
  // `fileUri`, so the error replaces the viewer.
  const [isUnreadable, setIsUnreadable] = useState(false);
  const close = () => NavigationService.popTo(entryPoint);
  // Makes the system's back action do the same as the close button; a plain back could end on the
  // waiting page, which would open the form again.
  useBackHandler({ backHandler: close });

  return (
    <View style={styles.page}>
      <TopNavBar
        centerComponent={t('investments.onboarding.w8BenForm.title')}
        leftComponent={{ icon: 'close', onPress: close }}
      />
      {error || isUnreadable ? (
        <ErrorBlock imageSize="FULL_PAGE" />
      ) : fileUri ? (
        <PdfDocument uri={fileUri} onError={() => setIsUnreadable(true)} />
      ) : (
        <FullscreenLoadingWheel />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
