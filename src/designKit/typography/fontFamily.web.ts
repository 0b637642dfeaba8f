// Browsers pick Japanese or Simplified forms for Chinese characters unless the Hong Kong fonts are named. Arial stands
// before them, so that Latin letters need no Chinese font, which is large and slow to open, while Figtree is on its way.
export const FONT_FAMILY =
  'Figtree, Arial, "PingFang HK", "Noto Sans CJK HK", "Noto Sans HK", "Microsoft JhengHei", system-ui, sans-serif';
