import type { ReactNode } from 'react';
import { InfoRow } from '#/components/infoRow/InfoRow';

type Props = { facts: readonly (readonly [label: string, value: ReactNode])[] };

/** A fact without a value is left out. */
export function FactList({ facts }: Props) {
  return facts.map(([label, value]) => (value ? <InfoRow key={label} label={label} value={value} /> : null));
}
