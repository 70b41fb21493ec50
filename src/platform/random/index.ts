import { getRandomValues } from 'expo-crypto';

/** Bytes that nobody can foretell, for cards and keys. */
export const randomBytes = (count: number): Uint8Array => getRandomValues(new Uint8Array(count));
