/*
 * Registers the document screen and the type of its params. The dynamic import keeps the screen's
 * code from being loaded until the route needs it.
 */
import type { Feature } from '#/core/features/feature';
import type { InvestmentsDocumentParams } from './InvestmentsDocumentParams';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsVersionedDocumentScreen: InvestmentsDocumentParams;
  }
}

export const documentRoutes: Feature['routes'] = {
  InvestmentsVersionedDocumentScreen: {
    load: async () => (await import('./InvestmentsVersionedDocumentScreen')).InvestmentsVersionedDocumentScreen,
    stacks: 'all',
  },
};
