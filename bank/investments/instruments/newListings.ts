import type { StockRow } from './rows.ts';

/**
 * Companies that come to the market: code, English and Chinese name, sector, final offer price, board lot. Lists and
 * searches leave them out, since each bank opens its books on another day.
 */
export const NEW_LISTINGS: readonly StockRow[] = [
  ['09254', 'Saltmarsh Shipping', '鹽沼航運', 'INDUSTRIALS', '5.02', 500],
  ['09269', 'Quillstone Education', '羽石教育', 'ACADEMIC_AND_EDUCATIONAL_SERVICES', '2.55', 1000],
  ['09276', 'Amberwick Retail', '琥珀坊零售', 'CONSUMER_CYCLICALS', '7.4', 500],
  ['09283', 'Cloudmoor Hotels', '雲沼酒店', 'CONSUMER_CYCLICALS', '3.95', 500],
  ['09318', 'Harbourlight Biotech', '維光生物科技', 'HEALTHCARE', '9.96', 400],
  ['09327', 'Lantern Bay Foods', '燈籠灣食品', 'CONSUMER_NON_CYCLICALS', '1.111', 1000],
  ['09341', 'Peakline Robotics', '峰線機械人', 'INDUSTRIALS', '26.8', 200],
  ['09356', 'Tidewell Logistics', '潮匯物流', 'INDUSTRIALS', '5.6', 500],
  ['09364', 'Greenfold Energy Storage', '青褶儲能', 'UTILITIES', '13.88', 500],
  ['09372', 'Moonbridge Games', '月橋互動娛樂', 'TECHNOLOGY', '54', 100],
  ['09385', 'Jadespring Medical Devices Group', '碧泉醫療器械集團', 'HEALTHCARE', '2.7', 2000],
  ['09390', 'Northpier Semiconductor', '北埠半導體', 'TECHNOLOGY', '20.9', 100],
  ['09403', 'Papercrane Travel', '紙鶴旅遊科技', 'CONSUMER_CYCLICALS', '8.1', 500],
  ['09416', 'Evenfall Optics', '暮光光學', 'TECHNOLOGY', '17.3', 200],
  ['09428', 'Stonefruit Skincare', '核果護膚', 'CONSUMER_NON_CYCLICALS', '3.5', 1000],
];
