import type { Wording } from '../../content/DomainContent.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { BoundedContext } from '../../frame/schema.generated.ts';
import type { Period } from '../../frame/seasons.ts';

/** What has to be bought by card, in all categories when none is named. Amounts are in Hong Kong dollars. */
export type Goal = { readonly categories?: readonly string[] } & (
  | { readonly spend: string }
  | { readonly purchases: number; readonly minimum: string }
);

/** How a challenge is told while it runs. The texts may name values of the progress record in braces. */
export interface Telling {
  readonly displayType: 'text' | 'bar' | 'stamps';
  readonly title: Wording;
  readonly subtitle: Wording;
  readonly completed: Wording;
  readonly failed: Wording;
}

export interface Stage {
  readonly code: string;
  readonly goal: Goal;
  readonly telling: Telling;
}

export interface Challenge extends Omit<Stage, 'goal'> {
  /** Stages run side by side, and all of them have to be reached. */
  readonly goal: Goal | { readonly stages: readonly Stage[] };
  /** In Hong Kong dollars. */
  readonly prize: string;
}

export interface Campaign {
  /** Also the slug of its post. Stories split at underscores, so it holds none. */
  readonly id: string;
  readonly boundedContext: BoundedContext;
  /** The slug of a group's post. */
  readonly group?: string;
  /** Its first and last day, counted from that of the seed. */
  readonly days: readonly [first: number, last: number];
  /** A name from `@iconify-json/fluent-emoji-flat`. */
  readonly picture: string;
  readonly quota?: { readonly places: number; readonly taken: number };
  /** Joined by its code. */
  readonly challenge?: Challenge;
  /** Everybody when left out. */
  isFor?(bank: Bank, customer: Customer, season: Period): boolean;
}
