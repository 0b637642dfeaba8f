import { screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { GetCreditAccountMetadataDocument } from '#/domain/credit/credit.generated';
import { NEVER_APPLIED } from '#/domain/credit/testCreditMetadata';
import { renderWithApp } from '#testing/renderWithApp';
import { CreditApplicationDeclinedComponent } from './applicationStates';

const DECLINED = 'We can’t offer you credit this time';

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
  await renderWithApp(<CreditApplicationDeclinedComponent />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(screen.queryByText(absent)).toBeNull();
});
