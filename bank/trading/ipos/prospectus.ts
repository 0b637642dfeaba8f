/*
 * Gives an offering's prospectus its address and answers requests for it with a PDF. No file is
 * stored: the document is written from the offering's current data at each request, so a further
 * offer has its own as soon as it is in the bank's state. The address and the route's comparison
 * spell out the same path and have to change together.
 */
import { Decimal } from 'decimal.js';
import { CONTENT_HOST } from '../../content/contentHost.ts';
import { grouped } from '../../content/figures.ts';
import { writePdf } from '../../documents/writePdf.ts';
import type { HttpRoute } from '../../frame/domain.ts';
import { dayOf } from '../../frame/time.ts';
import type { Offering } from './offerings.ts';

/** One document holds both languages. */
export const prospectusOf = ({ id, hasProspectus }: Offering) =>
  hasProspectus ? `${CONTENT_HOST}/prospectuses/${id}.pdf` : null;

/** Offers are made to a tenth of a cent. */
const priceOf = (price: string) => `${new Decimal(price).toFixed(3)} HKD`;

/**
 * The final price is left out, since customers learn it only at the allotment. The row of shares
 * offered is dropped when their number isn't known.
 */
const write = (offering: Offering) =>
  writePdf({
    title: 'Prospectus 招股章程',
    facts: [
      ['Company 公司', `${offering.productNameEn} ${offering.productNameZh}`],
      ['Stock code 股份代號', offering.ric],
      ['Lowest offer price 最低發售價', priceOf(offering.minOfferPrice)],
      ['Highest offer price 最高發售價', priceOf(offering.maxOfferPrice)],
      ['Shares in a lot 每手股數', grouped(offering.boardLotSize)],
      ...(offering.globalShares ? [['Shares offered 發售股份', grouped(offering.globalShares)] as const] : []),
      ['Applications close 截止申請', dayOf(offering.deadlineDatetime)],
      ['Allotment 公布分配結果', offering.allotmentDate],
      ['First day of trading 首日買賣', offering.listingDate],
    ],
    notes: [
      'New shares can fall below their issue price on the first day. The company may offer fewer shares than you apply for.',
      '新股於首日可跌穿發售價，你獲分配的股份亦可能少於申請數目。',
    ],
  });

export const prospectuses: HttpRoute = {
  method: 'GET',
  path: '/prospectuses/*',
  async handle(request, bank) {
    const { pathname } = new URL(request.url);
    // The whole path is compared with those of known offerings, so an unknown id, or an offering
    // without a prospectus, ends in the 404 below.
    const offering = bank.state.ipoOfferings.find(
      ({ id, hasProspectus }) => hasProspectus && pathname === `/prospectuses/${id}.pdf`,
    );
    if (!offering) return new Response('Not found.', { status: 404 });
    // The PDF arrives as base64 text and has to be turned into bytes before it is sent.
    const file = Buffer.from(await write(offering), 'base64');
    return new Response(file, { headers: { 'content-type': 'application/pdf' } });
  },
};
