/*
 * Decides which stories about the card fit the customer, from the main card, the latest card and
 * the spending account it is linked to. Each override reads its data when it runs, hides the story
 * if there is nothing to say, and otherwise hands `decide` a condition, in some cases with a
 * button that leads to the screen where the customer can act.
 */
import './texts';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { apolloClient } from '#/core/graphql/apolloClient';
import { LinkedAccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { navigateToCardActivation } from '#/domain/cards/activation/navigateToCardActivation';
import { LatestCardDocument } from '#/domain/cards/cards.generated';
import { getCardFallbackPreference, getIsCreditAccountExists, getMainCardData } from '#/domain/cards/data/cardQueries';
import { awaitsActivation } from '#/domain/cards/data/cardUses';
import { CardDeliveryStatus, getCardDeliveryStatusEstimation } from '#/domain/cards/delivery/deliveryEstimate';
import { navigateToCreditAccountCreationScreen } from '#/domain/credit/navigation/accountNavigation';
import { decide, hide, type StoryOverride, singleButton } from './StoryOverride';

const navigateToLinkToCredit = () =>
  NavigationService.navigateWithParams(Routes.SwitchSpendingAccountScreen, {
    currentLinkedAccountType: LinkedAccountType.Main,
  });

/**
 * A customer without a card or a link counts as not linked to credit.
 */
const isLinkedToCredit = async () =>
  (await getMainCardData())?.cardLink?.linkedAccountType === LinkedAccountType.Credit;

/**
 * The story goes once the card spends from credit. Until then it is shown to everyone, and the
 * credit account only chooses the button: switch the card to it, or apply for one.
 */
export const CVP3DebitOverrideFn: StoryOverride = async (story, { t }) => {
  if (await isLinkedToCredit()) return hide(story);
  const buttons = (await getIsCreditAccountExists())
    ? singleButton(t('stories.cvp3.linkToCredit.cta'), navigateToLinkToCredit)
    : singleButton(t('stories.cvp3.debitOnly.cta'), navigateToCreditAccountCreationScreen);
  return decide(story, true, { buttons });
};

/**
 * The preference is read only for a card linked to credit. Any stored answer ends the story, a
 * refusal as well, because only undefined counts as not yet chosen.
 */
export const spendAutoSwitchStoryOverrideFn: StoryOverride = async (story) =>
  decide(story, (await isLinkedToCredit()) && (await getCardFallbackPreference()) === undefined);

export const cardActivationStoryOverrideFn: StoryOverride = async (story, { t }) => {
  const { data } = await apolloClient.query({ query: LatestCardDocument });
  const card = data?.latestCard;
  if (!card) return hide(story);
  const { status } = getCardDeliveryStatusEstimation(card, new Date());
  const buttons = singleButton(t('stories.card.activate.cta'), () => navigateToCardActivation(card.id, 'Dashboard'));
  return decide(story, status === CardDeliveryStatus.DELIVERED && awaitsActivation(card), { buttons });
};

export const cardDeliverytoryOverrideFn: StoryOverride = async (story, { t }) => {
  // Neither read needs the other, so they run together.
  const [{ data }, mainCard] = await Promise.all([
    apolloClient.query({ query: LatestCardDocument }),
    getMainCardData(),
  ]);
  if (!data?.latestCard || !mainCard) return hide(story);
  const { status, estimatedDate } = getCardDeliveryStatusEstimation(data.latestCard, new Date());
  // The description names a delivery date, so without an estimate there is nothing to tell.
  if (!estimatedDate) return hide(story);

  // Needs the status MAILED where the activation story needs DELIVERED, so one estimate never
  // shows both. The text names the end of the estimated range, the latest day expected.
  return decide(story, status === CardDeliveryStatus.MAILED && !mainCard.activatedAt, {
    buttons: singleButton(t('stories.card.detail.cta'), () => NavigationService.navigateWithParams(Routes.CardHub)),
    contentDescription: t('stories.card.delivery.contentDescription.v2', {
      deliveryEndDate: Dayjsi18n.getLocalisedFormat('dayMonthYear', estimatedDate.to),
    }),
  });
};
