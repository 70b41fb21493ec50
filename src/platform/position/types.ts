export interface PositionOptions {
  enableHighAccuracy?: boolean;
  /** In ms; a position that takes longer counts as failed. */
  timeout?: number;
  /** How old, in ms, a known position may be to serve again. */
  maximumAge?: number;
  /** Part of the server's settings; the phone chooses its source by itself. */
  forceLocationManager?: boolean;
}

export interface Position {
  coords: {
    latitude: number;
    longitude: number;
    /** In metres. */
    accuracy: number;
  };
  timestamp: number;
}
