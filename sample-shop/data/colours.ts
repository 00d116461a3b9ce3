/*
 * Keeps two linked tables: the broad colours that products are filed under, with their translated
 * names, and the finer colourways with the hex values for drawings. Each colourway points to one
 * colour by its id, which the compiler checks against the keys of the first table. When the module
 * loads, the colourways are indexed by name, and lookups read that index instead of searching the
 * table.
 */
import { type Text, text } from './text';

/** The colours that shoppers filter by. The English name is also what the app paints its swatch from. */
export const colours = {
  beige: text('Beige', 'Béžová', 'Beige', 'Béžová'),
  black: text('Black', 'Černá', 'Schwarz', 'Čierna'),
  blue: text('Blue', 'Modrá', 'Blau', 'Modrá'),
  brown: text('Brown', 'Hnědá', 'Braun', 'Hnedá'),
  camo: text('Camo', 'Maskáčová', 'Camouflage', 'Maskáčová'),
  green: text('Green', 'Zelená', 'Grün', 'Zelená'),
  grey: text('Grey', 'Šedá', 'Grau', 'Sivá'),
  multicolour: text('Multicolour', 'Vícebarevná', 'Mehrfarbig', 'Viacfarebná'),
  navy: text('Navy', 'Tmavě modrá', 'Marineblau', 'Tmavomodrá'),
  olive: text('Olive', 'Olivová', 'Oliv', 'Olivová'),
  orange: text('Orange', 'Oranžová', 'Orange', 'Oranžová'),
  pink: text('Pink', 'Růžová', 'Rosa', 'Ružová'),
  purple: text('Purple', 'Fialová', 'Lila', 'Fialová'),
  red: text('Red', 'Červená', 'Rot', 'Červená'),
  silver: text('Silver', 'Stříbrná', 'Silber', 'Strieborná'),
  white: text('White', 'Bílá', 'Weiß', 'Biela'),
  yellow: text('Yellow', 'Žlutá', 'Gelb', 'Žltá'),
} satisfies Record<string, Text>;

/**
 * The union of the keys above, such as 'grey' or 'navy'. The keys survive because the table uses
 * satisfies; annotated as Record<string, Text> it would have plain string keys, and a misspelt
 * 'gray' would compile.
 */
export type ColourId = keyof typeof colours;

export interface Colourway {
  /**
   * Also the key for colourwayNamed, so it must be unique, and callers must match its capitals and
   * spaces.
   */
  name: string;
  /** What it is filed under. */
  colour: ColourId;
  /** The largest part of a drawing, the parts laid over it, small marks and prints, and the sole or the trims. */
  body: string;
  panel: string;
  /**
   * May equal the panel: Domino uses '#232327' for both, and Orca '#f2f1ed'.
   */
  accent: string;
  sole: string;
}

/**
 * Lets each colourway below fit on one row. The last four parameters are all strings, so the
 * compiler notices a wrong colour id but not a panel and an accent in the wrong order.
 */
const colourway = (
  name: string,
  colour: ColourId,
  body: string,
  panel: string,
  accent: string,
  sole: string,
): Colourway => ({ name, colour, body, panel, accent, sole });

/**
 * Several rows may share a colour: blue has four, while silver, olive and camo have one each.
 * Nothing checks that a colour has a row at all, so removing the only one for a colour leaves it
 * in the filter table with no colourway behind it.
 */
