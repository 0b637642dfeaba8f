import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AuthenticatorPrompts } from '#/auth/authenticator/prompts/AuthenticatorPrompts';
import { configureVendorModules } from '#/platform/standIns/chooseModule';
import { DocumentCapture } from '#/screens/onboarding/identity/DocumentCapture';
import { renderWithApp } from '#testing/renderWithApp';

// A production build is bundled without them, and with the vendors' modules.
jest.mock('#/platform/authenticator/standIn/prompts', () => ({}));
jest.mock('#/platform/identityCheck/standIn/capturePrompt', () => ({}));

const authenticator = { loadTranslations() {} } as never;
beforeAll(() => configureVendorModules({ modules: { authenticator }, allowStandIns: true }));

test.each([AuthenticatorPrompts, DocumentCapture])(
  '%p leaves the page standing where no stand-in asks',
  async (Prompts) => {
    await renderWithApp(
      <>
        <Prompts />
        <Text>The page</Text>
      </>,
    );
    expect(screen.getByText('The page')).toBeVisible();
  },
);
