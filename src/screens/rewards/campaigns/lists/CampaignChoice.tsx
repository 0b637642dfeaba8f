/*
 * Lets the customer pick one campaign out of a group and join it. The personalized campaigns are
 * cut down to the group and sorted; the list shows them all, but only those that can be joined
 * take part in the choice. The footer button submits the invitation codes of the chosen campaign,
 * and on success the success page opens. The choice is kept as an id in local state and checked
 * against the current campaigns in every render.
 */
import '#/domain/content/texts';
import '#/domain/rewards/texts';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { CampaignEnrolmentStatus } from '#/domain/rewards/campaigns/CampaignRecord';
import { useJoinWithAlert } from '#/domain/rewards/campaigns/registration/useJoinWithAlert';
import { usePersonalizedCampaigns } from '../../hub/data/useCampaigns';
import { EmptyCampaignCard } from '../cards/EmptyCampaignCard';
import { CampaignCardLoading } from '../cards/loading';
import { setInvitationOnDoneRouteTo } from '../registration/invitationCodeSlice';
import { CampaignItem } from './CampaignItem';
import { getLastDay, sortCampaignWithDefaultFirst } from './campaignOrder';
import { Hint } from './Hint';
import { useDefaultCampaignId } from './useDefaultCampaignId';
import { useExtraData } from './useExtraData';
import './texts';

type Props = {
  groupId: string;
  title: string;
  description: string;
  /** Where the success page leads to. */
  doneRoute: RouteName;
  /**
   * Runs for the close button of the top bar and also when the submission frame is left.
   */
  onClose: () => void;
  secondaryBtn?: ButtonRecord;
};

/** A page on which the customer joins one campaign of a group. */
export function CampaignChoice({ groupId, title, description, doneRoute, onClose, secondaryBtn }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // The measured height of the footer is added to the bottom padding of the list, so the last card
  // and the terms button can scroll clear of it.
  const { height, onLayout } = useComponentLayout();
  // The store has to hold doneRoute before the success page opens, so the dispatch comes before
  // the navigation.
  const { submission, alert } = useJoinWithAlert(() => {
    dispatch(setInvitationOnDoneRouteTo(doneRoute));
    NavigationService.navigateWithParams(Routes.CampaignRegistrationSuccess);
  });
  const { campaigns, isLoading, isError, refetch } = usePersonalizedCampaigns();
  // Without onTncPress the list ends without a terms button.
  const { onTncPress } = useExtraData(groupId);
  const defaultCode = useDefaultCampaignId(groupId);
  // A campaign without a group never matches, not even an empty groupId.
  const inOrder = sortCampaignWithDefaultFirst(
    campaigns.filter(({ group }) => group && group === groupId),
    defaultCode,
  );

  // Filtering keeps the order, so the first campaign here is the first one in the list that can be
  // joined.
  const joinable = inOrder.filter(({ enrolmentStatus }) => enrolmentStatus === CampaignEnrolmentStatus.canJoin);
  const [chosenId, setChosenId] = useState<string>();
  // With A already joined and B and C open, B is selected at the start. If the customer picks C
  // and a new reading shows it as closed, the selection falls back to B. It is undefined only when
  // nothing can be joined, and then the button is disabled.
  const chosen = joinable.find(({ id }) => id === chosenId) ?? joinable[0];

  // Used only when the list is empty and nothing is loading. An error therefore does not hide
  // campaigns that are still in the list.
  const placeholder = isError ? (
    <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
  ) : (
    <EmptyCampaignCard title={t('rewards.groupedCampaigns.empty')} marginHorizontal="ZERO" />
  );

  // The cards are locked while a submission runs, so the choice cannot change after its codes were
  // sent.
  return (
    <SubmissionFrame submission={submission} onLeave={onClose}>
      <View style={styles.page}>
        <TopNavBar isTransparent leftComponent={{ ...CloseButtonProps, onPress: onClose }} />
        <FlatList
          role="radiogroup"
          data={isLoading && inOrder.length === 0 ? [] : inOrder}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <CampaignItem
              campaign={item}
              isSelected={item.id === chosen?.id}
              isDisabled={submission.isSubmitting}
              onSelect={() => setChosenId(item.id)}
            />
          )}
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={
            <View style={styles.header}>
              <Text type="H2BoldBlack" role="heading">
                {title}
              </Text>
              <Text type="BodyLightGrey700">{description}</Text>
              <Hint lastDay={getLastDay(joinable)} />
            </View>
          }
          ListEmptyComponent={isLoading ? <CampaignCardLoading /> : placeholder}
          ListFooterComponent={
            onTncPress && <Button type="tertiary" label={t('discover.terms.title')} onPress={onTncPress} mt="M" />
          }
          contentContainerStyle={[styles.content, { paddingBottom: height + Spacings.L }]}
        />
        <CtaFooter
          onLayout={onLayout}
          fallbackBackgroundColor={Colors.Supporting.background}
          primaryBtn={{
            label: t('rewards.joinByCode.join'),
            isDisabled: !chosen,
            isLoading: submission.isSubmitting,
            // The button is already disabled without a choice; the check also tells TypeScript
            // that chosen is set.
            onPress: () => chosen && submission.submit(chosen.invitationCodesToRegister),
          }}
          secondaryBtn={secondaryBtn}
        />
      </View>
      {alert}
    </SubmissionFrame>
  );
}

/**
 * Stands outside the component, so that FlatList gets the same component type in every render and
 * does not mount the separators anew.
 */
const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { paddingHorizontal: Spacings.ML, paddingTop: Spacings.S },
  header: { gap: Spacings.S, marginTop: Spacings.L, marginBottom: Spacings.M },
  separator: { height: Spacings.M },
});
