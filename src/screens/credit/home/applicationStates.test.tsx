import { screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { GetCreditAccountMetadataDocument } from '#/domain/credit/credit.generated';
import { NEVER_APPLIED } from '#/domain/credit/testCreditMetadata';
import { renderWithApp } from '#testing/renderWithApp';
import type { CreditApplication } from '../apply/useCreditApplicationsQuery';
import { CreditApplicationDeclinedComponent } from './applicationStates';

const DECLINED = 'We can’t offer you credit this time';
const DECLINED_APPLICATION: CreditApplication = {
  __typename: 'CreditAccountApplication',
  id: 'declined',
  status: AccountApplicationStatus.Rejected,
  applicationTimestamp: '2026-12-30T02:00:00Z',
  decisionTimestamp: '2026-12-30T02:01:00Z',
  reapplyAt: '2027-03-29T16:00:00Z',
  neededIncome: null,
  declineNote: null,
  documentsDueAt: null,
  history: [],
};

test.each([
  [true, DECLINED, 'Apply now'],
  [false, 'Apply now', DECLINED],
])('a declined customer who has to wait (%s) reads "%s"', async (isOnReapplyWaitlist, shown, absent) => {
  apolloClient.writeQuery({
    query: GetCreditAccountMetadataDocument,
    data: {
      creditAccountMetadata: {
        ...NEVER_APPLIED,
        lastApplicationStatus: AccountApplicationStatus.Rejected,
        isOnReapplyWaitlist,
        stories: { ...NEVER_APPLIED.stories, showApplyStory: !isOnReapplyWaitlist },
      },
    },
  });
  await renderWithApp(<CreditApplicationDeclinedComponent application={DECLINED_APPLICATION} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(screen.queryByText(/credit assessment. You can apply again from 30 Mar 2027.$/) !== null).toBe(
    isOnReapplyWaitlist,
  );
  expect(screen.queryByText(absent)).toBeNull();
});
