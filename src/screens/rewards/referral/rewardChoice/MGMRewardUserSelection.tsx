import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { RewardSelectionRewardType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { useFailureElsewhere } from '#/core/submission/useFailureElsewhere';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { GetRewardSelectionHistoriesDocument } from '#/domain/rewards/referral/referral.generated';
import { useMgmCampaignQuery, useSelectReferrerRewardMutation } from '../page/mgmPage.generated';
import { useRewardSelection } from '../useRewardSelection';
import './texts';

const { Cash, Zephyr } = RewardSelectionRewardType;

/** Lets a referrer choose what the coming rewards are paid in. */
export function MGMRewardUserSelection() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const runInFront = useRunInFront();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { isAway, tellOfFailure } = useFailureElsewhere();
  const [picked, setPicked] = useState<RewardSelectionRewardType>();
  const [save, { loading: isSaving }] = useSelectReferrerRewardMutation({
    refetchQueries: [GetRewardSelectionHistoriesDocument],
  });
  const latest = useRewardSelection();
  const campaign = useQueryState(useMgmCampaignQuery(), ({ mgmCurrentCampaign }) => mgmCurrentCampaign);

  if (latest.hasError || campaign.hasError) {
    return <FullscreenError refetch={() => Promise.all([latest.refetch(), campaign.refetch()])} />;
  }
  if (campaign.isLoading || (latest.isLoading && !isSaving)) return <FullscreenLoadingWheel />;

  const reward = campaign.data?.challenges.find(({ criteria }) => !criteria.additionalBonusType)?.referrerReward;
  const current = latest.referrerLatestRewardSelection === Zephyr ? Zephyr : Cash;
  const choice = picked ?? current;
  const options = [
    { type: Cash, picture: 'onboardingRewardCash', value: amountWithCurrency(reward?.rewardAmount, 'HKD', 0) },
    {
      type: Zephyr,
      picture: 'onboardingRewardMiles',
      value: formatCurrency(reward?.rewardMileage, null, undefined, 0),
    },
  ] as const;

  async function confirm() {
    try {
      const { data } = await repeatIfUnanswered(() => save({ variables: { rewardType: choice } }));
      if (!data) throw new Error('The choice was not saved.');
      dispatch(showSnackbar({ message: t('discover.mgmRewardSelection.saved') }));
      runInFront(NavigationService.goBack);
    } catch (error) {
      if (isAway()) tellOfFailure(toAppError(error));
      else openErrorAlert();
    }
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text type="H2BoldBlack" role="heading" textAlign="center" my="M" px="M">
        {t('discover.mgmRewardSelection.title')}
      </Text>
      <Text type="BodyLightGrey700" textAlign="center" px="M" mb="L">
        {t('discover.mgmRewardSelection.description')}
      </Text>
      <View role="radiogroup" style={styles.options}>
        {options.map(({ type, picture, value }) => (
          <PressableOpacity
            key={type}
            role="radio"
            aria-checked={type === choice}
            onPress={() => setPicked(type)}
            rootStyle={[styles.option, type === choice && styles.chosen]}
            viewStyle={styles.face}
          >
            <Image aria-hidden source={getImage(picture)} resizeMode="contain" style={styles.picture} />
            <Text type="H3BoldBlack" textAlign="center">
              {value}
            </Text>
            <Text type="Label1LightGrey700" textAlign="center">
              {t(`discover.mgmRewardSelection.${type}`)}
            </Text>
          </PressableOpacity>
        ))}
      </View>
      <View style={styles.fill}>
        <Text type="Label2LightGrey700" textAlign="center" mt="L">
          {t('discover.mgmRewardSelection.note')}
        </Text>
      </View>
      <Button
        type="primary"
        label={t('common.cta.confirm')}
        isDisabled={choice === current}
        isLoading={isSaving}
        onPress={() => void confirm()}
      />
      {errorAlert}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: Spacings.L, paddingBottom: Theme.bottomSpace },
  options: { flexDirection: 'row', gap: 9 },
  option: {
    flex: 1,
    borderWidth: 2,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  chosen: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Supporting.selection },
  face: { alignItems: 'center', gap: Spacings.XS, padding: Spacings.M },
  picture: { width: 72, height: 72 },
  fill: { flexGrow: 1 },
});
