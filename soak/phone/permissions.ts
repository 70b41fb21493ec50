/**
 * Grants whatever is asked, whichever arguments come along, and without a prompt.
 */
export const checkPermission = async () => 'granted';
