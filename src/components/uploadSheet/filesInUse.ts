import { type RefObject, useEffect, useRef } from 'react';
import { deleteFile } from '@/platform/files';
import { noop } from '@/utils/callbacks';

interface Picked {
  uri: string;
}

const uploads = new Set<Promise<unknown>>();

/** What goes out stays on the phone until it has arrived, also when its screen closes before. */
export async function keepFilesFor<Result>(upload: Promise<Result>): Promise<Result> {
  uploads.add(upload);
  try {
    return await upload;
  } finally {
    uploads.delete(upload);
  }
}

/** Deletes the app's copy of what the player has picked. */
export async function forgetFile({ uri }: Picked): Promise<void> {
  await Promise.allSettled(uploads);
  await deleteFile(uri).catch(noop);
}

type Files = readonly (Picked | undefined)[];

function holdOnly(held: RefObject<Files>, files: Files): void {
  for (const file of held.current) {
    if (file && !files.some((each) => each?.uri === file.uri)) void forgetFile(file);
  }
  held.current = files;
}

/** The files of a screen leave the phone when it drops them, and at the latest when it closes. */
export function useFilesInUse(files: Files): void {
  const held = useRef<Files>([]);
  useEffect(() => holdOnly(held, files), [files]);
  useEffect(() => () => holdOnly(held, []), []);
}
