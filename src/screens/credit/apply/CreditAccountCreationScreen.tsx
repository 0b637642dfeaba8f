/*
 * Shows the credit home of a customer according to where they stand: approved, in progress,
 * closed, declined, or free to apply. Account metadata and the list of applications are both read
 * from the network first, and nothing but a loading wheel or an error appears until both are
 * there. The latest application and two metadata flags then pick one body, which Page lays out
 * with or without an apply button. The outer screen supplies the navigation bar, whose background
 * follows the scrolling of that body.
 */
import './texts';
import '../closure/texts';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedBackgroundTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedBackgroundTopNavBar';
import { AnimatedTopNavBarAwareScrollView } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useCreditAccountApplicationsQuery, useGetCreditAccountMetadataQuery } from '#/domain/credit/credit.generated';
import { isCreditApplicationStatusSubmitted, parseLatestCreditApplication } from '#/domain/credit/creditApplications';
import { navigateToCreditApplication } from '#/domain/credit/navigation/accountNavigation';
import { navigateToLocList } from '#/domain/credit/navigation/borrowingNavigation';
import {
  CreditApplicationApproved,
  CreditApplicationClosed,
  CreditApplicationDeclinedComponent,
  CreditProgressComponent,
} from '../home/applicationStates';
import { CreditPresentation } from './CreditPresentation';

/** The bar turns white while the page's upper margin passes under it. */
const HEADER_FADE = [{ start: 0, end: Spacings.L }];

/**
 * The first read skips the cache, since a status kept from an earlier visit may have changed on
 * the server. After that the query goes back to cache-first, so later renders don't each cause a
 * request.
 */
const FRESH = { fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' } as const;

/**
 * Lays out a scrolling body with an optional footer button beneath it. Leaving out the button is
 * how a state says that applying is not possible from it.
 */
function Page({ button, children }: { button?: ButtonRecord; children: ReactNode }) {
  return (
    <>
      <AnimatedTopNavBarAwareScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </AnimatedTopNavBarAwareScrollView>
      {button && (
        <CtaFooter
          footerStyle={styles.footer}
          fallbackBackgroundColor={Colors.Supporting.background}
          primaryBtn={button}
        />
      )}
    </>
  );
}

/**
 * The order of the checks below matters, because the first match wins and later ones rely on
 * earlier ones having failed.
 */
function CreditAccountCreationScreenBase() {
  const t = useTranslation();
  const metadata = useQueryState(useGetCreditAccountMetadataQuery(FRESH), (data) => data.creditAccountMetadata);
  const applications = useQueryState(
    useCreditAccountApplicationsQuery(FRESH),
    ({ customer }) => customer.creditAccountApplications,
  );

  // Not having read them is not having none: "Apply" waits for both answers.
  if (!metadata.data || !applications.data) {
    // Both queries are asked again even if just one failed. allSettled waits for the two and
    // doesn't reject, so a second failure comes back through hasError and the error page stays.
    const refetch = () => Promise.allSettled([metadata.refetch(), applications.refetch()]);
    return metadata.hasError || applications.hasError ? (
      <FullscreenError refetch={refetch} />
    ) : (
      <FullscreenLoadingWheel />
    );
  }

  // The list can be empty, in which case there is no latest application and the customer is
  // offered the product.
  const application = parseLatestCreditApplication(applications.data);
  const { hasActiveCredit, isOnReapplyWaitlist } = metadata.data;
  const applyButton = { label: t('lending.credit.noAccount.apply'), onPress: navigateToCreditApplication };

  // An active credit outranks any application, so a customer who holds one and has an older
  // rejected application still sees the approved state.
  if (hasActiveCredit)
    return (
      <Page>
        <CreditApplicationApproved />
      </Page>
    );
  if (!application)
    return (
      <Page button={applyButton}>
        <CreditPresentation />
      </Page>
    );
  // An application still being handled shows its progress and no apply button, so a second one
  // can't be started from here.
  if (isCreditApplicationStatusSubmitted(application.status)) {
    return (
      <Page>
        <CreditProgressComponent application={application} />
      </Page>
    );
  }
  // Accepted is reached here only without an active credit, as that case returned above. An
  // accepted application whose credit is no longer active therefore reads as closed.
  if (application.status === AccountApplicationStatus.Accepted)
    return (
      <Page>
        <CreditApplicationClosed />
      </Page>
    );
  // What remains is an application that is neither in progress nor accepted. On the waiting list
  // the customer sees the refusal without a button; off it, the same offer as someone who has
  // never applied.
  return isOnReapplyWaitlist ? (
    <Page>
      <CreditApplicationDeclinedComponent application={application} />
    </Page>
  ) : (
    <Page button={applyButton}>
      <CreditPresentation />
    </Page>
  );
}

/**
 * The controller wraps both the bar and the body, because the bar's fade is driven by the scroll
 * view inside Page.
 */
export function CreditAccountCreationScreen({ route }: ScreenProps<'CreditAccountCreationHome'>) {
  const t = useTranslation();
  // A caller can pass its own way back in the route params; otherwise the back arrow returns to
  // the dashboard.
  const onBack = route.params?.onBack ?? (() => NavigationService.popTo(Routes.Dashboard));
  return (
    <AnimatedTopNavBarController staticTriggers={HEADER_FADE}>
      <AnimatedBackgroundTopNavBar
        hasBottomShadow
        headerBackgroundColor={Colors.Primary.white}
        centerComponent={t('lending.screen.title')}
        leftComponent={{ icon: 'chevronBack', onPress: onBack }}
        rightComponent={{ icon: 'statement', label: t('lending.credit.close.error.loans'), onPress: navigateToLocList }}
      />
      <CreditAccountCreationScreenBase />
    </AnimatedTopNavBarController>
  );
}

/**
 * flexGrow lets short content fill the height of the scroll view, and the relative footer takes
 * its own room below instead of lying over the last lines.
 */
const styles = StyleSheet.create({
  scroll: { backgroundColor: Colors.Supporting.background },
  content: { flexGrow: 1, padding: Spacings.L },
  footer: { position: 'relative' },
});
