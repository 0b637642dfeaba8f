import { type Context, use } from 'react';

/** Reads a context that has no meaning outside its journey. */
export function useJourneyContext<Value>(context: Context<Value | undefined>, hook: string, provider: string): Value {
  const value = use(context);
  if (value === undefined) throw new Error(`${hook} must be used within ${provider}`);
  return value;
}
