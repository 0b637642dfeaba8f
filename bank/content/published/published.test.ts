/*
 * Checks rules that hold across the published content, not within one domain. The first two tests
 * read the domains' content directly; the others start a test bank of their own and go through
 * HTTP or GraphQL as a named customer, so that routes, resolvers and eligibility are tested
 * together.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { domains } from '../../domains.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { allBanners, allFaqs, allSections } from '../DomainContent.ts';

test('no two domains publish under one id', () => {
  // The prefix keeps kinds apart: a question and a banner may share an id, and so may sections of
  // different documents.
  const ids = [
    ...allFaqs({ domains }).map(({ id }) => `faq ${id}`),
    ...allSections({ domains }).map(({ document, id }) => `${document} ${id}`),
    ...allBanners({ domains }).map(({ slug }) => `banner ${slug}`),
  ];
  // An entry stays only if an equal one came before it, so a failure names the repeated ids.
  assert.deepEqual(
    ids.filter((id, index) => ids.indexOf(id) !== index),
    [],
  );
});

test('a question and its answer stand in the reader’s language', () => {
  // A single Han character is enough, so English wording must contain none at all.
  const isChinese = (text: string) => /\p{Script=Han}/u.test(text);
  for (const { id, question, answer } of allFaqs({ domains })) {
    const languages = [question, answer].map(({ en, zh }) => [isChinese(en), isChinese(zh)]);
    assert.deepEqual(languages, Array(2).fill([false, true]), id);
  }
});

test('terms that are shown as a file say what the app’s own copy says', async (t) => {
  const { bank, url } = await startTestBank(t);
  // A PDF breaks lines where the content does not, and may return compatibility forms of
  // characters. NFKC and the removal of whitespace make both sides comparable.
  const inOneLine = (text: string) => text.normalize('NFKC').replace(/\s/g, '');
  const files = allSections(bank).filter(({ isFile }) => isFile);
  // Without this, the test would pass with no file to compare.
  assert.ok(files.length > 0);
  for (const { document, id, content } of files) {
    for (const language of ['en', 'zh'] as const) {
      const file = await (await fetch(`${url}/documents/${document}/${id}.${language}.pdf`)).bytes();
      // Only the first page is read, so the whole text must fit on it.
      const page = await (await getDocument({ data: file }).promise).getPage(1);
      const { items } = await page.getTextContent();
      const text = items.map((item) => ('str' in item ? item.str : '')).join('');
      assert.ok(inOneLine(text).includes(inOneLine(content[language])), text);
    }
  }
});

test('a banner’s picture is no wider than asked', async (t) => {
  const { as } = await startTestBank(t);
  const { crossSellBanners } = await as('ada').read(
    '{ crossSellBanners(location: Transfer_Done) { thumbnail { url } } }',
  );
  for (const { thumbnail } of crossSellBanners) {
    const png = Buffer.from(await (await fetch(`${thumbnail.url}?w=400`)).arrayBuffer());
    // The width of a PNG is a big-endian number at byte 16, after the 8-byte signature and the
    // length and type of the first chunk.
    assert.equal(png.readUInt32BE(16), 400);
  }
});

test('cover is offered to those whom the insurer takes', async (t) => {
  const { as } = await startTestBank(t);
  const offersTo = async (name: 'ada' | 'henry') => {
    const answer = await as(name).read(`{
      banners: crossSellBanners(location: Dashboard) { link: ctaUrl }
      stories: contentfulKivStoryCollection { items { link: ctaLink } }
      splash: contentfulDashboardSplashScreenCollection(segment: ["TRAVELLER"]) { items { link: ctaLink } }
      highlights: contentfulDiscoverHighlightCollection { items { link: secondaryCtaUrl } }
      news: contentfulDiscoverFeaturedPostGroupCollection {
        items { sectionsCollection { items { postsCollection { items { link: ctaUrl } } } } }
      }
    }`);
    // Links come out in the order of the query's fields, so moving a field changes the expected
    // list. Without a match the result is null, not an empty array.
    return JSON.stringify(answer).match(/insurance[\w-]+/g);
  };
  const travel = 'insurance-travel-product-detail';
  const hub = 'insurance-hub';
  assert.deepEqual(await offersTo('ada'), [travel, travel, travel, travel, hub, hub]);
  assert.equal(await offersTo('henry'), null, 'his identity card is from the mainland');
});

test('only its customer marks a message as read', async (t) => {
  const { as, bank } = await startTestBank(t);
  const wording = { en: 'Hello', zh: '你好' };
  const { customer } = await as('ada').read('{ customer { id } }');
  const message = {
    notificationId: 'n1',
    customerId: customer.id,
    messageCode: 'X',
    title: wording,
    body: wording,
    data: {},
    createdAt: bank.clock.now().toISOString(),
    isRead: false,
  };
  // The test keeps this same object and reads isRead from it later, so the mutation must change
  // the stored message in place.
  bank.state.notifications.push(message);
  const MARK = 'mutation { markNotificationAsRead(notificationId: "n1") }';

  assert.equal(await as('ben').errorCode(MARK), 'FORBIDDEN');
  assert.equal(message.isRead, false);
  await as('ada').read(MARK);
  assert.equal(message.isRead, true);
});
