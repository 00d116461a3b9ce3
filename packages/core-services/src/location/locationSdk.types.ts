export interface Position {
  latitude: number;
  longitude: number;
}

export type LocationSdk = {
  /** Asks the system's question, unless it was answered before. */
  requestPermission(): Promise<boolean>;
  /** Android asks to switch its location on where that is off. Fails if the shopper doesn't want it. */
  switchOn(): Promise<void>;
  /** About where the phone is: the cheapest reading will do. */
  getPosition(): Promise<Position>;
};
