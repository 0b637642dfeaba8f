/*
 * Draws pairs of label and value as rows with dividers between them, either bare or inside a card.
 */
import { Fragment } from 'react';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';

/**
 * The label is also the React key of its row, so labels within one list must differ. False as a
 * value lets a caller write `condition && text`.
 */
export type Fact = readonly [label: string, value: string | null | undefined | false];

/** A fact without a value is left out. */
export function FactRows({ facts }: { facts: readonly Fact[] }) {
  // The filter runs before the rows are numbered, so the first row left has no divider above it
  // even when facts ahead of it were dropped. An empty string counts as no value.
  return facts
    .filter(([, value]) => value)
    .map(([label, value], position) => (
      <Fragment key={label}>
        {position > 0 && <Divider />}
        <KeyValueField py="SM" keyTitle={label} value={value} dynamicFlex={{ key: 0 }} />
      </Fragment>
    ));
}

export function FactCard({ facts }: { facts: readonly Fact[] }) {
  return (
    <Card disableShadow px="M" py="XS">
      <FactRows facts={facts} />
    </Card>
  );
}
