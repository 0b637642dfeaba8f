/*
 * Holds the English and Chinese texts of the screen that confirms a subscription, and adds their
 * keys to the app's text type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The `info` keys are put together at run time from `timing`, `change` and `price`, so a search
 * for a full key finds no use of it. Renaming one means changing the name in the screen's list
 * too. The answer on changing one's mind quotes the label of the election tab, so the two must be
 * changed together, in both languages.
 */
const texts = defineTexts({
  'investments.voluntaryCorporateActions.submission.success.title': {
    en: 'You’ve subscribed for new shares',
    zh: '已認購新股',
  },
  'investments.voluntaryCorporateActions.submission.info.timing.title': {
    en: 'When do I get the shares?',
    zh: '何時收到股份？',
  },
  'investments.voluntaryCorporateActions.submission.info.timing.content': {
    en: 'A few trading days after the offer expires. Until then we set the money aside.',
    zh: '供股期限過後數個交易日。在此之前，我們會預留所需款項。',
  },
  'investments.voluntaryCorporateActions.submission.info.change.title': {
    en: 'Can I change my mind?',
    zh: '可以更改選擇嗎？',
  },
  'investments.voluntaryCorporateActions.submission.info.change.content': {
    en: 'Yes, until the offer expires. Open it again under “To choose”.',
    zh: '可以，直至期限屆滿。請在「待選擇」重新開啟。',
  },
  'investments.voluntaryCorporateActions.submission.info.price.title': {
    en: 'What if the share price falls?',
    zh: '如股價下跌怎麼辦？',
  },
  'investments.voluntaryCorporateActions.submission.info.price.content': {
    en: 'You still pay the subscription price, which may then be higher than the market price.',
    zh: '你仍須支付認購價，屆時認購價可能高於市價。',
  },
  'investments.voluntaryCorporateActions.submission.acknowledgement': {
    en: 'By subscribing, you’ve acknowledged the terms of the company’s offer.',
    zh: '認購即表示你已知悉公司的供股條款。',
  },
});

/**
 * Merges these keys into the shared `Texts` interface. The body is empty because the keys are
 * inherited from the type of the object above.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
