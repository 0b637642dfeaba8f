export function safeGetObjectKeys<Source extends object>(record: Source): (keyof Source & string)[] {
  return Object.keys(record).filter((key): key is keyof Source & string => key in record);
}
