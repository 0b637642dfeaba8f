/*
 * Lets a developer open the loan offer screen and each possible outcome of account opening without
 * going through the real flow. The home page has a button per outcome and passes on just its type;
 * the result screen looks the full payload up in the same list.
 */
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { Button } from '#/designKit/button/Button';
import { PostLoanOnboardingResult } from '#/screens/onboarding/loanOpening/PostLoanOnboarding';
import type { PostLoanOnboardingPayload } from '#/screens/onboarding/loanOpening/usePostLoanOnboarding';
import { MOCK_LOAN_OFFER_RESPONSE_COUNTER_OFFER } from './sampleLoanOffer';

/**
 * Shared by all four outcomes, so finishing any of them returns to the page before.
 */
const onPressDone = () => NavigationService.goBack();
const account = {
  accountNumber: '391-700-12345678',
  cardNumber: '5412 7500 0000 1234',
  isMetalCard: false,
  onPressDone,
};

/**
 * Each type must appear once: it is the button's key and the value the result screen searches by,
 * where the first match wins. The pending outcome takes no account details, so it sets its own
 * callback.
 */
const RESULTS: readonly PostLoanOnboardingPayload[] = [
  { type: 'approved', ...account, creditLimit: 10_000, isCardReady: false, loanAmount: 10_000, loanTenor: 12 },
  { type: 'declined', ...account },
  { type: 'pending', loanAmount: 1_200_000, loanTenor: 48, onPressDone },
  { type: 'verify', ...account },
];

function LendingPlaygroundHome() {
  return (
    <SettingsPage title="Lending Playground">
      <Button
        label="Loan offer"
        onPress={() =>
          NavigationService.navigateWithParams(Routes.LoanOnCardLoanOfferScreen, {
            paramsType: 'loan_offer',
            loanOffer: MOCK_LOAN_OFFER_RESPONSE_COUNTER_OFFER,
          })
        }
      />
      {RESULTS.map(({ type }) => (
        <Button
          key={type}
          type="secondary"
          label={`After account opening: ${type}`}
          onPress={() => NavigationService.navigateWithParams(Routes.LendingPlaygroundPostOnboardingScreen, { type })}
        />
      ))}
    </SettingsPage>
  );
}

const LendingPlaygroundNavigatorStack = () => (
  <FeatureStack name={Routes.LendingPlaygroundScreen} home={LendingPlaygroundHome} />
);

/**
 * The payload holds a function, which does not belong in navigation params, so only the type
 * travels. Missing params or an unknown type render nothing.
 */
function LendingPlaygroundPostOnboardingScreen({ route }: ScreenProps<'LendingPlaygroundPostOnboardingScreen'>) {
  const result = RESULTS.find(({ type }) => type === route.params?.type);
  return result ? <PostLoanOnboardingResult {...result} /> : null;
}

/**
 * The playground route maps to the stack, which has the home page inside it, not to the home page
 * directly.
 */
export const screens = {
  LendingPlaygroundScreen: LendingPlaygroundNavigatorStack,
  LendingPlaygroundPostOnboardingScreen,
};
