/*
 * Shows one loan offer and lets the customer accept it or look at other terms. `Offer` gathers the
 * data, chooses between a loading wheel, an error and the page, and on a press replaces the screen
 * with the application flow. The component around it holds nothing but an attempt counter, which
 * the error page's retry raises.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { LoanOfferStatus, LocProductType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { CashLocTopNavBar } from '../common/steps/CashLocTopNavBar';
import { LoanOnCardLoanOffer } from './LoanOnCardLoanOffer';
import { useLoanOfferScreenData } from './useLoanOfferScreenData';

function Offer({ params, onRetry }: { params: ParamsOf<'LoanOnCardLoanOfferScreen'>; onRetry: () => void }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { loanOffer, isEligibleForLoanOffer, loading, hasError } = useLoanOfferScreenData(params);
  // Only the by-id form of the params is read for an `onDismiss`; an offer that was passed whole
  // is left by a plain step back.
  const onDismiss = params.paramsType === 'loan_offer_id' ? params.onDismiss : undefined;
  const leave = onDismiss ?? NavigationService.goBack;
  // Must stay above the early returns, because React needs the same hooks on each render. The back
  // handler and the close button of the page share `leave`, so both ways out end alike.
  useBackHandler({ backHandler: leave });

  if (loading) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  // An offer that is missing without an error, such as a null answer for an id, ends here as well,
  // so the code below can rely on having one.
  if (hasError || !loanOffer) return <FullscreenError withNavbar leftButtonType="close" refetch={onRetry} />;

  const { id, principal: amount, pricing, productType, status, expiresAt } = loanOffer;
  const isOpen = status === LoanOfferStatus.Active;
  // Two things can block the offer, and the footer tells them apart: an active offer that the
  // customer isn't eligible for reads as not acceptable right now, while one with another status
  // reads as ended, whatever the eligibility.
  const canTake = isOpen && isEligibleForLoanOffer;
  const flow = productType === LocProductType.TopUp ? Routes.TopUpLoc : Routes.CashLoc;
  // Both buttons start the same flow with the same terms; `isTaken` is true for accepting them as
  // shown and false for looking at others. As the flow replaces this screen, going back from it
  // doesn't return here.
  const start = (isTaken: boolean) =>
    NavigationService.replace(flow, { offer: { id, amount, pricing, isTaken }, onCompleteJourney: onDismiss });

  return (
    <View style={styles.screen}>
      <CashLocTopNavBar title={t('loanOnCard.offer.title')} faqTag={FaqMainTags.LENDING_INSTANT_LOAN} onClose={leave} />
      <LoanStepPage
        primaryBtn={{ label: t('loanOnCard.offer.take'), isDisabled: !canTake, onPress: () => start(true) }}
        footerChildren={
          <Text type="Label2LightGrey700" textAlign="center">
            {canTake
              ? t('loanOnCard.offer.validUntil', { date: formatStatementDate(expiresAt, dates) })
              : t(isOpen ? 'loanOnCard.offer.notEligible' : 'loanOnCard.offer.ended')}
          </Text>
        }
      >
        <LoanOnCardLoanOffer loanOffer={loanOffer} onMoreOptions={canTake ? () => start(false) : undefined} />
      </LoanStepPage>
    </View>
  );
}

export function LoanOnCardLoanOfferScreen({ route }: ScreenProps<'LoanOnCardLoanOfferScreen'>) {
  // A new try mounts the content anew, so that whichever query failed is asked again.
  const [attempt, setAttempt] = useState(0);
  // The changed `key`, say from 0 to 1, is what makes React discard the old `Offer` and its state.
  return <Offer key={attempt} params={route.params} onRetry={() => setAttempt(attempt + 1)} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });
