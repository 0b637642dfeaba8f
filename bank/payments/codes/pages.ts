/*
 * Serves practice pages: sample QR codes, links into the app, and a small shop whose orders are
 * paid there. The code sheet and the picture route both call sampleCodes, so the names in the
 * page's links are the ones the route looks up. In the shop, a posted amount becomes an order in
 * bank.state.shopOrders; its page hands the app an address that gives the payment object until the
 * order is paid. Payment is looked up at each load, so an open page shows it after a reload.
 */
import QRCode from 'qrcode';
import type { Bank } from '../../frame/bank.ts';
import type { HttpRoute } from '../../frame/domain.ts';
import { htmlPage } from '../../frame/htmlPage.ts';
import { sampleCodes } from './sampleCodes.ts';
import { isPaid, paymentObjectOf, placeShopOrder, type ShopOrder } from './shop.ts';

/**
 * Wants a first digit other than zero, at most six digits before the point and two after it: 86,
 * 86.5 and 999999.99 pass, while 0.50, 086 and 1,000 do not.
 */
const AMOUNT = /^[1-9]\d{0,5}(\.\d{1,2})?$/;

const notFound = () => new Response('Not found.', { status: 404 });

/**
 * URLSearchParams encodes the values, so a whole address fits inside one parameter. The ampersands
 * between parameters are then escaped for the HTML attribute.
 */
function appLink(label: string, parameters: Record<string, string>): string {
  const href = `/fps-payment?${new URLSearchParams(parameters)}`.replaceAll('&', '&amp;');
  return `<a class="button" href="${href}" target="kiv-app">${label}</a>`;
}

/** What leads into the app from letters, advertisements and other companies' pages. */
const OUTSIDE_LINKS = [
  ['A letter: your phone number has changed', 'edit-phone-number'],
  ['An e-mail: a story about saving', 'story/GOALS'],
  ['Lumen: connect your bank', 'lumen-account-linkage'],
  ['Lumen: what your points buy', 'lumen-hub'],
  ['An advertisement for mainland visitors', 'mcv'],
] as const;

function codesPage(bank: Bank, origin: string): Response {
  // Takes just the description from each sample; the second element, the text to encode, is used
  // by the picture route.
  const figures = Object.entries(sampleCodes(bank)).map(
    ([name, [description]]) => `<figure>
      <a href="/practice/codes/${name}.png" download><img src="/practice/codes/${name}.png" alt="${name}" width="200" height="200" /></a>
      <figcaption>${description}</figcaption>
    </figure>`,
  );
  return htmlPage(
    'Codes and links to try',
    `<section>
      <h2>Payment codes</h2>
      <p class="hint">Scan one under Transfer, QR code. Or press it to save the picture, and import that.</p>
      <div class="codes">${figures.join('')}</div>
    </section>
    <div class="column">
      <section>
        <h2>Morning Tide Coffee</h2>
        <p class="hint">A shop that hands its order to the app, and sees whether it was paid.</p>
        <form method="post" action="/practice/shop">
          <label class="wide">Amount in HKD <input name="amount" value="86.00" required /></label>
          <button type="submit">Check out</button>
        </form>
      </section>
      <section>
        <h2>Links from elsewhere</h2>
        <div class="chips">
          ${OUTSIDE_LINKS.map(([label, link]) => `<a class="button" href="/#link=kivbank://${link}" target="kiv-app">${label}</a>`).join('')}
          <a class="button" href="/promotions-dev/yen-offer" target="kiv-app">The web site: yen before you fly</a>
        </div>
      </section>
      <section>
        <h2>Links that must move nothing</h2>
        <div class="chips">
          ${appLink('No request', { callback: origin })}
          ${appLink('Unknown order', { pay_req_obj: `${origin}/practice/shop/none/request` })}
          ${appLink('Not encrypted', { pay_req_obj: 'http://shop.example/order/1' })}
        </div>
      </section>
    </div>`,
  );
}

function orderPage(bank: Bank, order: ShopOrder, origin: string): Response {
  // The order's own page is the callback, so a customer who returns there sees whether it is paid.
  // The same address with /request added is where the payment object is fetched.
  const callback = `${origin}/practice/shop/${order.id}`;
  const status = isPaid(bank, order)
    ? '<p role="status">Paid. Thank you!</p>'
    : `<p role="status">Not paid yet.</p>
       <div class="chips">${appLink('Pay with Kiv', { pay_req_obj: `${callback}/request`, callback })}</div>`;
  return htmlPage(
    'Morning Tide Coffee',
    `<section><h2>Order ${order.id}</h2><p class="figure">${order.amount} HKD</p>${status}</section>`,
  );
}

export const codeRoutes: readonly HttpRoute[] = [
  { method: 'GET', path: '/practice/codes', handle: ({ url }, bank) => codesPage(bank, new URL(url).origin) },
  {
    method: 'GET',
    path: '/practice/codes/*',
    async handle({ url }, bank) {
      // The slash before the name makes the whole name count: a request for a-b.png does not match
      // a sample called b. With no match, the empty list leaves sample undefined, which leads to
      // the 404.
      const [, sample] = Object.entries(sampleCodes(bank)).find(([name]) => url.endsWith(`/${name}.png`)) ?? [];
      if (!sample) return notFound();
      const picture = await QRCode.toBuffer(sample[1], { scale: 8 });
      // The samples are worked out from the bank at each request, so a stored picture could be out
      // of date; no-store prevents that.
      return new Response(new Uint8Array(picture), {
        headers: { 'content-type': 'image/png', 'cache-control': 'no-store' },
      });
    },
  },
  {
    method: 'POST',
    path: '/practice/shop',
    async handle(request, bank) {
      const amount = new URLSearchParams(await request.text()).get('amount') ?? '';
      // Checked before the order is placed, so a malformed amount leaves no order behind. A form
      // without an amount fails here too.
      if (!AMOUNT.test(amount)) return new Response('That is not an amount.', { status: 400 });
      const { id } = placeShopOrder(bank, amount);
      return new Response(null, { status: 303, headers: { location: `/practice/shop/${id}` } });
    },
  },
  {
    method: 'GET',
    path: '/practice/shop/*',
    handle({ url }, bank) {
      const { origin, pathname } = new URL(url);
      // Splitting /practice/shop/7/request gives an empty piece, practice, shop, 7 and request;
      // dropping the first three leaves the id 7 and the part request.
      const [id, part] = pathname.split('/').slice(3);
      const order = bank.state.shopOrders.find((entry) => entry.id === id);
      if (!order) return notFound();
      // Anything after the id other than request shows the order page, also nothing at all.
      if (part !== 'request') return orderPage(bank, order, origin);
      // Once paid, the order no longer gives out its payment object, so the app cannot fetch it
      // for a second payment. Status 410 sets this apart from the 404 for an unknown order.
      return isPaid(bank, order)
        ? new Response('Paid already.', { status: 410 })
        : Response.json(paymentObjectOf(order));
    },
  },
];
