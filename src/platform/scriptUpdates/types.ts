export interface ScriptUpdate {
  /** Reports the share that has arrived, from 0 to 1. */
  download(onProgress: (share: number) => void): Promise<DownloadedScript>;
}

export interface DownloadedScript {
  /** Restarts the app with the new script. */
  install(): Promise<void>;
}
