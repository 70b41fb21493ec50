export interface AppUpdate {
  versionName: string;
  versionCode: number;
  releaseNotes: string;
  releaseNotesUrl: string;
  isMandatoryUpdate: boolean;
  downloadUrl: string;
}
