import type { ContentTexts } from '../frame/domain.ts';

export const HOTLINE = '+852 5550 0100';

/** A content string that configures the app, and so reads the same in both languages. */
export const setting = (value: string) => ({ en: value, zh: value });

export const texts: ContentTexts = {
  'faqs.hotline.number': setting(HOTLINE),
  'common.appscan.excludedPackages': setting('com.example.screenreader,com.example.passwords'),
  'settings.appSettings.notification.forcePushNotification.startDate': setting('2023-04-13'),
  'common.tutorial.tooltip.page.1.title': { en: 'Your money at a glance', zh: '財務狀況，一眼看清' },
  'common.tutorial.tooltip.page.1.description': {
    en: 'What you have with us, up to the minute. Tap the eye to hide it when others are looking.',
    zh: '你在 Kiv 的資金，實時更新。身旁有人時，按眼睛圖示即可隱藏金額。',
  },
  'common.tutorial.tooltip.page.2.title': { en: 'All in one wallet', zh: '所有產品，盡在錢包' },
  'common.tutorial.tooltip.page.2.description': {
    en: 'Your bank card, credit, investments and more each have a card here. Tap one to open it.',
    zh: 'Kiv 卡、信貸、投資等產品，各有一張卡放在這裏，按一下即可開啟。',
  },
  'common.tutorial.tooltip.page.3.title': { en: 'Ready when you are', zh: '想做就做' },
  'common.tutorial.tooltip.page.3.description': {
    en: 'The middle button pays, transfers and adds money. More has deposits, credit, rewards and the rest.',
    zh: '按中間的按鈕，即可付款、轉賬或存入款項；「更多」則有定期存款、信貸、獎賞等服務。',
  },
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
