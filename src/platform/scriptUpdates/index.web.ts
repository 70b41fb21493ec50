import type { ScriptUpdate } from './types';

export type { DownloadedScript, ScriptUpdate } from './types';

/** A page is always the newest: it comes with its script. */
export const canUpdateScript = (): boolean => false;

export const checkForScriptUpdate = async (): Promise<ScriptUpdate | null> => null;

export const syncScript = async (): Promise<void> => {};
