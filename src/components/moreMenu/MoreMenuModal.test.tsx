/*
 * Checks that a pressed entry acts after the sheet has gone and before `afterClose` is told. The
 * harness starts with the menu open and notes each event in order.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { renderWithApp } from '#testing/renderWithApp';
import { MoreMenuModal } from './MoreMenuModal';

function Menu({ note }: { note: (what: string) => void }) {
  const { isVisible, hide } = useIsVisible(true);
  // An entry that ran too early would still find its own text on the screen, and the different
  // note would fail the comparison.
  const open = () => note(screen.queryByText('Statements') ? 'opened under the sheet' : 'opened');
  return (
    <MoreMenuModal
      isVisible={isVisible}
      onClose={hide}
      afterClose={() => note('closed')}
      menuItems={[{ name: 'Statements', onPress: open }]}
    />
  );
}

// Cancelling chooses nothing, so only the closing is noted.
test.each([
  ['Statements', ['opened', 'closed']],
  ['Cancel', ['closed']],
])('"%s" acts once the sheet has gone', async (name, expected) => {
  const happened: string[] = [];
  await renderWithApp(<Menu note={(what) => happened.push(what)} />);
  await userEvent.press(screen.getByRole('button', { name }));
  await waitFor(() => expect(happened).toEqual(expected));
});
