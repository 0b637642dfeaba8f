type Text = readonly [title: string, ...sections: (readonly [title: string, markdown: string])[]];

export interface Article {
  readonly slug: string;
  readonly category: 'saving' | 'paying' | 'safety';
  /** One of the app's main gradients. */
  readonly gradient: string | null;
  readonly en: Text;
  readonly zh: Text;
}

export const ARTICLES: readonly Article[] = [
  {
    slug: 'send-money',
    category: 'paying',
    gradient: 'BrandDebit',
    en: [
      'Send money with FPS',
      [
        'In three steps',
        '1. Choose a payee, or enter a mobile number or FPS ID.\n2. Enter the amount and check the payee’s name.\n3. Confirm. Most transfers arrive within seconds.',
      ],
      [
        'Before you confirm',
        'A transfer can’t be called back. If the name isn’t the one you expect, stop and ask the payee.',
      ],
    ],
    zh: [
      '以轉數快轉賬',
      [
        '三個步驟',
        '1. 選擇收款人，或輸入手機號碼或轉數快識別碼。\n2. 輸入金額，並核對收款人名稱。\n3. 確認後，款項一般數秒內到賬。',
      ],
      ['確認之前', '轉賬一經確認便不能撤回。如名稱不符，請先向收款人查證。'],
    ],
  },
  {
    slug: 'save-for-a-goal',
    category: 'saving',
    gradient: 'S1BlueBlue',
    en: [
      'Save for a goal',
      [
        'Give your money a purpose',
        'A goal keeps money apart from your main account. Name it, set a target and watch it grow.',
      ],
      [
        'Let a rule do the work',
        'Add a rule to move a fixed amount regularly. You can take the money out at any time.',
      ],
    ],
    zh: [
      '為目標儲蓄',
      ['讓儲蓄有方向', '儲蓄目標把款項與主要戶口分開。為目標命名、設定金額，便可看着它增長。'],
      ['自動儲蓄', '設定儲蓄指示，定期存入固定金額。你可隨時提取款項。'],
    ],
  },
  {
    slug: 'lost-card',
    category: 'safety',
    gradient: 'S2BluePurple',
    en: [
      'Lost your card?',
      ['Lock it first', 'Open **Kiv card** and lock it. You can unlock it if it turns up.'],
      [
        'If it’s gone for good',
        'Order a replacement in the card’s settings, and tell us at once about any purchase you don’t recognise.',
      ],
    ],
    zh: [
      '遺失了卡？',
      ['先鎖卡', '開啟 **Kiv 卡**並鎖卡。如尋回，可隨時解鎖。'],
      ['如確定遺失', '請在卡設定中申請補發。如發現不明交易，請立即通知我們。'],
    ],
  },
  {
    slug: 'time-deposits',
    category: 'saving',
    gradient: 'S5PurpleBlue',
    en: [
      'Open a time deposit',
      ['A fixed rate for a fixed term', 'Choose a currency and a term. You see the interest before you confirm.'],
      ['At maturity', 'We pay out the deposit with its interest, or renew it if you’ve asked us to.'],
    ],
    zh: [
      '開立定期存款',
      ['固定存款期，固定利率', '選擇貨幣及存款期，確認前即可看到利息。'],
      ['到期時', '我們會發還本金及利息，或按你的指示續期。'],
    ],
  },
  {
    slug: 'spot-a-scam',
    category: 'safety',
    gradient: 'S6PurplePink',
    en: [
      'Spot a scam',
      [
        'What we never do',
        '- Ask for your passcode or a code from an SMS\n- Send you a link to log in\n- Tell you to move money to a “safe account”',
      ],
      ['If in doubt', 'Hang up, and contact us from the app.'],
    ],
    zh: [
      '識破騙局',
      ['我們絕不會', '- 索取你的密碼或短訊驗證碼\n- 向你發送登入連結\n- 要求你把款項轉至「安全戶口」'],
      ['如有懷疑', '請立即掛線，並經應用程式聯絡我們。'],
    ],
  },
  {
    slug: 'pay-bills',
    category: 'paying',
    gradient: null,
    en: [
      'Pay your bills',
      ['Find the merchant', 'Search by name, then enter the account number on your bill.'],
      ['Next time is quicker', 'Save the bill, or schedule it so that you never miss the date.'],
    ],
    zh: [
      '繳付賬單',
      ['尋找商戶', '按名稱搜尋商戶，再輸入賬單上的戶口號碼。'],
      ['下次更快捷', '儲存賬單或預設繳費，便不會錯過到期日。'],
    ],
  },
  {
    slug: 'foreign-currencies',
    category: 'saving',
    gradient: 'S4BlueGreen',
    en: [
      'Hold foreign currencies',
      ['Exchange in the app', 'You see the rate and what you’ll get before you confirm.'],
      ['Wait for your rate', 'Set a price alert and we’ll tell you when it’s reached. Rates can fall as well as rise.'],
    ],
    zh: [
      '持有外幣',
      ['在應用程式兌換', '確認前即可看到匯率及所得金額。'],
      ['等待心水匯率', '設定到價提示，到價時我們會通知你。匯率可升可跌。'],
    ],
  },
];
