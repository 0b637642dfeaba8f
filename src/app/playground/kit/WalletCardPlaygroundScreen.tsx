/*
 * Shows the dashboard's feature card wallet with sample content, plus switches for the KivPlus
 * look, loading and failure. Cards are built in a fixed order, given a name and a press handler by
 * the screen, then reordered so that the chosen one comes first. The bare import brings in the
 * wallet's texts, from which the names are looked up.
 */
import '#/app/dashboard/wallet/texts';
import { useState } from 'react';
import { CreditFeatureCardDetail } from '#/app/dashboard/featureCards/credit/CreditFeatureCardDetail';
import { CreditFeatureCardTagline } from '#/app/dashboard/featureCards/credit/CreditFeatureCardTagline';
import { InsuranceFeatureCardDetail } from '#/app/dashboard/featureCards/insurance/InsuranceFeatureCardDetail';
import { InsuranceFeatureCardTagline } from '#/app/dashboard/featureCards/insurance/InsuranceFeatureCardTagline';
import { PayrollFeatureCardDetail } from '#/app/dashboard/featureCards/payroll/PayrollFeatureCardDetail';
import { PayrollFeatureCardTagline } from '#/app/dashboard/featureCards/payroll/PayrollFeatureCardTagline';
import {
  CreditFeatureCardBackground,
  InsuranceFeatureBackgroundCard,
  PayrollFeatureCardBackground,
  RewardFeatureCardBackground,
} from '#/app/dashboard/featureCards/productBackgrounds';
import { RewardFeatureCardDetail } from '#/app/dashboard/featureCards/rewards/RewardFeatureCardDetail';
import { RewardFeatureCardTagline } from '#/app/dashboard/featureCards/rewards/RewardFeatureCardTagline';
import {
  CREDIT_SPEND_CARD_ID,
  type FeatureCardId,
  INSURANCE_CARD_ID,
  PAYROLL_CARD_ID,
  REWARD_CARD_ID,
} from '#/app/dashboard/wallet/cardIds';
import { FeatureCardWallet } from '#/app/dashboard/wallet/FeatureCardWallet';
import type { FeatureCardEntry } from '#/app/dashboard/wallet/useFeatureCards';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { FeatureToggleItem } from '../menu/FeatureToggleItem';

/**
 * Fills the retry callback that the credit sample has to carry; the error it would answer is
 * switched off there.
 */
const doNothing = () => {};

/**
 * Spread into both the tagline and the detail of the credit card, so they show the same figures:
 * 42,500 available plus 7,500 used makes the 50,000 limit. Its loading and error flags are fixed
 * and do not follow the switches on the screen, which act on the wallet as a whole.
 */
const credit = {
  hasCredit: true,
  isLoading: false,
  hasError: false,
  onRetry: doNothing,
  available: 42_500,
  used: 7500,
  limit: 50_000,
};
const policies = [{ productId: InsuranceProduct.TRAVEL, policyStatus: PolicyStatus.IN_FORCE }];

/**
 * Leaves out name and onPress, since these need the translation hook and the state of the screen.
 * The reward total matches its parts: 805.4 + 320 + 200 = 1325.4. Keep them in step when changing
 * one.
 */
const sampleCards = (isKivPlus: boolean): Omit<FeatureCardEntry, 'name' | 'onPress'>[] => [
  {
    id: REWARD_CARD_ID,
    background: <RewardFeatureCardBackground isKivPlus={isKivPlus} />,
    tagline: <RewardFeatureCardTagline totalReward={1325.4} isKivPlus={isKivPlus} />,
    detail: <RewardFeatureCardDetail interestEarning={805.4} cashBackEarning={320} cashRewardEarning={200} />,
  },
  {
    id: CREDIT_SPEND_CARD_ID,
    background: <CreditFeatureCardBackground isKivPlus={isKivPlus} />,
    tagline: <CreditFeatureCardTagline {...credit} isKivPlus={isKivPlus} />,
    detail: <CreditFeatureCardDetail {...credit} isKivPlus={isKivPlus} />,
  },
  {
    id: INSURANCE_CARD_ID,
    background: <InsuranceFeatureBackgroundCard isKivPlus={isKivPlus} />,
    tagline: <InsuranceFeatureCardTagline policies={policies} isKivPlus={isKivPlus} />,
    detail: <InsuranceFeatureCardDetail policies={policies} premium="60" hub={{}} />,
  },
  {
    id: PAYROLL_CARD_ID,
    background: <PayrollFeatureCardBackground isKivPlus={isKivPlus} />,
    tagline: <PayrollFeatureCardTagline isKivPlus={isKivPlus} />,
    detail: <PayrollFeatureCardDetail totalSalary={38_000} isPrevMonth={false} />,
  },
];

/** Each press brings the pressed card to the front. */
export function WalletCardPlaygroundScreen() {
  const t = useTranslation();
  const [isKivPlus, setIsKivPlus] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [hasError, setHasError] = useState(false);
  // Holds just the id of the front card, not an order. The wallet's list is made from the fixed
  // order each time: with insurance in front it reads insurance, reward, credit, payroll, and
  // pressing payroll next gives payroll, reward, credit, insurance.
  const [front, setFront] = useState<FeatureCardId>(REWARD_CARD_ID);
  // Runs on each render, so the KivPlus switch reaches all four cards at once.
  const cards = sampleCards(isKivPlus).map((card) => ({
    ...card,
    name: t(`dashboard.wallet.card.${card.id}`),
    // The id also ends the text key on the line above, so a new card needs a text under its id.
    onPress: () => setFront(card.id),
  }));

  return (
    <SettingsPage title="Wallet Card Playground">
      <FeatureCardWallet
        cardList={[...cards.filter(({ id }) => id === front), ...cards.filter(({ id }) => id !== front)]}
        hasError={hasError}
        isLoading={isLoading}
        refetch={() => setHasError(false)}
      />
      <FeatureToggleItem label="KivPlus" value={isKivPlus} onToggle={setIsKivPlus} />
      <FeatureToggleItem label="Loading" value={isLoading} onToggle={setIsLoading} />
      <FeatureToggleItem label="Failed" value={hasError} onToggle={setHasError} />
    </SettingsPage>
  );
}
