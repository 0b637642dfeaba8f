/*
 * Shows the risk disclosure for trading and records its acceptance before the order opens.
 * Pressing the button runs the mutation, and only its success replaces this screen with the buy
 * screen, which gets the same route params. A failure leaves the customer here with an alert, so
 * they can press again.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useAcceptVaTradeDisclosureMutation } from '#/domain/investments/virtualAssets/virtualAssets.generated';

/** The risks, once before the first purchase. Accepting them leads on to the order. */
export function InvestmentVATradeDisclosureScreen({ route }: ScreenProps<'InvestmentVATradeDisclosureScreen'>) {
  const t = useTranslation();
  const [accept, { loading }] = useAcceptVaTradeDisclosureMutation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const runInFront = useRunInFront();

  async function next() {
    try {
      await accept();
      // Has to come after the awaited mutation, so that nobody reaches the order with an
      // acceptance that failed to save. Replacing takes the disclosure out of the stack, so going
      // back from the order doesn't lead here again.
      runInFront(() => NavigationService.replace(Routes.InvestmentsVABuyScreen, route.params));
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
    }
  }

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        title={t('investments.va.tradeDisclosure.title')}
        primaryBtn={{
          label: t('investments.va.tradeDisclosure.accept'),
          isLoading: loading,
          // `next` catches a failed mutation itself, so its promise can be dropped here.
          onPress: () => void next(),
        }}
      >
        <View style={styles.text}>
          <Markdown>{t('investments.va.tradeDisclosure.content')}</Markdown>
        </View>
      </UserInputTemplate>
      {errorAlert}
    </>
  );
}

const styles = StyleSheet.create({ text: { marginHorizontal: Spacings.L } });
