/*
 * Decides which stories about credit to show, mostly from flags in the credit account's metadata,
 * and for several of them also from whether the account is being closed. Every override is wrapped
 * in `hiddenOnFailure`, so the helpers throw when something essential is missing instead of
 * inventing a default. The buttons are built from the story itself, with the action that fits the
 * customer's state.
 */
import './texts';
import { Decimal } from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { AccountStatus, CurrencyCode, ProductRef } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { getCardFace } from '#/domain/cards/data/cardLooks';
import { getMainCardData } from '#/domain/cards/data/cardQueries';
import {
  CreditAccountApplicationsDocument,
  CreditAccountScreenDocument,
  GetCreditAccountMetadataDocument,
} from '#/domain/credit/credit.generated';
import { getLatestApplication } from '#/domain/credit/creditApplications';
import { CreditLimitManagementScreenDocument } from '#/domain/credit/limit.generated';
import {
  navigateToCreditAccountCreationScreen,
  navigateToCreditLimitIncrease,
} from '#/domain/credit/navigation/accountNavigation';
import { navigateToCreditDocumentsUploadJourney } from '#/domain/credit/navigation/applicationNavigation';
import { decide, hiddenOnFailure, withPress } from './StoryOverride';

/**
 * Throws on an empty answer so that the wrapper around each caller hides the story. Call it only
 * from within `hiddenOnFailure`.
 */
async function readMetadata() {
  const { data } = await apolloClient.query({ query: GetCreditAccountMetadataDocument });
  if (!data) throw new Error('The credit account’s metadata are missing');
  return data.creditAccountMetadata;
}

/** True for a customer without a credit account too. */
async function isNotClosing(): Promise<boolean> {
  const { data } = await apolloClient.query({ query: CreditAccountScreenDocument });
  return data?.creditAccount?.status !== AccountStatus.AccountStatusPendingClosure;
}

/**
 * Callers take the pair apart by position: the metadata first, then whether the account is not
 * closing.
 */
const readCreditState = () => Promise.all([readMetadata(), isNotClosing()]);

export const creditLimitIncreaseStoryOverrideFn = hiddenOnFailure(async (story) => {
  const [{ stories }, isOpen] = await readCreditState();
  return decide(story, stories.showCreditLimitIncreaseStory && isOpen, {
    buttons: withPress(story, navigateToCreditLimitIncrease),
  });
});

/**
 * Needs the metadata alone: the feature must be on and the customer must have active credit.
 */
export const balanceTransferStoryOverrideFn = hiddenOnFailure(async (story) => {
  const { features, hasActiveCredit } = await readMetadata();
  return decide(story, features.balanceTransferEnabled && hasActiveCredit, {
    buttons: withPress(story, () => NavigationService.navigateWithParams(Routes.CreditBalanceTransfer)),
  });
});

export const getCreditStoryOverrideFn = hiddenOnFailure(async (story, { dispatch }) => {
  const [{ stories }, isOpen] = await readCreditState();
  // The thunk is used only to read the state. A card type already in the store saves the query for
  // the main card, and a customer with no card at all gets the plastic one.
  const known = dispatch((_, getState) => getState().cards.cardType);
  const card = known ?? (await getMainCardData())?.productRef ?? ProductRef.PlasticCard;
  // The animation shows this card, so a type without a picture hides the story even if the bank
  // wants it shown.
  if (!getCardFace(card)) throw new Error(`There is no picture of the card ${card}`);
  return decide(story, stories.showApplyStory && isOpen, {
    animation: { card },
    buttons: withPress(story, navigateToCreditAccountCreationScreen),
  });
});

export const uploadCreditDocumentsStoryOverrideFn = hiddenOnFailure(async (story, { t }) => {
  // The first result is itself a pair, hence the nested brackets.
  const [[{ stories }, isOpen], { data }] = await Promise.all([
    readCreditState(),
    apolloClient.query({ query: CreditAccountApplicationsDocument }),
  ]);
  // The upload journey needs the id of an application. Without one the button leads to the credit
  // application instead, and no label of its own is passed.
  const application = getLatestApplication(data?.customer.creditAccountApplications ?? []);
  const buttons = application
    ? withPress(
        story,
        () => navigateToCreditDocumentsUploadJourney({ type: 'CREDIT_APPLICATION', applicationId: application.id }),
        t('stories.credit.documents.cta'),
      )
    : withPress(story, navigateToCreditAccountCreationScreen);
  return decide(story, stories.showDocumentsUploadStory && isOpen, { buttons });
});

export const pendingApplicationStoryOverrideFn = hiddenOnFailure(async (story) => {
  const [{ stories, hasPendingApplication }, isOpen] = await readCreditState();
  // A pending application may also call for documents. With both flags true the upload story is
  // shown and this one is not, so the customer isn't told twice.
  const hasStoryOfItsOwn = stories.showDocumentsUploadStory || stories.showApplyStory;
  return decide(story, hasPendingApplication && !hasStoryOfItsOwn && isOpen, {
    buttons: withPress(story, navigateToCreditAccountCreationScreen),
  });
});

export const manageCreditLimitStoryOverrideFn = hiddenOnFailure(async (story, { t }) => {
  const { data } = await apolloClient.query({ query: CreditLimitManagementScreenDocument });
  // Without a credit account both figures are 0, and 0 is not greater than 0, so the story is
  // hidden.
  const { creditLimit = 0, limitRange } = data?.creditAccount ?? {};
  const approved = limitRange?.max ?? 0;
  // With 50,000 approved and a limit of 30,000 the story is shown and names 50,000; with a limit
  // of 50,000 it is hidden. Decimal compares by value, also when an amount comes as text.
  return decide(story, new Decimal(approved).greaterThan(creditLimit), {
    contentDescription: t('lending.manageCreditLimit.story.contentDescription', {
      amount: amountWithCurrency(approved, CurrencyCode.HKD),
    }),
    buttons: withPress(story, () =>
      NavigationService.navigateWithParams(Routes.CreditLimitManage, { navAnimation: NavigationAnimation.FromBottom }),
    ),
  });
});
