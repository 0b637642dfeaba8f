type Words = readonly [en: string, zh: string];

const translate = (description: Words, title?: Words) =>
  (['EN_US', 'ZH_HANT'] as const).map((languageTag, index) => ({
    languageTag,
    title: title?.[index] ?? null,
    description: description[index] ?? null,
  }));

const choice = (id: string, words: Words) => ({ id, translations: translate(words) });

export const QUESTIONS = [
  {
    id: 'satisfaction',
    kind: 'RATING' as const,
    isRequired: true,
    translations: translate(
      ['Three short questions. Every answer is read.', '只有三條簡短問題，每個回覆我們都會細閱。'],
      ['How was our service?', '你滿意我們的服務嗎？'],
    ),
    choices: [],
  },
  {
    id: 'resolution',
    kind: 'CHOICE' as const,
    isRequired: true,
    translations: translate(
      ['Choose the closest answer.', '請選擇最合適的答案。'],
      ['Did we sort it out?', '問題解決了嗎？'],
    ),
    choices: [
      choice('solved', ['Yes, completely', '已完全解決']),
      choice('partly', ['Partly', '解決了一部分']),
      choice('waiting', ['I’m waiting to hear back', '正等候跟進']),
      choice('unsolved', ['No', '未能解決']),
    ],
  },
  {
    id: 'feedback',
    kind: 'FEEDBACK' as const,
    isRequired: false,
    translations: translate(
      ['This one is optional. Please leave out passcodes and card numbers.', '此題可以略過。請勿填寫密碼或卡號。'],
      ['What could we do better?', '我們有甚麼可以改善？'],
    ),
    choices: [],
  },
];
