/**
 * Contracts for string storage by key: the first two answer through promises, the last at once,
 * and a read may give null.
 */
export interface TextStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

export interface KeyValueStore extends TextStore {
  clear(): Promise<void>;
}

export interface FastStore {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  clear(): void;
}
