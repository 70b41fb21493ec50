export interface PositionOptions {
  enableHighAccuracy?: boolean;
  /** In ms; a position that takes longer counts as failed. */
  timeout?: number;
  /** How old, in ms, a known position may be to serve again. */
  maximumAge?: number;
  /** Asks the satellites alone where the phone's software knows the difference. */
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
