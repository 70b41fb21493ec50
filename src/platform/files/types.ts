export interface DownloadOrder {
  url: string;
  /** Where the file goes: one of the app's folders, a slash and a name. */
  path: string;
  onStart?: () => void;
  onProgress?: (writtenBytes: number, totalBytes: number) => void;
}

/** A file of the player's, ready for an upload. */
export interface UploadFile {
  uri: string;
  name: string;
  type: string | null;
}

export interface FoundFile {
  uri: string;
  name: string;
  /** In bytes. */
  size: number;
}
