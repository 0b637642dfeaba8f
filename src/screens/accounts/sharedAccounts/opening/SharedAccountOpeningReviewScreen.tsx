import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import '../texts';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { IconInitials } from '#/components/initials/IconInitials';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { TRIANGLE_WIDTH } from '#/designKit/insightsBox/InsightsBoxView';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { AccountPreviewIcon } from '../AccountPreviewIcon';
import { getPhoneKey } from '../model/invitees';
import { formatSharedAccountContactName } from '../model/names';
import { openSharedAccount } from './openSharedAccount';

export function SharedAccountOpeningReviewScreen({ route }: ScreenProps<'SharedAccountOpeningReview'>) {
  const { nickname, backgroundPattern, contacts } = route.params;
  const t = useTranslation();
  const navigation = useNavigation();
  const leaveFlow = useLeaveFlow();
  const modal = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const submission = useSubmission(openSharedAccount, {
    onDone(sharedAccount) {
      modal.hide();
      navigation.dispatch(
        CommonActions.reset({ routes: [{ name: Routes.SharedAccountOpeningSuccess, params: { sharedAccount } }] }),
      );
    },
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });

  function confirm() {
    const invitees = contacts.map(({ phoneNumber: { countryCode, number }, customerId, prospectName }) => ({
      phoneNumber: { countryCode, number },
      customerId,
      prospectName,
    }));
    submission.submit({ name: nickname, backgroundPattern, invitees });
  }

  return (
    <SubmissionFrame submission={submission} onLeave={leaveFlow}>
      <AccountPage
        title={t('accounts.sharedAccount.opening.review.title')}
        primaryBtn={{
          label: t('accounts.sharedAccount.card.open'),
          onPress: modal.show,
        }}
      >
        <AccountPreviewIcon name={nickname} backgroundPattern={backgroundPattern} />
        <View style={styles.cards}>
          {contacts.map((contact) => {
            const { isKiv, name } = formatSharedAccountContactName(contact, false);
            return (
              <SharedAccountContactCard
                key={getPhoneKey(contact.phoneNumber)}
                isKivUser={isKiv}
                name={name}
                {...contact.phoneNumber}
              />
            );
          })}
        </View>
        <InsightsBox
          isVisible={contacts.some(({ customerId }) => !customerId)}
          hasPointer
          pointerPositionX={TRIANGLE_WIDTH + Spacings.XXL}
          borderRadius={Theme.borderRadius.xl}
          description={t('accounts.sharedAccount.opening.review.insight')}
        />
        <KeyValueMenuModal
          cancelLabel={t('common.cta.cancel')}
          isVisible={modal.isVisible && !submission.page}
          isLoading={submission.isSubmitting}
          onClose={modal.hide}
          onBackButtonPress={modal.hide}
          menuTitle={t('accounts.sharedAccount.opening.confirmation.title')}
          menuElement={<AccountPreviewIcon name={nickname} backgroundPattern={backgroundPattern} />}
          keyValues={contacts.map((contact, index) => ({
            keyTitle: t('accounts.sharedAccount.opening.confirmation.inviteeLabel', { index: String(index + 1) }),
            value: formatSharedAccountContactName(contact, false).name,
          }))}
          primaryButton={{ label: t('common.cta.confirm'), isLoading: submission.isSubmitting, onPress: confirm }}
        />
        {errorAlert}
      </AccountPage>
    </SubmissionFrame>
  );
}

type CardProps = { isKivUser?: boolean; name: string; countryCode: string; number: string };

function SharedAccountContactCard({ isKivUser = false, name, countryCode, number }: CardProps) {
  const t = useTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.pill}>
        <Pill
          type={isKivUser ? PillType.NEW : PillType.PROGRESS}
          text={t(`accounts.sharedAccount.opening.review.pillar.${isKivUser ? 'etb' : 'ntb'}`)}
          containerStyle={styles.pillShape}
        />
      </View>
      <IconInitials size="SM" name={name} isKiv={isKivUser} />
      <Text type="Label2LightBlack" textAlign="center" mt="SM">
        {name}
      </Text>
      <Text type="Label2LightGrey700" textAlign="center" mt="XS">
        {formatPhoneNumber(countryCode, number)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacings.M, rowGap: Spacings.L },
  card: {
    flexBasis: '40%',
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.XXL,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  pill: { position: 'absolute', top: -Spacings.SM },
  // The kinds of pill have different heights, and here two stand side by side.
  pillShape: { paddingVertical: Spacings.XS - 1, borderRadius: 11 },
});
