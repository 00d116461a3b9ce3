export interface Download {
  url: string;
  /** What the shopper sees. It may come from a server. */
  fileName: string;
  /** The customer whose file it is. */
  owner?: string | null;
}

/** Files from the internet. A failure reaches the caller. */
export interface Files {
  /** Gives the address of the file on this phone. It is there only once all of it has arrived. */
  download(file: Download): Promise<string>;
  /** The same, but an earlier copy will do. Null where the platform keeps such copies by itself. */
  cache(file: Download): Promise<string | null>;
  /** Lets the shopper keep a downloaded file outside the app. */
  keep(address: string, fileName: string): Promise<void>;
}