const colourways = [
  colourway('Paper', 'white', '#f5f4f1', '#ffffff', '#dcdad4', '#fbfaf7'),
  colourway('Domino', 'white', '#f4f3f0', '#232327', '#232327', '#fafaf8'),
  colourway('Glacier', 'white', '#f2f5f7', '#bcd6e4', '#4f8fb8', '#ffffff'),
  colourway('Court Green', 'white', '#f6f4ee', '#f1eee5', '#1f6b4a', '#f7f1e1'),
  colourway('Gumdrop', 'white', '#f5f2ea', '#e9e3d6', '#c8472f', '#b9783f'),
  colourway('Ink', 'black', '#232428', '#303238', '#4a4d55', '#1b1c1f'),
  colourway('Midnight Gum', 'black', '#26272b', '#1c1d20', '#f1efe8', '#b47a45'),
  colourway('Orca', 'black', '#222327', '#f2f1ed', '#f2f1ed', '#f6f5f1'),
  colourway('Graphite', 'grey', '#56595f', '#3f4248', '#d5ff3f', '#e9eaec'),
  colourway('Cement', 'grey', '#b5b7b8', '#95989b', '#ef6a3a', '#eceae5'),
  colourway('Fog', 'grey', '#d9dbdc', '#bfc4c8', '#7d8891', '#f6f6f4'),
  colourway('Silver Lining', 'silver', '#c9ced3', '#e9ecee', '#3f4a57', '#f4f5f5'),
  colourway('Bone', 'beige', '#e7ddcc', '#d2c3aa', '#8a6f50', '#f5efe3'),
  colourway('Oat Milk', 'beige', '#ebe3d3', '#f5efe3', '#c09a6b', '#d6b98c'),
  colourway('Dune', 'beige', '#d8c3a0', '#bd9f76', '#5f4a33', '#efe5d2'),
  colourway('Espresso', 'brown', '#5a3d2b', '#442c1e', '#c79a62', '#e9dcc6'),
  colourway('Hazel', 'brown', '#9c6f47', '#7d5535', '#f0e2cb', '#d9b98f'),
  colourway('Harbour', 'navy', '#26364f', '#1c283c', '#e8e4da', '#f3f0e8'),
  colourway('Night Ferry', 'navy', '#1f2c48', '#33486f', '#ff8a4c', '#f5f2eb'),
  colourway('Cobalt', 'blue', '#2f5fd0', '#2349a6', '#f3f5fb', '#f6f6f3'),
  colourway('Lagoon', 'blue', '#2d8f9e', '#1f6d7b', '#ffd166', '#f3f3ee'),
  colourway('Rain Cloud', 'blue', '#8fa8c2', '#6d89a8', '#f4f2ec', '#eef0f1'),
  colourway('Washed Denim', 'blue', '#6f8fb5', '#54749b', '#e3b778', '#f0ece2'),
  colourway('Pine', 'green', '#24513f', '#193c2e', '#ead9b0', '#f2ecdd'),
  colourway('Sage', 'green', '#b4c2a6', '#94a686', '#f7f4ea', '#f4f1e6'),
  colourway('Mint Tea', 'green', '#bfe0cf', '#8cc6aa', '#20604a', '#f8f8f3'),
  colourway('Olive Grove', 'olive', '#6e7048', '#545636', '#e6b35a', '#e9e2cf'),
  colourway('Moss Camo', 'camo', '#7d8160', '#4f5539', '#2f3324', '#c2b28c'),
  colourway('Saffron', 'yellow', '#f0b429', '#d99612', '#2b2b30', '#faf6ea'),
  colourway('Butter', 'yellow', '#f6e3a1', '#ecd077', '#7a94b8', '#fbf8ec'),
  colourway('Tangerine', 'orange', '#f2733a', '#d9571f', '#fbf3e8', '#faf5ec'),
  colourway('Terracotta', 'orange', '#c46a4a', '#a65238', '#f3e3d0', '#efe3d3'),
  colourway('Cherry', 'red', '#c8283c', '#a01c2e', '#fbf4ee', '#f8f4ee'),
  colourway('Bordeaux', 'red', '#6d1f30', '#541624', '#e7c9a9', '#efe6da'),
  colourway('Blush', 'pink', '#f3cfcb', '#e8b1ad', '#b5545f', '#fbf5f1'),
  colourway('Bubblegum', 'pink', '#f08fb4', '#e06a98', '#fff3c9', '#fdf7f4'),
  colourway('Lilac Haze', 'purple', '#cbbfe6', '#ab9bd3', '#f7e27a', '#f8f6fb'),
  colourway('Plum', 'purple', '#5b3566', '#462650', '#f2a07b', '#f1ebee'),
  colourway('Carnival', 'multicolour', '#f4f1e8', '#e4543b', '#2b66c4', '#f7c844'),
  colourway('Neon Reef', 'multicolour', '#27bfa5', '#ff6f91', '#ffd23f', '#f6f7f2'),
  colourway('Sunday Market', 'multicolour', '#eadfc8', '#3e7d5a', '#e0683c', '#f3ead6'),
] as const satisfies readonly Colourway[];

export type ColourwayName = (typeof colourways)[number]['name'];

/**
 * Built once from the rows above. If two rows had the same name, the later one would silently
 * replace the earlier one here, while both stayed in the table.
 */
const byName = new Map<string, Colourway>(colourways.map((entry) => [entry.name, entry]));

/**
 * Finds a colourway by its exact name: 'Ink' gives the entry with the body '#232428', filed under
 * black, while 'ink' throws. An unknown name stops the caller at once, so the result is never
 * undefined. The entry is shared, not copied, so changing it would change what later calls get.
 */
export function colourwayNamed(name: string): Colourway {
  const found = byName.get(name);
  if (!found) throw new Error(`No colourway is called "${name}"`);
  return found;
}
