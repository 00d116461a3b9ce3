/**
 * What tells the two brands' builds apart outside the app's own code. The splash has the colour of the start's cover, and
 * Android draws the brand's sign beside its notifications in `color`.
 */
export const FLAVOURS = {
  trovana: { name: 'Trovana', id: 'com.example.trovana', splash: '#0b0b0c', color: '#141414' },
  lumisse: { name: 'Lumisse', id: 'com.example.lumisse', splash: '#dbf8f1', color: '#0e5542' },
} as const;

export type Flavour = keyof typeof FLAVOURS;
