/**
 * Shared literals; "true", "false" and "null" are texts here, so each of them is truthy.
 */
export const NA = 'NA';
export const POINTS = 'Pts';
export const EMPTY_MESSAGE = '';
export const FILE_TYPES = { pdf: 'application/pdf' } as const;
export const BOOLEAN_STRING_ENUMS = { true: 'true', false: 'false' } as const;
export const STRING_ENUMS = { null: 'null' } as const;
