import type { ContentTexts } from '../../frame/domain.ts';

/** Why the airline refuses a membership. The app has a general text for a code that is missing here. */
export const texts: ContentTexts = {
  'cards.zephyr.err.ZEPHYR_INVALID_NUMBER': {
    en: 'That isn’t a Zephyr membership number',
    zh: '這不是有效的 Zephyr 會員號碼',
  },
  'cards.zephyr.err.ZEPHYR_NAME_MISMATCH': {
    en: 'The name doesn’t match this membership number',
    zh: '姓名與此會員號碼不符',
  },
  'cards.zephyr.err.ZEPHYR_NO_CHANGE_LEFT': {
    en: 'You’ve used up your changes for this year',
    zh: '你已用完今年的更改次數',
  },
  'cards.zephyr.err.ZEPHYR_ALREADY_LINKED': {
    en: 'You’ve already linked a Zephyr membership',
    zh: '你已連結 Zephyr 會籍',
  },
};
