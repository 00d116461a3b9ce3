/** Keeps secrets out of the app's plain files. Read synchronously: the start cannot wait. Members may throw. */
export interface SecureStorage {
  getItem(key: string): string | null;
  /** Null removes the item. */
  setItem(key: string, value: string | null): void;
}
