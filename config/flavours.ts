/** What tells the two brands' builds apart outside the app's own code. The splash has the colour of the start's cover. */
export const FLAVOURS = {
  trovana: { name: 'Trovana', id: 'com.example.trovana', splash: '#0b0b0c' },
  lumisse: { name: 'Lumisse', id: 'com.example.lumisse', splash: '#dbf8f1' },
} as const;

export type Flavour = keyof typeof FLAVOURS;
