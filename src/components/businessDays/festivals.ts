/** The month and day of each festival that moves from year to year. */
export type Festivals = Readonly<
  Record<'lunarNewYear' | 'chingMing' | 'easter' | 'buddha' | 'tuenNg' | 'midAutumn' | 'chungYeung', string>
>;

/** For the years not yet gazetted. Listed, since the engines' own Chinese calendars are a day off in some years. */
// biome-ignore format: one year to a line
export const COMING_FESTIVALS: Readonly<Record<number, Festivals>> = {
  2028: { lunarNewYear: '01-26', chingMing: '04-04', easter: '04-16', buddha: '05-02', tuenNg: '05-28', midAutumn: '10-03', chungYeung: '10-26' },
  2029: { lunarNewYear: '02-13', chingMing: '04-04', easter: '04-01', buddha: '05-20', tuenNg: '06-16', midAutumn: '09-22', chungYeung: '10-16' },
  2030: { lunarNewYear: '02-03', chingMing: '04-05', easter: '04-21', buddha: '05-09', tuenNg: '06-05', midAutumn: '09-12', chungYeung: '10-05' },
  2031: { lunarNewYear: '01-23', chingMing: '04-05', easter: '04-13', buddha: '05-28', tuenNg: '06-24', midAutumn: '10-01', chungYeung: '10-24' },
  2032: { lunarNewYear: '02-11', chingMing: '04-04', easter: '03-28', buddha: '05-16', tuenNg: '06-12', midAutumn: '09-19', chungYeung: '10-12' },
  2033: { lunarNewYear: '01-31', chingMing: '04-04', easter: '04-17', buddha: '05-06', tuenNg: '06-01', midAutumn: '09-08', chungYeung: '10-01' },
  2034: { lunarNewYear: '02-19', chingMing: '04-05', easter: '04-09', buddha: '05-25', tuenNg: '06-20', midAutumn: '09-27', chungYeung: '10-20' },
  2035: { lunarNewYear: '02-08', chingMing: '04-05', easter: '03-25', buddha: '05-15', tuenNg: '06-10', midAutumn: '09-16', chungYeung: '10-09' },
};
