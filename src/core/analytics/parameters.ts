import { EventTaggingAttributeName } from './EventTaggingAttributeName';

export const required = <const Key extends string>(key: Key, description: string) =>
  ({ key, description, isRequired: true }) as const;

export const optional = <const Key extends string>(key: Key, description: string) =>
  ({ key, description, isRequired: false }) as const;

export const ENTRY_POINT = required(EventTaggingAttributeName.EntryPoint, 'Where the customer came from');
