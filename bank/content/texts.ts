import type { ContentTexts } from '../frame/domain.ts';

/** A content string that configures the app, and so reads the same in both languages. */
export const setting = (value: string) => ({ en: value, zh: value });

export const texts: ContentTexts = {
  'faqs.hotline.number': setting('+852 5550 0100'),
  'common.appscan.excludedPackages': setting('com.example.screenreader,com.example.passwords'),
};

export const releaseTexts = {
  en: {
    update: {
      title: 'Time for an update',
      description: 'This version of Kiv is no longer supported. Update the app to keep banking.',
    },
    maintenance: {
      title: 'We’ll be right back',
      description: 'We’re making Kiv better. Your money is safe, and your card works as usual.',
    },
  },
  zh: {
    update: {
      title: '請更新應用程式',
      description: '此版本的 Kiv 已不再支援，請更新後繼續使用。',
    },
    maintenance: {
      title: '我們很快回來',
      description: '系統正在維護。你的存款安全無虞，Kiv 卡亦可如常使用。',
    },
  },
};
