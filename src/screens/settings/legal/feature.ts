/*
 * Registers the legal documents, the licence notices and the fee pages as routes of one feature,
 * and adds their parameters to the app-wide route types. The screens sit behind three dynamic
 * imports, one for each group. Apart from the licence notices, a route goes by the same name in
 * the parameter interface, the route table here and the `screens` object of the imported module,
 * so a rename has to touch all three.
 */
import type { Feature } from '#/core/features/feature';
import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';

type BackIcon = 'close' | 'chevronBack';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    PICSStack: StackParams<'PICSHome' | 'PICSSection'>;
    /**
     * The union with `undefined` lets the route open without parameters, so its screen has to read
     * them through optional chaining.
     */
    PICSHome: { backIcon?: BackIcon; showMoreMenu?: boolean } | undefined;
    PICSSection: { sectionId: string };
    PrivacyPolicyStack: StackParams<'PrivacyPolicyHome' | 'PrivacyPolicySection'>;
    PrivacyPolicyHome: { backIcon?: BackIcon } | undefined;
    PrivacyPolicySection: { sectionId: string };
    TermsAndConditionsStack: StackParams<'TermsAndConditionsHome' | 'TermsAndConditionsSection'>;
    TermsAndConditionsHome: { backIcon?: BackIcon; backAction?: () => void } | undefined;
    TermsAndConditionsSection: { sectionId: string; backIcon?: BackIcon };
    OpenSourceLicences: undefined;
    FeesChargesStack: StackParams<'FeesChargesHome' | 'FeesCharges'>;
    FeesChargesHome: undefined;
    /** Without `sectionId` the first section is open. */
    FeesCharges: { entryId: string; sectionId?: string };
  }
}

export const legalFeature: Feature = {
  name: 'legal',
  routes: {
    ...routesOf(async () => (await import('./screens')).screens, {
      PICSStack: { stacks: 'all' },
      PICSHome: { stacks: ['PICSStack'] },
      PICSSection: { stacks: ['PICSStack'] },
      PrivacyPolicyStack: { stacks: 'all' },
      PrivacyPolicyHome: { stacks: ['PrivacyPolicyStack'] },
      PrivacyPolicySection: { stacks: ['PrivacyPolicyStack'] },
      TermsAndConditionsStack: { stacks: 'all' },
      TermsAndConditionsHome: { stacks: ['TermsAndConditionsStack'] },
      TermsAndConditionsSection: { stacks: ['TermsAndConditionsStack'] },
    }),
    OpenSourceLicences: {
      // This module exports a component and no `screens` map, so the loader picks the component
      // itself.
      load: async () => (await import('./licences/OpenSourceLicencesScreen')).OpenSourceLicencesScreen,
    },
    ...routesOf(async () => (await import('./fees/screens')).screens, {
      FeesChargesStack: { stacks: 'all' },
      FeesChargesHome: { stacks: ['FeesChargesStack'] },
      FeesCharges: { stacks: ['FeesChargesStack'] },
    }),
  },
};
