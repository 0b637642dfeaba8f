/*
 * Shows the journey step for the address that letters go to, and hosts the purchase that follows
 * it. Depending on useSameAddress, it displays the insured home's address or a form whose changes
 * go to the store. One useHomePurchase result feeds both the surrounding frame and the
 * confirmation drawer, so they work on the same purchase. Leaving the frame and finishing the
 * purchase both end in leaveFlow.
 */
import { StyleSheet, View } from 'react-native';
import { AddressType } from '#/core/graphql/schema.generated';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { PurchaseFrame } from '../../common/purchase/PurchaseFrame';
import { ConfirmHomePolicyDrawer } from '../confirmation/ConfirmHomePolicyDrawer';
import { useHomePurchase } from '../confirmation/useHomePurchase';
import { HomeStepPage } from '../journey/HomeStepPage';
import type { HomeInsuranceAddress } from '../journey/homeAnswers';
import { useHomeInsuranceQuoteActions } from '../journey/useHomeInsuranceQuoteActions';
import { AddressHeading } from './AddressHeading';
import { formatHomeAddress } from './formatHomeAddress';
import { HomeInsuranceAddressInput } from './HomeInsuranceAddressInput';
import { useSetSameAddress } from './useSetSameAddress';
import '../texts';

/**
 * The address can't be edited here. The button turns the same-address choice off, which makes the
 * screen swap this card for the form, and it also clears the correspondence address so that the
 * form starts empty.
 */
function SameAddress({ address }: { address: HomeInsuranceAddress }) {
  const t = useTranslation();
  const setSameAddress = useSetSameAddress();
  return (
    <>
      <Module moduleBodyStyle={styles.card}>
        <IconCircle icon="email" color={Colors.Primary.brand} backgroundColor={Colors.Supporting.selection} />
        <View style={styles.lines}>
          <Text type="Label2LightGrey700">{t('insurance.home.confirmPolicyDrawer.sameAddress')}</Text>
          <Text type="BodyMediumBlack">{formatHomeAddress(address)}</Text>
        </View>
      </Module>
      <Button
        type="tertiary"
        size="SM"
        label={t('insurance.home.address.correspondence.useOther')}
        onPress={() => setSameAddress(false)}
      />
    </>
  );
}

export function HomeInsuranceCorrespondenceAddressScreen() {
  // Answers are read from the store, so an address entered earlier is offered as the form's
  // initial value when the step is mounted again.
  const answers = useTypedSelector(({ homeInsurance }) => homeInsurance);
  const { setCorrespondenceAddress } = useHomeInsuranceQuoteActions();
  const leaveFlow = useLeaveFlow();
  // The detailed price is not requested until the confirmation is visible, so typing an address
  // here does not trigger that query.
  const { purchase, pricing } = useHomePurchase();

  // If the same address is chosen while no insured address is stored, the inner condition yields
  // null and just the heading is shown.
  return (
    <PurchaseFrame purchase={purchase} onLeave={leaveFlow}>
      <HomeStepPage step="HomeInsuranceCorrespondenceAddressScreen">
        <AddressHeading kind="correspondence" />
        {answers.useSameAddress ? (
          answers.homeInsuredAddress && <SameAddress address={answers.homeInsuredAddress} />
        ) : (
          <HomeInsuranceAddressInput
            addressType={AddressType.Mailing}
            initialAddress={answers.correspondenceAddress}
            onChange={(correspondenceAddress) => setCorrespondenceAddress({ correspondenceAddress })}
          />
        )}
      </HomeStepPage>
      <ConfirmHomePolicyDrawer purchase={purchase} pricing={pricing} onFinished={leaveFlow} />
    </PurchaseFrame>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, padding: Spacings.M },
  lines: { flex: 1 },
});
