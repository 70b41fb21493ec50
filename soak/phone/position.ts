/** In Bengaluru. */
const coords = { latitude: 12.97, longitude: 77.59, accuracy: 20 };

/**
 * The place stays the same, while the timestamp is read at each call.
 */
export const readPosition = async () => ({ coords, timestamp: Date.now() });
