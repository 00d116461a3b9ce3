export interface LauncherItem {
  id: string;
  title: string;
  icon?: string;
}

export interface LauncherMenu {
  setItems: (items: LauncherItem[]) => Promise<void>;
  /** Calls back with the id of each chosen item, also of the one that started the app, until the answer is called. */
  onChoice: (listener: (id: string) => void) => () => void;
}
