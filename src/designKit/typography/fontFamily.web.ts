// Browsers pick Japanese or Simplified forms for Chinese characters unless the Hong Kong fonts are named.
export const FONT_FAMILY =
  'Figtree, "PingFang HK", "Noto Sans CJK HK", "Noto Sans HK", "Microsoft JhengHei", system-ui, sans-serif';
