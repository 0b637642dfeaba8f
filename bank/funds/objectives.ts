import type { Wording } from '../content/DomainContent.ts';

/** By the id of the fund group. */
export const OBJECTIVES: Record<string, Wording> = {
  GLBTEC: {
    en: 'Aims to grow your money over the long term by investing in technology companies around the world, from chip makers to software houses.',
    zh: '透過投資於環球科技企業（由晶片製造商至軟件公司），追求長遠資本增值。',
  },
  ASIGRO: {
    en: 'Aims for long-term growth by investing in companies across Asia, excluding Japan, whose earnings are expected to grow faster than the market’s.',
    zh: '投資於亞洲（日本除外）盈利增長預期高於大市的企業，追求長遠資本增值。',
  },
  HKDIVI: {
    en: 'Aims to pay a steady income and some growth by investing in companies listed in Hong Kong that pay reliable dividends.',
    zh: '投資於在香港上市而派息穩定的公司，以提供持續收益及資本增值。',
  },
  USLEAD: {
    en: 'Aims for long-term growth by investing in about 50 large US companies that lead their industries.',
    zh: '投資於約 50 家在各行業領先的美國大型企業，追求長遠資本增值。',
  },
  CLNENG: {
    en: 'Aims for long-term growth by investing in companies that make, store or save clean energy. Its value can swing widely.',
    zh: '投資於生產、儲存或節約潔淨能源的企業，追求長遠資本增值。基金價格可能大幅波動。',
  },
  GLBBND: {
    en: 'Aims to pay a regular income by investing in government and company bonds of good quality around the world.',
    zh: '投資於環球優質政府及企業債券，以提供定期收益。',
  },
  ASIHYB: {
    en: 'Aims for a high income by investing in bonds of Asian companies with lower credit ratings, which carry a higher risk of default.',
    zh: '投資於信貸評級較低的亞洲企業債券，以追求較高收益。此類債券的違約風險亦較高。',
  },
  USGOVT: {
    en: 'Aims to protect your money and pay a modest income by investing in bonds of the US government and its agencies.',
    zh: '投資於美國政府及其機構發行的債券，在保障資本的同時提供適度收益。',
  },
  SHTDUR: {
    en: 'Aims for a higher income than cash by investing in bonds that are repaid within three years.',
    zh: '投資於三年內到期的債券，追求高於現金存款的收益。',
  },
  CHNBND: {
    en: 'Aims for income and growth by investing in bonds of Chinese issuers, in renminbi and US dollars.',
    zh: '投資於中國發行人以人民幣及美元發行的債券，追求收益及資本增值。',
  },
  BALINC: {
    en: 'Aims to pay a monthly income and grow your money by holding shares and bonds in about equal parts.',
    zh: '以大致相等的比例持有股票及債券，提供每月收益並追求資本增值。',
  },
  GLBMLT: {
    en: 'Aims for steady growth through all markets by shifting between shares, bonds and other assets around the world.',
    zh: '在環球股票、債券及其他資產之間靈活配置，於不同市況下追求穩步增長。',
  },
  RET045: {
    en: 'For people who plan to retire around 2045. It begins with mostly shares, and moves into bonds as the year comes closer.',
    zh: '為計劃於 2045 年前後退休的人士而設。初期以股票為主，隨着退休年份臨近逐步轉投債券。',
  },
  ASIMTH: {
    en: 'Aims to pay an income every month by investing in Asian shares and bonds with high yields.',
    zh: '投資於高收益的亞洲股票及債券，以提供每月收益。',
  },
  DEFALL: {
    en: 'Aims to keep losses small and grow a little faster than prices rise, by holding mostly bonds and cash.',
    zh: '主要持有債券及現金，在控制虧損的同時追求略高於通脹的增長。',
  },
  CIOCON: {
    en: 'For careful investors. Mostly bonds of good quality, chosen by our Chief Investment Office, with a small part in shares.',
    zh: '適合審慎的投資者。由首席投資總監辦公室挑選，以優質債券為主，並配置少量股票。',
  },
  CIOINC: {
    en: 'For investors who want a regular income. Bonds and dividend shares, chosen by our Chief Investment Office.',
    zh: '適合追求定期收益的投資者。由首席投資總監辦公室挑選債券及高息股票。',
  },
  CIOBAL: {
    en: 'For investors who want growth with smaller swings. Shares and bonds in balance, chosen by our Chief Investment Office.',
    zh: '適合追求增長而不欲承受過大波幅的投資者。由首席投資總監辦公室均衡配置股票及債券。',
  },
  CIOGRO: {
    en: 'For investors with time. Mostly shares from around the world, chosen by our Chief Investment Office.',
    zh: '適合作長線投資的人士。由首席投資總監辦公室挑選，以環球股票為主。',
  },
  CIOOPP: {
    en: 'Follows the strongest ideas of our Chief Investment Office, which change with the markets.',
    zh: '緊貼首席投資總監辦公室的最強投資主題，並隨市況調整。',
  },
  HKDMMF: {
    en: 'Aims to keep the value of your money and earn a little more than a savings account, by investing in deposits and short-term notes in Hong Kong dollars.',
    zh: '投資於港元存款及短期票據，在保持資本價值的同時，追求略高於儲蓄戶口的回報。',
  },
};
