/*
 * Runs the post page against a local bank and checks how its joining button copes when the lists
 * of joined campaigns cannot be read. One test breaks the read before the page opens and recovers
 * through the retry. The other breaks it only after the button has appeared, so that the press
 * itself succeeds but the reads after it fail.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { DynamicPost } from './DynamicPost';

const bank = withLocalBank();

test.each(['everyday-groceries', 'pick-your-everyday-reward'])(
  'the page of %s offers to try again when it could not read whether the customer has joined',
  async (slug) => {
    const store = await bindAs(bank, 'ben');
    // Set before rendering, so that the page's first read of the codes meets the fault.
    await createPracticeClient(bank.url).addFault({ kind: 'code', operation: 'RegisteredInvitationCodes' });
    await renderWithApp(
      <NavigationContainer>
        <DynamicPost slug={slug} />
      </NavigationContainer>,
      { store },
    );
    // The text may appear more than once, and the first one is pressed. findAllByText rejects when
    // there is none, so the check below only satisfies the type.
    const [tryAgain] = await screen.findAllByText('Try again', {}, { timeout: 10_000 });
    if (tryAgain) await fireEvent.press(tryAgain);
    expect(await screen.findByRole('button', { name: 'Join', disabled: false }, { timeout: 10_000 })).toBeVisible();
  },
);

test('whoever has joined isn’t asked again when the lists that say so cannot be read', async () => {
  const store = await bindAs(bank, 'carmen');
  await renderWithApp(
    <NavigationContainer>
      <DynamicPost slug="everyday-groceries" />
    </NavigationContainer>,
    { store },
  );
  const join = await screen.findByRole('button', { name: 'Join', disabled: false }, { timeout: 10_000 });
  // Both lists must fail, or the page could learn from the other one that the customer has joined.
  // The faults come after the button was found, since its first appearance needs these reads.
  for (const operation of ['RegisteredInvitationCodes', 'GetPersonalizedCampaignSlugs']) {
    await createPracticeClient(bank.url).addFault({ kind: 'code', operation, times: 9 });
  }
  await fireEvent.press(join);
  expect(await screen.findByRole('button', { name: 'Joined', disabled: true }, { timeout: 10_000 })).toBeVisible();
});
