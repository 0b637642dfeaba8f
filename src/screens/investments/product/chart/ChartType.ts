export const ChartType = {
  OneDay: 'OneDay',
  OneWeek: 'OneWeek',
  OneMonth: 'OneMonth',
  ThreeMonths: 'ThreeMonths',
  OneYear: 'OneYear',
  TwoYears: 'TwoYears',
  FiveYears: 'FiveYears',
} as const;
export type ChartType = (typeof ChartType)[keyof typeof ChartType];
