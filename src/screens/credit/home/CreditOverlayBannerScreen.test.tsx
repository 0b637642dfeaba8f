/*
 * Checks that the banner holds back its sentence about the card while the card query has failed,
 * and shows it after a successful refetch.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useCardInfo } from '#/domain/cards/data/useCardInfo';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { CreditOverlayBannerScreen } from './CreditOverlayBannerScreen';

const bank = withLocalBank();

/**
 * A probe for the test: its text appears once the card has failed and the account has loaded.
 * Waiting for it keeps the absence check from passing merely because nothing has loaded yet.
 */
function Answers() {
  const { hasError } = useCardInfo();
  const { creditAccount } = useCreditAccount();
  return hasError && creditAccount && <Text>Only the line is known</Text>;
}

test('a new line says how the card pays with it, once the card is known', async () => {
  const store = await bindAs(bank, 'emily');
  // Set before rendering, so that the first card request meets the fault.
  await createPracticeClient(bank.url).addFault({ kind: 'code', code: 'UNKNOWN_ERROR', operation: 'GetMainCard' });
  await renderWithApp(
    <>
      <CreditOverlayBannerScreen />
      <Answers />
    </>,
    { store },
  );
  await screen.findByText('Only the line is known');
  expect(screen.queryByText(/You have a limit/)).toBeNull();

  // Refetches the same query without remounting, so the sentence must come from the updated data.
  await act(async () => void (await apolloClient.refetchQueries({ include: ['GetMainCard'] })));
  expect(await screen.findByText(/switch your card to Kiv Credit/)).toBeOnTheScreen();
});
