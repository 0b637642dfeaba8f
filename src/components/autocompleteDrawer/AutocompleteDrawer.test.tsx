/*
 * Opens the drawer with no options and checks which invitation to type it shows as the text grows.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { AutocompleteDrawer } from './AutocompleteDrawer';

// Without `minInputLength` the default of 2 applies, as a search callback is given: 'l' is too
// short and 'lo' is searched for. With 1, the first letter is enough.
test.each([
  [undefined, ['l'], 'lo'],
  [1, [], 'l'],
])(
  'only a text that was searched for is said to have no results, from %s characters on',
  async (minInputLength, short, searched) => {
    await renderWithApp(
      <AutocompleteDrawer
        placeholder="Building"
        options={[]}
        onSelectOption={jest.fn()}
        onSearchInputChange={jest.fn()}
        minInputLength={minInputLength}
      />,
    );
    await fireEvent.press(screen.getByRole('button', { name: 'Building' }));

    expect(screen.getByText('Start typing to search')).toBeOnTheScreen();
    for (const text of short) {
      await fireEvent.changeText(screen.getByLabelText('Search'), text);
      expect(screen.getByText('Type at least 2 characters to search')).toBeOnTheScreen();
    }
    await fireEvent.changeText(screen.getByLabelText('Search'), searched);
    // The pattern matches both invitations, so neither may remain.
    expect(screen.queryByText(/ to search$/)).toBeNull();
  },
);
