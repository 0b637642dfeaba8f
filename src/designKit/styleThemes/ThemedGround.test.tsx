/*
 * Renders kit components inside and outside a ThemedGround, then switches KivPlus on through the
 * store. The colours of the texts show which of them follow the ground and which keep their own.
 */
import { act, screen } from '@testing-library/react-native';
import { setEnableKivPlusDarkMode } from '#/core/state/appSlice';
import { Colors } from '#/designKit/colors/Colors';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Module } from '#/designKit/moduleContainer/Module';
import { Pill } from '#/designKit/pill/Pill';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { renderWithApp } from '#testing/renderWithApp';
import { ThemedGround } from './ThemedGround';

const { black, white } = Colors.Primary;

test('KivPlus turns white only what stands on its ground', async () => {
  const { store } = await renderWithApp(
    <>
      <Text type="BodyLightBlack">Elsewhere</Text>
      <ThemedGround>
        <Module headerTitle="Benefits">
          <TextInput title="Name" value="Wing" />
          <Pill type="POSITIVE" text="Active" />
        </Module>
        <InsightsBox isVisible description="Renews in March" />
        <PopupAlert isVisible title="Leave?" />
      </ThemedGround>
    </>,
  );
  // Under the default theme the ground is light, so the title starts out black. Without this check
  // the later white would not prove a change.
  expect(screen.getByText('Benefits')).toHaveStyle({ color: black });

  await act(() => store.dispatch(setEnableKivPlusDarkMode(true)));

  expect(screen.getByText('Benefits')).toHaveStyle({ color: white });
  expect(screen.getByDisplayValue('Wing')).toHaveStyle({ color: white });
  // The first text stands outside the ground. The other three are inside it, yet belong to a pill,
  // an insights box and a popup, whose texts must stay black in KivPlus too.
  for (const text of ['Elsewhere', 'Active', 'Renews in March', 'Leave?']) {
    expect(screen.getByText(text)).toHaveStyle({ color: black });
  }
});
