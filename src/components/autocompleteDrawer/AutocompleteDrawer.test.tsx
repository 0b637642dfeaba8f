import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { AutocompleteDrawer } from './AutocompleteDrawer';

test('a text that is too short to be searched for is not said to have no results', async () => {
  await renderWithApp(
    <AutocompleteDrawer
      placeholder="Building"
      options={[]}
      onSelectOption={jest.fn()}
      onSearchInputChange={jest.fn()}
    />,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Building' }));

  await fireEvent.changeText(screen.getByLabelText('Search'), 'l');
  expect(screen.getByText('Start typing to search')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText('Search'), 'lo');
  expect(screen.queryByText('Start typing to search')).toBeNull();
});
