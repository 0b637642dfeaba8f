/*
 * Declares the routes for investment documents with their params and registers them with a loader
 * for their screens. The declaration types navigation calls, and the table below it holds the
 * run-time options, so a new route needs an entry in both.
 */
import type { RouteName, StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** Also opens from the status of an application, wherever that shows. */
    InvestmentsDocumentsUploadStack: undefined;
    InvestmentsDocumentHubScreen: undefined;
    InvestmentsApplicationSummary: undefined;
    InvestmentsDocumentListScreen: undefined;
    InvestmentsDocumentDetailsScreen: { id: string; date: string };
    InvestmentsW8BenStack: StackParams<'InvestmentsW8BenForm' | 'InvestmentsW8BenFormWaiting'>;
    /**
     * Carries the form itself as base64, so the PDF must be at hand before navigating here.
     */
    InvestmentsW8BenForm: { pdfBase64Data: string; entryPoint: RouteName };
    InvestmentsW8BenFormWaiting: { w8BenType?: string; entryPoint?: RouteName } | undefined;
  }
}

/**
 * Shared by the two W-8BEN screens, which belong inside that stack. `as const` keeps the literal
 * route name instead of widening it to `string`.
 */
const stacks = ['InvestmentsW8BenStack'] as const;
const sheet = { animation: 'slide_from_bottom' } as const;

export const accountDocumentRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsDocumentsUploadStack: { stacks: 'all' },
  InvestmentsDocumentHubScreen: {},
  InvestmentsApplicationSummary: { animation: 'slide_from_bottom' },
  InvestmentsDocumentListScreen: {},
  InvestmentsDocumentDetailsScreen: {},
  InvestmentsW8BenStack: { ...sheet, takesNewParams: true },
  InvestmentsW8BenForm: { ...sheet, stacks },
  InvestmentsW8BenFormWaiting: { ...sheet, stacks },
});
