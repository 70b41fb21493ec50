import { nativeModule } from '../nativeEvents';

/** Libraries that a slim package fetches when audio or video is first needed. */
interface NativeLibraries {
  hasAllRequiredSOFiles(): Promise<boolean>;
  applyAndroidAPILevel30Fix(): Promise<boolean>;
  getSOLibsFileURL(): Promise<string>;
  getSOLibsZIPFileName(): Promise<string>;
  /** The archive's SHA-256 as hexadecimal digits. */
  getSOLibsChecksum(): Promise<string>;
  unzipSOLibsFile(): Promise<void>;
  loadSOLibs(): Promise<void>;
}

/** A package without the module carries everything that it needs. */
const complete: NativeLibraries = {
  hasAllRequiredSOFiles: async () => true,
  applyAndroidAPILevel30Fix: async () => true,
  getSOLibsFileURL: async () => '',
  getSOLibsZIPFileName: async () => '',
  getSOLibsChecksum: async () => '',
  unzipSOLibsFile: async () => {},
  loadSOLibs: async () => {},
};

export const nativeLibraries = nativeModule<NativeLibraries>('LoadAppLibModule') ?? complete;
