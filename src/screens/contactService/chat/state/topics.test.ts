import { getContactTopic } from './topics';

test.each([
  ['cards', 'cards', 'kivPlus'],
  ['reportLoss', 'reportLoss', 'kivPlusReportLoss'],
  // These come from the bank, when a conversation goes on.
  ['kivPlus', 'others', 'kivPlus'],
  ['kivPlusReportLoss', 'reportLoss', 'kivPlusReportLoss'],
])('%s is sent as %s, and by a KivPlus member as %s', (topic, sent, sentByMember) => {
  expect([getContactTopic(topic, false), getContactTopic(topic, true)]).toEqual([sent, sentByMember]);
});
