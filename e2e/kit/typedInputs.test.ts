import assert from 'node:assert/strict';
import { journey } from '../support/phone.ts';
import { eventually, paste, press, specimen } from './specimen.ts';

const gallery = { build: 'gallery', path: '/?section=TypedInputs' } as const;

journey('an amount survives typing, pasting and editing in its middle', gallery, async ({ page }) => {
  const { box, reports } = specimen(page, 'KRVNumericInput');
  const line = box.getByTestId('NumericInputValue.Container');
  const shows = (text: string) => eventually(() => line.textContent(), `${text}HKD`);

  await box.getByLabel('Amount').click();
  await page.keyboard.type('.0');
  await shows('0.0');
  await page.keyboard.type('59');
  await reports(0.05);

  await press(page, 'ControlOrMeta+A');
  await page.keyboard.type('1234567,');
  await shows('1,234,567.');
  await press(page, 'ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'Backspace');
  await page.keyboard.type('x98');
  await shows('12,398,567.');
  await press(page, 'Delete');
  await reports(1239867);

  await press(page, 'ControlOrMeta+A');
  await paste(page, 'HK$ 1,000.50');
  await reports(1000.5);
  await press(page, 'Home', 'Delete', '7');
  await shows('7,000.50');
  await press(page, 'ControlOrMeta+A');
  await paste(page, '1.234,50');
  await shows('7,000.50');

  await box.getByLabel('Amount').blur();
  const digits = await line.getByText('7,000.50').boundingBox();
  assert.ok(digits);
  await page.mouse.click(digits.x + 14, digits.y + digits.height / 2);
  await page.keyboard.type('5');
  await reports(75000.5);

  await press(page, 'ControlOrMeta+A', 'Backspace');
  await reports(undefined);
});

journey('plus and minus step an amount exactly and stop at zero', gallery, async ({ page }) => {
  const { box, reports } = specimen(page, 'PlusMinusNumericInput');
  const minus = box.getByRole('button', { name: /^Decrease/ });
  await minus.click();
  await reports(0.1);
  await minus.click();
  await reports(0);
  assert.ok(await minus.isDisabled());
  await box.getByRole('textbox').click();
  await page.keyboard.type('0.2');
  await box.getByRole('button', { name: /^Increase/ }).click();
  await reports(10.2);
});

journey('text fields keep the cursor and grow with their lines', gallery, async ({ page }) => {
  const { box } = specimen(page, 'TextInput');
  const email = box.getByLabel('Email');
  await email.pressSequentially('wng');
  await press(page, 'ArrowLeft', 'ArrowLeft', 'i');
  await box.getByRole('button', { name: '@example.org' }).click();
  assert.equal(await email.inputValue(), 'wing@example.org');

  const message = box.getByLabel('Message');
  const heightOf = async () => (await message.boundingBox())?.height ?? 0;
  const oneLine = await heightOf();
  await message.fill('one\ntwo\nthree');
  await eventually(async () => Math.round((await heightOf()) / oneLine), 3);

  const isWhole = () => message.evaluate((area) => area.clientHeight > 0 && area.scrollHeight <= area.clientHeight);
  await message.fill('I paid at the stationery shop on Java Road yesterday and the');
  await page.setViewportSize({ width: 320, height: 844 });
  await eventually(isWhole, true);
  // What is covered has no height.
  await box.evaluate((element) => element.style.setProperty('display', 'none'));
  await page.setViewportSize({ width: 390, height: 844 });
  await page.waitForFunction(() => document.querySelector('textarea')?.style.height === '0px');
  await box.evaluate((element) => element.style.removeProperty('display'));
  await eventually(isWhole, true);

  const account = box.getByLabel('Account number');
  await account.pressSequentially('38912x345678999');
  assert.equal(await account.inputValue(), '389-123456-789');
  await press(page, 'Home', 'ArrowRight', 'Delete', '0');
  await account.blur();
  assert.equal(await account.inputValue(), '309-123456-789');
});

journey('a code is typed, corrected and pasted from a message', gallery, async ({ page }) => {
  const { box, reports } = specimen(page, 'CodeInput');
  const cells = () => box.getByTestId('CHAR_INPUT_TEST_ID').allTextContents();
  await box.getByLabel('Verification code').click();
  await page.keyboard.type('12a3');
  await box.getByLabel('Verification code').click({ position: { x: 2, y: 30 } });
  await press(page, 'Backspace', '9');
  await eventually(cells, ['1', '2', '9', '', '', '']);

  await paste(page, 'Kiv: 481 516 is your code. Valid for 5 minutes.');
  await page.keyboard.type('7');
  await reports(['481516']);
});

journey('a new PIN moves on to its second field only when it keeps the rules', gallery, async ({ page }) => {
  const { box } = specimen(page, 'CodeSetupTemplate');
  const submit = box.getByRole('button', { name: 'Set PIN' });
  await box.getByLabel('New PIN').click();
  await page.keyboard.type('281111');
  assert.equal(await box.getByLabel('Repeat PIN').isEditable(), false);
  await press(page, 'Backspace', '4');
  assert.ok(await submit.isDisabled());
  await page.keyboard.type('281114');
  await eventually(async () => (await box.getByTestId('CHAR_INPUT_TEST_ID').allTextContents()).join(''), '');
  await submit.click();
  await page.keyboard.type('5');
  assert.equal(await box.getByLabel('New PIN').inputValue(), '5');
});

journey('an identity number is typed straight through, deleted backwards and pasted', gallery, async ({ page }) => {
  const { box, reports } = specimen(page, 'HKIDInput');
  await box.click();
  await page.keyboard.type('a123456(4)');
  await reports('A1234564');
  await box.getByRole('alert').waitFor();
  await press(page, 'Backspace', '3');
  await box.getByRole('alert').waitFor({ state: 'detached' });

  await box.getByLabel('six digits').focus();
  await press(page, 'Home', 'Delete', '9');
  await reports('A9234563');
  await box.getByLabel('in brackets').focus();
  await press(page, 'End', ...Array(7).fill('Backspace'));
  await reports('A');
  await paste(page, 'c345678(a)');
  await reports('C345678A');
});

journey('a phone number takes its dialling code from the list or from the text', gallery, async ({ page }) => {
  const { box, reports } = specimen(page, 'PhoneNumberInput');
  const number = box.getByLabel('Phone number');
  await number.click();
  await page.keyboard.type('9123 456');
  await reports(['+852', '9123456', false]);
  await page.keyboard.type('7');
  await reports(['+852', '91234567', true]);

  await box.getByRole('button', { name: /\+852/ }).click();
  await page.getByRole('searchbox').fill('44');
  await page.getByRole('radio', { name: /United Kingdom/ }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await number.fill('07400 123456');
  await reports(['+44', '7400123456', true]);

  await paste(page, '+86 138-0013-8000');
  await reports(['+86', '13800138000', true]);
  await number.fill('61234503');
  await reports(['+86', '61234503', false]);
  await press(page, 'ControlOrMeta+A');
  await page.keyboard.type('+85366123456');
  await reports(['+853', '66123456', true]);
});

journey('Enter pressed twice goes on by one step, and again after a correction', gallery, async ({ page }) => {
  const pressEnter = (from: 'input' | 'button', interval: number) =>
    page.evaluate(
      async ([first, apart]) => {
        // Each button brings in the next field, filled in and in use.
        const form = document.createElement('form');
        let step = 0;
        function goOn() {
          step += 1;
          form.innerHTML = '<input value="1" /><button type="button" data-main>Next</button>';
          form.querySelector('button')?.addEventListener('click', goOn);
          form.querySelector('input')?.focus();
        }
        // Like the app's text inputs, a field ends its editing at Enter.
        form.addEventListener('keydown', ({ key, target }) => {
          if (key === 'Enter' && target instanceof HTMLInputElement) setTimeout(() => target.blur());
        });
        document.body.append(form);
        goOn();
        form.querySelector(first)?.focus();

        // The browser was busy for a second, and takes now what was pressed meanwhile.
        const start = performance.now() - 1000;
        const reached: number[] = [];
        for (const [index, key] of ['Enter', 'Enter', '5', 'Enter'].entries()) {
          const event = new KeyboardEvent('keydown', { key, bubbles: true });
          Object.defineProperty(event, 'timeStamp', { value: start + apart * index });
          const focused = document.activeElement;
          focused?.dispatchEvent(event);
          if (focused instanceof HTMLButtonElement) focused.click();
          // In a field, the press takes effect in two steps of its own.
          for (let turn = 0; turn < 3; turn += 1) await new Promise((resolve) => setTimeout(resolve, 5));
          reached.push(step);
        }
        return reached;
      },
      [from, interval] as const,
    );
  assert.deepEqual(await pressEnter('input', 400), [2, 2, 2, 3]);
  assert.deepEqual(await pressEnter('button', 100), [2, 2, 2, 3]);
});
