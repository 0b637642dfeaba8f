import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import '../texts';
import { Amount } from '#/components/amount/Amount';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { EnrolmentFacts } from '../enrolment/EnrolmentFacts';
import { RampletEntryPoints, RampletEvents, rampletTaggings } from '../rampletTaggings';

const SUCCESS_HINT_ICON_SIZE = 16;

function goToNewFundsEnrolment(targetId: string) {
  Tagger.track(rampletTaggings[RampletEvents.RAMPLET_ACCOUNT_SCREEN], {
    [EventTaggingAttributeName.EntryPoint]: RampletEntryPoints.RAMPLET_REGISTER_VIEW_RAMPLET_ACCOUNT_BTN,
  });
  NavigationService.replace(Routes.CasaNewFundEnrolment, { targetId });
}

export function SuccessScreen({ route }: ScreenProps<'CasaNewFundSuccess'>) {
  const { enrolment } = route.params;
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  useBackHandler({ backHandler: leaveFlow });

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('accounts.newFunds.success.title'),
        description: t('accounts.newFunds.success.description'),
        headline: <Amount fontSize="l" amount={enrolment.balance} currencyLabel={enrolment.denomination} />,
      }}
      belowCard={
        <View style={styles.hint}>
          <GradientIcon
            iconName="lockOn"
            width={SUCCESS_HINT_ICON_SIZE}
            height={SUCCESS_HINT_ICON_SIZE}
            gradient={Gradients.Main.S2BluePurple}
          />
          <View style={styles.hintText}>
            <Text type="Label2LightGrey700">{t('accounts.newFunds.success.held')}</Text>
          </View>
        </View>
      }
      primaryBtn={{ label: t('accounts.newFunds.success.view'), onPress: () => goToNewFundsEnrolment(enrolment.id) }}
      secondaryBtn={{ label: t('common.cta.done'), onPress: leaveFlow }}
    >
      <EnrolmentFacts enrolment={enrolment} />
    </ConfirmationTemplate>
  );
}

const styles = StyleSheet.create({
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Spacings.L,
    backgroundColor: Colors.Primary.white,
  },
  hintText: { flex: 1 },
});
