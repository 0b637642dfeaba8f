/*
 * Lets an invited applicant choose between cash and Zephyr miles as the welcome reward. The offer
 * query supplies the amounts and the spending condition, a second query supplies a choice saved
 * earlier, and local state holds what has been tapped on this visit. Tapping an option changes
 * only that local state; the choice is sent when Continue dispatches `updateRefereeRewardType`,
 * which also moves the flow on. While that step is busy the options are locked and the button
 * shows its loading state.
 */
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import './texts';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { RewardSelectionRewardType } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useGetRefereeOfferQuery } from '#/domain/rewards/invitation/invitation.generated';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useOnboardingScreenStartView } from '../questions/frame/useOnboardingScreenStartView';
import { updateRefereeRewardType, useRefereeRewardSelection } from './refereeReward';

/**
 * The values of these members also end the text keys `onboarding.rewardType.CASH` and
 * `onboarding.rewardType.ZEPHYR`, so a further reward type needs a matching text.
 */
const { Cash, Zephyr } = RewardSelectionRewardType;

export function SelectInvitationCodeRewardType() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsStepBusy();
  const { refereeRewardSelection } = useRefereeRewardSelection();
  const { data, error, refetch } = useGetRefereeOfferQuery();
  // Stays undefined until a tap, which keeps "nothing tapped yet" apart from a saved choice and
  // lets the saved one show through whenever its query answers.
  const [picked, setPicked] = useState<RewardSelectionRewardType>();
  const details = useIsVisible();
  useOnboardingScreenStartView(OnboardingScreens.OnboardingInvitationCodeRewardType);

  const offer = data?.refereeOffer;
  // A tap wins over the saved choice. With `ZEPHYR` saved and nothing tapped, miles are marked;
  // after a tap on cash, `picked` is `CASH` and stays in force even if the saved selection arrives
  // later.
  const choice = picked ?? refereeRewardSelection;
  // Shared by the short condition and the drawer, so both quote the same amount and days. The
  // fallback of 0 days covers the time before the offer is there and isn't seen then, because both
  // uses are inside the `offer` branch.
  const challenge = { amount: amountWithCurrency(offer?.minimumSpend, 'HKD'), days: offer?.days ?? 0 };
  // Built on every render, also before the offer has loaded, hence the optional chaining. `as
  // const` keeps the picture names as literals instead of widening them to `string`.
  const options = [
    { type: Cash, picture: 'onboardingRewardCash', value: amountWithCurrency(offer?.cashAmount, 'HKD') },
    { type: Zephyr, picture: 'onboardingRewardMiles', value: formatCurrency(offer?.miles, null, undefined, 0) },
  ] as const;

  return (
    <UserInputTemplate
      title={t('onboarding.rewardType.title')}
      description={t('onboarding.rewardType.description')}
      primaryBtn={{
        label: t('common.cta.continue'),
        isDisabled: !choice,
        isLoading: isBusy,
        // The test on `choice` narrows its type for the thunk, besides the button being disabled
        // without one. `void` marks the promise as deliberately not awaited.
        onPress: () => choice && void dispatch(updateRefereeRewardType(choice)),
      }}
    >
      {!offer && (error ? <ErrorBlock imageSize="MODULE" onRetryPress={() => refetch()} /> : <CenteredLoadingWheel />)}
      {offer && (
        <View style={styles.body}>
          <View role="radiogroup" aria-label={t('onboarding.rewardType.title')} style={styles.options}>
            {options.map(({ type, picture, value }) => (
              <PressableOpacity
                key={type}
                role="radio"
                aria-checked={type === choice}
                disabled={isBusy}
                onPress={() => setPicked(type)}
                rootStyle={styles.half}
                viewStyle={[styles.option, type === choice && styles.chosen]}
              >
                <Image aria-hidden source={getImage(picture)} resizeMode="contain" style={styles.picture} />
                <Text type="H4BoldBlack" hasTabularFigures>
                  {value}
                </Text>
                <Text type="Label2LightGrey700">{t(`onboarding.rewardType.${type}`)}</Text>
              </PressableOpacity>
            ))}
          </View>
          <InsightsBox
            isVisible
            type="lightGrey"
            borderRadius={Theme.borderRadius.l}
            description={t('onboarding.rewardType.challenge', challenge)}
          />
          <Text type="Label1LightGrey700" textAlign="center">
            <TextLink text={t('onboarding.rewardType.details.title')} onPress={details.show} />
          </Text>
          <MoreInfoDrawer
            title={t('onboarding.rewardType.details.title')}
            infoText={t('onboarding.rewardType.details.text', challenge)}
            isVisible={details.isVisible}
            onDismiss={details.hide}
          />
        </View>
      )}
    </UserInputTemplate>
  );
}

/**
 * The border has the same width in both states and only its colour changes, so choosing an option
 * does not shift the layout. `half` belongs to the outer pressable: `flex: 1` on each of the two
 * shares the row evenly.
 */
const styles = StyleSheet.create({
  body: { gap: Spacings.M, marginHorizontal: Spacings.L, marginTop: Spacings.S },
  options: { flexDirection: 'row', gap: Spacings.SM },
  half: { flex: 1 },
  option: {
    alignItems: 'center',
    paddingVertical: Spacings.L,
    borderWidth: 2,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  chosen: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Supporting.selection },
  picture: { width: 92, height: 58, marginBottom: Spacings.SM },
});
