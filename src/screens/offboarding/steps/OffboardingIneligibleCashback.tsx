import '../texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { setReviewedCashback } from '#/domain/offboarding/offboardingSlice';
import { OffboardingStepContainer } from './OffboardingStepContainer';
import { useCancelOffboardingModal } from './useCancelOffboardingModal';
import { WithChecklist } from './WithChecklist';

export function OffboardingIneligibleCashback() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { keepButton, cancelModal } = useCancelOffboardingModal();

  return (
    <WithChecklist>
      {({ ineligibleCashback }) => (
        <OffboardingStepContainer
          image="offboardingForfeitCashback"
          subtitle={t('offboarding.cashback.title')}
          description={t('offboarding.cashback.description')}
          primaryBtn={{
            label: t('common.cta.continue'),
            onPress() {
              dispatch(setReviewedCashback(ineligibleCashback));
              NavigationService.navigateWithParams(Routes.OffboardingCashbackConfirmation);
            },
          }}
          tertiaryBtn={keepButton}
        >
          <View style={styles.figure}>
            <Text type="Label1LightGrey700">{t('offboarding.cashback.label')}</Text>
            <Amount amount={ineligibleCashback} currencyLabel="HKD" fontType="H1BoldBlack" />
          </View>
          {cancelModal}
        </OffboardingStepContainer>
      )}
    </WithChecklist>
  );
}

const styles = StyleSheet.create({ figure: { alignItems: 'center', gap: Spacings.XS } });
