export interface PlaceAddress {
  name?: string | null;
  street?: string | null;
  city?: string | null;
  zip?: string | null;
}

/** A place's title and the line below it. A place without a name has its address as the title. */
export function createAddress({ name, street, city, zip }: PlaceAddress) {
  const line = [city, street, zip].map((part) => part ?? '').join(', ');
  return { name: name || line, description: name ? line : undefined };
}
