import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { getContrast } from '#/designKit/colors/contrast';
import { renderWithApp } from '#testing/renderWithApp';
import { Pill, PillType } from './Pill';

it.each(Object.values(PillType))('can be read as %s', async (type) => {
  await renderWithApp(<Pill testID="pill" type={type} text="Pending" />);
  const ground = StyleSheet.flatten(screen.getByTestId('pill').props.style).backgroundColor;
  const ink = StyleSheet.flatten(screen.getByText('Pending').props.style).color;
  expect(getContrast(ink, ground)).toBeGreaterThanOrEqual(4.5);
});
