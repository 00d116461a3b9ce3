export interface Download {
  url: string;
  /** What the shopper sees. It may come from a server. */
  fileName: string;
}

/** Files from the internet. A failure reaches the caller; without a network it reads "Network request failed". */
export interface Files {
  /** Gets a document of the customer and gives its address on this phone, once all of it has arrived. */
  download(file: Download): Promise<string>;
  /** Leaves none of the customer's documents on this phone but those that they have kept outside the app. */
  deleteDownloads(): Promise<void>;
  /** Gets what anybody may see, or an earlier copy of it. Null where the platform keeps such copies by itself. */
  cache(file: Download): Promise<string | null>;
  /** Lets the shopper keep a downloaded file outside the app. */
  keep(address: string, fileName: string): Promise<void>;
}
