/*
 * Draws enrolments as listing cards: one card for a single enrolment, and one for a list with a
 * footer that leads to the offer. Both build on the same row, which combines the enrolment with
 * its HKD value from the bonus interest accounts and with the setting for hidden balances. Taps
 * are tracked first and then navigate within the CasaNewFundStack.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CardFooterRow } from '#/components/listingCard/CardFooterRow';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { CasaNewFundEnrolmentStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useBonusInterestAccounts } from '#/domain/accounts/data/useBonusInterestAccounts';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { AccountItemBase } from '#/domain/accounts/pickers/AccountItemBase';
import { HkdEquivalent } from '#/domain/accounts/pickers/HkdEquivalent';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import { RampletEntryPoints, RampletEvents, rampletTaggings } from './rampletTaggings';
import './texts';

/**
 * Sent with both events below, so that they carry the same entry point.
 */
const FROM_ACCOUNT_SCREEN = { [EventTaggingAttributeName.EntryPoint]: RampletEntryPoints.RAMPLET_ACCOUNT_HUB_MODULE };

/**
 * Passes no currency or reward type along to the offer.
 */
function openOffer() {
  Tagger.track(rampletTaggings[RampletEvents.RAMPLET_SIGN_UP_SCREEN], FROM_ACCOUNT_SCREEN);
  NavigationService.navigateWithParams(Routes.CasaNewFundStack, { screen: 'CasaNewFundDetail' });
}

/**
 * Names the nested screen and its params, since the target sits inside the stack's own navigator.
 */
function openEnrolment(targetId: string) {
  Tagger.track(rampletTaggings[RampletEvents.RAMPLET_ACCOUNT_SCREEN], FROM_ACCOUNT_SCREEN);
  NavigationService.navigateWithParams(Routes.CasaNewFundStack, {
    screen: 'CasaNewFundEnrolment',
    params: { targetId },
  });
}

/**
 * Unlike the list card, it has no footer link to the offer.
 */
export function CasaNewFundEnrolmentCard({ enrolmentInfo }: { enrolmentInfo: CasaNewFundEnrolmentFragment }) {
  const t = useTranslation();
  return (
    <ListingCard title={t('accounts.newFunds.enrolment.card.title')}>
      <EnrolmentItem enrolment={enrolmentInfo} />
    </ListingCard>
  );
}

/**
 * An empty list still draws the title and the footer, so a caller that wants no card in that case
 * has to leave it out itself.
 */
export function CasaNewFundsEnrolmentsCard({ enrolments }: { enrolments: readonly CasaNewFundEnrolmentFragment[] }) {
  const t = useTranslation();
  return (
    <ListingCard title={t('accounts.newFunds.enrolments.card.title')}>
      <DividedRows>
        {enrolments.map((enrolment) => (
          <EnrolmentItem key={enrolment.id} enrolment={enrolment} />
        ))}
      </DividedRows>
      <CardFooterRow
        description={t('accounts.newFunds.enrolments.card.description')}
        label={t('accounts.newFunds.enrolments.card.button')}
        onPress={openOffer}
      />
    </ListingCard>
  );
}

function EnrolmentItem({ enrolment }: { enrolment: CasaNewFundEnrolmentFragment }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  const { accounts } = useBonusInterestAccounts();
  // Matched by enrolment id. It stays undefined while there are no accounts or none matches, and
  // HkdEquivalent then gets no amount.
  const worth = accounts?.find(({ campaignEnrolmentId }) => campaignEnrolmentId === enrolment.id)?.totalBalanceInHKD;
  // A pending enrolment shows no end date; other statuses do, such as "Until 30 Mar" for an expiry
  // on 30 March.
  const note =
    enrolment.status === CasaNewFundEnrolmentStatus.Pending
      ? t('accounts.newFunds.progress.pending')
      : t('accounts.newFunds.enrolment.row.until', {
          date: dates.getLocalisedFormat('dayMonth', enrolment.expiresAt),
        });
  // The balance is passed unmasked together with the hidden flag, so masking is left to the row's
  // components.
  return (
    <AccountItemBase
      {...COMPACT_ROW}
      title={t('accounts.newFunds.enrolment.row.title')}
      titleDescription={<RowNote>{note}</RowNote>}
      balance={enrolment.balance}
      currency={enrolment.denomination}
      amountDescription={
        <HkdEquivalent currency={enrolment.denomination} hkdAmount={worth} isHidden={hasHiddenAccountBalance} />
      }
      backgroundPattern="NewFunds"
      icon="ChevronDoubleUp"
      hasHiddenAccountBalance={hasHiddenAccountBalance}
      onPress={() => openEnrolment(enrolment.id)}
    />
  );
}
