/**
 * Names the fee entries and sections that screens open by ID.
 */
export const FeesChargesEntryIds = { General: '3jmyDZGdjqDv0UrXdqKMMN', KivInvest: 'LLzvhhIDtbwyNGL6JNh4C' } as const;

export const FeesChargesSectionIds = { InvestmentHongKongMarketTrade: '3sr2STo2wTdyhvUO0xQR8n' } as const;
