import { readFileSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { openThreadOf } from '../../bank/service/chat/threads.ts';
import { button, press, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

const PICTURE = readFileSync(new URL('../../bank/content/static/landing.png', import.meta.url));

async function write(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Write a message' }).fill(text);
  await button(page, 'Send').click();
}

async function choose(page: Page, option: string, name: string, mimeType: string, buffer: Buffer) {
  await press(page, 'Attach a file');
  const chooser = page.waitForEvent('filechooser');
  await page.getByText(option).click();
  await (await chooser).setFiles({ name, mimeType, buffer });
}

/** Safari opens no file chooser for a click that the page makes once a menu has closed. */
const ignoreMadeUpClicks = (page: Page) =>
  page.evaluate(() =>
    window.addEventListener(
      'click',
      (event) => {
        if (!event.isTrusted && event.target instanceof HTMLInputElement) event.preventDefault();
      },
      true,
    ),
  );

const sendPreviewed = (page: Page, name: string) => button(page.getByRole('dialog', { name }), 'Send').click();

journey('Ben chats with a person at the desk, and rates the service', { customer: 'ben' }, async (phone) => {
  const { page, practice, bank, context } = phone;
  const thread = () => openThreadOf(bank, CAST.ben.id);
  const written = () => thread()?.messages.filter(({ author }) => author === CAST.ben.id);

  await ignoreMadeUpClicks(page);
  await press(page, 'Chat with us');
  await button(page, 'Cards').click();
  await practice.addFault({ kind: 'drop', operation: '/chat/service/send' });
  await write(page, 'My card is bent');
  await press(page, 'Not sent. Tap to send again');
  await see(page, /automatic agent/);

  await choose(page, 'Choose a document', 'notes.txt', 'text/plain', Buffer.from('Notes'));
  await see(page, 'Choose a file in another format');
  await button(page, 'OK').click();
  await choose(page, 'Choose a picture', 'card.png', 'image/png', PICTURE);
  await sendPreviewed(page, 'card.png');
  await expect
    .poll(() => written()?.map(({ text, attachment }) => text || attachment?.fileName))
    .toEqual(['My card is bent', 'card.png']);
  await see(page, 'your file has arrived');

  await button(page, 'Back').click();
  const desk = await context.newPage();
  await desk.goto('/practice');
  await desk.getByRole('link', { name: 'card.png' }).waitFor();
  await desk.getByLabel('Reply to Ben').fill('A new one is on its way.');
  await button(desk, 'Send').click();
  await button(desk, 'PDF').click();
  await button(page, 'Open profile menu, 2 unread in chat').waitFor();

  await page.bringToFront();
  await press(page, 'Chat with us');
  await see(page, 'A new one is on its way.');
  await press(page, 'Using your card abroad.pdf');
  await page.getByRole('dialog').getByRole('button', { name: 'Zoom in' }).waitFor();
  await button(page.getByRole('dialog'), 'Close').click();
  await expect.poll(() => thread()?.unreadCount).toBe(0);

  const field = page.getByRole('textbox', { name: 'Write a message' });
  await field.fill('And until it comes');
  await button(desk, 'End chat').click();
  await see(page, 'This chat has ended');
  await press(page, 'Rate our service');
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByRole('radio', { name: 'Very happy' }).click();
  await button(page, 'Next').click();
  await page.getByRole('radio', { name: 'Partly' }).click();
  await button(page, 'Next').click();
  await page.getByRole('textbox', { name: 'Your comments' }).fill('Quick and kind');
  await press(page, 'Send feedback');
  await button(page, 'Done').click();
  await see(desk, 'Rated: 5 of 5 · partly · Quick and kind');

  await press(page, 'Continue chat');
  await expect(field).toHaveValue('And until it comes');
  expect(written()).toHaveLength(2);
});

journey(
  'on a computer Enter sends once, but no empty message and no half-typed Chinese',
  { customer: 'ben', width: 1440 },
  async ({ page, bank, context }) => {
    await press(page, 'Chat with us');
    await button(page, 'Cards').click();
    const field = page.getByRole('textbox', { name: 'Write a message' });
    await field.press('Enter');
    await field.pressSequentially('Two');
    await field.press('Shift+Enter');
    await field.pressSequentially('lines');
    await field.press('Enter');
    await field.press('Enter');
    await expect(field).toHaveValue('');

    const inputMethod = await context.newCDPSession(page);
    await inputMethod.send('Input.imeSetComposition', { text: '你好', selectionStart: 2, selectionEnd: 2 });
    await field.press('Enter');
    await inputMethod.send('Input.insertText', { text: '你好' });
    await field.press('Enter');
    await see(page, '我是練習銀行的自動客服');
    const written = openThreadOf(bank, CAST.ben.id)?.messages.filter(({ author }) => author === CAST.ben.id);
    expect(written?.map(({ text }) => text)).toEqual(['Two\nlines', '你好']);
  },
);

journey(
  'the older chat goes on after the login, outlives its token and is resumed',
  {
    customer: 'ben',
    clock: true,
    async prepare({ practice }) {
      await practice.scenario('ben', 'flag:chat_v3');
      await practice.scenario('ben', 'long-chat');
    },
  },
  async ({ page, practice, bank }) => {
    const thread = () => openThreadOf(bank, CAST.ben.id);
    const id = thread()?.id ?? '';

    await button(page, 'Back to your chat').waitFor();
    await practice.chatDesk.write(id, { text: 'Are you still there?' });
    await button(page, 'Open profile menu, 1 unread in chat').waitFor();
    await press(page, 'Back to your chat');
    await see(page, 'Message 1000');
    expect(await page.getByText(/^Message \d+$/).count()).toBeLessThan(100);

    await practice.advanceClock({ minutes: 6 });
    await write(page, 'Yes, here I am');
    await expect.poll(() => thread()?.messages.at(-1)?.text).toBe('Yes, here I am');
    await expect(page.getByText('Yes, here I am')).toHaveCount(1);

    await choose(page, 'Choose a picture', 'virus.png', 'image/png', PICTURE);
    await sendPreviewed(page, 'virus.png');
    await see(page, 'didn’t pass our security check');
    await see(page, 'Not sent. Tap to send again');

    await practice.chatDesk.end(id);
    await button(page, 'Resume chat').waitFor();
    await page.getByTestId('ChatView').hover();
    await page.mouse.wheel(0, -2000);
    await expect(page.getByText('This chat has ended')).not.toBeInViewport();
    await press(page, 'Resume chat');
    await expect(page.getByText('Hi! Tell us what you need').first()).toBeInViewport();
    await write(page, 'One more thing');
    await see(page, /automatic agent/);
    expect(thread()?.id).toBe(id);
  },
);
