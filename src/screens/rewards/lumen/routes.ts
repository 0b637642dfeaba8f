/**
 * Registers the three Lumen routes, typing their parameters by merging into RouteParams and
 * loading each screen's module only when its load function is called.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    LumenEntry: undefined;
    LumenAccountLinkage: undefined;
    LumenOfferDetail: { slug: string };
  }
}

export const lumenRoutes = {
  LumenEntry: { load: async () => (await import('./entry/LumenEntryScreen')).LumenEntryScreen },
  LumenAccountLinkage: {
    load: async () => (await import('./linkage/LumenAccountLinkageScreen')).LumenAccountLinkageScreen,
  },
  LumenOfferDetail: { load: async () => (await import('./entry/LumenOfferDetailScreen')).LumenOfferDetailScreen },
};
