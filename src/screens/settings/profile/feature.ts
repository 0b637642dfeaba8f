import type { Feature } from '#/core/features/feature';
import type { RouteName, StackParams } from '#/core/navigation/routes';
import type { SentCode } from './contact/Contact';

/** Without `entryRoute`, an edit ends on the screen that it was opened over. */
type EditParams = { entryRoute?: RouteName } | undefined;

declare module '#/core/navigation/routes' {
  interface RouteParams {
    EditPhoneNumberStack: StackParams<'EditPhoneNumber'>;
    EditPhoneNumber: EditParams;
    EditPhoneNumberOtp: SentCode;
    EditEmailStack: StackParams<'EditEmail'>;
    EditEmail: EditParams;
    EditEmailOtp: SentCode;
  }
}

export const profileFeature: Feature = {
  name: 'profile',
  errors: async () => (await import('./CustomerErrors')).CustomerErrors,
  routes: {
    EditPhoneNumberStack: { load: async () => (await import('./contact/EditPhoneNumberStack')).EditPhoneNumberStack },
    EditPhoneNumber: {
      load: async () => (await import('./contact/EditPhoneNumberScreen')).EditPhoneNumberScreen,
      stacks: ['EditPhoneNumberStack'],
    },
    EditPhoneNumberOtp: {
      load: async () => (await import('./contact/EditPhoneNumberOtpScreen')).EditPhoneNumberOtpScreen,
      stacks: ['EditPhoneNumberStack'],
    },
    EditEmailStack: { load: async () => (await import('./contact/EditEmailStack')).EditEmailStack },
    EditEmail: {
      load: async () => (await import('./contact/EditEmailScreen')).EditEmailScreen,
      stacks: ['EditEmailStack'],
    },
    EditEmailOtp: {
      load: async () => (await import('./contact/EditEmailOtpScreen')).EditEmailOtpScreen,
      stacks: ['EditEmailStack'],
    },
  },
  links: {
    'edit-phone-number': async () => (await import('./navigateToEditPhoneNumber')).navigateToEditPhoneNumber,
  },
};
