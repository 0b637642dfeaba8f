/*
 * Draws the pages of the purchase enablement flow that are not documents or the liquidity
 * question: the introduction, the confirmation and the question about trading experience. Each
 * page takes its navigation as callbacks and reads answers, loading and permissions from the flow
 * context. The introduction and the confirmation derive their rows from the same permission flags,
 * so what is announced at the start is what is ticked at the end.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { InvestmentInfoBlock } from '../../account/offboarding/InvestmentInfoBlock';
import { VATradingExperienceInputView } from '../../profile/inputs/VATradingExperienceInputView';
import { useEnablementFlow } from './flowContext';
import { getPermissionsRequiredFromType, InvestmentsCryptoDerivativesPermissionsRequired } from './purchaseSteps';
import './texts';

type StepProps = { onPressNext: () => void };
/** Without a bar, only a button leads out when the bank can’t be reached. */
type LastStepProps = StepProps & { onLeave: () => void };

const SUBMITTED_ICON_SIZE = 20;

/**
 * Turns the single permission value of the context back into two flags. A missing value counts as
 * None, which gives false for both, so the pages that use the flags show no product rows.
 */
function useRequiredPermissions() {
  const { permissionsRequired = InvestmentsCryptoDerivativesPermissionsRequired.None } = useEnablementFlow();
  return getPermissionsRequiredFromType(permissionsRequired);
}

/**
 * Shows one information block for each permission that is asked for. For Crypto that is the crypto
 * block alone, and for CryptoAndDerivatives it is both, crypto first.
 */
export function StartStep({ onPressNext }: StepProps) {
  const t = useTranslation();
  const { requireCryptoEtfPermission, requireDerivativesEtfPermission } = useRequiredPermissions();
  return (
    <UserInputTemplate
      imageComponent={<Illustration imageType="investmentsInvestments" imageSize="FULL_PAGE" style={styles.centred} />}
      subtitle={t('investments.cryptoDerivativesEnablement.start.title')}
      description={t('investments.cryptoDerivativesEnablement.start.description')}
      primaryBtn={{ label: t('investments.cryptoDerivativesEnablement.start.cta'), onPress: onPressNext }}
    >
      <View style={styles.rows}>
        {requireCryptoEtfPermission && (
          <InvestmentInfoBlock
            iconName="investCrypto"
            title={t('investments.cryptoDerivativesEnablement.start.crypto')}
            description={t('investments.cryptoDerivativesEnablement.start.crypto.description')}
          />
        )}
        {requireDerivativesEtfPermission && (
          <InvestmentInfoBlock
            iconName="Stocks"
            title={t('investments.cryptoDerivativesEnablement.start.derivatives')}
            description={t('investments.cryptoDerivativesEnablement.start.derivatives.description')}
          />
        )}
      </View>
    </UserInputTemplate>
  );
}

/**
 * Confirms the enablement and offers to go on to the purchase or to leave. The two ways out are
 * separate callbacks, since leaving here must not continue the purchase.
 */
export function Submitted({ onPressNext, onLeave }: LastStepProps) {
  const t = useTranslation();
  const { isLoading } = useEnablementFlow();
  const { requireCryptoEtfPermission, requireDerivativesEtfPermission } = useRequiredPermissions();
  // Builds one ticked line. The label doubles as the key, so two rows with the same label would
  // clash; the crypto and derivatives labels differ.
  const row = (label: string) => (
    <View key={label} style={styles.permission}>
      <Icon name="tickCircle" size={SUBMITTED_ICON_SIZE} />
      <Text type="Label1MediumBlack">{label}</Text>
    </View>
  );
  // While isLoading is true the main button shows its loading state and the second one is
  // disabled, so the customer cannot leave through it in the middle of a request. The rows reuse
  // the labels of the start page.
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('investments.cryptoDerivativesEnablement.submitted.title'),
        description: t('investments.cryptoDerivativesEnablement.submitted.description'),
      }}
      primaryBtn={{
        label: t('investments.cryptoDerivativesEnablement.submitted.cta'),
        onPress: onPressNext,
        isLoading,
      }}
      secondaryBtn={{ label: t('common.notNow'), isDisabled: isLoading, onPress: onLeave }}
    >
      {requireCryptoEtfPermission && row(t('investments.cryptoDerivativesEnablement.start.crypto'))}
      {requireDerivativesEtfPermission && row(t('investments.cryptoDerivativesEnablement.start.derivatives'))}
    </ConfirmationTemplate>
  );
}

/**
 * Asks whether the customer has traded virtual assets. The choice goes into the flow context
 * through setHasVATradingExperience, and this page does not send it anywhere itself; what happens
 * on Continue is up to onPressNext.
 */
export function TradingExperienceStep({ onPressNext, onLeave }: LastStepProps) {
  const t = useTranslation();
  const { isLoading, hasVATradingExperience, setHasVATradingExperience } = useEnablementFlow();
  // This step is in STEPS_WITHOUT_HEADER, so no navigation bar takes up the space at the top. The
  // page adds the height of the status bar itself, or its content would start beneath it.
  const paddingTop = Theme.useStatusBarHeight();
  // Continue is disabled while the answer is null, not while it is falsy: a No is stored as false
  // and must let the customer go on. The input has the page title as its accessible label, so the
  // question is read out with the choices.
  return (
    <View style={[styles.page, { paddingTop }]}>
      <UserInputTemplate
        subtitle={t('investments.cryptoDerivativesEnablement.tradingExperience.title')}
        description={t('investments.cryptoDerivativesEnablement.tradingExperience.description')}
        primaryBtn={{
          label: t('common.cta.continue'),
          onPress: onPressNext,
          isDisabled: hasVATradingExperience === null,
          isLoading,
        }}
        secondaryBtn={{ label: t('common.notNow'), isDisabled: isLoading, onPress: onLeave }}
      >
        <View style={styles.question}>
          <VATradingExperienceInputView
            aria-label={t('investments.cryptoDerivativesEnablement.tradingExperience.title')}
            value={hasVATradingExperience}
            onChange={setHasVATradingExperience}
          />
        </View>
      </UserInputTemplate>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { alignSelf: 'center' },
  rows: { gap: Spacings.L, marginTop: Spacings.L, marginHorizontal: Spacings.L },
  question: { marginTop: Spacings.L },
  permission: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, minHeight: 44 },
});
