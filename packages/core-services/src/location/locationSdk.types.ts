export interface Position {
  latitude: number;
  longitude: number;
}

export type LocationSdk = {
  /** Asks the system's question, unless it was answered before. */
  requestPermission(): Promise<boolean>;
  /** About where the phone is: the cheapest reading will do. */
  getPosition(): Promise<Position>;
};
