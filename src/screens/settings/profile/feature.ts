/*
 * Registers the profile settings with the app: their routes and parameters, error texts, a push
 * handler and a link. Code is loaded through dynamic imports, so naming a screen here does not
 * pull it in at startup. Most screens share the `./screens` module, while those for phone number
 * and email are imported one by one. The `stacks` entries say which navigators a route belongs to.
 */
import type { Feature } from '#/core/features/feature';
import type { RouteName, StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { SentCode } from '#/domain/customer/profile/Contact';

/** Without `entryRoute`, an edit ends on the screen that it was opened over. */
type EditParams = { entryRoute?: RouteName } | undefined;

/**
 * Merges these routes into the app's own `RouteParams`, which types navigation to them everywhere.
 * A new route needs an entry here as well as one in `routes` below, under the same name.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    /**
     * A stack's parameters name the screen inside it to open, with that screen's own parameters,
     * as `navigateToEditPhoneNumber` does.
     */
    EditPhoneNumberStack: StackParams<'EditPhoneNumber'>;
    EditPhoneNumber: EditParams;
    /** `isChanged`: it is another number than the one on record. */
    EditPhoneNumberOtp: SentCode & { isChanged: boolean };
    EditEmailStack: StackParams<'EditEmail'>;
    EditEmail: EditParams;
    /**
     * Carries the sent code's details from the previous screen, so this route cannot be opened
     * without them.
     */
    EditEmailOtp: SentCode;
    PersonalDetailsScreen: undefined;
    EditNickname: undefined;
    EditOccupation: undefined;
    EditNationality: undefined;
    EditGreenCard: undefined;
    EditResidentialAddress: { onPressDone?: () => void } | undefined;
    EditMailingAddress: EditParams;
    StructuredAddressMigration: undefined;
    StructuredAddressEdit: undefined;
    StructuredAddressEditMailing: undefined;
    EditTaxUpdateStack: StackParams<'EditTaxInfo'>;
    EditTaxInfo: undefined;
    /**
     * `country` is required. The reason goes back through `onSave`, so the opener and not this
     * screen decides what happens to it.
     */
    EditTaxInfoReason: { country: string; reason?: string; onSave?: (reason: string) => void };
    EditTaxForceUpdateStack: StackParams<'EditTaxForceUpdateMenu'>;
    EditTaxForceUpdateMenu: undefined;
    EditTaxForceUpdate: undefined;
    EditTaxForceUpdateReason: undefined;
  }
}

/**
 * Keeps the screen underneath visible. `as const` preserves the literal strings; widened to
 * `string` they would no longer fit the navigator's option types.
 */
const SEE_THROUGH = {
  presentation: 'containedTransparentModal',
  animation: 'none',
  contentStyle: { backgroundColor: 'transparent' },
} as const;

/**
 * The tax force update stack and its menu both need `SEE_THROUGH`, since an opaque layer at either
 * level would hide what lies below. The two screens that follow the menu use `card` and cover it.
 */
export const profileFeature: Feature = {
  name: 'profile',
  errors: async () => (await import('#/domain/customer/profile/CustomerErrors')).CustomerErrors,
  routes: {
    ...routesOf(async () => (await import('./screens')).screens, {
      PersonalDetailsScreen: {},
      EditNickname: {},
      EditOccupation: { stacks: 'all' },
      EditNationality: {},
      EditGreenCard: {},
      EditResidentialAddress: { stacks: 'all' },
      EditMailingAddress: { stacks: 'all' },
      StructuredAddressMigration: {},
      StructuredAddressEdit: {},
      StructuredAddressEditMailing: {},
      EditTaxUpdateStack: {},
      EditTaxInfo: { stacks: ['EditTaxUpdateStack'] },
      EditTaxInfoReason: { stacks: ['EditTaxUpdateStack'] },
      EditTaxForceUpdateStack: {
        stacks: 'all',
        options: SEE_THROUGH,
      },
      EditTaxForceUpdateMenu: { stacks: ['EditTaxForceUpdateStack'], options: SEE_THROUGH },
      EditTaxForceUpdate: { stacks: ['EditTaxForceUpdateStack'], options: { presentation: 'card' } },
      EditTaxForceUpdateReason: { stacks: ['EditTaxForceUpdateStack'], options: { presentation: 'card' } },
    }),
    EditPhoneNumberStack: {
      // Also available in `DormancyAccountStack`, so the number can be changed there too. The two
      // screens inside belong to `EditPhoneNumberStack` alone and are reached through it.
      load: async () => (await import('./contact/EditPhoneNumberStack')).EditPhoneNumberStack,
      stacks: ['LoggedInStack', 'DormancyAccountStack'],
    },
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
  push: {
    // The key is the type of the push message. Its handler is imported when needed and opens the
    // personal details.
    CONTACT_CHANGED_HANDS: async () => (await import('./openPersonalDetails')).openPersonalDetails,
  },
  links: {
    'edit-phone-number': async () => (await import('./navigateToEditPhoneNumber')).navigateToEditPhoneNumber,
  },
};
